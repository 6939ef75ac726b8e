namespace Lanterns.Logic;

/// <summary>
/// What the player's ship is worth with those who work aboard, and of what element it is. The hangar, the sheet before a voyage
/// and fights all ask here.
/// </summary>
public static class AirshipStrength
{
    /// <summary>Devices where people work, 1 to 8, and how many of a crew count.</summary>
    public const int Posts = 8, Seats = 5;

    /// <summary>The ship itself stands among her devices under this number.</summary>
    public const int Ship = 99;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>What all devices and the ship herself give, with anybody aboard or nobody.</summary>
    public static KZ_LevelStat OfDevices =>
        KZ_AirShipDeviceTable.Instance.dataMap.Keys.Aggregate(default(KZ_LevelStat), static (sum, device) => sum + OfDevice(device));

    public static KZ_LevelStat OfCrews =>
        Enumerable.Range(1, Posts).Aggregate(default(KZ_LevelStat), static (sum, device) => sum + OfCrew(device));

    /// <summary>Rooms in which nobody works.</summary>
    public static int DarkRooms => Enumerable.Range(1, Posts).Count(static device => !CrewOf(device).Any());

    /// <summary>Rooms whose next level the player can pay, each taken by itself.</summary>
    public static int RoomsToUpgrade => Enumerable.Range(1, Posts).Count(CanUpgrade);

    /// <summary>The one that more than half of the devices share; 0: none.</summary>
    public static int Element => MostOf([.. Enumerable.Range(1, Posts).Select(ElementOf)]);

    /// <summary>The row of a device's figures, from 0 on; never beyond its last.</summary>
    public static int LevelOf(int device)
    {
        int level = KZ_AirShipDefine.Instance.FindExpDefineIndexByExp(Data.airshipData.shipDeviceExp.GetValueOrDefault(device));
        int rows = KZ_AirShipDeviceTable.Instance.FindDevice(device)?.statTable.Count ?? 0;
        return Math.Max(0, Math.Min(level, rows - 1));
    }

    public static KZ_LevelStat OfDevice(int device) =>
        KZ_AirShipDeviceTable.Instance.FindDevice(device)?.statTable.ElementAtOrDefault(LevelOf(device))?.stat ?? default;

    /// <summary>What those who work there add.</summary>
    public static KZ_LevelStat OfCrew(int device)
    {
        KZ_LevelStat sum = default;
        if (KZ_AirShipDeviceTable.Instance.FindDevice(device)?.charRate is { } rate)
        {
            foreach (KZ_CharData one in CrewOf(device))
            {
                KZ_LevelStat own = KZ_LevelTable.Instance.GetLevelTable(one.ID).stat.ElementAtOrDefault(one.level);
                sum.HP += (int)(rate[0] * (own.HP + one.addHp));
                sum.ATK += (int)(rate[1] * (own.ATK + one.addAtk));
                sum.DEF += (int)(rate[2] * (own.DEF + one.addDef));
                sum.HEL += (int)(rate[3] * (own.HEL + one.addHel));
            }
        }
        return sum;
    }

    /// <summary>The element that more than half of its crew share; 0: none.</summary>
    public static int ElementOf(int device) => MostOf([.. CrewOf(device)
        .Select(static one => KZ_CharacterTable.Instance.GetCharDefine(one.ID)).Where(static define => define.ID != 0)
        .Select(static define => (int)define.element1)]);

    /// <summary>Who works there, of those who are still aboard.</summary>
    public static IEnumerable<KZ_CharData> CrewOf(int device) =>
        (Data.airshipData.party.GetValueOrDefault(device) ?? []).Take(Seats)
        .Where(static uid => uid > 0).Select(Data.FindCharByUID).OfType<KZ_CharData>();

    /// <summary>Who leads there. None when that one has left the ship.</summary>
    public static KZ_CharData? FirstOf(int device) =>
        Data.airshipData.party.GetValueOrDefault(device) is [var uid and > 0, ..] ? Data.FindCharByUID(uid) : null;

    private static bool CanUpgrade(int device)
    {
        KZ_AirShipDefine define = KZ_AirShipDefine.Instance;
        int next = LevelOf(device) + 1;
        return next < (KZ_AirShipDeviceTable.Instance.FindDevice(device)?.statTable.Count ?? 0)
            && define.levelTable.ElementAtOrDefault(next) is { } level
            && Data.playerData.playerMoney >= level.price
            && Data.GetExGachaTicketData(define.expItemID).count >= level.exp - Data.airshipData.shipDeviceExp.GetValueOrDefault(device);
    }

    private static int MostOf(List<int> elements) =>
        elements.GroupBy(static element => element).FirstOrDefault(same => same.Count() * 2 > elements.Count)?.Key ?? 0;
}
