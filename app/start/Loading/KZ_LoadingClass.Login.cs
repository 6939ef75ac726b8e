namespace Lanterns.App;

/// <content>The way into the game.</content>
public sealed partial class KZ_LoadingClass
{
    private IEnumerator EnterGame()
    {
        var login = new Login(this) { RefreshesFiles = true };
        yield return login.Run();
        if (!login.IsOver)
        {
            yield break;
        }
        yield return new Func<bool>(static () =>
            KZ_CharacterTable.Instance.loaded && KZ_LevelTable.Instance.loaded && KZ_PlayerRankTable.Instance.loaded);
        yield return TipsWait();
        Game.World.LoadScene(Downloads.HomeScene);
    }
}
