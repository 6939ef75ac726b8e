namespace Lanterns.Logic;

/// <summary>
/// What a fight between ships looks like. The rules tell it what happens and ask it nothing, so a fight that nobody watches is the
/// same fight. What lasts it reads from the fight: shots and how far they are, scenes, life, what gathers strength.
/// </summary>
public interface IAirshipLook
{
    /// <summary>A ship begins to do this: its movement, effect and sound.</summary>
    void Act(KZ_AirshipBattleAIClass ship, KZ_AirShipSkillDefine skill);

    /// <summary>A shot is under way: <see cref="AirshipShot.Delay"/> tells when it leaves. It is there until it lands.</summary>
    void Shoot(AirshipShot shot);

    /// <summary>A shot landed. Its damage may be 0: a barrier took it.</summary>
    void Hit(AirshipShot shot, int damage);

    /// <summary>A ship got back so much life.</summary>
    void Heal(KZ_AirshipBattleAIClass ship, KZ_AirShipSkillDefine skill, int life);

    /// <summary>What all hits of a great skill came to.</summary>
    void Total(KZ_AirshipBattleAIClass struck, int damage);

    /// <summary>A scene begins: the captain's face, or the dark behind an announced skill.</summary>
    void Begin(AirshipScene scene);
}
