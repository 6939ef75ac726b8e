namespace Lanterns.Logic;

/// <summary>Where the loading scene leads.</summary>
public enum KZ_NextScene
{
    INIT = 0,
    NEW_GAME = 1,
    ENTER_GAME = 2,
    BATTLE = 3,
    BACK_HOME = 4,
    RAID_BOSS = 5,
}
