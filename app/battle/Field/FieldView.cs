namespace Lanterns.App;

/// <summary>The field of a fight: the ground with nine slots for each side, and the cameras.</summary>
public sealed class FieldView : Component
{
    /// <summary>How many degrees the camera looks down. Flat pictures on the field are turned to it.</summary>
    public const float Pitch = 33;

    /// <summary>How many units of the background are a metre.</summary>
    private const float Pace = 58;

    /// <summary>The height of the field for which backgrounds are drawn.</summary>
    private const float PaintedHeight = 887;

    [Child("Place")] private readonly Node place = null!;
    [Child("Eye")] private readonly Node eye = null!;
    [Child("Eye/CharCamera")] private readonly KZ_3DCameraClass cameras = null!;
    [Child("Eye/CharCamera/Fighters")] private readonly Camera fighters = null!;
    [Child("Tiles")] private readonly Node tiles = null!;
    [Child("CharGroup")] private readonly Node charGroup = null!;
    [Child("EnemyGroup")] private readonly Node enemyGroup = null!;

    private readonly List<Sprite> tileSprites = [];
    private List<PlaceView> views = [];
    private Vector3 rest;
    private float speedFactor = 12;
    private bool isScrolling;

    /// <summary>The parent of all fighters of a side. It moves when the whole side runs in.</summary>
    public Node GroupOf(KZ_Side side) => side == KZ_Side.PLAYER_SIDE ? charGroup : enemyGroup;

    /// <summary>The distance at which a side is out of sight. Wide windows show more of the field.</summary>
    public float Outside => Math.Max(BattleField.Outside, 9f * Game.Screen.Width / (Game.Screen.Height * cameras.Share));

    /// <param name="BGId">if there is no such background, the meadow is shown</param>
    public void LoadBG(int BGId)
    {
        var loader = Node.GetOrAdd<KZ_AssetsBundleBattleBGLoaderClass>();
        loader.Load(BGId);
        place.Children.ToList().ForEach(static old => old.Destroy());
        if (loader.newBG is { } ground)
        {
            ground.Layer = place.Layer;
            place.Add(ground);
        }
        views = place.GetAll<PlaceView>();
        loader.Reset();
        Fit();
    }

    /// <summary>Lays a tile on each slot, so that players see where characters can stand.</summary>
    public void LayTiles(IEnumerable<Vector3> places)
    {
        foreach (Vector3 at in places)
        {
            tileSprites.Add(NewTile(at));
        }
    }

    public Sprite NewTile(Vector3 at)
    {
        Node tile = Game.Layouts.Make("Battle/Tile", tiles)!;
        tile.Position = at;
        return tile.Get<Sprite>()!;
    }

    public void SetScrollSpeed(float speedFactor) => this.speedFactor = speedFactor;

    /// <summary>Lets the background pass by. The tiles are hidden meanwhile.</summary>
    public void StartScrollBG() => Scroll(true);

    public void StopScrollBG() => Scroll(false);

    /// <summary>
    /// Moves the background to where it was in a resumed fight, in which the party has already walked for this long.
    /// </summary>
    public void PassBy(float seconds) => GoOn(seconds * speedFactor);

    /// <summary>Moves the camera to the party.</summary>
    /// <returns>the point of the field that is then in the middle</returns>
    public Vector3 GlideToParty()
    {
        const float Way = -4.7f, Seconds = 0.7f;
        Game.Tweens.Add(this, Seconds, done =>
        {
            GoOn((Way * done) - eye.X);
            eye.X = Way * done;
        });
        return new(Way, 0, 0);
    }

    /// <summary>Converts a point of the field to a point of the interface.</summary>
    public Vector2 ToUnits(Vector3 place) => Game.Screen.ToUnits(fighters.ToPixels(place));

    /// <param name="amount">how far it shakes at first, in metres</param>
    public void Shake(float amount) => cameras.Shake(amount);

    protected override void OnStart()
    {
        rest = cameras.Node.Position;
        Fit();
    }

    protected override void OnFrame()
    {
        if (isScrolling)
        {
            GoOn(Delta * speedFactor);
        }
    }

    protected override void OnLateFrame() => Fit();

    /// <param name="metres">how far to the right</param>
    private void GoOn(float metres)
    {
        foreach (PlaceView view in views)
        {
            view.Way += metres * Pace;
        }
    }

    /// <summary>Fits the background, which is flat, to the window and to the shaking of the cameras.</summary>
    private void Fit()
    {
        float high = Game.Screen.Height / Game.Screen.Scale, scale = cameras.Share * high / PaintedHeight;
        Vector3 shaken = rest == default ? default : cameras.Node.Position - rest;
        place.Position = new(-shaken.X * Pace, (high / 4) - (shaken.Y * Pace), 0);
        place.Scale = new(scale, scale, 1);
        foreach (PlaceView view in views)
        {
            view.Height = high / 2 / scale;
        }
    }

    private void Scroll(bool on)
    {
        isScrolling = on;
        tileSprites.ForEach(tile => Game.Tweens.Fade(tile, on ? 0 : 0.2f, 0.2f));
    }
}
