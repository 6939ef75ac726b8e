namespace Lanterns.App;

/// <summary>
/// A character's four stats. The boosts that they have on top fade in at the same places, one kind after another: by feeding, by
/// feeding of the second kind, by breaking the limit.
/// </summary>
public sealed class GrowthFigures : Component
{
    /// <summary>How much the time counts a second. Each kind of figures is shown until it has counted to 2.</summary>
    private const float Pace = 1.25f;

    private const int Stats = 4;

    private static readonly Color Better = Color.Parse("3E8F3A"), Usual = Color.Parse("5E3F38");

    [Child("Stat{0}/Value")] private readonly Text[] values = null!;
    [Child("Stat{0}/First", Optional = true)] private readonly Text[] first = [];
    [Child("Stat{0}/Second", Optional = true)] private readonly Text[] second = [];
    [Child("Stat{0}/Break", Optional = true)] private readonly Text[] breaks = [];

    private readonly List<Text[]> turns = [];
    private int shown;
    private float time;

    public static int[] Of(int charID, int level)
    {
        KZ_LevelStat stat = KZ_LevelTable.Instance.GetLevelTable(charID).stat[Math.Clamp(level, 0, KZ_Define.MAX_LEVEL)];
        return [stat.HP, stat.ATK, stat.DEF, stat.HEL];
    }

    /// <summary>Shows the stats of a level, without boosts.</summary>
    /// <param name="before">figures above these are green</param>
    public void Show(int charID, int level, int[]? before = null)
    {
        int[] now = Of(charID, level);
        for (int i = 0; i < Stats; i++)
        {
            values[i].Write($"{now[i]:#,0}");
            values[i].Color = before != null && now[i] > before[i] ? Better : Usual;
        }
    }

    /// <summary>Shows the stats at level 1 and at the highest level: those of level 1 alone would look like a loss.</summary>
    /// <param name="before">figures that grow beyond these are green</param>
    public void ShowPromise(int charID, int level, int[] before)
    {
        const float Small = 34;
        int[] now = Of(charID, level), top = Of(charID, KZ_CharacterTable.Instance.GetCharDefine(charID).maxLevel);
        for (int i = 0; i < Stats; i++)
        {
            values[i].Size = Small;
            values[i].Write($"{now[i]:#,0} → {top[i]:#,0}");
            values[i].Color = top[i] > before[i] ? Better : Usual;
        }
    }

    /// <summary>Shows the stats with all boosts, including those that the chosen food would add.</summary>
    public void Show(KZ_CharData self, Feast food)
    {
        Show(self.ID, self.level);
        KZ_SyncRateDefine growth = KZ_SyncRateTable.Instance.Find(self.ID);
        int[] have = Feast.Gained(self), most = Feast.Most(growth);
        int all = self.breakMaxSync + food.Breaks;
        int[] each = [growth.breakHp, growth.breakAtk, growth.breakDef, growth.breakHel];
        for (int i = 0; i < Stats; i++)
        {
            Write(first[i], have[i], food.Boosts[i], most[i], isSecond: false);
            Write(second[i], have[i + Stats], food.Boosts[i + Stats], most[i + Stats], isSecond: true);
            breaks[i].Words = Written.Gain(all * each[i]);
        }
        turns.Clear();
        turns.Add(values);
        if (KZ_GlobalData.Instance.syncRateUIEnabled)
        {
            turns.AddRange(new[] { first, second, breaks }.Where(static kind => kind.Any(static text => text.Words.Length > 0)));
        }
        (shown, time) = (0, 0);
        foreach (Text[] kind in new[] { values, first, second, breaks })
        {
            Fade(kind, kind == values ? 1 : 0);
        }
    }

    protected override void OnFrame()
    {
        if (turns.Count < 2)
        {
            return;
        }
        time += Pace * Delta;
        if (time > 2)
        {
            time -= 2;
            Fade(turns[shown], 0);
            shown = (shown + 1) % turns.Count;
        }
        Fade(turns[shown], MathF.Min(2 * (2 * time - time * time), 1));
    }

    private static void Write(Text text, int have, int more, int most, bool isSecond)
    {
        int value = Math.Min(have + more, most);
        text.Words = Written.Gain(value);
        text.Color = Gained.ColorOf(value == most || more > 0 ? value : 0, most, isSecond);
    }

    private static void Fade(Text[] texts, float alpha) => Array.ForEach(texts, text => text.Color = text.Color with { A = alpha });
}
