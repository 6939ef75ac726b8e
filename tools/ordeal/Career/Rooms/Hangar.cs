using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Upgrades the ship's rooms, and assigns a crew if there is none.</summary>
internal sealed class Hangar : Room
{
    public Hangar(Player player)
        : base(player) => Session.Load(KZ_AirShipDefine.Instance, KZ_AirShipDeviceTable.Instance, KZ_AirShipSkillTable.Instance);

    public override int Order => 47;

    public override bool HasSign => Data.airshipEnabled && (NobodyWorks || CanPay);

    private static KZ_AirShipDefine Ship => KZ_AirShipDefine.Instance;

    /// <summary>The room with the lowest level: the cheapest to upgrade, and as useful as any other.</summary>
    private static int Next => Enumerable.Range(1, AirshipStrength.Posts).MinBy(AirshipStrength.LevelOf);

    private bool NobodyWorks => Data.airshipData.party.Values.All(static crew => crew.Count == 0);

    private bool CanPay => Ship.FindExpDefine(AirshipStrength.LevelOf(Next) + 1) is { } step
        && CanSpare(step.price)
        && step.exp - Data.airshipData.shipDeviceExp.GetValueOrDefault(Next) <= Data.GetExGachaTicketData(Ship.expItemID).count;

    public override bool Visit()
    {
        bool isAny = NobodyWorks;
        if (isAny)
        {
            Player.Bridge.Board([], Player.Kind.Minds);
        }
        while (CanPay && Next is var device
            && Session.Ask<KZ_ClientAirshipDeviceLevelUp>(request => request.Execute(device, AirshipStrength.LevelOf(device) + 1)) != null)
        {
            isAny = true;
        }
        return isAny;
    }
}
