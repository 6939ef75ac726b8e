namespace Lanterns.Logic;

/// <summary>What a quest gives beside money and experience.</summary>
public sealed class QuestPrize
{
    public int MagicStone { get; set; }

    public int ItemID { get; set; }

    public int ItemCount { get; set; }

    public int ExGachaTicketID { get; set; }

    public int ExGachaTicketCount { get; set; }

    public int CharID { get; set; }
}
