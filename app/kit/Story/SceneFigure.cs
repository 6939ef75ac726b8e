/*
 * Shows, moves and animates the figure at one place of the stage. Show and Clear exchange the
 * actor under a lasting anchor, and Animate stores a clip that Act starts later. The other
 * commands mostly set values that Step combines into the anchor's position and scale, so jump,
 * shaking, glides and offset work together without overwriting each other. Jumps and glides report
 * to the shared set of running acts, under a number that depends on the place.
 */
namespace Lanterns.App;

/// <summary>One of the five places on a scene's stage, with the figure there.</summary>
/// <param name="place">0 to 4 from the left</param>
/// <param name="running">acts that haven't ended</param>
internal sealed class SceneFigure(Node anchor, int place, HashSet<DramaActType> running)
{
    private const string DefaultAni = "Stand";
    private const float NPC_JUMP_HIGH = 80, PictureHigh = 1024, FadeSeconds = 0.25f, ShakeSeconds = 0.075f, Unit = 27;

    /// <summary>
    /// Places 0 to 4 stand at X -600, -300, 0, 300 and 600. Y is -620, lowered by the height of a
    /// jump, so that at its peak the figure's foot just reaches -540, the stage's lower edge.
    /// </summary>
    private readonly Vector3 rest = new((place - 2) * 300, -540 - NPC_JUMP_HIGH, 0);
    /// <summary>
    /// Adding the place needs the act values of the five places to follow one another in the enum.
    /// </summary>
    private readonly Glide
        x = new(DramaActType.NPC1_MOVEX + place, running),
        y = new(DramaActType.NPC1_MOVEY + place, running),
        size = new(DramaActType.NPC1_SCALE_TO + place, running);

    private Node? actor;
    private Vector3 offset, shaken;
    private string waiting = "";
    /// <summary>
    /// A jump runs from 0 to 2 in jumped; 2 means that there is none.
    /// </summary>
    private float scale = 1, jumped = 2, untilShake;
    private bool shakes;

    /// <summary>Whether animations repeat.</summary>
    public bool Repeats { get; set; }

    private static Game Game => Game.Current;

    /// <param name="name">"CharFull/Mon_0001_n", "BattleChar/BattleChar0001Prefab", or "clear"</param>
    /// <param name="skin">replaces "{0}" in the name; 0 for none</param>
    /// <param name="grade">chooses the look of figures that have several</param>
    public void Show(string name, int skin, int grade)
    {
        name = skin == 0 ? name : name.Replace("{0}", $"{skin}");
        if (name.Length == 0 || name.Equals("clear", StringComparison.OrdinalIgnoreCase))
        {
            Clear();
            return;
        }
        // A figure that is already there stays without a new fade, but its offset and scale are
        // still set anew below.
        if (actor?.Name != name)
        {
            // Made before the old actor is cleared, so a missing file leaves the old figure on the
            // stage.
            if (Make(name) is not { } visual)
            {
                KZ_Log.Error("textureResource.TryGetValue: is null : npcName" + name);
                return;
            }
            Clear();
            actor = new(name, anchor);
            actor.Add(visual);
            // Make returns visuals with a clear colour, so this fades them in.
            Game.Tweens.Color(visual, Color.White, FadeSeconds);
        }
        (offset, scale) = skin > 0 && name.StartsWith("BattleChar", StringComparison.Ordinal) ? PlaceOf(skin) : (default, 1);
        if (name.Contains("GainCharGrade", StringComparison.Ordinal))
        {
            // Act plays this like any other clip: grade 3 waits as "Grade3".
            waiting = $"Grade{grade}";
        }
    }

    /// <summary>
    /// Resets offset and scale, but not the glides, the shaking or a waiting clip.
    /// </summary>
    public void Clear()
    {
        (offset, scale) = (default, 1);
        if (actor != null)
        {
            Game.Stage.FadeOut(actor);
            actor.Destroy();
            actor = null;
        }
    }

    /// <summary>Sets the next animation. <see cref="Act"/> starts it, when the figure of this section is there.</summary>
    public void Animate(string clip) => waiting = clip;

