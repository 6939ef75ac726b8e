namespace Lanterns.App;

/// <summary>
/// Presents a drawn character: the full picture, which starts as a shadow if the character is new, then stars and name.
/// </summary>
public sealed class DrawnCharacter : Component
{
    private const int Great = 4, Royal = 6;
    private const float StarsApart = 98, StarsHeight = -542, StarSeconds = 0.1f, ColourSeconds = 1.5f;

    [Child] private readonly KZ_SoundPlayer sound = null!;
    [Child] private readonly KZ_VoicePlayer voice = null!;
    [Child("Warm")] private readonly Node warm = null!;
    [Child("Blue")] private readonly Node blue = null!;
    [Child("Stage")] private readonly ClipPlayer stage = null!;
    [Child("Stage/Great")] private readonly Node great = null!;
    [Child("Stage/CharFull")] private readonly FullPicture full = null!;
    [Child("Stage/CharFull")] private readonly UIFadeInOut grow = null!;
    [Child("Stage/Rare")] private readonly Node rare = null!;
    [Child("Stage/Rare/Ribbon")] private readonly Node ribbon = null!;
    [Child("Stage/Rare/Star{0}")] private readonly Sprite[] stars = null!;

    private KZ_CharacterDefine design = new();

    /// <summary>Whether the character is rare enough for a warm light.</summary>
    public static bool IsGreat(int charID) => KZ_CharacterTable.Instance.GetCharDefine(charID).rare >= Great;

    public IEnumerator Load(int charID)
    {
        design = KZ_CharacterTable.Instance.GetCharDefine(charID);
        yield return full.Load(charID);
    }

    public void Come(bool isNew)
    {
        Node.Active = true;
        rare.Active = false;
        (warm.Active, blue.Active, great.Active) = (design.rare >= Great, design.rare < Great, design.rare >= Great);
        stage.Play("Gacha_D_EFF01");
        full.Picture.Enabled = full.Picture.Texture != null;
        UIEffectColor colours = full.Picture.Get<UIEffectColor>()!;
        float shade = isNew ? 0 : 1;
        (colours.ColorStart, colours.ColorEnd, colours.LifeTime) = (new(shade, shade, shade, 0.8f), Color.White, ColourSeconds);
        colours.ReStart();
        grow.ScaleEffect(0.01f, 1.05f, 1.5f);
        if (KZ_GlobalData.Instance.CharVoiceEnabled)
        {
            voice.Play(design.Voice.Appear.FirstOrDefault(), true);
        }
    }

    /// <summary>Shows the stars one by one, and then the name.</summary>
    public IEnumerator Tell()
    {
        yield return new Func<bool>(grow.IsScaleEnd);
        int count = Math.Min(design.rare, stars.Length);
        ribbon.Active = false;
        Array.ForEach(stars, static star => star.Node.Active = false);
        rare.Active = true;
        sound.Play("Gacha_" + design.rare switch { <= 2 => "N", 3 => "R", 4 => "SR", 5 => "SSR", _ => "UR" });
        for (int i = 0; i < count; i++)
        {
            float x = i - (count - 1) / 2f;
            Sprite star = stars[i];
            star.Picture = Game.Layouts.PictureOf(design.rare >= Royal ? "star-royal" : "rare-star");
            star.Node.Position = new(x * StarsApart, StarsHeight - 3.5f * x * x, 0);
            (star.Node.Active, star.Node.Scale) = (true, new(2.4f));
            Game.Tweens.Scale(star.Node, new(1), StarSeconds);
            yield return StarSeconds;
        }
        ribbon.Find<Sprite>("Paper")!.Picture = Game.Layouts.PictureOf(design.rare >= Great ? "ribbon-red" : "ribbon");
        ribbon.Find<Sprite>("Element")!.Picture = Game.Layouts.PictureOf(ElementSky.SignOf((int)design.element1));
        ribbon.Find<Text>("Name")!.Words = ST.s(ST.CHAR_NAME + design.ID);
        (ribbon.Active, ribbon.Scale) = (true, new(0.1f, 1, 1));
        yield return Game.Tweens.Scale(ribbon, new(1), 0.2f);
    }
}
