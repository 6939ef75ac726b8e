using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Nobody gets into a quest with a full bag, or with more people than bunks.</summary>
internal sealed class Hold(Player player) : Room(player)
{
    /// <summary>So often what fits into a fight is kept.</summary>
    private const int Stores = 4;

    public override int Turn => 70;

    public override bool HasSign => IsBagFull || IsCrowded;

    private bool IsBagFull => Data.GetTotalItemCount() > Data.playerData.itemListLimit / 2;

    private bool IsCrowded => Data.charData.Count > Data.playerData.characterListLimit;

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

    /// <summary>A few more, when those who wait for an evolution leave none; without stones some have to go.</summary>
    private void MakeBunks()
    {
        while (IsCrowded && Data.playerData.totalMagicStone > 0
            && Berth.Ask<KZ_ClientAddCharLimit>(static request => request.Execute()) != null)
        {
        }
        if (IsCrowded && Player.Crew.Spare().Select(static one => one.UID).ToList() is { Count: > 0 } leaving
            && Berth.Ask<KZ_ClientCharSell>(request => request.Execute(leaving)) != null)
        {
            Berth.Did(KZ_AchievementType.SELL_CHAR, leaving.Count);
        }
    }
}
