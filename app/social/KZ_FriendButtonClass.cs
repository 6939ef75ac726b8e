namespace Lanterns.App;

/// <summary>
/// Another player in a list, with the leader of their crew. Players who offer help have two leaders, and show the points for taking one
/// along. The leaders' level and rarity take turns.
/// </summary>
public sealed class KZ_FriendButtonClass : Component
{
    private const int Titles = 2500000;

    /// <summary>
    /// How far the texts move left beside a single face, how far those around a missing title move towards each other, and where the name
    /// goes if it is alone.
    /// </summary>
    private const float BesideOne = -200, WithoutTitle = 27, Middle = -78;

    private static readonly Color Favourite = Color.Parse("FFD9D2");

    [Child("ButtonGraphic/BG")] private readonly Sprite background = null!;
    [Child("ButtonGraphic/Fav")] private readonly Node favIcon = null!;
    [Child("ButtonGraphic/BasicButton")] private readonly KZ_CharacterBoxButtonClass first = null!;
    [Child("ButtonGraphic/BasicButton2")] private readonly KZ_CharacterBoxButtonClass second = null!;
    [Child("ButtonGraphic/Words")] private readonly Node words = null!;
    [Child("ButtonGraphic/Words/Name")] private readonly Text playerName = null!;
    [Child("ButtonGraphic/Words/TitleName")] private readonly Text title = null!;
    [Child("ButtonGraphic/Words/Help")] private readonly Node help = null!;
    [Child("ButtonGraphic/Words/Help/StateF")] private readonly Node StateF = null!;
    [Child("ButtonGraphic/Words/Help/StateT")] private readonly Node StateT = null!;
    [Child("ButtonGraphic/Words/Help/Point")] private readonly Text point = null!;
    [Child("ButtonGraphic/Words/Time")] private readonly Text time = null!;
    [Child("ButtonGraphic/Rank")] private readonly Text rank = null!;
    [Child("ButtonGraphic/Rank/Word")] private readonly Node rankWord = null!;

    private float wordsX, nameWidth, belowTitle;
    private bool isRareTold;

    public KZ_FriendData FriendData { get; private set; } = new();

    public KZ_CharData Leader2 { get; private set; } = new();

    /// <summary>Called with the chosen leader: 0 or 1.</summary>
    public Action<int>? Chosen { get; set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Shows a friend.</summary>
    public void SetInfo(KZ_FriendData fdData)
    {
        Fill(fdData);
        (second.Node.Active, help.Active) = (false, false);
        (words.X, playerName.Width) = (wordsX + BesideOne, nameWidth - BesideOne);
        time.Words = FriendRow.TimeSince(fdData.onlineTimeDiff);
        time.Node.Active = time.Words.Length > 0;
        if (!time.Node.Active && !title.Node.Active)
        {
            playerName.Node.Y = Middle;
        }
        first.ShowLevel();
    }

    /// <summary>Shows a player who offers help.</summary>
    public void SetInfo(KZ_AssistData assist)
    {
        Fill(assist.data);
        Leader2 = assist.leaderChar2.UID == 0 ? assist.data.leaderChar : assist.leaderChar2;
        second.SetInfoOfOther(Leader2, Node);
        (second.Node.Active, help.Active, time.Node.Active) = (true, true, false);
        (StateF.Active, StateT.Active) = (assist.friend, !assist.friend);
        point.Write($"+{assist.pointAdd}");
        (words.X, playerName.Width) = (wordsX, nameWidth);
        isRareTold = false;
        first.ShowLevel();
        second.ShowLevel();
    }

    /// <summary>Which leader a tap on the row chooses: the first one who is allowed.</summary>
    public int Foremost => first.CanSelect || !second.CanSelect ? 0 : 1;

    /// <summary>Leaders who aren't allowed in the quest are dark, and can't be chosen.</summary>
    public void Admit(PartyCheck quest)
    {
        first.CanSelectEnable(quest.AdmitsCharacter(first.charID));
        second.CanSelectEnable(quest.AdmitsCharacter(second.charID));
    }

    public void SetFavouriteDisplay(bool isFavourite)
    {
        favIcon.Active = isFavourite;
        background.Color = isFavourite ? Favourite : Color.White;
    }

    protected override void OnCreated()
    {
        (wordsX, nameWidth, belowTitle) = (words.X, playerName.Width, help.Y);
        first.BelongsToAnother(() => FriendData.leaderChar, () => Chosen?.Invoke(0));
        second.BelongsToAnother(() => Leader2, () => Chosen?.Invoke(1));
    }

    /// <summary>All rows switch at the same time.</summary>
    protected override void OnFrame()
    {
        if (!help.Active)
        {
            return;
        }
        const float Level = 4.5f, Rare = 3.5f, Fade = 0.5f, Pause = 0.5f;
        float turn = (float)(Game.Clock.Time % (Level + Rare));
        bool tellsRare = turn >= Level;
        if (tellsRare != isRareTold)
        {
            isRareTold = tellsRare;
            foreach (KZ_CharacterBoxButtonClass face in new[] { first, second })
            {
                if (tellsRare)
                {
                    face.ShowRare();
                }
                else
                {
                    face.ShowLevel();
                }
            }
        }
        float since = tellsRare ? turn - Level : turn, left = (tellsRare ? Rare : Level) - Pause - since;
        float light = Math.Clamp(MathF.Min(since, left) / Fade, 0, 1);
        first.FadeStatus(light);
        second.FadeStatus(light);
    }

    private void Fill(KZ_FriendData fdData)
    {
        FriendData = fdData;
        first.SetInfoOfOther(fdData.leaderChar, Node);
        playerName.Words = fdData.playerName;
        rank.Write($"{fdData.playerRank}");
        rankWord.X = -rank.Extent.X - 8;
        SetFavouriteDisplay(fdData.isFavourite);
        bool hasTitle = Data.PlayerTitleEnabled && fdData.playerTitle > 0;
        title.Node.Active = hasTitle;
        title.Words = hasTitle ? ST.s(Titles + fdData.playerTitle) : "";
        float closer = hasTitle ? 0 : WithoutTitle;
        (playerName.Node.Y, help.Y, time.Node.Y) = (-closer, belowTitle + closer, belowTitle + closer);
    }
}
