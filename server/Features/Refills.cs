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
        int full = call.Tables.Rank(player.Rank).Stamina;
        Refill(call, player.Stamina, full, Account.StaminaSeconds);
        if (call.Request.Int("useTicket") != 0)
        {
            player.Tickets.Stamina = Account.PayTicket(player.Tickets.Stamina);
        }
        else
        {
            player.PayStones(Price);
        }
        call.Reply["stamina"] = player.Stamina.Amount;
        AddStones(call);
        call.Reply["staminaTicket"] = player.Tickets.Stamina;
    }

    private static void RefillEnergy(Call call)
    {
        Account player = call.Player;
        Refill(call, player.Energy, Account.MaxEnergy, Account.EnergySeconds);
        if (call.Request.Int("useTicket") != 0)
        {
            player.Tickets.Energy = Account.PayTicket(player.Tickets.Energy);
        }
        else
        {
            player.PayStones(Price);
        }
        call.Reply["energy"] = player.Energy.Amount;
        AddStones(call);
        call.Reply["energyTicket"] = player.Tickets.Energy;
    }

    private static void Refill(Call call, Recovering what, int full, int seconds)
    {
        if (what.At(call.Now, full, seconds) >= full)
        {
            throw new RefusedException(Texts.StaminaFull);
        }
        what.Set(full, call.Now);
    }

    public static void AddStones(Call call)
    {
        call.Reply["magicStone"] = call.Player.MagicStone;
        call.Reply["freeMagicStone"] = call.Player.FreeMagicStone;
    }
}
