namespace Lanterns.App;

/// <summary>The shots between the ships. Each flies from the ship's bow to its target, and lands when the fight says so.</summary>
public sealed class Volley : Component
{
    /// <summary>How high a shot flies above the straight line, and how many degrees it turns.</summary>
    private const float Arch = 70, Turns = 220;

    /// <summary>The shot of skills that have none of their own.</summary>
    private const string Usual = "ShotLantern";

    /// <summary>
    /// A charged skill is a beam: its length in the layout, at which part of the flight it appears, and how long it stays.
    /// </summary>
    private const float BeamLength = 588, BeamWaits = 0.7f, BeamStays = 0.45f;

    /// <summary>Where hits land, relative to the target: the first is for single hits, the others for series.</summary>
    private static readonly Vector2[] Blows = [new(-60, -45), new(-120, -85), new(30, -125), new(-30, 35), new(90, 0), new(-90, -10), new(20, 70)];

    /// <summary>Where the damage of each hit appears, on an enemy and on the player's ship. The character on deck stays visible.</summary>
    private static readonly Vector2[]
        TheirNumbers = [new(-80, 95), new(-220, -30), new(70, -45), new(-230, 85), new(150, 75), new(-120, -160), new(140, -160)],
        OurNumbers = [new(60, 210), new(170, 95), new(-180, 200), new(100, -70), new(-190, 85), new(-130, -75), new(60, -185)];

    /// <summary>The size of a number, and how long it stays.</summary>
    private const float NumberWidth = 225, NumberHeight = 105, NumberSeconds = 0.8f;

    [Child("Beam")] private readonly Node beam = null!;
    [Child("Beam/Deep")] private readonly TextureQuad deep = null!;
    [Child("Beam/Light")] private readonly TextureQuad light = null!;

    private readonly List<Flight> flights = [];
    private readonly Stack<Flight> spare = [];
    private readonly Queue<(FightingShip Ship, Vector2 Place, float Until)> numbers = [];
    private float time;
    private int count;
    private float beamTime = float.MaxValue;

    public EffectPool Effects { get; set; } = null!;

    /// <summary>Called when a shot leaves.</summary>
    public Action<AirshipShot>? Left { get; set; }

    /// <summary>A charged skill, which is drawn as a beam.</summary>
    public static bool IsGreat(AirshipShot shot)
    {
        foreach (KZ_AirshipSkillStat gathered in shot.From.OtherSkillList)
        {
            if (gathered.define == shot.Skill)
            {
                return true;
            }
        }
        return false;
    }

    public void Shoot(AirshipShot shot, FightingShip from, FightingShip to)
    {
        KZ_AirShipSkillDefine skill = shot.Skill;
        bool flies = skill.hitMove is not (AIRSHIP_SKILL_HIT_TYPE.OFFSET or AIRSHIP_SKILL_HIT_TYPE.OFFSET_RAMDON) && skill.hitMoveTime > 0;
        Flight flight = spare.Count > 0 ? spare.Pop() : new();
        flight.Begin(shot, from, to, flies ? skill.delayTime : 0, flies ? skill.hitMoveTime : skill.delayTime, IsGreat(shot));
        flight.Spot = skill.hit > 1 ? 1 + (count++ % (Blows.Length - 1)) : 0;
        flights.Add(flight);
        from.Throw(flight.Leaves, skill.hit > 1 ? 0.8f : 1);
    }

    /// <summary>Removes the shot.</summary>
    /// <returns>where it hit, and where to show the damage, in world coordinates</returns>
    public (Vector3 Blow, Vector3 Number) Land(AirshipShot shot)
    {
        for (int i = 0; i < flights.Count; i++)
        {
            if (flights[i].Shot == shot)
            {
                (Vector3, Vector3) places = (flights[i].End, flights[i].To.Middle(FreePlace(flights[i])));
                Remove(i);
                return places;
            }
        }
        return default;
    }

    protected override void OnFrame()
    {
        time += Delta;
        for (int i = 0; i < flights.Count; i++)
        {
            Flight flight = flights[i];
            AirshipShot shot = flight.Shot;
            bool isDecided = !shot.From.isReady && !flight.Waits;
            if (shot.Skill.pauseTime > 0 || !flight.Waits)
            {
                flight.Time += Delta;
            }
            if (flight.Time >= flight.Leaves && flight.Thing == null && !flight.IsGreat)
            {
                Throw(flight);
            }
            if (flight.Thing != null)
            {
                Place(flight, flight.Thing);
            }
            else if (flight.IsGreat && flight.Done >= BeamWaits && beamTime > BeamStays)
            {
                Aim(flight);
            }
            // The fight is over, so it won't report this hit.
            if (isDecided && flight.Done >= 1)
            {
                Remove(i--);
            }
        }
        ShowBeam();
    }

