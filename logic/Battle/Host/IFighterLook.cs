namespace Lanterns.Logic;

/// <summary>
/// What a combatant looks like. The rules tell it what happens and ask it nothing, so a fight that nobody watches is the same
/// fight. What lasts, such as a pause or its fading, it reads from the combatant.
/// </summary>
public interface IFighterLook
{
    /// <param name="clip">"Stand", "Run", "Attack1" or what the action names</param>
    void Play(string clip);

    /// <summary>A blow landed on it.</summary>
    void Flinch();

    /// <summary>It trembles.</summary>
    void Shake(float amount, float seconds);

    /// <summary>It leaps while it moves.</summary>
    void Leap(float seconds);

    void Fade(float alpha, float seconds);
}
