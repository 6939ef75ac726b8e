namespace Lanterns.App;

/// <summary>A title in the list.</summary>
public sealed class TitleRow : Component
{
    internal const int Names = 2500000, Descriptions = 2600000, Skills = 2800000;

    private static readonly Color Pale = Color.Parse("A8A0ACB0"), PaleInk = Color.Parse("8E8478");

    [Child("ButtonGraphic/Row")] private readonly Sprite paper = null!;
    [Child("ButtonGraphic/Row/Crown")] private readonly Sprite crown = null!;
    [Child("ButtonGraphic/Row/TitleName")] private readonly Text titleName = null!;
    [Child("ButtonGraphic/Row/skillDetail")] private readonly Text skillDetail = null!;
    [Child("ButtonGraphic/Row/Worn")] private readonly Node worn = null!;
    [Child("ButtonGraphic/Row/Rim")] private readonly Node rim = null!;

    private Color ink, noteInk;

    public static string SkillOf(KZ_PlayerTitleDefine title) => title.playerSkillId < 1 ? "" : ST.s(Skills + title.playerSkillId);

    /// <summary>A hidden title keeps an empty row.</summary>
    public void SetInfo(KZ_PlayerTitleDefine title, bool isOwned, bool isWorn)
    {
        paper.Node.Active = !title.hideFromPlayer;
        paper.Picture = Game.Layouts.PictureOf(isWorn ? "row-gold" : isOwned ? "row" : "row-grey");
        crown.Color = isOwned ? Color.White : Pale;
        titleName.Words = ST.s(Names + title.id);
        string skill = SkillOf(title);
        skillDetail.Words = skill.Length > 0 ? skill : ST.s(Descriptions + title.id);
        (titleName.Color, skillDetail.Color) = isOwned ? (ink, noteInk) : (PaleInk, PaleInk);
        worn.Active = rim.Active = isWorn;
    }

    protected override void OnCreated() => (ink, noteInk) = (titleName.Color, skillDetail.Color);
}
