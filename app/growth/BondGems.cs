namespace Lanterns.App;

/// <summary>A gem for each time that a character's limit can be broken. Those that the chosen food would add glow.</summary>
public sealed class BondGems : Component
{
    private const float Closest = 64, Room = 256;

    [Child("Point{0}")] private readonly Node[] points = null!;

    /// <param name="more">how many the chosen food is worth</param>
    public void Show(int breaks, int limit, int more)
    {
        float step = Math.Min(Closest, Room / Math.Max(1, limit));
        for (int i = 0; i < points.Length; i++)
        {
            bool isNew = i >= breaks && i < breaks + more;
            points[i].Active = i < limit;
            points[i].X = i * step;
            points[i].Find("Glow")!.Active = isNew;
            points[i].Find<Sprite>("Gem")!.Picture = Game.Layouts.PictureOf(
                breaks == limit ? "synchronism_grid_2" : i < breaks || isNew ? "synchronism_grid_1" : "synchronism_gridbg");
        }
    }
}
