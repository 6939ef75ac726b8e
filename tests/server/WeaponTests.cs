/*
 * Checks how weapons are smelted, carried, improved and sold. The constructor writes the data
 * tables before any client is let in, and Admit gives the account money, three weapons and two
 * known characters before the test's own changes. Where a test alters the account later, it goes
 * on with a second client for the same player. Act sends a new request and Ask repeats the last
 * sequence number, which must bring the same reply without a second effect.
 */
using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

/// <summary>
/// Character 1 likes the player enough for two weapons, character 2 doesn't. Weapon 2 is a better grade of
/// weapon 1.
/// </summary>
public sealed class WeaponTests : IDisposable
{
    private readonly Place place = new();

    public WeaponTests()
    {
        // The player's hearts are counted by syncGroup, not by character ID: Hearts[4] belongs to
        // character 1 and Hearts[5] to character 12.
        place.Write("content/data/KZ_CharacterDefine.json", """
            { "character": [{ "id": 1, "syncGroup": 4 }, { "id": 12, "syncGroup": 5 }] }
            """);
        place.Write("content/data/KZ_CharHeartSetting.json", """{ "expTable": { "1": 100 } }""");
        // 2011 and 2013 share ability 101 and differ in grade, which makes one the better version
        // of the other. 2013 also draws 2 more stats from a pool of 3.
        place.Write("content/data/KZ_Weapon.json", """
            { "weapon": {
              "2011": { "grade": 1, "ability": 101, "stat": [{ "id": 1 }, { "id": 2 }], "sellPrice": 50, "sellItemID": 1301, "sellItemCount": 1 },
              "2013": { "grade": 3, "ability": 101, "stat": [{ "id": 1 }], "addStatCount": 2, "addStatPool": [{ "id": 7 }, { "id": 8 }, { "id": 9 }] },
              "2021": { "grade": 1, "ability": 102 } } }
            """);
        // The costs of one step each, so several levels at once cost the sum of their rows.
        place.Write("content/data/KZ_WeaponLevel.json", """
            { "weaponLevel": { "1": [{ "money": 100, "item": 1301, "count": 1 }, { "money": 200, "item": 1301, "count": 2 }, { "money": 300 }] } }
            """);
        place.Write("content/data/KZ_SmeltingItem.json", """
            { "item": { "1201": { "smeltGrade": 1 }, "1205": { "smeltGrade": 2 }, "1301": { "smeltGrade": 0 } } }
            """);
        place.Write("content/data/KZ_SmeltingPool.json", """
            { "smeltingItem": { "1201": { "weapon": 2011, "rate": 34 }, "1205": { "weapon": 2011, "rate": 34 } }, "ideas": [2021] }
            """);
        // The rows are levels of the furnace, counted from 0. With 3 exp the second one is
        // reached, and money is the price for each ingredient.
        place.Write("content/data/KZ_Smelting.json", """
            { "smelting": [{ "exp": 0, "money": 500, "grade": 1 }, { "exp": 3, "money": 500, "grade": 3 }] }
            """);
        place.Write("content/data/KZ_AirshipDefine.json", """{ "shipLevelTable": [{ "exp": 0 }, { "exp": 100 }] }""");
    }

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task Three_things_become_one_weapon_however_often_the_client_asks()
    {
        using Client client = await Admit(static player => (player.SpecialTickets[1201], player.SpecialTickets[1205], player.Ship.Devices[2]) = (4, 1, 250));
        (string, object) meal = ("input", new[] { 1201, 1201, 1205 });
        // The second call repeats the sequence number of the first. Smelting draws stats by
        // chance, so equal replies mean that the old one was kept and not made again.
        JsonObject first = await client.Act("smelt_weapon", meal), again = await client.Ask("smelt_weapon", meal);
        Assert.Equal(first.ToJsonString(), again.ToJsonString());
        // The ingredients point to 2011, but the result is 2013, its better grade, with both extra
        // stats. Three ingredients cost 3 * 500.
        Assert.Equal((2013, 2, 10_000 - 1500), ((int)first["weapon"]!["id"]!, first["weapon"]!["addStat"]!.AsArray().Count, (int)first["newMoney"]!));
        // 4 - 2 and 1 - 1 tickets are left. Three ingredients give 3 exp, just enough for level 1.
        Assert.Equal((2, 0, 3, 1), ((int)first["updatedTicketArray"]!["1201"]!, (int)first["updatedTicketArray"]!["1205"]!, (int)first["newExp"]!,
            (int)first["smeltingLevel"]!));

        // The same meal as a new request fails, because the only 1205 is used up.
        Assert.Equal(0, (int)(await client.Act("smelt_weapon", meal))["result"]!);
        Assert.Equal(0, (int)(await client.Act("smelt_weapon", ("input", new[] { 1201, 1201, 1301 })))["result"]!);
        // The three weapons from Admit and a single new one, although the meal was sent three
        // times.
        Assert.Equal(4, (await Weapons(client)).Count);
        place.Change(client.Uid, static player => player.WeaponLimitAdd = 4 - Account.WeaponLimit);
        using Client full = place.Again(client);
        Assert.Equal(0, (int)(await full.Act("smelt_weapon", ("input", new[] { 1201, 1201, 1201 })))["result"]!);
        // Still the 2 that the first meal left over: refused requests use up no ingredients.
        Assert.Equal(2, (int)(await full.Enter())["exGachaTicket"]!["1201"]!);
    }

