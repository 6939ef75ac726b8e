namespace Lanterns.App;

/// <summary>A short note that disappears by itself. In scenes without one, nothing is shown.</summary>
public sealed class KZ_MessageClass : Single<KZ_MessageClass>
{
    private const float Seconds = 1.5f, FadeSeconds = 0.1f;

    [Child("Text")] private readonly Text TextMesshMsg = null!;
    [Child("Sign")] private readonly Sprite sign = null!;
    [Child("BG")] private readonly Sprite background = null!;
    [Child("BG")] private readonly UIEffectColor colorEff = null!;

    private float WaitTime;

    public static void Show(string msg) => instance?.Start(StringCommand.Unescape(msg));

    public static void Show(IEnumerable<string> lines) =>
        instance?.Start(string.Concat(lines.Select(static line => "\n" + StringCommand.Unescape(line))));

    /// <summary>A text from the table.</summary>
    public static void Show(int msgID) => Show(ST.s(msgID));

    /// <summary>One of the game's own messages.</summary>
    public static void ShowSys(int msgID) => Show(ST.sys(msgID));

    /// <summary>The same, with a picture at its left end. Something may fly into that.</summary>
    public static Node? ShowSys(int msgID, string sign)
    {
        ShowSys(msgID);
        if (instance is not { } note)
        {
            return null;
        }
        note.sign.Picture = note.Game.Layouts.PictureOf(sign);
        note.sign.Node.Active = true;
        note.sign.Node.X = -note.background.Size.X / 2;
        return note.sign.Node;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Node.Active = false;
    }

    protected override void OnFrame()
    {
        WaitTime += Delta;
        TextMesshMsg.Color = TextMesshMsg.Color with { A = colorEff.GetColor().A };
        if (WaitTime > Seconds)
        {
            Game.Stage.FadeOut(Node);
            Node.Active = false;
        }
    }

    private void Start(string text)
    {
        WaitTime = 0;
        Chime.Play("Toast");
        (Node.Active, sign.Node.Active) = (true, false);
        TextMesshMsg.Words = text;
        background.Size = TextMesshMsg.Extent + new Vector2(120, 44);
        colorEff.FadeIn(FadeSeconds);
        TextMesshMsg.Color = TextMesshMsg.Color with { A = 0 };
    }
}
