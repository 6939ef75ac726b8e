namespace Lanterns.App;

/// <content>What the fight looks and sounds like.</content>
public sealed partial class KZ_AirshipBattleClass : IAirshipLook
{
    /// <summary>The tables measure in metres, layouts in units.</summary>
    private const int UnitsPerMetre = 45;

    /// <summary>How many explosions destroy a ship, and the time between them.</summary>
    private const int Bangs = 7;

    private const float BangSeconds = 0.15f;

    private static readonly Color Plain = Color.White, Rim = Color.Parse("#3A1A4A"), Ours = Color.Parse("#FFE3D0"), OursRim = Color.Parse("#7A1A2A"),
        Held = Color.Parse("#BFE4FF"), HeldRim = Color.Parse("#1C2A6A"), Healed = Color.Parse("#D8F59A"), HealedRim = Color.Parse("#1F5A2A");

    /// <summary>The sounds of heavy hits, by element.</summary>
    private static readonly string[] Greats = ["", "Sound/GreatFire", "Sound/GreatWater", "Sound/GreatWood", "Sound/GreatLight", "Sound/GreatDark"];

    [Child("Field/Volley")] private readonly Volley volley = null!;
    [Child("Field/Effects")] private readonly EffectPool effects = null!;
    [Child("Field/Numbers")] private readonly Node numberPlace = null!;
    [Child("Field/Scenes")] private readonly ShipScenes scenes = null!;
    [Child("Field")] private readonly ClipPlayer ends = null!;
    [Child("Field/Free{0}")] private readonly Node[] Freed = null!;
    [Child("Rain")] private readonly Node rain = null!;
    [Child("Snow")] private readonly Node snow = null!;
    [Child("Sky")] private readonly PlaceView skyView = null!;

    private Pool numbers = null!;
    private (KZ_AirShipSkillDefine? Skill, int Damage, int Hits) series;

    void IAirshipLook.Act(KZ_AirshipBattleAIClass ship, KZ_AirShipSkillDefine skill)
    {
        if (skill.type == AIRSHIP_SKILL_TYPE.ATTACK)
        {
            return;
        }
        SoundPlayer.PlayWithPath(skill.attackSound);
        if (skill.type == AIRSHIP_SKILL_TYPE.CHARGE)
        {
            scenes.ShowCharge();
        }
        // A barrier is drawn by the ship itself.
        else if (skill.type != AIRSHIP_SKILL_TYPE.BARRIER)
        {
            AddEffect(ObjectOf(ship), skill.attackEffect);
            if (skill.target == KZ_SkillTargetType.ENEMY)
            {
                AddEffect(ObjectOf(ship.Target), skill.hitEffect);
            }
        }
    }

    void IAirshipLook.Shoot(AirshipShot shot) =>
        volley.Shoot(shot, ObjectOf(shot.From), ObjectOf(shot.From.Target));

    void IAirshipLook.Hit(AirshipShot shot, int damage)
    {
        KZ_AirShipSkillDefine skill = shot.Skill;
        FightingShip target = ObjectOf(shot.From.Target);
        bool isGreat = Volley.IsGreat(shot) || (skill.pauseTime > 0 && skill.hit < 2);
        (Vector3 place, Vector3 number) = volley.Land(shot);
        Flash(place, skill.element, isGreat ? 1.6f : skill.hit > 1 ? 0.9f : 1);
        target.Struck(damage == 0 ? 0 : skill.hit > 1 ? 0.8f : 1, isGreat);
        if (skill.element > 0)
        {
            SoundPlayer.Play("Hit");
        }
        SoundPlayer.PlayWithPath(isGreat && skill.element > 0 ? Greats[skill.element] : skill.hitSound);

        // Damage to the player's ship is red.
        (Color color, Color rim) = damage == 0 ? (Held, HeldRim) : target == AirshipObj ? (Ours, OursRim) : (Plain, Rim);
        AddNumber(damage, color, rim, isGreat ? 1.4f : skill.hit > 1 ? 0.9f : 1, number);
        AddUp(shot, damage);
    }

    void IAirshipLook.Heal(KZ_AirshipBattleAIClass ship, KZ_AirShipSkillDefine skill, int life) =>
        AddNumber(life, Healed, HealedRim, 1, ObjectOf(ship).Middle(new(0, 120)));

    void IAirshipLook.Total(KZ_AirshipBattleAIClass struck, int damage) => scenes.ShowTotal(damage, ObjectOf(struck));

