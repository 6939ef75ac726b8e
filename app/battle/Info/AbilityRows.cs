namespace Lanterns.App;

/// <summary>A character's passive abilities, at the foot of the page. The page is as long as they need.</summary>
public sealed class AbilityRows : Component
{
    private const float Step = 136, Around = 16, Below = 64;

    private const float Room = 740, Usual = 28, UsualY = -20, Small = 26, SmallY = -29;

    [Child("BG")] private readonly Sprite background = null!;
    [Child("Row{0}")] private readonly Node[] rows = null!;

    /// <returns>the height of the whole page</returns>
    public float SetAbilityHint(IEnumerable<int> abilities)
    {
        int[] shown = [.. AbilityWindow.Visible(abilities).Take(rows.Length)];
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

    /// <summary>Breaks a long text into two lines, as smaller letters would be hard to read.</summary>
    private static void Explain(Text text, int id)
    {
        (text.Id, text.Size, text.Width, text.Node.Y) = (id, Usual, 0, UsualY);
        if (text.Extent.X > Room)
        {
            (text.Size, text.Wrap, text.Node.Y) = (Small, Room, SmallY);
        }
    }
}
