namespace Lanterns.Server;

/// <summary>Fills up stamina or energy for a ticket or magic stones.</summary>
internal sealed class Refills : Feature
{
    /// <summary>In magic stones.</summary>
    private const int EnergyPrice = 1;

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("recover_stamina", RefillStamina, TellPrice);
        verbs.Act("recover_energy", RefillEnergy);
    }

    public override void TellLogin(Call call) => TellPrice(call);

    private static void TellPrice(Call call) => call.Reply["staminaPrice"] = call.Player.StaminaPrice(call.Now);

    private static void RefillStamina(Call call)
    {
        Account player = call.Player;
        Refill(call, player.Stamina, call.Tables.Rank(player.Rank).Stamina, Account.StaminaSeconds, Texts.StaminaFull);
        int price = player.StaminaPrice(call.Now), fruits = player.Tickets.Stamina;
        player.Tickets.Stamina = player.Pay(call, fruits, price);
        if (player.Tickets.Stamina == fruits)
        {
            player.StaminaPrices.Keep(Account.DayOf(call.Now), price);
        }
        call.Reply["stamina"] = player.Stamina.Amount;
        Balance.Tell(call);
    }

    private static void RefillEnergy(Call call)
    {
        Account player = call.Player;
        Refill(call, player.Energy, Account.MaxEnergy, Account.EnergySeconds, Texts.EnergyFull);
        player.Tickets.Energy = player.Pay(call, player.Tickets.Energy, EnergyPrice);
        call.Reply["energy"] = player.Energy.Amount;
        Balance.Tell(call);
    }

    private static void Refill(Call call, Recovering what, int full, int seconds, Text alreadyFull)
    {
        if (what.At(call.Now, full, seconds) >= full)
        {
            throw new RefusedException(alreadyFull);
        }
        what.Set(full, call.Now);
    }
}

internal sealed partial class Account
{
    /// <summary>The stones that were last paid for stamina on each day.</summary>
    public Periods<int> StaminaPrices { get; set; } = [];

    /// <summary>
    /// The price of the next refill, in magic stones. It doubles with each refill of a day: otherwise the quests that a refill allows
    /// would bring more stones than it costs.
    /// </summary>
    public int StaminaPrice(DateTimeOffset now) => Math.Max(1, StaminaPrices.GetValueOrDefault(DayOf(now)) * 2);

    public static long DayOf(DateTimeOffset now) => DateOnly.FromDateTime(now.UtcDateTime).DayNumber;
}
