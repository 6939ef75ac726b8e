namespace Lanterns.App;

/// <summary>The current attack, defence and healing: as values, or as changes in percent.</summary>
public sealed class ThreeSize : Component
{
    private static readonly Color
        BuffText = Color.Parse("#2E8A3A"), DebuffText = Color.Parse("#0574DB"), NormalText = Color.Parse("#5E3F38");

    [Child("ValueText")] private readonly Node values = null!;
    [Child("ValueText/{0}")] private readonly Text[] value = null!;
    [Child("PercentageText")] private readonly Node percentages = null!;
    [Child("PercentageText/{0}")] private readonly Text[] percentage = null!;

    /// <summary>The change of a value, such as "+25%". For a base of 0 it is "+0%".</summary>
    public static string StatusGrowthAsString(int baseVal, int currVal)
    {
        int growth = baseVal == 0 ? 0 : (int)((currVal * 100f / baseVal) - 100);
        return $"{(growth >= 0 ? "+" : "")}{growth}%";
    }

    public void SetThreeSize(KZ_BattleCharacterClass one)
    {
        (int Base, int Now)[] three = [(one.baseAttr.Atk, one.Atk), (one.baseAttr.Def, one.Def), (one.baseAttr.Hel, one.Hel)];
        for (int i = 0; i < three.Length; i++)
        {
            (int before, int now) = three[i];
            value[i].Write($"{now}");
            percentage[i].Words = StatusGrowthAsString(before, now);
            value[i].Color = percentage[i].Color = now > before ? BuffText : now < before ? DebuffText : NormalText;
        }
    }

    public void Turn(bool toPercentages) => (values.Active, percentages.Active) = (!toPercentages, toPercentages);
}
