namespace Lanterns.App;

/// <summary>An icon that hops out in an arc, rests for a moment and flies to its counter: see <see cref="Flights"/>.</summary>
public sealed class Flight : Component
{
    private const float HomeSeconds = 0.75f;

    [Child("Icon")] private readonly Sprite icon = null!;
    [Child("Picture")] private readonly JX_SlotIconClass picture = null!;

    /// <summary>Seconds between the arc and the flight to the counter.</summary>
    public float Rest { get; set; } = 0.5f;

    /// <param name="sprite">an icon</param>
    public Flight Shows(string sprite)
    {
        (icon.Node.Active, icon.Picture) = (true, Game.Layouts.PictureOf(sprite));
        picture.SetIcon(0);
        return this;
    }

    public Flight ShowsTicket(int id)
    {
        icon.Node.Active = false;
        picture.SetTicketIcon(id);
        return this;
    }

    /// <param name="delay">seconds; several icons look like more when they start one after the other</param>
    /// <param name="arrived">runs when it has reached the counter</param>
    public void Go(Node from, Node to, Action arrived, float delay = 0) =>
        StartTask(Fly(Node.Parent!.FromWorld(from.WorldPosition), to, arrived, delay));

    private IEnumerator Fly(Vector3 start, Node to, Action arrived, float delay)
    {
        RandomSource chance = Game.RandomForShow;
        float wide = chance.Between(-100, 100), high = chance.Between(40, 120);
        float pace = 1 / chance.Between(0.15f, 0.4f), end = chance.Between(1.9f, 2.2f);
        Node.Position = start with { Z = 0 };
        Node.Scale = new(0, 0, 1);
        yield return delay;
        Node.Scale = new(1);
        for (float way = 0; way < end;)
        {
            way = Math.Min(end, way + Delta * pace);
            Node.Position = new(start.X + way * wide, start.Y + (2 * way - way * way) * high, 0);
            yield return null;
        }
        yield return Rest;
        // Counters may have moved meanwhile.
        Vector3 home = Node.Parent!.FromWorld(to.WorldPosition) with { Z = 0 };
        yield return Game.Tweens.Move(Node, home, HomeSeconds).With(Ease.SineIn);
        arrived();
        Node.Active = false;
    }
}
