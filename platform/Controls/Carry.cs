namespace Lanterns.Platform;

/// <summary>
/// Lets the player drag a button and drop it on a <see cref="DropPlace"/>; dropped anywhere else, it flies back. In a
/// scrolling list it has to be held first.
/// </summary>
public sealed class Carry : Component
{
    private const float Slack = 24, FlySeconds = 0.2f;

    private TouchArea touch = null!;
    private ScrollArea? list;
    private Node face = null!;
    private Node? lifted;
    private DropPlace? aimed;
    private Vector2 start;

    /// <summary>How near to a place's middle it has to be dropped, in units.</summary>
    public float Reach { get; set; } = 115;

    /// <summary>How much larger it is while it is carried.</summary>
    public float Lift { get; set; } = 1.15f;

    public Action<DropPlace>? Dropped { get; set; }

    private Vector2 Finger => Game.Screen.ToUnits(Game.Input.Pointer);

    protected internal override void OnCreated()
    {
        touch = Get<TouchArea>()!;
        face = (touch as Button)?.Graphic ?? Node;
        list = Node.GetAbove<ScrollArea>();
        touch.TakesDrags = list == null;
        touch.Pressed += () => start = Finger;
        touch.Released += Drop;
        if (list != null)
        {
            touch.Held = Take;
        }
    }

    protected internal override void OnFrame()
    {
        if (lifted == null && list == null && touch.IsPressed && Vector2.Distance(start, Finger) > Slack)
        {
            Take();
        }
        if (lifted == null || !touch.IsPressed)
        {
            return;
        }
        lifted.WorldPosition = new(Finger, lifted.WorldPosition.Z);
        DropPlace? under = Under();
        if (under != aimed)
        {
            aimed?.Aim(false);
            under?.Aim(true);
            aimed = under;
        }
    }

    protected internal override void OnDisabled()
    {
        lifted?.Destroy();
        PutDown();
    }

    /// <summary>What is dragged is a copy outside the list, whose edges would cut it off.</summary>
    private void Take()
    {
        touch.TakesDrags = true;
        Node around = (list?.Node ?? Node).Parent!;
        lifted = face.Copy();
        around.Add(lifted);
        (lifted.WorldPosition, lifted.WorldScale) = (face.WorldPosition, face.WorldScale * new Vector3(Lift, Lift, 1));
        lifted.Z -= 50;
        face.Active = false;
    }

    private void Drop()
    {
        if (lifted is not { } flying)
        {
            return;
        }
        if (aimed is { } place)
        {
            flying.Destroy();
            PutDown();
            Dropped?.Invoke(place);
            return;
        }
        Game.Tweens.Move(flying, flying.Parent!.FromWorld(face.WorldPosition), FlySeconds).Then(() =>
        {
            flying.Destroy();
            PutDown();
        });
    }

    private void PutDown()
    {
        aimed?.Aim(false);
        (lifted, aimed, face.Active) = (null, null, true);
        touch.TakesDrags = list == null;
    }

    private DropPlace? Under()
    {
        DropPlace? nearest = null, own = Node.GetAbove<DropPlace>();
        float best = Reach;
        foreach (DropPlace place in Game.Own<List<DropPlace>>())
        {
            Vector3 way = place.Node.WorldPosition - lifted!.WorldPosition;
            float far = new Vector2(way.X, way.Y).Length();
            if (far < best && place != own && place.Takes?.Invoke(this) != false)
            {
                (nearest, best) = (place, far);
            }
        }
        return nearest;
    }
}
