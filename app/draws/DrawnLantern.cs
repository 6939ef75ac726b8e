namespace Lanterns.App;

/// <summary>One drawn character: a sealed lantern, which is lit and opened, and in the end the character's face.</summary>
public sealed class DrawnLantern : Component
{
    private const int Bright = 4, Brightest = 5;

    [Child("Rune")] private readonly ClipPlayer rune = null!;
    [Child("Effect")] private readonly ClipPlayer light = null!;
    [Child("Egg")] private readonly GachaEggEffect egg = null!;
    [Child("Egg")] private readonly ClipPlayer beat = null!;
    [Child("Egg/Sprite/Paper")] private readonly TextureQuad paper = null!;
    [Child("Char")] private readonly UIFadeInOut face = null!;
    [Child("Char/InfoButton")] private readonly Button info = null!;
    [Child("Burst")] private readonly ClipPlayer burst = null!;

    private int rare;

    public KZ_CharData Character { get; private set; } = new();

    /// <summary>The player never had this character before.</summary>
    public bool IsNew { get; private set; }

    /// <summary>A comet announces a very rare character.</summary>
    public bool HasComet { get; private set; }

    public bool IsBreaking => rune.Playing == "break1";

    /// <summary>The animation of the opening has ended.</summary>
    public bool IsOpen => IsNew ? burst.Playing == null : egg.IsFadeOutEnd();

    public void InfoButtonClick() => KZ_CharStatusClass.Show(Character.UID, null);

    /// <param name="isFeatured">rare characters then have a richer lantern</param>
    /// <param name="seal">"Star" or "Heart"</param>
    internal void Fill(KZ_CharData character, bool isFeatured, string seal)
    {
        const double CometChance = 0.8;
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(character.ID);
        KZ_GlobalData data = KZ_GlobalData.Instance;
        (Character, rare, IsNew) = (character, design.rare, !data.FindCharGain(character.ID));
        data.AddCharGain(character.ID);
        HasComet = rare >= Brightest && Game.RandomForShow.Between(0, 1) < CometChance;

        foreach ((string part, string picture) in new[] { ("Seal", ""), ("Left", "A"), ("Right", "B") })
        {
            rune.Node.Find<TextureQuad>(part)!.Texture = Game.Assets.Texture($"Gacha/Seal{seal}{picture}");
        }
        string grade = $"{Math.Clamp(rare, 1, Brightest)}";
        bool isRoyal = (isFeatured || design.UltraFlag) && rare >= Bright;
        paper.Texture = Game.Assets.Texture($"Gacha/Lantern{grade}{(isRoyal ? "-royal" : "")}");
        Node card = info.Graphic!;
        card.Find<JX_SlotIconClass>("Icon")!.SetIcon(character.ID);
        card.Find<Sprite>("Element")!.Picture = CharacterFace.FrameOf(design);
        card.Find<Sprite>("Star")!.Picture = CharacterFace.StarOf(rare);
        card.Find<Text>("Rare")!.Words = $"{rare}";
        card.Find("New")!.Active = IsNew;
        info.Enabled = false;
    }

    public void Break() => rune.Play("break1");

    public void Glow()
    {
        light.Node.Active = true;
        light.Play("Gacha_A_Eff01");
    }

    public void Rise() => egg.PopUp();

    public void Beat() => beat.Play(rare >= Brightest ? "GreatBeat" : "Beat");

    /// <param name="isPresented">the character gets a scene of their own, so the face stays hidden until then</param>
    public void Open(bool isPresented)
    {
        rune.Node.Active = light.Node.Active = false;
        burst.Node.Active = true;
        if (!isPresented)
        {
            face.Node.Active = true;
            face.ScaleEffect(0.1f, 1.1f, 1.4f);
        }
        egg.FadeOut();
        burst.Play(IsNew ? "Gacha_C_Eff01" : "Known");
    }

    /// <summary>Shows the face without the light.</summary>
    public void Reveal()
    {
        burst.Node.Active = false;
        face.Node.Active = true;
    }

    /// <summary>From now on a tap opens the character's page.</summary>
    public void LetTouch() => info.Enabled = true;
}
