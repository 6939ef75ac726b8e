namespace Lanterns.App;

/// <summary>A station on the chart, which is a sketch until the ship has reached it.</summary>
public sealed class KZ_AirshipMapPointClass : Component
{
    /// <summary>A station swells when the ship arrives, and a ring spreads around it.</summary>
    private const float RingSeconds = 0.3f, SwellSeconds = 0.12f, Swell = 1.12f;

    [Child("IconArrow")] private readonly Node IconArrow = null!;
    [Child("Touch")] private readonly Node touch = null!;
    [Child("PointLine")] private readonly Node PointLine = null!;
    [Child("Sight")] private readonly Node sight = null!;
    [Child("Sight/PointIcon")] private readonly TextureQuad PointIcon = null!;
    [Child("Sight/Danger")] private readonly Node danger = null!;
    [Child("Lit")] private readonly Node light = null!;
    [Child("Ring")] private readonly Sprite ring = null!;

    private readonly Dictionary<int, FlightPath> lines = [];

    private KZ_AirshipMapClass MainObject = null!;

    public KZ_AirShipQuestPointDefine PointDef { get; private set; } = null!;

    public void SetInfo(KZ_AirShipQuestPointDefine def, KZ_AirshipMapClass mainObject)
    {
        (PointDef, MainObject) = (def, mainObject);
        sight.Position += def.IconPos;
        Draw("Ink");
        danger.Active = def.enemy > 0;
        SelectEnable(false);
    }

    /// <summary>Draws the route to a station that can be reached from here.</summary>
    public void LeadTo(KZ_AirShipQuestPointDefine next)
    {
        FlightPath line = PointLine.Copy(Node).Get<FlightPath>()!;
        line.Node.Active = true;
        line.Lay(new(next.pos.X - PointDef.pos.X, next.pos.Y - PointDef.pos.Y));
        lines[next.id] = line;
    }

    /// <summary>Lights the route as far as the ship has flown.</summary>
    public void LightWay(int next, float flown) => lines.GetValueOrDefault(next)?.Light(flown);

    /// <summary>Whether the player can choose this station now.</summary>
    public void SelectEnable(bool enable) => (IconArrow.Active, touch.Active) = (enable, enable);

    public void SelectButtonClick() => MainObject.SelectPoint(PointDef.id);

    /// <summary>The ship arrives, and the sketch gets its colours.</summary>
    /// <param name="isQuiet">without animation</param>
    public void Reach(bool isQuiet = false)
    {
        Draw("");
        light.Active = true;
        if (!isQuiet)
        {
            ring.Node.Active = true;
            Game.Tweens.Scale(ring.Node, Vector3.One, RingSeconds).With(Ease.SineOut);
            Game.Tweens.Fade(ring, 0, RingSeconds).Then(() => ring.Node.Active = false);
            Game.Tweens.Scale(sight, new(Swell, Swell, 1), SwellSeconds).Then(() => Game.Tweens.Scale(sight, Vector3.One, SwellSeconds));
        }
    }

    /// <summary>Called when the enemy is defeated.</summary>
    public void Calm() => danger.Active = false;

    private void Draw(string manner) =>
        PointIcon.Texture = PointDef.questIcon > 0 ? Game.Assets.Texture($"QuestIcon/QuestIcon_{PointDef.questIcon}{manner}") : null;
}
