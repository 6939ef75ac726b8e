namespace Lanterns.Server;

internal sealed class Tickets
{
    public int Gacha { get; set; }

    public int Stamina { get; set; }

    public int Continue { get; set; }

    public int Energy { get; set; }

    public int Quest { get; set; }

    public int ExchangePoint { get; set; }
}
