namespace Lanterns.Logic;

public sealed partial class KZ_CharacterExpTable
{
    /// <summary>The figures for an experience bar.</summary>
    public sealed record ExpInfo(int CurrentLevel, int ExpFromLevelOne, int StartOfThisLevel, int StartOfNextLevel)
    {
        public int RequiredToLevelUp => Math.Max(0, StartOfNextLevel - StartOfThisLevel);

        public int EarnedThisLevel => Math.Max(0, ExpFromLevelOne - StartOfThisLevel);

        public int RemainingToLevelUp => Math.Max(0, StartOfNextLevel - ExpFromLevelOne);

        public float LevelProgress =>
            RequiredToLevelUp < 1 ? 1 : Math.Clamp((float)EarnedThisLevel / RequiredToLevelUp, 0, 1);
    }
}
