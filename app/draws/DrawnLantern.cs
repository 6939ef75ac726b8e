namespace Lanterns.App;

/// <summary>A lantern: sealed at first, then lit, and in the end the face of whoever was in it.</summary>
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

    /// <summary>The player never had one of them before.</summary>
    public bool IsNew { get; private set; }

    /// <summary>A comet tells of who is in it.</summary>
    public bool HasComet { get; private set; }

    public bool IsBreaking => rune.Playing == "break1";

    /// <summary>The lantern has gone, or the light has filled the sky.</summary>
    public bool IsOpen => IsNew ? burst.Playing == null : egg.IsFadeOutEnd();

    public void InfoButtonClick() => KZ_CharStatusClass.Show(Character.UID, null);

    /// <param name="isFeatured">it can be seen from outside</param>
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
        string frame = KZ_Define.ParseElement((int)design.element1, design.spCard);
        card.Find<Sprite>("Element")!.Picture = Game.Layouts.PictureOf(frame);
        card.Find<Sprite>("Star")!.Picture = Game.Layouts.PictureOf(
            "Filter_icon_star" + rare switch { <= 2 => "01", 3 => "02", 4 => "03", _ => "04" });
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

    /// <param name="isPresented">whoever was in it comes in person, so that nobody sees the face before</param>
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

    /// <summary>The light goes, and the face stays.</summary>
    public void Reveal()
    {
        burst.Node.Active = false;
        face.Node.Active = true;
    }

    /// <summary>Her own page can be opened.</summary>
    public void LetTouch() => info.Enabled = true;
}
