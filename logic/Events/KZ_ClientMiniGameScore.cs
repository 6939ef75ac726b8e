namespace Lanterns.Logic;

/// <summary>Tells the server how well the player rang the bell during a download.</summary>
public sealed class KZ_ClientMiniGameScore() : KZ_SimpleClient("mini_game_score")
{
    public void Execute(int score) => SendRequest(body => body.Add("score", score));
}
