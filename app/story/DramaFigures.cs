namespace Lanterns.App;

/// <summary>The figures on the stage of the main story: pictures and animated figures, in three places.</summary>
internal sealed class DramaFigures(Node layer, StageFiles files)
{
    private const string AnyPicture = "CharFull/Mon_0001_n", AnyFigure = "BattleChar/BattleChar0003Prefab";
    private const int Places = 3;
    private const float Depth = -340, Outside = 1080, SlideSeconds = 0.75f;

    private static readonly Color Listening = new(0.68f, 0.65f, 0.76f);

    private TextureQuad? speaker;

    /// <summary>Seconds for fading a figure in or out.</summary>
    public float FadeSeconds { get; set; } = 0.25f;

    /// <summary>The height of pictures whose command doesn't name one.</summary>
    public float Height { get; set; } = -85;

    /// <summary>Lets the speaker's mouth move.</summary>
    public bool Speaks { set => speaker?.Speaks = value; }

    private static Game Game => Game.Current;

    /// <param name="slot">1 to 3 from the left; negative ones are mirrored</param>
    /// <param name="slide">1 slides it in from the left, 2 from the right</param>
    public IEnumerator ShowPicture(string name, int slot, float scale, float? y, int slide)
    {
        if (Math.Abs(slot) is < 1 or > Places)
        {
            KZ_Log.Error("Texture not found!: " + name);
            yield break;
        }
        yield return files.Fetch(name);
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
        yield return Enter(place, quad, slot, y ?? Height, 1, slide);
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
        yield return files.Fetch(name);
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
    /// <param name="exit">1 or 2 lets them slide out</param>
    public IEnumerator Clear(int slot, int exit)
    {
        foreach (int i in slot == 0 ? Enumerable.Range(1, Places) : [slot])
        {
            int side = i == Places ? 1 : -1;
            yield return Remove("TachiS" + i, exit == 1 ? side : 0);
            yield return Remove("TachiSS" + i, exit switch { 0 => 0, 2 => 1, _ => -1 });
        }
    }

    /// <summary>Puts the speaker in front, and darkens the others.</summary>
    /// <param name="name">the speaker's name; empty for nobody</param>
    public void Light(string name)
    {
        Node[] figures = [.. layer.Children.Where(static node => node.Name.StartsWith("TachiS", StringComparison.Ordinal))];
        Node? speaking = name.Length == 0 ? null : Array.Find(figures, node => NameOf(node).Contains(name));
        Speaks = false;
        speaker = speaking?.Get<TextureQuad>();
        foreach (Node figure in figures)
        {
            bool listens = speaking != null && figure != speaking;
            Tint(figure.Get<Visual>()!, listens ? Listening : Color.White);
            figure.Z = listens ? Depth : Depth - 1;
        }
    }

    public IEnumerator Shake(int slot)
    {
        if (Find(slot) is { } figure)
        {
            // Adds to the height instead of setting it, so that two hops at a time end on the ground.
            float high = 0;
            Game.Tweens.Add(figure, 0.1f, done => (figure.Y, high) = (figure.Y + 20 * done - high, 20 * done))
                .With(Ease.SineOut).After(0.25f).ThereAndBack();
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

    /// <summary>The name of the character in a picture, whose file name contains the character's number.</summary>
    private static string NameOf(Node figure)
    {
        string art = figure.Get<TextureQuad>()?.Texture?.Name ?? figure.Get<FigureView>()?.Figure?.Texture.Name ?? "";
        return int.TryParse(string.Concat(art.Where(char.IsAsciiDigit)), out int id) ? ST.s(ST.CHAR_NAME + id) : "";
    }

    private Node? Find(int slot) => layer.Find("TachiSS" + slot) ?? layer.Find("TachiS" + slot);

    private IEnumerator Enter(string name, Visual figure, int slot, float y, float scale, int slide)
    {
        var node = new Node(name, layer)
        {
            Position = new(Math.Abs(slot) * 270 - 540, y, Depth),
            Scale = new(slot > 0 ? scale : -scale, scale, 1),
        };
        node.Add(figure);
        Tint(figure, Color.White);
        if (slide > 0)
        {
            Walk(node, slide == 2 ? Outside : -Outside, node.X);
        }
        yield return FadeSeconds;
    }

    private void Tint(Visual figure, Color to)
    {
        Game.Tweens.Stop(figure);
        Game.Tweens.Color(figure, to, FadeSeconds);
    }

    /// <summary>Only changes x: <see cref="Light"/> may change the depth at the same time.</summary>
    private static void Walk(Node figure, float from, float to)
    {
        figure.X = from;
        Game.Tweens.Add(figure, SlideSeconds, done => figure.X = float.Lerp(from, to, done)).With(Ease.SineIn);
    }

    /// <param name="side">-1 lets it slide out to the left, 1 to the right</param>
    private IEnumerator Remove(string name, int side)
    {
        if (layer.Find(name) is not { } node)
        {
            yield break;
        }
        Game.Tweens.Stop(node);
        Visual figure = node.Get<Visual>()!;
        Tint(figure, figure.Color with { A = 0 });
        if (side != 0)
        {
            Walk(node, node.X, side * Outside);
        }
        yield return FadeSeconds;
        node.Destroy();
    }
}
