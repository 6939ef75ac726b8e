namespace Lanterns.App;

/// <summary>
/// A character's strength in four lines: the value for their level, and beside it what they have gained by feeding and by breaking
/// their limit, in turns.
/// </summary>
public sealed class StrengthLines : Component
{
    [Child("Stat{0}/Value")] private readonly Text[] Value = null!;
    [Child("Stat{0}/SyncRate")] private readonly Text[] SyncRate = null!;
    [Child("Stat{0}/SyncRateBreak")] private readonly Text[] SyncRateBreak = null!;

    private bool takesTurns;
    private float turn;

    /// <summary>How fast the two gained values take turns. Each is visible for 2 / Pace seconds.</summary>
    public float Pace { get; set; } = 0.75f;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Fill(KZ_CharData character)
    {
        KZ_LevelStat stat = KZ_LevelTable.Instance.GetLevelTable(character.ID).stat[Math.Clamp(character.level, 0, KZ_Define.MAX_LEVEL)];
        KZ_SyncRateDefine growth = KZ_SyncRateTable.Instance.Find(character.ID);
        (int Level, int First, int Second, int Most, int Break)[] lines =
        [
            (stat.HP, character.addHp, character.addHp2, growth.maxAddHp + growth.maxAddHp2, growth.breakHp),
            (stat.ATK, character.addAtk, character.addAtk2, growth.maxAddAtk + growth.maxAddAtk2, growth.breakAtk),
            (stat.DEF, character.addDef, character.addDef2, growth.maxAddDef + growth.maxAddDef2, growth.breakDef),
            (stat.HEL, character.addHel, character.addHel2, growth.maxAddHel + growth.maxAddHel2, growth.breakHel),
        ];
        bool hasEaten = Data.syncRateUIEnabled && lines.Any(static line => line.First + line.Second > 0);
        bool hasBroken = Data.syncRateUIEnabled && character.breakMaxSync > 0;
        for (int i = 0; i < lines.Length; i++)
        {
            (int level, int first, int second, int most, int added) = lines[i];
            Value[i].Words = $"{level:#,0}";
            Gained.Write(SyncRate[i], first, second, most);
            SyncRateBreak[i].Words = $"+{character.breakMaxSync * added:#,0}";
            (SyncRate[i].Node.Active, SyncRateBreak[i].Node.Active) = (hasEaten, hasBroken);
        }
        (takesTurns, turn) = (hasEaten && hasBroken, 0);
        Fade(SyncRate, takesTurns ? 0 : 1);
        Fade(SyncRateBreak, takesTurns ? 0 : 1);
    }

    protected override void OnFrame()
    {
        if (takesTurns)
        {
            turn = (turn + Pace * Delta) % 4;
            float t = turn % 2, alpha = MathF.Min(2 * (2 * t - t * t), 1);
            Fade(SyncRateBreak, turn < 2 ? alpha : 0);
            Fade(SyncRate, turn < 2 ? 0 : alpha);
        }
    }

    private static void Fade(Text[] texts, float alpha) => Array.ForEach(texts, text => text.Color = text.Color with { A = alpha });
}
