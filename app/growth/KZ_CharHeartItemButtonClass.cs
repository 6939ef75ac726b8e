namespace Lanterns.App;

/// <summary>A kind of present: how many the player has, and what one is worth. The character's favourites have a heart.</summary>
public sealed class KZ_CharHeartItemButtonClass : Component
{
    private const int Gold = 100, Blue = 50;

    [Child("ButtonGraphic")] private readonly Sprite frame = null!;
    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass SlotIcon = null!;
    [Child("ButtonGraphic/Heart")] private readonly Node Heart = null!;
    [Child("ButtonGraphic/Count")] private readonly Text tmCount = null!;
    [Child("ButtonGraphic/Points")] private readonly Text tmHeart = null!;

    public int ItemID { get; private set; }

    public int ItemCount { get; private set; }

    public void SetInfo(int id, int heartPoint, bool lovely, int count)
    {
        if (ItemID != id)
        {
            SlotIcon.SetTicketIcon(id);
        }
        (ItemID, ItemCount, Heart.Active) = (id, count, lovely);
        tmHeart.Write($"+{heartPoint}");
        tmCount.Write($"x{count}");
        frame.Picture = Game.Layouts.PictureOf(heartPoint >= Gold ? "item-4" : heartPoint >= Blue ? "item-2" : "item-1");
        SlotIcon.SetColor(count > 0 ? Color.White : new(1, 1, 1, 0.35f));
    }
}
