namespace Lanterns.App;

/// <content>The leader answers a touch: a hop, a line, and a voice if the player wants to hear one.</content>
public sealed partial class KZ_MainInfoClass
{
    /// <summary>Lines that fit anybody, then one for presents that wait and one for full stamina.</summary>
    private const int FirstLine = 3261, Lines = 8, Delivery = 3269, Rested = 3270;

    /// <summary>
    /// For the speech bubble: its margin, its distance from the harbour's messages, its position, and where the shortcuts begin.
    /// </summary>
    private const float Rim = 52, Ticker = 250, Aside = 90, Shortcuts = 400;

    private const float Hop = 46, HopSeconds = 0.42f, Reading = 2.6f;

    [Child] private readonly KZ_VoicePlayer voice = null!;
    [Child("Bubble")] private readonly Node bubble = null!;
    [Child("Bubble/Paper")] private readonly Sprite paper = null!;
    [Child("Bubble/Text")] private readonly Text words = null!;
    [Child("CharFullShadow/CharFullShadow")] private readonly Node shadow = null!;

    private int said;

    /// <summary>The leader was touched.</summary>
    public void voiceButtonClick()
    {
        if (Leader is not { } leader || !DummyMonster.Active)
        {
            return;
        }
        Game.Tweens.Stop(this);
        Game.Tweens.Add(this, HopSeconds, ShowHop).With(Ease.Even);
        StopTask(nameof(Say));
        StartTask(Say(ST.sys(NextLine())));
        if (Data.CharVoiceEnabled)
        {
            Speak(KZ_CharacterTable.Instance.GetCharDefine(leader.ID).Voice);
        }
    }

    private void Speak(KZ_CharacterVoiceDefine lines)
    {
        if (lines.Appear.Count > 0 && lines.Win.Count > 0)
        {
            List<string> some = Game.RandomForShow.Whole(0, 2) == 0 ? lines.Appear : lines.Win;
            voice.Play(some[Game.RandomForShow.Whole(0, some.Count)]);
        }
    }

    /// <summary>Never the same line twice in a row.</summary>
    private int NextLine()
    {
        var lines = Enumerable.Range(FirstLine, Lines).ToList();
        if (Data.giftCount > 0)
        {
            lines.Add(Delivery);
        }
        if (Data.playerData.stamina >= Data.playerData.maxStamina)
        {
            lines.Add(Rested);
        }
        lines.Remove(said);
        return said = lines[Game.RandomForShow.Whole(0, lines.Count)];
    }

    /// <summary>The figure crouches, jumps and lands, and its shadow shrinks meanwhile.</summary>
    private void ShowHop(float done)
    {
        float up = done < 0.2f ? 0 : MathF.Sin((done - 0.2f) / 0.8f * MathF.PI);
        float bend = done < 0.2f ? MathF.Sin(done / 0.2f * MathF.PI) * 0.05f : 0;
        picture.Node.Y = up * Hop;
        picture.Node.Scale = new(1 + bend, 1 - bend, 1);
        shadow.Scale = new(1 - up * 0.15f);
    }

    private IEnumerator Say(string line)
    {
        words.Words = line;
        paper.Size = words.Extent + new Vector2(2 * Rim, Rim);
        float head = DummyMonster.Y + picture.Size.Y * DummyMonster.Scale.Y, top = ScreenCmd.HightUI() / 2 - Ticker;
        // The bubble's tail is on its left and has to point at the head.
        bubble.Position = new(
            Math.Min(Aside, Shortcuts - paper.Size.X / 2), Math.Min(head, top - paper.Size.Y / 2), bubble.Position.Z);
        bubble.Scale = new(0.6f);
        bubble.Active = true;
        yield return Game.Tweens.Scale(bubble, new(1.04f), 0.1f);
        yield return Game.Tweens.Scale(bubble, Vector3.One, 0.06f);
        yield return Reading;
        Game.Stage.FadeOut(bubble);
        bubble.Active = false;
    }
}
