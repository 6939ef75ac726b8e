namespace Lanterns.Logic;

/// <summary>The strength and element of the player's ship, including its crew. The hangar, the voyages and the fights use them.</summary>
public static class AirshipStrength
{
    /// <summary>The number of devices that have a crew, and the size of each crew.</summary>
    public const int DeviceCount = 8, CrewSize = 5;

    /// <summary>The number of the ship itself among its devices.</summary>
    public const int Ship = 99;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>What the devices and the ship itself contribute, without their crews.</summary>
    public static KZ_LevelStat OfDevices =>
        KZ_AirShipDeviceTable.Instance.dataMap.Keys.Aggregate(default(KZ_LevelStat), static (sum, device) => sum + OfDevice(device));

    public static KZ_LevelStat OfCrews =>
        Enumerable.Range(1, DeviceCount).Aggregate(default(KZ_LevelStat), static (sum, device) => sum + OfCrew(device));

    /// <summary>The number of devices without a crew.</summary>
    public static int EmptyDevices => Enumerable.Range(1, DeviceCount).Count(static device => !CrewOf(device).Any());

    /// <summary>The number of devices that the player could upgrade. Each is checked on its own.</summary>
    public static int DevicesToUpgrade => Enumerable.Range(1, DeviceCount).Count(CanUpgrade);

    /// <summary>The element of more than half of the devices; 0 if there is none.</summary>
    public static int Element => MostOf([.. Enumerable.Range(1, DeviceCount).Select(ElementOf)]);

    /// <summary>An index in the device's table; starts at 0.</summary>
    public static int LevelOf(int device)
    {
        int level = KZ_AirShipDefine.Instance.FindExpDefineIndexByExp(Data.airshipData.shipDeviceExp.GetValueOrDefault(device));
        int rows = KZ_AirShipDeviceTable.Instance.FindDevice(device)?.statTable.Count ?? 0;
        return Math.Max(0, Math.Min(level, rows - 1));
    }

    public static KZ_LevelStat OfDevice(int device) =>
        KZ_AirShipDeviceTable.Instance.FindDevice(device)?.statTable.ElementAtOrDefault(LevelOf(device))?.stat ?? default;

    /// <summary>What the device's crew contributes.</summary>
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

    /// <summary>The element of more than half of the crew; 0 if there is none.</summary>
    public static int ElementOf(int device) => MostOf([.. CrewOf(device)
        .Select(static one => KZ_CharacterTable.Instance.GetCharDefine(one.ID)).Where(static define => define.ID != 0)
        .Select(static define => (int)define.element1)]);

    /// <summary>The device's crew, without characters that the player no longer has.</summary>
    public static IEnumerable<KZ_CharData> CrewOf(int device) =>
        (Data.airshipData.party.GetValueOrDefault(device) ?? []).Take(CrewSize)
        .Where(static uid => uid > 0).Select(Data.FindCharByUID).OfType<KZ_CharData>();

    /// <summary>The first member of a device's crew; null if the player no longer has them.</summary>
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
