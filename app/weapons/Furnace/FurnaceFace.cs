namespace Lanterns.App;

/// <summary>
/// The furnace's face. Its fire shows silhouettes of the weapons that may come out; the colour of the fire shows their grade.
/// </summary>
public sealed class FurnaceFace : Component
{
    private const float SmallFire = 0.6f, LowFire = -62, LookSeconds = 0.25f, Far = 26, HalfClosed = 0.72f;

    /// <summary>How far the silhouettes drift to each side, and how long a cycle takes.</summary>
    private const float Wavers = 6, WaverSeconds = 1.6f;

    private const float BlinkSeconds = 0.16f, LeastBetweenBlinks = 2.5f, MostBetweenBlinks = 6;

    [Child("Fire")] private readonly Node fire = null!;
    [Child("Fire/Glow")] private readonly Sprite glow = null!;
    [Child("Fire/Flames{0}")] private readonly TextureQuad[] flames = null!;
    [Child("Dream{0}")] private readonly Node[] dreams = null!;
    [Child("Dream{0}/Weapon")] private readonly TextureQuad[] dreamed = null!;
    [Child("Plate")] private readonly Text plate = null!;
    [Child("Shine")] private readonly Sprite shine = null!;
    [Child("Eye{0}/Pupil")] private readonly Node[] pupils = null!;
    [Child("Eye{0}/Pupil/Number")] private readonly Text[] numbers = null!;
    [Child("Eye{0}/Lid")] private readonly Node[] lids = null!;

    private float sleepy, blink, untilBlink = 1, time;

    /// <summary>The silhouettes' positions at rest.</summary>
    private Vector3[] places = [];

    /// <summary>The eyes are gauges for the heat and the expected grade.</summary>
    public void Show(int heat, string grade) => (numbers[0].Words, numbers[1].Words) = ($"{heat}", grade);

    /// <summary>Shows the highest grade that counts in full, and how many weapons the player has space for.</summary>
    public string ReadPlate()
    {
        const int Room = 2307094, Heat = 2307098;
        KZ_GlobalData data = KZ_GlobalData.Instance;
        KZ_PlayerData player = data.playerData;
        return plate.Words = string.Format(ST.s(Heat), FurnaceHeat.Row?.grade ?? 0) + "\n"
            + string.Format(ST.s(Room), data.weaponData.Count, player.weaponLimit, player.weaponLimitBase + player.weaponLimitMax);
    }

    /// <summary>Nothing is chosen yet.</summary>
    /// <param name="isHungry">some slots are still empty, so it looks sleepy</param>
    public void Rest(bool isHungry)
    {
        sleepy = isHungry ? HalfClosed : 0;
        Burn(FurnaceFire.For(0), isLow: true);
        Array.ForEach(dreams, static dream => dream.Active = false);
    }

    /// <summary>It is awake while the player chooses the material.</summary>
    public void Eat()
    {
        Rest(isHungry: false);
        Burn(FurnaceFire.For(0), isLow: false);
    }

    /// <param name="weapons">the most likely first</param>
    public void Dream(int grade, IReadOnlyList<JX_WeaponDefine> weapons)
    {
        sleepy = 0;
        var colors = FurnaceFire.For(grade);
        Burn(colors, isLow: false);
        for (int i = 0; i < dreams.Length; i++)
        {
            dreams[i].Active = i < weapons.Count;
            dreamed[i].Texture = i < weapons.Count ? Game.Assets.Texture($"Weapon/Full{weapons[i].icon}") : null;
            dreamed[i].Color = colors.Shade with { A = i == 0 ? 0.9f : 0.66f };
        }
    }

    /// <summary>-1 to 1, to the right and up.</summary>
    public void LookAt(Vector2 way)
    {
        Vector2 place = Vector2.Clamp(way, -Vector2.One, Vector2.One) * Far;
        Array.ForEach(pupils, pupil => Game.Tweens.Move(pupil, new(place, 0), LookSeconds));
    }

    /// <summary>Looks at an object on the screen.</summary>
    public void Follow(Node thing)
    {
        Vector3 way = Node.FromWorld(thing.WorldPosition) - pupils[0].Parent!.Position with { X = 0 };
        LookAt(Vector2.Normalize(new(way.X, way.Y)));
    }

    protected override void OnCreated()
    {
        places = [.. dreams.Select(static dream => dream.Position)];
        Rest(isHungry: false);
    }

    protected override void OnFrame()
    {
        time += Delta;
        for (int i = 0; i < dreams.Length; i++)
        {
            float way = MathF.Sin(((time / WaverSeconds) + (i * 0.37f)) * MathF.Tau);
            dreams[i].Position = places[i] + new Vector3(way * Wavers, 0, 0);
        }
        untilBlink -= Delta;
        if (untilBlink < 0)
        {
            (blink, untilBlink) = (BlinkSeconds, Game.RandomForShow.Between(LeastBetweenBlinks, MostBetweenBlinks));
        }
        blink = Math.Max(0, blink - Delta);
        float closed = Math.Max(sleepy, MathF.Sin(blink / BlinkSeconds * MathF.PI));
        foreach (Node lid in lids)
        {
            lid.Y = float.Lerp(90, 20, closed);
            lid.Scale = new(1, float.Lerp(0.01f, 0.86f, closed), 1);
        }
    }

    private void Burn(FurnaceFire colors, bool isLow)
    {
        fire.Y = isLow ? LowFire : 0;
        fire.Scale = new(1, isLow ? SmallFire : 1, 1);
        (flames[0].Color, flames[1].Color, flames[2].Color) = (colors.Deep, colors.Middle, colors.Light);
        glow.Color = colors.Deep;
        shine.Color = colors.Deep with { A = isLow ? 0.16f : 0.33f };
    }
}
