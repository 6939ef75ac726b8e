namespace Lanterns.Platform;

/// <summary>Where a phone shows what its owner has achieved in all games. It answers on the game's thread.</summary>
public interface IGameCentre
{
    bool IsSignedIn { get; }

    /// <param name="done">is told whether the player is signed in now</param>
    void SignIn(Action<bool> done);

    void ShowAchievements();
}
