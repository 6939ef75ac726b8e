namespace Lanterns.App;

/// <summary>Shows a button only on devices that have a game centre.</summary>
public sealed class ShownWithGameCentre : ShownBy
{
    public override bool IsShown => Game.GameCentre != null;
}
