namespace Lanterns.Server;

/// <summary>Stamina and energy, filled up at once for a ticket or a magic stone.</summary>
internal sealed class Refills : Feature
{
    private const int Price = 1;

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("recover_stamina", RefillStamina);
        verbs.Act("recover_energy", RefillEnergy);
    }

    private static void RefillStamina(Call call)
    {
        Account player = call.Player;
        Refill(call, player.Stamina, call.Tables.Rank(player.Rank).Stamina, Account.StaminaSeconds, Texts.StaminaFull);
        player.Tickets.Stamina = player.Pay(call, player.Tickets.Stamina, Price);
        call.Reply["stamina"] = player.Stamina.Amount;
        Balance.Tell(call);
    }

    private static void RefillEnergy(Call call)
    {
        Account player = call.Player;
        Refill(call, player.Energy, Account.MaxEnergy, Account.EnergySeconds, Texts.EnergyFull);
        player.Tickets.Energy = player.Pay(call, player.Tickets.Energy, Price);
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
