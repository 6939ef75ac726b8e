namespace Lanterns.App;

/// <summary>The player's stamina, and when the next point comes. Stamina above the limit fills a second, golden bar.</summary>
public sealed class StaminaBar : Component
{
    private static readonly Color Usual = new(0.344f, 0.297f, 0.157f), Surplus = new(0.027f, 0.58f, 0.97f);

    [Child("TextStamina")] private readonly Text textStamina = null!;
    [Child("TextStaminaTime")] private readonly Text textStaminaTime = null!;
    [Child("BarStamina")] private readonly Gauge BarStamina = null!;
    [Child("BarStaminaOver")] private readonly Gauge BarStaminaOver = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Refresh()
    {
        float stamina = Data.playerData.stamina;
        int limit = Data.playerData.maxStamina;
        textStamina.Write($"{(int)stamina} / {limit}");
        textStamina.Color = stamina <= limit ? Usual : Surplus;
        BarStamina.Value = limit <= 0 ? 0 : stamina / limit;
        BarStaminaOver.Value = limit <= 0 ? 0 : stamina / limit - 1;
        textStaminaTime.Node.Active = stamina < limit;
        int seconds = (int)MathF.Ceiling((MathF.Floor(stamina) - stamina + 1) * Data.staminaRecoverTime);
        textStaminaTime.Write($"{seconds / 60:D2}:{seconds % 60:D2}");
    }

    protected override void OnFrame()
    {
        if (KZ_GlobalData.instance != null)
        {
            Refresh();
        }
    }
}
