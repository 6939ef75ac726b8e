namespace Lanterns.App;

/// <summary>The names of scenes that any feature may open.</summary>
public static class Scenes
{
    /// <summary>Loads what the next part of the game needs. Set <see cref="KZ_GlobalData.nextScene"/> first.</summary>
    public const string Loading = "KZ_LoadingScene";

    public const string NewGame = "KZ_NewGameScene", Home = "KZ_HomeScene", Battle = "KZ_BattleScene", Result = "KZ_BattleResultScene";
}
