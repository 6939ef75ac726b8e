using System.Globalization;

namespace Lanterns.App;

/// <summary>
/// Shows a reward of any kind: what it is, and how many. Its parts are those of the layout "Shared/Reward", or of "Rewards/Thing",
/// which puts things into a frame too.
/// </summary>
public sealed class RewardIcon : Component
{
    /// <summary>By kind; characters, items and special tickets have pictures of their own.</summary>
    private static readonly IReadOnlyList<string> Signs =
    [
        "", "money", "friend-point", "stone", "", "", "ticket", "stamina", "heart", "", "ticket-raid", "ticket-quest",
    ];

    /// <summary>The frame of each kind, from tan to gold.</summary>
    private static readonly IReadOnlyList<int> Grades = [0, 0, 0, 3, 0, 0, 2, 1, 1, Best, 2, 2];

    private const int Best = 4;

    /// <summary>In a frame, things have more room around them than people.</summary>
    private const float ThingInFrame = 0.8f;

    [Child("Tray", Optional = true)] private readonly Sprite? tray = null;
    [Child("Sign")] private readonly Sprite sign = null!;
    [Child("Picture")] private readonly JX_SlotIconClass picture = null!;
    [Child("Frame")] private readonly Sprite frame = null!;
    [Child("Count", Optional = true)] private readonly Text? count = null;

    private Vector3 pictureSize;

    public void Show(KZ_LoginGiftInfo gift)
    {
        string name = Signs.ElementAtOrDefault((int)gift.type) ?? "";
        Show(name, gift.type == KZ_LoginGiftType.ITEM ? ThingCell.GradeOf(gift.number) : Grades.ElementAtOrDefault((int)gift.type));
        switch (gift.type)
        {
            case KZ_LoginGiftType.CHARACTER:
                KZ_CharacterDefine person = KZ_CharacterTable.Instance.GetCharDefine(gift.number);
                frame.Picture = Icon(KZ_Define.ParseElement((int)person.element1, person.spCard));
                tray?.Node.Active = false;
                picture.Node.Scale = pictureSize;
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
        count?.Words = howMany > 1 ? "x" + howMany.ToString("#,0", CultureInfo.InvariantCulture) : "";
    }

    /// <summary>Shows an icon that isn't one of those rewards, such as a closed box or a crown.</summary>
    public void Show(string icon, int grade = Best)
    {
        (sign.Picture, frame.Picture) = (Icon(icon), null);
        tray?.Node.Active = true;
        tray?.Picture = Game.Layouts.PictureOf($"item-{grade}");
        picture.Node.Scale = pictureSize * (tray == null ? 1 : ThingInFrame);
        picture.SetIcon(0);
        count?.Words = "";
    }

    protected override void OnCreated() => pictureSize = picture.Node.Scale;

    private Picture? Icon(string name) => name.Length > 0 ? Game.Assets.Sprites(Layouts.Icons)?[name] : null;
}
