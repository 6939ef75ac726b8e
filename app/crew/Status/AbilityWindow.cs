namespace Lanterns.App;

/// <summary>Explains a character's abilities. Its height depends on their number.</summary>
public sealed class AbilityWindow : Component
{
    private const float Row = 160, Around = 180;

    [Child("BG")] private readonly Sprite BG = null!;
    [Child("Head")] private readonly Node Head = null!;
    [Child("Rows")] private readonly Node rows = null!;
    [Child("Rows/Row{0}")] private readonly Node[] each = null!;

    /// <summary>The abilities that players know of: those with a name, and none while abilities are switched off.</summary>
    public static IEnumerable<int> Visible(IEnumerable<int> abilities) =>
        abilities.Where(static id => KZ_GlobalData.Instance.abilityEnabled && ST.Has(ST.ABILITY_NAME + id));

    /// <returns>the names of the abilities shown</returns>
    public IReadOnlyCollection<string> Fill(IEnumerable<int> abilities)
    {
        int[] shown = [.. Visible(abilities).Take(each.Length)];
        for (int i = 0; i < each.Length; i++)
        {
            each[i].Active = i < shown.Length;
            if (each[i].Active)
            {
                each[i].Find<Text>("Name")!.Id = ST.ABILITY_NAME + shown[i];
                each[i].Find<Text>("Des")!.Id = ST.ABILITY_DESC + shown[i];
            }
        }
        float high = shown.Length * Row + Around;
        BG.Size = BG.Size with { Y = high };
        Head.Y = rows.Y = high / 2;
        return [.. shown.Select(static id => ST.s(ST.ABILITY_NAME + id))];
    }
}
