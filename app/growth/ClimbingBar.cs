namespace Lanterns.App;

/// <summary>The experience bar that fills after feeding: half a second for each level.</summary>
public sealed class ClimbingBar : Component
{
    private const float SecondsALevel = 0.5f;

    [Child("Level")] private readonly Text TextMeshLevel = null!;
    [Child("Level/Most")] private readonly Text most = null!;
    [Child("Exp")] private readonly Text TextMeshExp = null!;
    [Child("ExpBar")] private readonly Gauge bar = null!;

    private int maxLevel;

    /// <summary>Fills the bar from the old experience to the new. When the player hurries, it jumps to the end.</summary>
    /// <param name="hurries">whether the player hurries; asked every frame</param>
    /// <param name="levelUp">called for each new level</param>
    public IEnumerator Run(KZ_CharacterDefine design, int exp, int targetExp, Func<bool> hurries, Action levelUp)
    {
        maxLevel = design.maxLevel;
        KZ_CharacterExpTable table = KZ_CharacterExpTable.Instance;
        int from = Math.Min(exp, targetExp);
        KZ_CharacterExpTable.ExpInfo[] halts = [.. table.Climb(design.expTableID, maxLevel, exp, targetExp)];
        foreach ((int i, KZ_CharacterExpTable.ExpInfo halt) in halts.Index())
        {
            for (float done = 0; done < 1 && !hurries(); done += Delta / SecondsALevel)
            {
                Show(halt with { ExpFromLevelOne = (int)float.Lerp(from, halt.ExpFromLevelOne, done) });
                yield return null;
            }
            Show(halt);
            from = halt.ExpFromLevelOne;
            if (i < halts.Length - 1)
            {
                levelUp();
            }
        }
    }

    /// <summary>Shows an experience without any movement.</summary>
    public void Show(KZ_CharacterDefine design, int exp)
    {
        maxLevel = design.maxLevel;
        Show(KZ_CharacterExpTable.Instance.Climb(design.expTableID, maxLevel, exp, exp).Last());
    }

    private void Show(KZ_CharacterExpTable.ExpInfo exp)
    {
        bool isTop = exp.CurrentLevel >= maxLevel;
        TextMeshLevel.Write($"{exp.CurrentLevel}");
        most.Write($"/ {maxLevel}");
        most.Node.X = TextMeshLevel.Extent.X + 18;
        TextMeshExp.Write($"{(isTop ? 0 : exp.RemainingToLevelUp):#,0}");
        bar.Value = isTop ? 1 : exp.LevelProgress;
    }
}
