namespace Lanterns.App;

/// <summary>The scenes between which everybody may have to lead.</summary>
public static class Scenes
{
    /// <summary>The way between the larger parts of the game: see <see cref="KZ_GlobalData.nextScene"/>.</summary>
    public const string Loading = "KZ_LoadingScene";

    public const string NewGame = "KZ_NewGameScene", Home = "KZ_HomeScene", Battle = "KZ_BattleScene", Result = "KZ_BattleResultScene";
}
