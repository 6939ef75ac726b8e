using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Makes room for items and characters: no quest can be started when either is full.</summary>
internal sealed class Hold(Player player) : Activity(player)
{
    /// <summary>How many fights the kept items should last.</summary>
    private const int Stores = 4;

    /// <summary>How many characters ten lanterns or a long supper may bring.</summary>
    private const int Guests = 10;

    public override int Order => 70;

    public override bool HasSign => IsBagFull || IsCrowded;

    private bool IsBagFull => Data.GetTotalItemCount() > Data.playerData.itemListLimit / 2;

    private bool IsCrowded => Data.charData.Count > Data.playerData.characterListLimit - Guests;

    public override bool Visit()
    {
        int things = Data.GetTotalItemCount(), people = Data.charData.Count, bunks = Data.playerData.characterListLimit;
        foreach (KZ_ItemData item in Data.itemData.ToList())
        {
            int spare = item.count - (Stores * KZ_ItemDataDefine.Instance.Find(item.itemID)?.maxCarry ?? 0);
            if (spare > 0 && IsBagFull)
            {
                Session.Ask<KZ_ClientSellItem>(request => request.Execute(item.itemID, spare));
            }
        }
        MakeBunks();
        return things != Data.GetTotalItemCount() || people != Data.charData.Count || bunks != Data.playerData.characterListLimit;
    }

    /// <summary>Sells characters that the kitchen couldn't afford to use. If that isn't enough, buys more room.</summary>
    private void MakeBunks()
    {
        if (IsCrowded && Player.Crew.Spare().Select(static one => one.UID).ToList() is { Count: > 0 } leaving
            && Session.Ask<KZ_ClientCharSell>(request => request.Execute(leaving)) != null)
        {
            Session.Did(KZ_AchievementType.SELL_CHAR, leaving.Count);
        }
        while (IsCrowded && Data.playerData.totalMagicStone > 0
            && Session.Ask<KZ_ClientAddCharLimit>(static request => request.Execute()) != null)
        {
        }
    }
}
