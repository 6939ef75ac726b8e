using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Nobody gets into a quest with a full bag, or with more people than bunks.</summary>
internal sealed class Hold(Player player) : Room(player)
{
    /// <summary>Things for fights are kept for this many fights.</summary>
    private const int Stores = 4;

    /// <summary>As many as ten lanterns or a long supper may bring.</summary>
    private const int Guests = 10;

    public override int Turn => 70;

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
                Berth.Ask<KZ_ClientSellItem>(request => request.Execute(item.itemID, spare));
            }
        }
        MakeBunks();
        return things != Data.GetTotalItemCount() || people != Data.charData.Count || bunks != Data.playerData.characterListLimit;
    }

    /// <summary>Whoever is left when the kitchen has done what it can pay for has to go; if those were too few, there are more bunks.</summary>
    private void MakeBunks()
    {
        if (IsCrowded && Player.Crew.Spare().Select(static one => one.UID).ToList() is { Count: > 0 } leaving
            && Berth.Ask<KZ_ClientCharSell>(request => request.Execute(leaving)) != null)
        {
            Berth.Did(KZ_AchievementType.SELL_CHAR, leaving.Count);
        }
        while (IsCrowded && Data.playerData.totalMagicStone > 0
            && Berth.Ask<KZ_ClientAddCharLimit>(static request => request.Execute()) != null)
        {
        }
    }
}
