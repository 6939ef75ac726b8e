namespace Lanterns.App;

/// <summary>Lets the player read a quest's stories again.</summary>
public sealed class StoryReplayDialog : Window<StoryReplayDialog>, IWindow
{
    /// <summary>The numbers of the stories' names, to which the quest's number is added.</summary>
    private const int BeforeNames = 1500000, AfterNames = 2100000;

    private const float Upper = 120, Lower = -20, Alone = 50;

    [Child] private readonly UIFadeInOut fadeInOut = null!;
    [Child("OpeningDramaButton")] private readonly Node before = null!;
    [Child("EndingDramaButton")] private readonly Node after = null!;

    private int questID;

    public static string Layout => "StoryReplayDialog";

    protected override bool KeepsBackKey => true;

    public void Show(int questID, bool hasBefore, bool hasAfter)
    {
        this.questID = questID;
        Node.Active = true;
        fadeInOut.ScaleEffect(0.2f, false);
        Fill(before, hasBefore, hasAfter ? Upper : Alone, BeforeNames);
        Fill(after, hasAfter, hasBefore ? Lower : Alone, AfterNames);
    }

    public void StoryReplayOpen() => Play(QuestStory.Before);

    public void StoryReplayEnd() => Play(QuestStory.After);

    public void StoryReplayCancel() => DestroyUI();

    /// <summary>A story without a name has that of the quest.</summary>
    private void Fill(Node button, bool isThere, float y, int names)
    {
        (button.Active, button.Y) = (isThere, y);
        button.Find<Text>("ButtonGraphic/Name")!.Words = ST.s((ST.Has(names + questID) ? names : ST.QUEST_NAME) + questID);
    }

    private void Play(int script)
    {
        DestroyUI();
        QuestStory.Play(script, questID);
    }
}
