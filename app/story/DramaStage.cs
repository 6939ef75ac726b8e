namespace Lanterns.App;

/// <summary>What a story shows and plays: backgrounds, figures in three places, music.</summary>
internal sealed class DramaStage(Node layer)
{
    private const string AnyBackground = "DramaBG/Ch01_01", AnyPicture = "CharFull/Mon_0001_n", AnyFigure = "BattleChar/BattleChar0003Prefab";
    public const string VoiceFolder = "Voice/";
    private const int Places = 3;
    private const float FigureDepth = -340, Outside = 1080, SlideSeconds = 0.75f;

    private readonly KZ_VoicePlayer voices = new Node("VoicePlayer", layer).Add<KZ_VoicePlayer>();
    private readonly KZ_SoundPlayer effects = new Node("SoundPlayer", layer).Add<KZ_SoundPlayer>();

    public StageFiles Files { get; } = new(layer);

    /// <summary>How long figures take to come and go.</summary>
    public float FadeSeconds { get; set; } = 0.25f;

    /// <summary>Where pictures stand that don't say it.</summary>
    public float FigureHeight { get; set; } = -85;

    private static Game Game => Game.Current;

    /// <param name="width">in widths of the screen</param>
    public IEnumerator ShowBackground(string name, float width)
    {
        yield return Files.Fetch(name);
        Assets assets = Game.Assets;
        Place? place = width == 1 ? assets.Place(name) ?? assets.Place(AnyBackground) : null;
        Texture? texture = place == null ? assets.Texture(name) ?? assets.Texture(AnyBackground) : null;
        if (place == null && texture == null)
        {
            KZ_Log.Error("Incorrect BG texture.");
            yield break;
        }
        if (layer.Find("BG") is { } last)
        {
            last.Destroy();
            ShowStars("false");
        }
        var node = new Node("BG", layer);
        node.SetIndex(0);
        if (place != null)
        {
            node.Add<PlaceView>().Place = place;
            var front = new Node("Front", node);
            front.Add(new PlaceView { Place = place, InFront = true });
            node.WorldPosition = new(0, 0, layer.WorldPosition.Z);
            yield break;
        }
        float wide = 1080 * width;
        node.Add(new TextureQuad { Texture = texture, Size = new(wide, wide * texture!.Height / texture.Width), Pivot = new(0.5f, 1) });
        // A high screen begins above the place where the picture usually hangs.
        node.WorldPosition = new(0, MathF.Max(860, Game.Screen.UnitsHigh / 2), layer.WorldPosition.Z);
    }

    /// <param name="slot">1 to 3 from the left; negative ones are mirrored</param>
    /// <param name="slide">comes in from the left (1) or the right (2)</param>
    public IEnumerator ShowPicture(string name, int slot, float scale, float? y, int slide)
    {
        if (Math.Abs(slot) is < 1 or > Places)
        {
            KZ_Log.Error("Texture not found!: " + name);
            yield break;
        }
        yield return Files.Fetch(name);
        if ((Game.Assets.Texture(name) ?? Game.Assets.Texture(AnyPicture)) is not { } texture)
        {
            KZ_Log.Error("Slot incorrect in AVG.");
            yield break;
        }
        string place = "TachiS" + Math.Abs(slot);
        yield return Remove(place, 0);
        var quad = new TextureQuad
        {
            Texture = texture,
            Size = new Vector2(texture.Width, texture.Height) * scale,
            Pivot = new(0.5f, 0.25f),
            Color = Color.Clear,
        };
        yield return Enter(place, quad, slot, y ?? FigureHeight, 1, slide);
    }

    /// <param name="slot">0 to 3; negative ones are mirrored, as 0 is</param>
    public IEnumerator ShowFigure(string name, int slot, string clip, float scale, float? y, int slide, bool loops)
    {
        if (Math.Abs(slot) > Places)
        {
            yield break;
        }
        string place = "TachiSS" + Math.Abs(slot);
        yield return Remove(place, 0);
        yield return Files.Fetch(name);
        var figure = new FigureView
        {
            Figure = Game.Assets.Figure(name) ?? Game.Assets.Figure(AnyFigure),
            Start = clip,
            Repeats = loops,
            Color = Color.Clear,
        };
        yield return Enter(place, figure, slot, y ?? -288, scale, slide);
    }

    /// <param name="slot">0 for all</param>
    /// <param name="exit">1 or 2 lets them walk off</param>
    public IEnumerator Clear(int slot, int exit)
    {
        for (int i = slot == 0 ? 1 : slot; i <= (slot == 0 ? Places : slot); i++)
        {
            yield return Remove("TachiS" + i, exit == 1 ? i == Places ? 1 : -1 : 0);
            yield return Remove("TachiSS" + i, exit switch { 0 => 0, 2 => 1, _ => -1 });
        }
    }

    public IEnumerator Shake(int slot)
    {
        if (Find(slot) is { } figure)
        {
            Game.Tweens.MoveBy(figure, new(0, 20, 0), 0.1f).With(Ease.SineOut).After(0.25f).ThereAndBack();
            yield return 0.25f;
        }
    }

    public void Animate(int slot, string clip, bool loops)
    {
        if (Find(Math.Abs(slot)) is not { } node)
        {
            return;
        }
        if (node.Get<FigureView>() is { } figure)
        {
            figure.Repeats = loops;
            figure.Play(clip);
        }
        node.Scale = node.Scale with { X = node.Scale.Y * (slot > 0 ? 1 : -1) };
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

    private Node? Find(int slot) => layer.Find("TachiSS" + slot) ?? layer.Find("TachiS" + slot);

    private IEnumerator Enter(string name, Visual figure, int slot, float y, float scale, int slide)
    {
        var node = new Node(name, layer)
        {
            Position = new(Math.Abs(slot) * 270 - 540, y, FigureDepth),
            Scale = new(slot > 0 ? scale : -scale, scale, 1),
        };
        node.Add(figure);
        Game.Tweens.Fade(figure, 1, FadeSeconds);
        if (slide > 0)
        {
            Vector3 place = node.Position;
            node.X = slide == 2 ? Outside : -Outside;
            Game.Tweens.Move(node, place, SlideSeconds).With(Ease.SineIn);
        }
        yield return FadeSeconds;
    }

    /// <param name="side">walks off to the left (-1) or the right (1)</param>
    private IEnumerator Remove(string name, int side)
    {
        if (layer.Find(name) is not { } node)
        {
            yield break;
        }
        Game.Tweens.Stop(node);
        Game.Tweens.Fade(node.Get<Visual>()!, 0, FadeSeconds);
        if (side != 0)
        {
            Game.Tweens.Move(node, node.Position with { X = side * Outside }, SlideSeconds).With(Ease.SineIn);
        }
        yield return FadeSeconds;
        node.Destroy();
    }
}
