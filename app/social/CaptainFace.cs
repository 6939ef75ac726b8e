namespace Lanterns.App;

/// <summary>Another player: the leader of their crew, their name, title and rank. Holding the face opens the leader's page.</summary>
public sealed class CaptainFace : Component
{
    private const int Titles = 2500000, RankOf = 1303310;

    [Child("Face")] private readonly KZ_CharacterBoxButtonClass face = null!;
    [Child("Name")] private readonly Text playerName = null!;
    [Child("TitleName")] private readonly Text title = null!;
    [Child("Rank")] private readonly Text rank = null!;

    private KZ_CharData leader = new();
    private float nameY, rankY;

    /// <summary>How far name and rank move towards each other if there is no title.</summary>
    public float WithoutTitle { get; set; } = 30;

    /// <summary>The position of the rank.</summary>
    public float RankY => rank.Node.Y;

    /// <summary>Passes a tap on the face to what is behind it.</summary>
    public Action? Tapped { get; set; }

    public void Show(KZ_FriendData captain)
    {
        leader = captain.leaderChar;
        face.SetInfoOfOther(leader, Node);
        face.ShowLevel();
        playerName.Words = captain.playerName;
        rank.Words = string.Format(ST.s(RankOf), captain.playerRank);
        bool hasTitle = KZ_GlobalData.Instance.PlayerTitleEnabled && captain.playerTitle > 0;
        title.Node.Active = hasTitle;
        title.Words = hasTitle ? ST.s(Titles + captain.playerTitle) : "";
        playerName.Node.Y = nameY - (hasTitle ? 0 : WithoutTitle);
        rank.Node.Y = rankY + (hasTitle ? 0 : WithoutTitle);
    }

    protected override void OnCreated()
    {
        (nameY, rankY) = (playerName.Node.Y, rank.Node.Y);
        face.BelongsToAnother(() => leader, () => Tapped?.Invoke());
    }
}
