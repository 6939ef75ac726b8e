using System.Text.Json;
using Lanterns.Content;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>A voyage, and the ships that players have when it is unlocked.</summary>
internal sealed class Voyage(KZ_AirShipQuestDefine quest, int place, KnownCrew[] book)
{
    /// <summary>The quest that unlocks the ship; from then on, a voyage is unlocked every second day.</summary>
    private const int FirstQuest = 10236, Days = 2;

    /// <summary>What players invest in a day: cogs for all devices together, and experience of the ship.</summary>
    private const int Cogs = 120, Learnt = 117;

    /// <summary>The range of what players have invested in the ship, and in the levels of its crew.</summary>
    private const float Least = 0.6f, Most = 1.7f, Younger = 0.85f, Older = 1.25f;

    /// <summary>The size of the whole crew, and the level of those who never fight.</summary>
    private const int People = 32, BenchLevel = 22;

    public int Id => quest.id;

    /// <summary>The voyages of the story in order, followed by the others.</summary>
    public static List<int> Ids(Larder larder) => [.. larder.Json("data/voyages.json").GetProperty("chapters").EnumerateArray()
        .SelectMany(static chapter => chapter.GetProperty("voyages").EnumerateArray())
        .Where(static voyage => !voyage.TryGetProperty("like", out _)).Select(static voyage => voyage.GetProperty("id").GetInt32())];

    public static List<Voyage> All(Larder larder)
    {
        KnownCrew[] book = CrewBook.Read(larder.Root);
        return [.. Ids(larder).Select((id, place) => new Voyage(KZ_AirshipQuestTable.Instance.Find(id)!, place, book))];
    }

    /// <summary>Simulates the voyage once, always taking the first route.</summary>
    /// <returns>for each fight: the enemy, whether it was won, the seconds it took, and the share of life left</returns>
    public List<(int Enemy, bool IsWon, float Seconds, float Left)> Fly(Game game, ShipHabits habits, Action<string>? tell = null)
    {
        KZ_AirShipEnemyDefine[] known = [.. Stations().Where(static station => station.enemy > 0)
            .Select(static station => KZ_AirShipEnemyTable.Instance.Find(station.enemy)!)];
        (int Enemy, float[] Rate)[] enemies = [.. Stations().Select(station => WhoWaits(station, game.Random)).Where(static one => one.Enemy > 0)];
        MakeShip(game.Random, habits.HasFlag(ShipHabits.Elements) ? CrewPlan.StrongAgainst(known) : 0);
        KZ_GlobalData.Instance.airshipData.AirshipHPClear();
        List<(int Enemy, bool IsWon, float Seconds, float Left)> fights = [];
        foreach ((int enemy, float[] rate) in enemies)
        {
            fights.Add(Meet(game, enemy, rate, habits, tell));
            if (!fights[^1].IsWon)
            {
                break;
            }
        }
        return fights;
    }

    /// <summary>Fights once, with the life that the ship has left from the last fight.</summary>
    public static (int Enemy, bool IsWon, float Seconds, float Left) Meet(
        Game game, int enemy, IReadOnlyList<float> rate, ShipHabits habits, Action<string>? tell = null)
    {
        KZ_AirShipData ship = KZ_GlobalData.Instance.airshipData;
        var fight = new AirshipFight { Tell = tell };
        fight.SetAirship(ship);
        fight.SetEnemy(KZ_AirShipEnemyTable.Instance.Find(enemy)!, rate);
        fight.Start();
        var player = new Helmsman(fight, habits, game.Random);
        while (!fight.IsOver)
        {
            player.Step();
            fight.Step();
        }
        ship.AirshipHP = fight.Airship.curHP;
        return (enemy, fight.IsWon, 90 - fight.TimeCount, (float)fight.Airship.curHP / fight.Airship.Stat.HP);
    }

    /// <summary>The enemy at a station; some are drawn at random.</summary>
    private (int Enemy, float[] Rate) WhoWaits(KZ_AirShipQuestPointDefine station, RandomSource random) =>
        station.random && quest.explorePool[random.Whole(0, quest.explorePool.Count)] is var found
            ? (found.enemy, found.rate) : (station.enemy, station.rate);

    private IEnumerable<KZ_AirShipQuestPointDefine> Stations()
    {
        for (KZ_AirShipQuestPointDefine? at = quest.pointList[0]; at != null;
            at = at.nextPoint.Count > 0 ? quest.pointList.GetValueOrDefault(at.nextPoint[0]) : null)
        {
            yield return at;
        }
    }

    /// <summary>Creates a typical crew and ship for this voyage.</summary>
    private void MakeShip(RandomSource random, int element)
    {
        KZ_GlobalData account = KZ_GlobalData.Instance;
        KZ_AirShipData ship = account.airshipData;
        account.charData.Clear();
        ship.party.Clear();
        ship.shipDeviceExp.Clear();
        KnownCrew[] there = CrewBook.For(book, Math.Min(FirstQuest + (place > 0 ? 75 + ((place - 1) * 10) : 0), 10372), 0);
        KnownCrew known = there[random.Whole(0, there.Length)];
        int further = Math.Max(0, place - 6) * Days;
        float age = random.Between(Younger, Older);
        foreach (int[][] one in known.Crew.Concat(known.Bench))
        {
            Come(one[0][0], one[0][1] + further);
        }
        KZ_CharacterDefine[] others = [.. KZ_CharacterTable.Instance.characterTable.Values
            .Where(static one => one.ID is <= 50 or (>= 61 and <= 71) && one.rare <= 4)];
        while (account.charData.Count < People)
        {
            Come(others[random.Whole(0, others.Length)].ID, BenchLevel + further);
        }
        float day = place * Days * random.Between(Least, Most);
        for (int device = 1; device <= AirshipStrength.DeviceCount; device++)
        {
            ship.shipDeviceExp[device] = (int)(Cogs * day / AirshipStrength.DeviceCount);
        }
        ship.shipDeviceExp[AirshipStrength.Ship] = (int)(Learnt * day);

        foreach ((int device, List<int> crew) in CrewPlan.Fill(account.charData, element))
        {
            ship.party[device] = crew;
        }

        void Come(int id, int level)
        {
            int most = KZ_CharacterTable.Instance.GetCharDefine(id).maxLevel;
            account.charData.Add(new() { UID = account.charData.Count + 1, ID = id, level = Math.Clamp((int)(level * age), 1, most) });
        }
    }
}