    void IAirshipLook.Begin(AirshipScene scene)
    {
        if (scene.Kind != AirshipSceneKind.Skill)
        {
            SoundPlayer.Play("Super1");
            scenes.Begin(scene, ObjectOf(scene.Ship), scene.Skill.slot is >= 1 and <= KZ_AirShipSkillDefine.CaptainSlot ? SkillButton[scene.Skill.slot - 1] : null);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        numbers = new(Game.Layouts.Make("ShipFight/Number")!, numberPlace);
        numbers.Prepare(6);
        volley.Effects = effects;
        volley.Left = Left;
        scenes.Fight = Fight;
        foreach (SkillLamp lamp in SkillButton)
        {
            lamp.Filled = () => SoundPlayer.Play("light", 0.5f);
        }
        foreach (FightingShip ship in new[] { AirshipObj, EnemyObj })
        {
            ship.BarrierBroke = () =>
            {
                effects.Show("ShipShreds", KZ_Element.ELE_NONE, ship.Middle(default) with { Z = effects.Node.WorldPosition.Z });
                SoundPlayer.Play("BarrierBreaks");
            };
        }
    }

    private void Left(AirshipShot shot)
    {
        SoundPlayer.PlayWithPath(shot.Skill.attackSound);
        // Only the player's ship has a muzzle flash.
        if (shot.From.ShipType > 0)
        {
            Flash(AirshipObj.Muzzle, shot.Skill.element, 0.7f);
        }
    }

    /// <summary>Skills without an element look like fire.</summary>
    private void Flash(Vector3 place, int element, float power) => effects.Show(
        "ShipBlow", element > 0 ? (KZ_Element)element : KZ_Element.ELE_FIRE, place with { Z = effects.Node.WorldPosition.Z }, power);

    private FightingShip ObjectOf(KZ_AirshipBattleAIClass ship) => ship.ShipType > 0 ? AirshipObj : EnemyObj;

    /// <summary>Creates the effects for shots and hits before the first one.</summary>
    private void Prepare(KZ_AirShipEnemyDefine foe)
    {
        Dictionary<string, int> counts = new() { ["ShipBlow"] = 8, ["ShotLantern"] = 4 };
        string thrown = foe.localSkillList.Values.Select(static skill => Path.GetFileName(skill.hitEffect))
            .FirstOrDefault(static name => name.StartsWith("Shot", StringComparison.Ordinal), "ShotLantern");
        counts[thrown] = 4;
        effects.Prepare(counts);
    }

    private void AddEffect(FightingShip body, string effect)
    {
        if (effect.Length > 0)
        {
            Node shown = effects.Spawn(Path.GetFileName(effect));
            shown.SetParent(body.Node);
            shown.Position = default;
            effects.Start(shown, isLoop: false);
        }
    }

    private void AddNumber(int value, Color color, Color rim, float size, Vector3 place) =>
        numbers.Take().Get<RisingNumber>()!.Show(value, color, rim, size, place with { Z = numberPlace.WorldPosition.Z });

    /// <summary>Shows the total of a skill with several hits. The fight itself adds up those that pause it.</summary>
    private void AddUp(AirshipShot shot, int damage)
    {
        if (shot.Skill is { slot: >= 1 and <= KZ_AirShipSkillDefine.CaptainSlot, hit: > 1, pauseTime: 0 })
        {
            series = series.Skill == shot.Skill ? series : (shot.Skill, 0, 0);
            (series.Damage, series.Hits) = (series.Damage + damage, series.Hits + 1);
            if (series.Hits == shot.Skill.hit)
            {
                scenes.ShowTotal(series.Damage, ObjectOf(shot.From.Target));
                series = default;
            }
        }
    }

    private void ShowSky(int sky)
    {
        skyView.Place = Game.Assets.Place(sky switch { 2 => "Airship/SkyRain", 3 => "Airship/SkySnow", _ => "Airship/SkyClear" });
        (rain.Active, snow.Active) = (sky == 2, sky == 3);
    }

    /// <summary>
    /// Destroys the loser. Each explosion frees a lantern from an enemy, or puts out a light on the player's ship. If time ran out,
    /// neither is destroyed.
    /// </summary>
    private IEnumerator Sink()
    {
        bool isOurs = Fight.Airship.curHP == 0, isTheirs = Fight.Enemy.curHP == 0;
        if (isOurs)
        {
            AirshipObj.Leave();
            ends.Play("Lost");
        }
        else if (isTheirs)
        {
            EnemyObj.Leave();
            AirshipObj.Cheer();
            ends.Play("Won");
        }
        for (int i = 0; i < Bangs && (isOurs || isTheirs); i++)
        {
            Vector3 place = isOurs ? AirshipObj.Own!.PutOut(i) : Freed[i].WorldPosition;
            Flash(place, 0, isOurs ? 0.65f : 0.85f);
            SoundPlayer.Play("ATK_014");
            yield return BangSeconds;
        }
    }
}
