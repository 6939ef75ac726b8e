/*
 * Carries out the stage commands of a story page. Backgrounds and music are fetched through Files
 * before use, while Say and PlayEffect play at once, because KZ_Drama fetches their files when it
 * queues them. Backgrounds hang under the layer's parent, the two players under the layer itself.
 */
namespace Lanterns.App;

/// <summary>The backgrounds, music, voices and sounds of the main story.</summary>
internal sealed class DramaStage(Node layer)
{
    public const string VoiceFolder = "Voice/";

    private const string AnyBackground = "DramaBG/Ch01_01";
    private const float BeforeFigures = -343;

    private readonly KZ_VoicePlayer voices = new Node("VoicePlayer", layer).Add<KZ_VoicePlayer>();
    private readonly KZ_SoundPlayer effects = new Node("SoundPlayer", layer).Add<KZ_SoundPlayer>();

    public StageFiles Files { get; } = new(layer);

    private static Game Game => Game.Current;

    /// <param name="width">in widths of the screen</param>
    public IEnumerator ShowBackground(string name, float width)
    {
        yield return Files.Fetch(name);
        Assets assets = Game.Assets;
        // Only a background one screen wide can be a Place; other widths go straight to the
        // texture. AnyBackground steps in when no texture is found either.
        Place? place = width == 1 ? assets.Place(name) : null;
        Texture? texture = place == null ? assets.Texture(name) : null;
        place ??= texture == null ? assets.Place(AnyBackground) : null;
        if (place == null && texture == null)
        {
            KZ_Log.Error("Incorrect BG texture.");
            yield break;
        }
        // The layer is fixed to the screen's lower edge, but a background has to fill the screen in windows of any shape.
        Node screen = layer.Parent!;
        // Comes after the fetch and the search, so the last background stays until the next is at
        // hand.
        if (screen.Find("BG") is { } last)
        {
            last.Destroy();
            ShowStars("false");
        }
        var node = new Node("BG", screen);
        node.SetIndex(0);
        if (place != null)
        {
            node.Add<PlaceView>().Place = place;
            // A smaller z is nearer: -343 lies in front of listeners at -340 and the speaker at
            // -341.
            new Node("Front", node) { Z = BeforeFigures }.Add(new PlaceView { Place = place, InFront = true });
            yield break;
        }
        // The height keeps the texture's shape: width 1.5 with a texture of 2000 by 1000 gives
        // 1620 by 810.
        float wide = 1080 * width;
        node.Add(new TextureQuad { Texture = texture, Size = new(wide, wide * texture!.Height / texture.Width), Pivot = new(0.5f, 1) });
        node.Add(new Anchor { Edges = "top" });
    }

    public void ShowStars(string isShown) =>
        layer.Find("star effect")?.Active = isShown.Equals("true", StringComparison.OrdinalIgnoreCase);

    public IEnumerator ChangeMusic(string name)
    {
        yield return Files.Fetch(name);
        JX_BGMClass.instance?.Play(name);
    }

    public void Say(string voice) => voices.PlayWithPath(voice, alway: true);

    public void PlayEffect(string name) => effects.PlayWithPath(name);
}
