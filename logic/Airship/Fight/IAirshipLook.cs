namespace Lanterns.Logic;

/// <summary>
/// Displays a fight between ships. The rules only report to it, so a fight has the same result without it. For everything that lasts,
/// such as shots, scenes, life and charges, it reads the state of the fight.
/// </summary>
public interface IAirshipLook
{
    /// <summary>A ship starts a skill: its movement, effect and sound.</summary>
    void Act(KZ_AirshipBattleAIClass ship, KZ_AirShipSkillDefine skill);

    /// <summary>A shot was added. <see cref="AirshipShot.Delay"/> says when it is fired.</summary>
    void Shoot(AirshipShot shot);

    /// <summary>A shot has landed. The damage is 0 if a barrier has absorbed it.</summary>
    void Hit(AirshipShot shot, int damage);

    /// <summary>A ship has regained life.</summary>
    void Heal(KZ_AirshipBattleAIClass ship, KZ_AirShipSkillDefine skill, int life);

    /// <summary>The total damage of a skill that pauses the fight.</summary>
    void Total(KZ_AirshipBattleAIClass struck, int damage);

    /// <summary>A scene starts.</summary>
    void Begin(AirshipScene scene);
}
