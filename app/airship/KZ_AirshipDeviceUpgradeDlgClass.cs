namespace Lanterns.App;

/// <summary>Upgrades a device.</summary>
public sealed class KZ_AirshipDeviceUpgradeDlgClass : LevelUpDialog<KZ_AirshipDeviceUpgradeDlgClass>, IWindow
{
    [Child("DeviceIcon")] private readonly TextureQuad DeviceIcon = null!;
    [Child("Figure{0}/Base")] private readonly Text[] StatBase = null!;
    [Child("Figure{0}/Next")] private readonly Text[] StatNext = null!;

    public static string Layout => "AirshipDeviceUpgradeDlgLayer";

    /// <summary>The device; starts at 1.</summary>
    public int Slot { get; private set; }

    protected override int AtTheTop => 97;

    private List<KZ_AirShipDeviceStat> Levels => KZ_AirShipDeviceTable.Instance.FindDevice(Slot)?.statTable ?? [];

    public void Show(int slot)
    {
        Slot = slot;
        DeviceIcon.Texture = Game.Assets.Texture($"Airship/airship_Device_{slot}") ?? DeviceIcon.Texture;
        Open(Data.airshipData.shipDeviceExp.GetValueOrDefault(slot), Levels.Count, "Lv {0}");
    }

    protected override void ShowLevels(int level, int? target)
    {
        Write(StatBase, Levels.ElementAtOrDefault(level));
        Write(StatNext, target is { } next ? Levels.ElementAtOrDefault(next) : null);
    }

    protected override IEnumerator Buy()
    {
        int slot = Slot, target = TargetLevelIndex;
        Ask<KZ_ClientAirshipDeviceLevelUp> ask = ShipAsk.For<KZ_ClientAirshipDeviceLevelUp>(
            "ClientAirshipLevelUp Fail", request => request.Execute(slot, target));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_AirshipClass.instance?.RefeshCount();
            KZ_AirshipTeamClass.instance?.Refeach();
            DestroyUI();
            KZ_AirshipDeviceUpgradeEffectClass.CreateUI()?.Show(slot);
        }
    }

    private static void Write(Text[] lines, KZ_AirShipDeviceStat? row)
    {
        int[] figures = row == null ? [] : [row.stat.HP, row.stat.ATK, row.stat.DEF, row.stat.HEL];
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].Words = figures.Length == 0 ? "-" : $"{figures[i]:#,0}";
        }
    }
}
