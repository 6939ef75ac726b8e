using System.Globalization;

namespace Lanterns.App;

/// <summary>Shows a reward of any kind: what it is, and how many. Its parts are those of the layout "Shared/Reward".</summary>
public sealed class RewardIcon : Component
{
    /// <summary>By kind; characters, items and special tickets have pictures of their own.</summary>
    private static readonly IReadOnlyList<string> Signs =
    [
        "", "money", "friend-point", "stone", "", "", "ticket", "stamina", "heart", "", "ticket-raid", "ticket-quest",
    ];

    [Child("Sign")] private readonly Sprite sign = null!;
    [Child("Picture")] private readonly JX_SlotIconClass picture = null!;
    [Child("Frame")] private readonly Sprite frame = null!;
    [Child("Count")] private readonly Text count = null!;

    public void Show(KZ_LoginGiftInfo gift)
    {
        string name = Signs.ElementAtOrDefault((int)gift.type) ?? "";
        (sign.Picture, frame.Picture) = (Icon(name), null);
        picture.SetIcon(0);
        switch (gift.type)
        {
            case KZ_LoginGiftType.CHARACTER:
                KZ_CharacterDefine person = KZ_CharacterTable.Instance.GetCharDefine(gift.number);
                frame.Picture = Icon(KZ_Define.ParseElement((int)person.element1, person.spCard));
                picture.SetIcon(gift.number);
                break;
            case KZ_LoginGiftType.ITEM:
                picture.SetItemIcon(KZ_ItemDataDefine.Instance.Find(gift.number)?.icon ?? 0);
                break;
            case KZ_LoginGiftType.GACHA_TICKET_EX:
                picture.SetTicketIcon(gift.number);
                break;
        }
        int howMany = name.Length > 0 ? gift.number : gift.count;
        count.Words = howMany > 1 ? "x" + howMany.ToString("#,0", CultureInfo.InvariantCulture) : "";
    }

    private Picture? Icon(string name) => name.Length > 0 ? Game.Assets.Sprites(Layouts.Icons)?[name] : null;
}