    [Fact]
    public async Task A_weapon_is_in_one_hand_at_a_time_and_nobody_carries_the_same_twice()
    {
        using Client client = await Admit(static player =>
        {
            player.Hearts[4] = 100;
            // A second piece of weapon 1 under its own UID, to tell the same piece from the same
            // kind.
            player.Weapons.Add(new() { Uid = 4, Id = player.Weapons[0].Id });
        });
        JsonObject given = await Give(1, 0, 1);
        Assert.Equal(("[1,0]", 1), (given["weaponSlot"]!.ToJsonString(), (int)given["weaponState"]!["1"]!));
        // In this order: a second weapon of the same kind, a weapon in someone else's hand, a
        // second hand for a character without enough hearts, an unknown weapon and an unknown
        // character.
        foreach ((int who, int hand, int weapon) in new[] { (1, 1, 4), (2, 0, 1), (2, 1, 3), (1, 0, 99), (99, 0, 3) })
        {
            Assert.Equal(0, (int)(await Give(who, hand, weapon))["result"]!);
        }
        // A weapon that is being carried can't be sold.
        Assert.Equal(0, (int)(await client.Act("weapon_sell", ("weapon", 1)))["result"]!);
        // Weapon 2 has the same ability as weapon 1 but another ID, so both may be carried
        // together.
        Assert.Equal("[1,2]", (await Give(1, 1, 2))["weaponSlot"]!.ToJsonString());
        // Weapon 0 empties the hand. This frees weapon 2 before it moves to the other one.
        await Give(1, 1, 0);
        // Putting a weapon into a full hand replaces the old one, and the reply reports both: 1 is
        // free again, 2 is taken.
        Assert.Equal("""{"1":0,"2":1}""", (await Give(1, 0, 2))["weaponState"]!.ToJsonString());
        Assert.Equal("[2,3]", (await Give(1, 1, 3))["weaponSlot"]!.ToJsonString());
        Assert.Equal("[2,0]", (await Give(1, 1, 0))["weaponSlot"]!.ToJsonString());

        await client.Act("sell_char", ("sellCharUID0", 1));
        Assert.Equal(1, (int)(await Weapons(client))["2"]!["charUID"]!); // Members of a party can't be used up, so the weapon stays with them.

        Task<JsonObject> Give(int who, int hand, int weapon) =>
            client.Act("char_set_weapon", ("charUID", who), ("slot", hand), ("weapon", weapon));
    }

    [Fact]
    public async Task Several_levels_are_paid_at_once_as_far_as_the_furnace_has_practice()
    {
        using Client client = await Admit(static player => player.SpecialTickets[1301] = 3);
        // The furnace has no exp yet, so level 2 is out of reach although the 3 tickets would pay
        // for it.
        Assert.Equal(0, (int)(await Improve(2))["result"]!);
        place.Change(client.Uid, static player => player.Smelted = 3);
        using Client practised = place.Again(client);
        JsonObject better = await practised.Act("weapon_level_up", ("weapon", 1), ("level", 2));
        // Two steps at once: 100 + 200 money and 1 + 2 tickets, which uses up all 3.
        Assert.Equal((2, 2, 10_000 - 300, 0), ((int)better["weaponLevel"]!, (int)better["weaponData"]!["level"]!, (int)better["newMoney"]!,
            (int)better["updatedTicketArray"]!["1301"]!));

        JsonObject sold = await practised.Act("weapon_sell", ("weapon", 1)), again = await practised.Ask("weapon_sell", ("weapon", 1));
        // 9700 + 50 money and 0 + 1 tickets: the sale pays what the weapon's table says and
        // returns nothing that was spent on levels.
        Assert.Equal((9750, 1), ((int)sold["newMoney"]!, (int)sold["updatedTicketArray"]!["1301"]!));
        Assert.Equal(sold.ToJsonString(), again.ToJsonString());
        Assert.Equal(["2", "3"], (await Weapons(practised)).Select(static weapon => weapon.Key));

        Task<JsonObject> Improve(int level) => client.Act("weapon_level_up", ("weapon", 1), ("level", level));
    }

    private static async Task<JsonObject> Weapons(Client client) => (await client.Ask("get_all_weapon"))["weapon"]!.AsObject();

    /// <summary>
    /// The test's change comes last, so it can build on these values or replace them.
    /// </summary>
    private Task<Client> Admit(Action<Account> change) => place.Admit(player =>
    {
        player.Money = 10_000;
        player.KnowsFurnace = true;
        player.Weapons = [new() { Uid = 1, Id = 2011 }, new() { Uid = 2, Id = 2013 }, new() { Uid = 3, Id = 2021 }];
        // Must match the highest UID in the list above.
        player.LastWeaponUid = 3;
        player.Characters[0].Id = 1;
        player.Characters[1].Id = 12;
        change(player);
    });
}
