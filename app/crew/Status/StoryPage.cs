namespace Lanterns.App;

/// <summary>The page with the character's story.</summary>
public sealed class StoryPage : Component
{
    private const float Thousandth = 0.001f, Margin = 44;

    [Child("Paper/Title")] private readonly Sprite Title = null!;
    [Child("Paper/ScrollableArea")] private readonly ScrollArea area = null!;
    [Child("Paper/ScrollableArea/Content/Msg")] private readonly Text Msg = null!;

    [Child("Paper/DramaButton")] private readonly Node DramaButton = null!;
    [Child("Paper/DramaButton/ButtonGraphic/New")] private readonly Node unread = null!;

    public void Fill(KZ_CharacterDefine design)
    {
        (DramaButton.Active, unread.Active) = (Episode.Has(design), Episode.IsNew(design));
        Title.Picture = Game.Layouts.PictureOf($"CharStatus/statusstory_title{design.sex}");
        Msg.Words = StringCommand.Unescape(ST.s(ST.CHAR_DESC + design.ID));
        area.ContentLength = (Msg.Extent.Y + Margin) * Thousandth;
        area.Value = 0;
        // A short text doesn't scroll, so a swipe turns the page instead.
        area.Enabled = area.End > 0;
    }
}
