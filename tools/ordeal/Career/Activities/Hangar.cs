using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Upgrades the ship's devices, and assigns a crew if there is none.</summary>
internal sealed class Hangar : Activity
{
    public Hangar(Player player)
        : base(player) => Session.Load(KZ_AirShipDefine.Instance, KZ_AirShipDeviceTable.Instance, KZ_AirShipSkillTable.Instance);

    public override int Order => 47;

    public override bool HasSign => Data.airshipEnabled && (NobodyWorks || CanPay);

    private static KZ_AirShipDefine Ship => KZ_AirShipDefine.Instance;

    /// <summary>The device with the lowest level: the cheapest to upgrade, and as useful as any other.</summary>
    private static int Next => Enumerable.Range(1, AirshipStrength.DeviceCount).MinBy(AirshipStrength.LevelOf);

    private bool NobodyWorks => Data.airshipData.party.Values.All(static crew => crew.Count == 0);

    private bool CanPay => Ship.FindExpDefine(AirshipStrength.LevelOf(Next) + 1) is { } step
        && CanSpare(step.price)
        && step.exp - Data.airshipData.shipDeviceExp.GetValueOrDefault(Next) <= Data.GetExGachaTicketData(Ship.expItemID).count;

    public override bool Visit()
    {
        bool isAny = NobodyWorks;
        if (isAny)
        {
            Player.Bridge.AssignCrew([], Player.Kind.Habits);
        }
        while (CanPay && Next is var device
            && Session.Ask<KZ_ClientAirshipDeviceLevelUp>(request => request.Execute(device, AirshipStrength.LevelOf(device) + 1)) != null)
        {
            isAny = true;
        }
        return isAny;
    }
}
