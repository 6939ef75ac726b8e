namespace Lanterns.Server;

/// <summary>Stamina and energy: both come back with time, up to a cap that grows with the rank.</summary>
internal sealed partial class Account
{
    public const int StaminaSeconds = 300;
    public const int EnergySeconds = 300;
    public const int MaxEnergy = 100;

    public int Rank { get; set; } = 1;

    public int Exp { get; set; }

    public Recovering Stamina { get; set; } = new();

    public Recovering Energy { get; set; } = new();

    public double StaminaNow(Call call) => Stamina.At(call.Now, call.Tables.Rank(Rank).Stamina, StaminaSeconds);

    public double EnergyNow(Call call) => Energy.At(call.Now, MaxEnergy, EnergySeconds);
}
