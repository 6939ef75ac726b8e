using System.Globalization;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The player's weapons: giving them to characters, improving and selling them.</summary>
internal sealed class Weapons : Feature
{
    private static readonly Text OneIsEnough = new(
        "這種武器，一個人帶一把就夠了。", "同じ種類の武器は、ひとりひとつまでです。", "这种武器，一个人带一把就够了。",
        "One of a kind is enough for anybody.");

    private static readonly Text InHand = new(
        "這把武器還有人拿著。", "その武器は、まだだれかが持っています。", "这把武器还有人拿着。", "Somebody still carries that weapon.");

    private static readonly Text NoSecondHand = new(
        "要再親近一點，才願意帶第二把武器。", "もう少し仲良くなると、ふたつめを持ってくれます。", "要再亲近一点，才愿意带第二把武器。",
        "They have to trust you more to carry a second weapon.");

    private static readonly Text NeedsPractice = new(
        "熔爐還需要多練習。", "かまどには、まだ練習が必要です。", "熔炉还需要多练习。", "The furnace needs more practice for that.");

    public override IEnumerable<Unlock> Unlocks => [Unlock.AfterQuest(Furnace.Opens, "charWeaponEnabled")];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_all_weapon", static call => call.Reply["weapon"] = new JsonObject(call.Player.Weapons.Select(
            weapon => KeyValuePair.Create($"{weapon.Uid}", (JsonNode?)weapon.ToJson(call.Player)))));
        verbs.Act("char_set_weapon", Give, TellHands, isSealed: true);
        verbs.Act("weapon_sell", Sell);
        verbs.Act("weapon_level_up", Improve, TellWeapon, isSealed: true);
    }

    public override void Prepare(Account sample, Tables tables, DateTimeOffset now) =>
        sample.Weapons.ForEach(weapon => weapon.Uid = ++sample.LastWeaponUid);

    /// <summary>Gives a character a weapon; weapon 0 takes the old one away.</summary>
    private static void Give(Call call)
    {
        Account player = call.Player;
        Character self = player.FindChar(call.Request.Int("charUID")) ?? throw new RefusedException(Texts.NotYours);
        (int slot, int uid) = (call.Request.Int("slot"), call.Request.Int("weapon"));
        if (slot < 0 || slot >= self.WeaponSlot.Length)
        {
            throw new UnreadableException("nobody has so many hands");
        }
        int before = self.WeaponSlot[slot];
        // Nothing to check if it is already there: the last reply may have been lost.
        if (uid != 0 && uid != before)
        {
            Check(call, self, slot, Own(player, uid));
        }
        self.WeaponSlot[slot] = uid;
        player.StampChars(call.Now);
        call.Reply["UID"] = player.Uid;
        call.Reply["weaponState"] = Json.Counts(
            new[] { before, uid }.Where(static weapon => weapon != 0).Distinct().Select(static weapon => KeyValuePair.Create(weapon, 0)));
        call.Reply["charDataTS"] = player.CharStamp;
    }

    private static void TellHands(Call call)
    {
        Account player = call.Player;
        call.Reply["weaponSlot"] = Json.Numbers(player.FindChar(call.Request.Int("charUID"))?.WeaponSlot ?? []);
        call.Reply["weaponState"] = Json.Counts(call.Reply["weaponState"]!.AsObject()
            .Select(one => KeyValuePair.Create(one.Key, player.Holder(int.Parse(one.Key, CultureInfo.InvariantCulture)))));
    }

    private static void Check(Call call, Character self, int slot, Weapon weapon)
    {
        Account player = call.Player;
        if (player.Holder(weapon.Uid) != 0)
        {
            throw new RefusedException(InHand);
        }
        if (self.WeaponSlot.Where((other, hand) => hand != slot && other != 0).Any(other => Own(player, other).Id == weapon.Id))
        {
            throw new RefusedException(OneIsEnough);
        }
        int group = (call.Tables.Characters.GetValueOrDefault(self.Id) ?? new()).SyncGroup;
        if (slot > 0 && player.Hearts.GetValueOrDefault(group) < call.Tables.Hearts.ExpTable.GetValueOrDefault("1"))
        {
            throw new RefusedException(NoSecondHand);
        }
    }

    private static void Sell(Call call)
    {
        Account player = call.Player;
        Weapon weapon = Own(player, call.Request.Int("weapon"));
        if (player.Holder(weapon.Uid) != 0)
        {
            throw new RefusedException(InHand);
        }
        WeaponRow row = call.Tables.Weapon(weapon.Id);
        player.Weapons.Remove(weapon);
        player.Earn(row.SellPrice);
        player.AddSpecialTicket(row.SellItemId, row.SellItemCount);
        call.Reply["UID"] = player.Uid;
        Balance.Tell(call, row.SellItemId);
    }

    private static void Improve(Call call)
    {
        Account player = call.Player;
        Weapon weapon = Own(player, call.Request.Int("weapon"));
        int level = call.Request.Int("level");
        WeaponStep[] steps = call.Tables.WeaponSteps(call.Tables.Weapon(weapon.Id).Grade);
        if (level <= weapon.Level || level > steps.Length)
        {
            throw new RefusedException(Texts.CantGrow);
        }
        if (level > call.Tables.Practice(player.Smelted) + 1)
        {
            throw new RefusedException(NeedsPractice);
        }
        WeaponStep[] paid = steps[weapon.Level..level];
        player.PayMoney(paid.Sum(static step => step.Money));
        foreach (WeaponStep step in paid.Where(static step => step.Item > 0))
        {
            player.TakeSpecialTicket(step.Item, step.Count);
        }
        weapon.Level = level;
        call.Reply["UID"] = player.Uid;
        Balance.Tell(call, paid.Select(static step => step.Item));
    }

    private static void TellWeapon(Call call)
    {
        if (call.Player.Weapons.Find(weapon => weapon.Uid == call.Request.Int("weapon")) is { } weapon)
        {
            call.Reply["weaponLevel"] = weapon.Level;
            call.Reply["weaponData"] = weapon.ToJson(call.Player);
        }
    }

    private static Weapon Own(Account player, int uid) =>
        player.Weapons.Find(weapon => weapon.Uid == uid) ?? throw new RefusedException(Texts.NotYours);
}

/// <summary>One of the player's weapons.</summary>
internal sealed class Weapon
{
    public int Uid { get; set; }

    public int Id { get; set; }

    public int Level { get; set; }

    /// <summary>Its random quality in each of its stats, from 0 to 100.</summary>
    public Roll[] Stat { get; set; } = [];

    /// <summary>The same for its additional stats, which were drawn at random.</summary>
    public Roll[] AddStat { get; set; } = [];

    public JsonObject ToJson(Account owner) => new()
    {
        ["id"] = Id,
        ["uid"] = Uid,
        ["level"] = Level,
        ["charUID"] = owner.Holder(Uid),
        ["stat"] = ToJson(Stat),
        ["addStat"] = ToJson(AddStat),
    };

    private static JsonArray ToJson(Roll[] rolls) =>
        new([.. rolls.Select(static roll => new JsonObject { ["id"] = roll.Id, ["rate"] = roll.Rate })]);
}

internal sealed record Roll(int Id, int Rate);

internal sealed partial class Account
{
    /// <summary>In the order in which they were made.</summary>
    public List<Weapon> Weapons { get; set; } = [];

    public int LastWeaponUid { get; set; }

    /// <summary>The UID of the character who carries a weapon; 0 for nobody.</summary>
    public int Holder(int weapon) => Characters.Find(one => one.WeaponSlot.Contains(weapon))?.Uid ?? 0;
}
