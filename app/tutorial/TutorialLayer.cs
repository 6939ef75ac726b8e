namespace Lanterns.App;

/// <summary>One of the guide's three layers: parts for its hints, and a hand and a bubble that they share.</summary>
public sealed class TutorialLayer : Component
{
    /// <summary>So much nearer than what it is about, and at least as near as this: before all screens, behind all windows.</summary>
    private const float Above = 60, Nearest = -40;

    /// <summary>Night lies between the hint and what it is about.</summary>
    private const float NightBehind = 30, GuideBehind = 20;

    /// <summary>How far the hand is turned where it comes from the side, in degrees.</summary>
    private const float SideTurn = 75;

    /// <summary>Light around what is shown; where the flame stands above the light's lower edge, and how far aside it goes.</summary>
    private const float Around = 8, FlameHigh = 84, FlameRoom = 420;

    private const float FingerSize = 150, MatchSize = 176;

    /// <summary>From here on the hand with the match comes from the left.</summary>
    private const float FarRight = 200;

    /// <summary>What the lower bar covers, from its own place up.</summary>
    private const float BarHigh = 200;

    [Child("ArrowAnchor")] private readonly Node arrow = null!;
    [Child("ArrowAnchor/Hand/Sign")] private readonly Sprite hand = null!;
    [Child("ArrowAnchor/Hand/Glow")] private readonly Node glow = null!;
    [Child("Drama")] private readonly TutorialBubble bubble = null!;

    private HintPart? part;
    private LitPlace? night;
    private TutorialGuide? guide;
    private bool isInPerson;
    private Node? tapArea;

    /// <param name="night">falls around what the hint is about; null by day</param>
    /// <param name="guide">who says it in person, or goes before anything else is shown</param>
    internal void Show(HintPart part, Hint hint, LitPlace? night, TutorialGuide? guide)
    {
        (this.part, this.night, this.guide, isInPerson) = (part, night, guide, hint.InPerson && guide != null);
        if (isInPerson)
        {
            part.Begin(guide!.Mouth);
        }
        else
        {
            part.Begin(hint.Targets);
        }
        part.Node.Active = Node.Active = true;
        tapArea = part.Node.Find("BGButton");
        tapArea?.Active = false;
        (hand.Picture, hand.Size) = night == null
            ? (Game.Layouts.PictureOf("finger"), new(FingerSize))
            : (Game.Layouts.PictureOf("guide-match"), new Vector2(MatchSize));
        glow.Active = night != null;
        bubble.Say(ST.s(hint.Words), hint.GoesOn, isInPerson ? 0 : SpeakerOf(hint));
    }

    public void Hide()
    {
        part?.Node.Active = false;
        part = null;
        arrow.Active = bubble.Node.Active = false;
    }

    /// <summary>Somebody has touched the dark.</summary>
    public void Nod()
    {
        if (part != null)
        {
            bubble.Nod();
        }
    }

    protected override void OnCreated() => Hide();

    protected override void OnLateFrame()
    {
        if (part == null)
        {
            return;
        }
        bool isGuideHere = guide is { Node.Active: true };
        if (isGuideHere)
        {
            night?.Node.WorldPosition = new(0, 0, Node.WorldPosition.Z + NightBehind);
            night?.Darken();
            guide!.Node.WorldPosition = guide.Node.WorldPosition with { Z = Node.WorldPosition.Z + GuideBehind };
        }
        bool isSeen = isGuideHere == isInPerson && part.IsSeen && !part.IsBehind(Game.Own<Popups>().Foremost?.Node);
        if (isSeen)
        {
            Node.Z = isInPerson ? Nearest : Math.Min(Nearest, part.Nearness - Above);
            Vector4 target = part.Follow();
            if (night != null && !isInPerson)
            {
                target = Light(target, night);
            }
            float middle = Node.FromWorld(Vector3.Zero).Y;
            if (part.Between && night == null)
            {
                bubble.LieBetween();
            }
            else if (part.Beside)
            {
                bubble.LieBeside(target);
            }
            else
            {
                bubble.PointAt(target with { W = Math.Max(target.W, part.PanelTop) }, isInPerson ? float.MaxValue : middle);
            }
            Point(target, middle);
        }
        bubble.Appear(isSeen);
        arrow.Active = isSeen && !isInPerson;
        tapArea?.Active = isSeen && night != null;
    }

    private static int SpeakerOf(Hint hint) =>
        KZ_GlobalData.Instance.FindCharByUID(hint.Speaker?.Invoke() ?? 0)?.ID ?? TutorialGuide.Self;

    /// <returns>what is lit: the lower bar stays dark when it isn't about that</returns>
    private Vector4 Light(Vector4 target, LitPlace night)
    {
        if (KZ_MainButtonBarClass.instance is { } bar && Node.FromWorld(bar.Node.WorldPosition).Y + BarHigh is var edge
            && (target.Y + target.W) / 2 > edge)
        {
            target.Y = Math.Max(target.Y, edge);
        }
        target += new Vector4(-Around, -Around, Around, Around);
        Vector3 low = Node.ToWorld(new(target.X, target.Y, 0)), high = Node.ToWorld(new(target.Z, target.W, 0));
        night.Node.WorldPosition = new(0, 0, Node.WorldPosition.Z + NightBehind);
        night.Shine(part!.Subject, new(low.X, low.Y, high.X, high.Y));
        return target;
    }

    private void Next() => KZ_TutorialClass.instance?.Next();

    /// <summary>From below; where the bubble is below, from the side of the screen's middle. A flame stands beside what it lights.</summary>
    private void Point(Vector4 target, float middle)
    {
        Vector3 place = part!.Node.Position;
        float aside = place.X > 0 ? -SideTurn : SideTurn;
        bool isFarRight = night != null && (target.X + target.Z) / 2 > FarRight;
        arrow.Scale = new(isFarRight ? -1 : 1, 1, 1);
        arrow.Position = night == null ? place with { Z = arrow.Z }
            : new(Math.Clamp(isFarRight ? target.X : target.Z, -FlameRoom, FlameRoom), target.Y + (part.HasPrice ? 0 : FlameHigh), arrow.Z);
        arrow.Angles = new(0, 0, night != null || part.Beside || (target.Y + target.W) / 2 < middle ? 0 : aside);
    }
}
