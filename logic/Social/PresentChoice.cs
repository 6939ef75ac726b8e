namespace Lanterns.Logic;

/// <summary>The presents of a kind that the player has space for.</summary>
public sealed class PresentChoice
{
    public PresentChoice(PresentKind kind)
    {
        KZ_GlobalData data = KZ_GlobalData.Instance;
        int characters = data.charData.Count, items = data.GetTotalItemCount();
        foreach (KZ_Gift gift in data.giftList.Where(gift => IsOf(kind, gift)))
        {
            int moreCharacters = gift.charID > 0 ? gift.charCount : 0, moreItems = gift.itemID > 0 ? gift.itemCount : 0;
            if ((moreCharacters > 0 && characters + moreCharacters > data.playerData.characterListLimit)
                || (moreItems > 0 && items + moreItems > data.playerData.itemListLimit))
            {
                LacksRoom = true;
                continue;
            }
            (characters, items) = (characters + moreCharacters, items + moreItems);
            Gifts.Add(gift);
        }
    }

    public List<KZ_Gift> Gifts { get; } = [];

    /// <summary>Some presents have to stay, for lack of space.</summary>
    public bool LacksRoom { get; }

    private static bool IsOf(PresentKind kind, KZ_Gift gift) => kind switch
    {
        PresentKind.Item => gift.Things.All(static thing => thing.type == KZ_LoginGiftType.ITEM) && gift.itemID > 0,
        PresentKind.Character => gift.Things.All(static thing => thing.type == KZ_LoginGiftType.CHARACTER) && gift.charID > 0,
        PresentKind.Other => gift.itemID <= 0 && gift.charID <= 0,
        _ => true,
    };
}
