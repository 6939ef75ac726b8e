namespace Lanterns.Logic;

/// <summary>
/// Shows a combatant. The rules never read anything from it, so that battles have the same result without graphics. It reads
/// lasting states, such as a pause, from the combatant.
/// </summary>
public interface IFighterLook
{
    /// <param name="clip">"Stand", "Run", "Attack1" or an action's own animation</param>
    void Play(string clip);

    /// <summary>Shows that it was hit.</summary>
    void Flinch();

    /// <summary>Lets it tremble.</summary>
    void Shake(float amount, float seconds);

    /// <summary>Lets it leap while it moves.</summary>
    void Leap(float seconds);

    void Fade(float alpha, float seconds);
}
