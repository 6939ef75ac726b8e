namespace Lanterns.App;

/// <summary>The scene before a quest, and the one after it, played over whatever is open.</summary>
public static class QuestStory
{
    /// <summary>Where the scripts lie in the table, by the quest's number.</summary>
    public const int Before = 1600000, After = 2000000;

    public static bool Exists(int script, int questID) => ST.Has(script + questID);

    /// <param name="script"><see cref="Before"/> or <see cref="After"/></param>
    /// <param name="ended">is called once the scene is gone</param>
    public static void Play(int script, int questID, Action? ended = null)
    {
        Game.Current.Stage.LetGo();
        World world = Game.Current.World;
        Node story = Game.Current.Layouts.Make("UIPrefabs/Story", world.Find("Anchor (MiddleCenter)") ?? world.SceneRoot)!;
        // The back key skips it, instead of leading away behind it.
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
