namespace Lanterns.App;

/// <summary>The bar above the hangar: the ship's level, money, upgrade material, stamina and miles.</summary>
public sealed class AirshipBar : Component
{
    private const int AboutMiles = 9110;

    /// <summary>This many miles too many fill the bar a second time; it begins to fill only beyond as many again.</summary>
    private const float Surplus = 100;

    private static readonly Color OverStamina = new(0.027f, 0.58f, 0.97f);

    [Child("LevelText")] private readonly Text LevelText = null!;
    [Child("Exp")] private readonly Gauge exp = null!;
    [Child("ExpText")] private readonly Text ExpText = null!;
    [Child("MoneyCount")] private readonly RunningNumber MoneyCount = null!;
    [Child("ExpItemIcon")] private readonly JX_SlotIconClass ExpItemIcon = null!;
    [Child("ExpItemCount")] private readonly RunningNumber ExpItemCount = null!;
    [Child("Stamina")] private readonly Gauge stamina = null!;
    [Child("StaminaOver")] private readonly Gauge staminaOver = null!;
    [Child("StaminaText")] private readonly Text StamiaText = null!;
    [Child("Miles")] private readonly Gauge miles = null!;
    [Child("MilesOver")] private readonly Gauge milesOver = null!;
    [Child("MilesText")] private readonly Text FlightMilesText = null!;
    [Child("FlightMilesIcon")] private readonly JX_SlotIconClass FlightMilesIcon = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_AirShipDefine Define => KZ_AirShipDefine.Instance;

    /// <summary>Says where flight miles come from.</summary>
    public void FlightMilesInfoButtonClick() => KZ_MessageDialogClass.Show(ST.sys(AboutMiles), closeOK: true);

    /// <summary>The ship's level, and the progress to the next.</summary>
    public void RefeshExp()
    {
        int level = OpenShip.Level;
        LevelText.Write($"{level}");
        if (Define.FindAirShipExpDefine(level - 1) is not { } row)
        {
            return;
        }
        int need = row.expDef, shown = Math.Min(Data.airshipData.shipDeviceExp.GetValueOrDefault(AirshipStrength.Ship) - row.exp, need);
        if (row.expNext == 0)
        {
            shown = need = row.exp - (Define.FindAirShipExpDefine(level - 2)?.exp ?? 0);
        }
        ExpText.Write($"{shown}/{need}");
        exp.Value = need <= 0 ? 1 : shown / (float)need;
    }

    public void RefeshCount()
    {
        MoneyCount.RunTo(Data.playerData.playerMoney);
        ExpItemCount.RunTo(Data.GetExGachaTicketData(Define.expItemID).count);
    }

    protected override void OnEnabled()
    {
        ExpItemIcon.SetTicketIcon(Define.expItemID);
        FlightMilesIcon.SetTicketIcon(Define.flightMiles);
        RefeshExp();
        MoneyCount.Show(Data.playerData.playerMoney);
        ExpItemCount.Show(Data.GetExGachaTicketData(Define.expItemID).count);
        ShowGauges();
    }

    protected override void OnFrame() => ShowGauges();

    private void ShowGauges()
    {
        float have = Data.playerData.stamina;
        int full = Data.playerData.maxStamina;
        StamiaText.Write($"{(int)have} / {full}");
        StamiaText.Color = have <= full ? Color.White : OverStamina;
        stamina.Value = full <= 0 ? 0 : have / full;
        staminaOver.Value = full <= 0 ? 0 : have / full - 1;

        int limit = Define.flightMilesLimit == 0 ? 1 : Define.flightMilesLimit, count = Data.GetExGachaTicketData(Define.flightMiles).count;
        FlightMilesText.Write($"{count}/{limit}");
        miles.Value = count / (float)limit;
        milesOver.Value = (count - limit) / Surplus - 1;
    }
}