    /// <summary>Moves a number elsewhere if another is still there.</summary>
    private Vector2 FreePlace(Flight flight)
    {
        while (numbers.TryPeek(out var oldest) && oldest.Until < time)
        {
            numbers.Dequeue();
        }
        Vector2[] places = flight.Shot.From.ShipType > 0 ? TheirNumbers : OurNumbers;
        int place = flight.Spot;
        for (int i = 1; i < places.Length && IsTaken(flight.To, places[place]); i++)
        {
            place = (flight.Spot + i) % places.Length;
        }
        numbers.Enqueue((flight.To, places[place], time + NumberSeconds));
        return places[place];
    }

    private bool IsTaken(FightingShip ship, Vector2 place)
    {
        foreach ((FightingShip other, Vector2 taken, _) in numbers)
        {
            if (other == ship && Math.Abs(taken.X - place.X) < NumberWidth && Math.Abs(taken.Y - place.Y) < NumberHeight)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>The shot appears at the ship's bow.</summary>
    private void Throw(Flight flight)
    {
        KZ_AirShipSkillDefine skill = flight.Shot.Skill;
        string name = Path.GetFileName(skill.hitEffect);
        flight.Thing = Effects.Spawn(name.StartsWith("Shot", StringComparison.Ordinal) ? name : Usual, lasts: true);
        flight.Thing.Get<KZ_BattleEffectParticle>()?.StartLoop();
        flight.Start = flight.From.Muzzle;
        Left?.Invoke(flight.Shot);
    }

    private void Place(Flight flight, Node thing)
    {
        float done = Math.Min(1, flight.Done);
        Vector3 place = Vector3.Lerp(flight.Start, flight.End, done);
        place.Y += 4 * Arch * done * (1 - done) * Node.WorldScale.Y;
        place.Z = Node.WorldPosition.Z;
        thing.WorldPosition = place;
        // Lanterns hang; everything else turns.
        thing.Angles = new(0, 0, flight.Shot.From.ShipType > 0 ? 0 : (done * Turns) - (Turns / 2));
    }

    /// <summary>Points the beam at the target, and lets it appear.</summary>
    private void Aim(Flight flight)
    {
        Vector3 way = (flight.End - flight.From.Muzzle) / Node.WorldScale.X;
        beam.WorldPosition = flight.From.Muzzle with { Z = Node.WorldPosition.Z };
        beam.Angles = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        beam.Scale = new(new Vector2(way.X, way.Y).Length() / BeamLength, 1, 1);
        ElementTone tone = ElementTone.All[flight.Shot.Skill.element];
        (deep.Color, light.Color) = (tone.Deep with { A = 0.88f }, (tone.Light + Color.White) * 0.5f);
        beamTime = -(1 - flight.Done) * flight.Flies;
        Left?.Invoke(flight.Shot);
    }

    private void ShowBeam()
    {
        beamTime += Delta;
        beam.Active = beamTime < BeamStays;
        if (beam.Active)
        {
            float shut = Math.Clamp((beamTime - 0.3f) / 0.15f, 0, 1), open = Math.Clamp(1 + (beamTime / 0.14f), 0.05f, 1);
            deep.Node.Scale = light.Node.Scale = new(open, 1 - shut, 1);
        }
    }

    private void Remove(int number)
    {
        Flight flight = flights[number];
        if (flight.Thing != null)
        {
            Effects.Stop(flight.Thing);
        }
        flights.RemoveAt(number);
        spare.Push(flight);
    }

    private sealed class Flight
    {
        public AirshipShot Shot { get; private set; } = null!;

        public FightingShip From { get; private set; } = null!;

        public float Time { get; set; }

        /// <summary>When it leaves, and how long it flies.</summary>
        public float Leaves { get; private set; }

        public float Flies { get; private set; }

        public bool IsGreat { get; private set; }

        public Node? Thing { get; set; }

        public Vector3 Start { get; set; }

        /// <summary>The index of the place where it lands.</summary>
        public int Spot { get; set; }

        public FightingShip To { get; private set; } = null!;

        public Vector3 End => To.Middle(Blows[Spot] * new Vector2(Shot.From.ShipType, 1));

        public float Done => (Time - Leaves) / Flies;

        /// <summary>A scene has paused the fight.</summary>
        public bool Waits => Shot.From.IsPaused;

        public void Begin(AirshipShot shot, FightingShip from, FightingShip to, float leaves, float flies, bool isGreat)
        {
            (Shot, From, To, Thing) = (shot, from, to, null);
            (Time, Leaves, Flies, IsGreat) = (0, leaves, Math.Max(0.01f, flies), isGreat);
        }
    }
}
