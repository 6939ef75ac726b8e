namespace Lanterns.App;

/// <summary>Where the fight takes place: the ground with its nine places a side, and the cameras that see it.</summary>
public sealed class FieldView : Component
{
    /// <summary>How many degrees the eye looks down: whatever stands on the field turns to it.</summary>
    public const float Pitch = 33;

    /// <summary>Units that the place passes by in a second, for each unit of the speed factor.</summary>
    private const float Pace = 58;

    /// <summary>A place is painted for a field as high as this.</summary>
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

    /// <summary>What all of a side hang on: it walks with them.</summary>
    public Node GroupOf(KZ_Side side) => side == KZ_Side.PLAYER_SIDE ? charGroup : enemyGroup;

    /// <summary>How far a side has to go until nobody sees it: wide windows show more of the field.</summary>
    public float Outside => Math.Max(BattleField.Outside, 9f * Game.Screen.Width / (Game.Screen.Height * cameras.Share));

    /// <param name="BGId">one that doesn't exist gives the meadow</param>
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

    /// <summary>Lays a tile on each place, so that everybody sees where people can stand.</summary>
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

    /// <summary>The place passes by; the tiles are gone meanwhile.</summary>
    public void StartScrollBG() => Scroll(true);

    public void StopScrollBG() => Scroll(false);

    /// <summary>A fight goes on where it was broken off: the party has walked for this long already.</summary>
    public void PassBy(float seconds) => GoOn(seconds * speedFactor);

    /// <summary>The eye goes over to the party.</summary>
    /// <returns>where the middle of the field is then</returns>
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

    /// <summary>Where a point of the field is seen in the interface.</summary>
    public Vector2 ToUnits(Vector3 place) => Game.Screen.ToUnits(fighters.ToPixels(place));

    /// <param name="amount">in metres, at first</param>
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

    /// <param name="metres">to the right</param>
    private void GoOn(float metres)
    {
        foreach (PlaceView view in views)
        {
            view.Way += metres * Pace;
        }
    }

    /// <summary>The place is flat: it follows the cameras by itself, even when the window changes.</summary>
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
