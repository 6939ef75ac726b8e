namespace Lanterns.App;

/// <summary>A card for one character, before or after growing: a strip with their eyes, then name, stars and level.</summary>
public sealed class GrowthCard : Component
{
    private const int Royal = 6;

    private static readonly Color[] Grounds =
        [.. new[] { "B88820", "B8402C", "2C6AB8", "3A8440", "B88820", "5E3A94" }.Select(Color.Parse)];

    private static readonly string[] Rims = ["rim-light", "rim-fire", "rim-water", "rim-wood", "rim-light", "rim-dark"];

    private static readonly Color Mystery = Color.Parse("6A4AA0");

    [Child("Strip/Ground")] private readonly Sprite ground = null!;
    [Child("Strip/Window/CutIn")] private readonly TextureQuad CutIn = null!;
    [Child("Strip/Rim")] private readonly Sprite rim = null!;
    [Child("Strip/Unknown")] private readonly Node unknown = null!;
    [Child("Strip")] private readonly TextureLoaderClass loader = null!;
    [Child("Strip")] private readonly JX_DownLoadPatchClass download = null!;
    [Child("Element")] private readonly Sprite Element = null!;
    [Child("Name")] private readonly Text Name = null!;
    [Child("Star")] private readonly Node stars = null!;
    [Child("Star/Star_{0}")] private readonly Sprite[] Star = null!;
    [Child("Type", Optional = true)] private readonly Sprite? Type = null;
    [Child("Level")] private readonly Text Level = null!;
    [Child("Level/Most")] private readonly Text most = null!;

    private float starsAt;

    private Color ink;

    /// <summary>Fills the card. Characters that the player never had appear as a shadow, but with their name.</summary>
    /// <param name="isCentered">centres the stars</param>
    public void Show(KZ_CharacterDefine design, int level, bool isKnown = true, bool isCentered = false)
    {
        int element = Math.Clamp((int)design.element1, 0, Rims.Length - 1);
        ground.Color = isKnown ? Grounds[element] : Mystery;
        rim.Picture = Game.Layouts.PictureOf(isKnown ? Rims[element] : "rim-dark");
        Element.Picture = Game.Layouts.PictureOf(ElementSky.SignOf(element));
        Name.Words = ST.s(ST.CHAR_NAME + design.ID);
        Type?.Picture = Game.Layouts.PictureOf($"Icon_Type{(int)design.type1}");
        ShowStars(design.rare, isCentered);
        ShowLevel(level, design.maxLevel);
        unknown.Active = !isKnown;
        CutIn.Texture = null;
        StopTask(nameof(LoadCuteIn));
        if (isKnown)
        {
            StartTask(LoadCuteIn(design.ID));
        }
    }

    public void ShowLevel(int level, int maxLevel)
    {
        Level.Write($"{level}");
        most.Write($"/ {maxLevel}");
        most.Node.X = Level.Extent.X + 16;
    }

    /// <summary>The level is red while it is below the highest: nothing else tells why this one can't evolve yet.</summary>
    public void AskForTopLevel(int level, int maxLevel) => Level.Color = level < maxLevel ? new(0.83f, 0.2f, 0.12f) : ink;

    protected override void OnCreated()
    {
        starsAt = stars.X;
        ink = Level.Color;
    }

    private void ShowStars(int rare, bool isCentered)
    {
        float step = Star.Length > 1 ? Star[1].Node.X - Star[0].Node.X : 0;
        for (int i = 0; i < Star.Length; i++)
        {
            Star[i].Node.Active = i < rare;
            Star[i].Picture = Game.Layouts.PictureOf(rare >= Royal ? "star-royal" : "star");
        }
        stars.X = isCentered ? starsAt - step * (rare - 1) / 2 : starsAt;
    }

    private IEnumerator LoadCuteIn(int id)
    {
        yield return download.DownLoad([$"CutInNew/Cut-in_Monster{KZ_CharacterTable.Instance.ResolveCutInAlias(id):D4}"]);
        loader.CharCutInFace(id);
        yield return new Func<bool>(() => loader.Loaded);
        CutIn.Texture = loader.texture;
        loader.Reset();
    }
}
