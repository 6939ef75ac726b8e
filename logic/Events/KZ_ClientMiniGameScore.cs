namespace Lanterns.Logic;

/// <summary>Reports the score of the bell game, which is played during a download.</summary>
public sealed class KZ_ClientMiniGameScore() : SimpleClient("mini_game_score")
{
    public void Execute(int score) => SendRequest(body => body.Add("score", score));
}
