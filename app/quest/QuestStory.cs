namespace Lanterns.App;

/// <summary>Plays the stories before and after a quest, over the open screen.</summary>
public static class QuestStory
{
    /// <summary>The numbers of the scripts in the table, to which the quest's number is added.</summary>
    public const int Before = 1600000, After = 2000000;

    public static bool Exists(int script, int questID) => ST.Has(script + questID);

    /// <param name="script"><see cref="Before"/> or <see cref="After"/></param>
    /// <param name="ended">runs when the story has disappeared</param>
    public static void Play(int script, int questID, Action? ended = null)
    {
        Game.Current.Stage.FadeOutScreen();
        World world = Game.Current.World;
        Node story = Game.Current.Layouts.Make("UIPrefabs/Story", world.Find("Anchor (MiddleCenter)") ?? world.SceneRoot)!;
        // The back key skips the story. Otherwise it would leave the screen behind it.
        story.Add<Popup>();
        story.Find("DramaMain/SkipButton")!.Add<KZ_BackButtonClass>();
        story.Find<KZ_Drama>("DramaMain")!.StartDrama(script, questID, () =>
        {
            Game.Current.Stage.FadeOut(story);
            story.Destroy();
            JX_BGMClass.instance?.PlayDefaultHome();
            ended?.Invoke();
        });
    }
}
