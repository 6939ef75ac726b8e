namespace Lanterns.App;

/// <summary>
/// All friends in one line, in the order of the list. Friends who were here today are ships, the others lights. The glass marks those
/// whom the list shows; a tap scrolls there.
/// </summary>
public sealed class Fleet : Component
{
    private const float Left = -534, Right = 534, LightStep = 28;

    [Child("Ships/Ship")] private readonly Node ship = null!;
    [Child("Ships/Light")] private readonly Node light = null!;
    [Child("Glass")] private readonly Sprite glass = null!;
    [Child("Touch")] private readonly TouchArea touch = null!;

    private readonly List<float> ends = [];
    private Pool? ships, lights;
    private List<Node> shown = [];

    public ListView? List { get; set; }

    public void Show(IReadOnlyList<KZ_FriendData> friends)
    {
        ships ??= new(ship, ship.Parent!);
        lights ??= new(light, light.Parent!);
        shown.ForEach(static node => node.Active = false);
        shown = [];
        ends.Clear();
        float[] widths = [.. friends.Select(static friend => WidthOf(friend.onlineTimeDiff))];
        float closer = Math.Min(1, (Right - Left) / Math.Max(1, widths.Sum())), x = Left;
        for (int i = 0; i < friends.Count; i++)
        {
            float wide = widths[i] * closer;
            shown.Add(Make(friends[i], widths[i] > LightStep, wide, x + wide / 2, i));
            ends.Add(x += wide);
        }
        Node.Active = friends.Count > 0;
    }

    protected override void OnCreated() => touch.Clicked = () => GoTo(Game.Screen.ToUnits(Game.Input.Pointer).X);

    protected override void OnLateFrame()
    {
        if (List == null || ends.Count == 0)
        {
            return;
        }
        float rows = List.Area.ContentLength / ends.Count;
        int first = (int)Math.Clamp(List.Area.Position / rows + 0.3f, 0, ends.Count - 1);
        int last = (int)Math.Clamp((List.Area.Position + List.Area.VisibleLength) / rows - 0.7f, first, ends.Count - 1);
        float from = first == 0 ? Left : ends[first - 1];
        glass.Node.X = (from + ends[last]) / 2;
        glass.Size = glass.Size with { X = Math.Max(72, ends[last] - from) };
    }

    private static float WidthOf(int seconds) => seconds switch { < 60 => 116, < 3600 => 88, < 86400 => 62, _ => LightStep };

    private void GoTo(float x)
    {
        int index = ends.FindIndex(end => x < end);
        List?.GoTo(index < 0 ? ends.Count - 1 : index);
    }

    private Node Make(KZ_FriendData friend, bool isNear, float width, float x, int index)
    {
        Node made = (isNear ? ships! : lights!).Take();
        made.Position = new(x, isNear ? index % 2 * 8 - 4 : index * 18 % 54 - 20, made.Position.Z);
        if (isNear)
        {
            Sprite sprite = made.Get<Sprite>()!;
            sprite.Picture = Game.Layouts.PictureOf(ShipWindow.NameOf(friend.leaderChar));
            sprite.Size = new(width - 4, (width - 4) * 0.75f);
        }
        return made;
    }
}
