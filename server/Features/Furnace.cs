using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Makes a weapon out of three things.</summary>
internal sealed class Furnace : Feature
{
    /// <summary>The quest after which the player gets it.</summary>
    public const int Opens = 10215;

    private const int MaterialCount = 3;

    /// <summary>The ship's device that heats it.</summary>
    private const int Engine = 2;

    /// <summary>
    /// What the player gets with it: the materials for a first weapon, and something to improve it with.
    /// </summary>
    private static readonly int[] FirstMaterials = [1201, 1203, 1206, 1301];

    private static readonly Text NoRoom = new(
        "武器架已經滿了。", "武器棚がいっぱいです。", "武器架已经满了。", "There's no room for another weapon.");

    private static readonly Text NotMeltable = new(
        "熔爐不吃這個。", "かまどはこれを食べません。", "熔炉不吃这个。", "The furnace doesn't eat that.");

    public override IEnumerable<Unlock> Unlocks => [Unlock.AfterQuest(Opens, "smeltingEnabled")];

    public override void AddTo(Verbs verbs) => verbs.Act("smelt_weapon", Smelt, TellPractice);

    public override void Greet(Call call) => GiveFirstMaterials(call.Player);

    public override void Describe(Call call, Account player, JsonObject profile)
    {
        profile["smeltingExp"] = player.Smelted;
        profile["smeltingLevel"] = call.Tables.Practice(player.Smelted);
    }

    public override void WinQuest(Call call, QuestRow quest, Spoils spoils) => GiveFirstMaterials(call.Player);

    private static void GiveFirstMaterials(Account player)
    {
        if (!player.KnowsFurnace && player.QuestClear.Contains(Opens))
        {
            player.KnowsFurnace = true;
            Array.ForEach(FirstMaterials, thing => player.AddSpecialTicket(thing, 1));
        }
    }

    private static void Smelt(Call call)
    {
        (Account player, Tables tables) = (call.Player, call.Tables);
        int[] materials = call.Request.Ints("input", MaterialCount);
        if (materials.Length != MaterialCount)
        {
            throw new UnreadableException("it eats three things");
        }
        if (!materials.All(tables.FurnaceFood.ContainsKey))
        {
            throw new RefusedException(NotMeltable);
        }
        if (player.Weapons.Count >= Account.WeaponLimit + player.WeaponLimitAdd)
        {
            throw new RefusedException(NoRoom);
        }
        HeatRow heat = tables.Heat(player.Ship.Devices.GetValueOrDefault(Engine));
        int grade = heat.GradeOf(materials.Sum(thing => tables.FurnaceFood[thing]));
        player.PayMoney(heat.Money * grade);
        Array.ForEach(materials, thing => player.TakeSpecialTicket(thing, 1));
        Weapon weapon = Make(call, tables.Dream(materials, grade, call.Chance));
        player.Smelted = Account.Sum(player.Smelted, grade);

        call.Reply["UID"] = player.Uid;
        Balance.Tell(call, materials);
        call.Reply["weapon"] = weapon.ToJson(player);
    }

    private static void TellPractice(Call call)
    {
        call.Reply["newExp"] = call.Player.Smelted;
        call.Reply["smeltingLevel"] = call.Tables.Practice(call.Player.Smelted);
    }

    private static Weapon Make(Call call, int id)
    {
        WeaponRow row = call.Tables.Weapon(id);
        var pool = row.AddStatPool.Select(static slot => slot.Id).ToList();
        var besides = new List<Roll>();
        while (besides.Count < row.AddStatCount && pool.Count > 0)
        {
            int drawn = (int)(call.Chance() * pool.Count);
            besides.Add(new(pool[drawn], Luck()));
            pool.RemoveAt(drawn);
        }
        var weapon = new Weapon
        {
            Uid = ++call.Player.LastWeaponUid,
            Id = id,
            Stat = [.. row.Stat.Select(slot => new Roll(slot.Id, Luck()))],
            AddStat = [.. besides],
        };
        call.Player.Weapons.Add(weapon);
        return weapon;

        int Luck() => (int)(call.Chance() * 101);
    }
}

internal sealed partial class Account
{
    /// <summary>The player has the furnace, and was given its first materials.</summary>
    public bool KnowsFurnace { get; set; }

    /// <summary>The furnace's experience: the sum of the grades of all weapons that it has made.</summary>
    public int Smelted { get; set; }
}
