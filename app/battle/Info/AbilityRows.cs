namespace Lanterns.App;

/// <summary>What somebody can do without being told to, at the foot of the page, which is as long as that needs.</summary>
public sealed class AbilityRows : Component
{
    private const float Step = 136, Around = 16, Below = 64;

    private const float Room = 740, Usual = 28, UsualY = -20, Small = 26, SmallY = -29;

    [Child("BG")] private readonly Sprite background = null!;
    [Child("Row{0}")] private readonly Node[] rows = null!;

    /// <returns>how high the page is</returns>
    public float SetAbilityHint(IEnumerable<int> abilities)
    {
        int[] shown = KZ_GlobalData.Instance.abilityEnabled
            ? [.. abilities.Where(static id => ST.Has(ST.ABILITY_NAME + id)).Take(rows.Length)]
            : [];
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].Active = i < shown.Length;
            if (rows[i].Active)
            {
                rows[i].Find<Text>("Name")!.Id = ST.ABILITY_NAME + shown[i];
                Explain(rows[i].Find<Text>("Des")!, ST.ABILITY_DESC + shown[i]);
                rows[i].Find("Line")!.Active = i < shown.Length - 1;
            }
        }
        float high = shown.Length == 0 ? 0 : Around + (Step * shown.Length);
        background.Size = background.Size with { Y = high };
        Node.Active = shown.Length > 0;
        return Below + high - Node.Y;
    }

    /// <summary>What doesn't fit a line takes two, rather than letters that nobody can read.</summary>
    private static void Explain(Text text, int id)
    {
        (text.Id, text.Size, text.Width, text.Node.Y) = (id, Usual, 0, UsualY);
        if (text.Extent.X > Room)
        {
            (text.Size, text.Wrap, text.Node.Y) = (Small, Room, SmallY);
        }
    }
}
