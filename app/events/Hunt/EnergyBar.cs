namespace Lanterns.App;

/// <summary>The energy for hunts, and when the next point comes. Energy above the limit has a bar of its own.</summary>
public sealed class EnergyBar : Component
{
    [Child("TextStamina")] private readonly Text text = null!;
    [Child("Bar")] private readonly Gauge bar = null!;
    [Child("Over")] private readonly Gauge over = null!;
    [Child("Rest", Optional = true)] private readonly Node? rest = null;
    [Child("Rest/TextStaminaTime", Optional = true)] private readonly Text? time = null;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    protected override void OnFrame()
    {
        if (KZ_GlobalData.instance == null)
        {
            return;
        }
        int full = Data.playerData.fullEnergy;
        float energy = Data.playerData.energy, share = energy / full;
        text.Write($"{(int)energy} / {full}");
        (bar.Value, over.Value) = (share, share - 1);
        rest?.Active = energy < full;
        int seconds = (int)Math.Ceiling((MathF.Truncate(energy) - energy + 1) * (double)Data.energyRecoverTime);
        time?.Write($"{seconds / 60:D2}:{seconds % 60:D2}");
    }
}