    public void Act()
    {
        // With no actor, or one that is only a picture, the clip stays in waiting for a later Act.
        if (waiting.Length == 0 || actor?.Get<FigureView>() is not { } figure)
        {
            return;
        }
        figure.Repeats = Repeats;
        if (!figure.Play(waiting))
        {
            KZ_Log.Warning($"#Error not find animation : [{waiting}], using Stand instead");
            figure.Play(DefaultAni);
        }
        waiting = "";
    }

    /// <summary>
    /// Set on the actor, because Step overwrites the anchor's scale. It is lost when Show replaces
    /// the actor.
    /// </summary>
    public void Flip(bool flip) => actor?.Scale = new(flip ? -1 : 1, 1, 1);

    public void Offset(Vector3 to) => offset = to;

    public void Scale(float to) => scale = to;

    public void MoveX(Vector3 way) => x.Start(way);

    public void MoveY(Vector3 way) => y.Start(way);

    public void ScaleTo(Vector3 way) => size.Start(way);

    public void Jump()
    {
        jumped = 0;
        running.Add(DramaActType.NPC1_JUMP + place);
    }

    /// <summary>
    /// Zero lets the next Step jolt at once, and switching off puts the figure back to rest.
    /// </summary>
    public void Shake(bool shakes) => (this.shakes, shaken, untilShake) = (shakes, default, 0);

    /// <param name="light">the speaker's scale; 0 for listeners</param>
    public void Step(float seconds, float light)
    {
        x.Step(seconds);
        y.Step(seconds);
        size.Step(seconds);
        if (jumped < 2)
        {
            jumped = Math.Min(2, jumped + seconds * 6);
            // Exact comparison works, because Math.Min returns 2 itself. At 6 a second, a jump
            // takes a third of a second.
            if (jumped == 2)
            {
                running.Remove(DramaActType.NPC1_JUMP + place);
            }
        }
        Tremble(seconds);
        // A parabola: jumped 0.5 gives 60, 1 gives the peak of 80, and 2 gives 0 again.
        float high = NPC_JUMP_HIGH * (2 * jumped - jumped * jumped);
        // The speaker gets depth -5 and listeners 0 to 2 by place, so neighbours don't share a
        // depth.
        anchor.Position = rest + offset + shaken + new Vector3(x.Value, y.Value + high, light > 0 ? -5 : 0.5f * place);
        // Zero in size or light means no change: scale 1, size 1.2 and light 1.03 give 1.236.
        float large = scale * (size.Value > 0 ? size.Value : 1) * (light > 0 ? light : 1);
        anchor.Scale = new(large, large, 1);
    }

    /// <summary>A larger place for the character whom the scene is about. The table's figures are for smaller units.</summary>
    private static (Vector3 Offset, float Scale) PlaceOf(int skin) =>
        KZ_CharacterFullPosTable.Instance.PosMTable.TryGetValue(skin, out KZ_CharPosDefine? place)
            ? (place.Pos + new Vector3(0, 70, 1), place.Scale.X * 110 / Unit)
            : (new(0, -500, 1), 160 / Unit);

    /// <summary>
    /// Tries a texture first, then an animated figure. A picture of 600 by 800 becomes 768 by 1024,
    /// standing on its lower edge.
    /// </summary>
    private static Visual? Make(string name) =>
        Game.Assets.Texture(name) is { } picture
            ? new TextureQuad
            {
                Texture = picture,
                Size = new(PictureHigh * picture.Width / picture.Height, PictureHigh),
                Pivot = new(0.5f, 0),
                Color = Color.Clear,
            }
            : Game.Assets.Figure(name) is { } figure ? new FigureView { Figure = figure, Start = DefaultAni, Color = Color.Clear }
            : null;

    private void Tremble(float seconds)
    {
        untilShake -= seconds;
        if (shakes && untilShake <= 0)
        {
            shaken = new(shaken.X > 0 ? -5 : 5, Game.RandomForShow.Between(-1, 1) > 0 ? 3 : -3, 0);
            untilShake = ShakeSeconds;
        }
    }
}
