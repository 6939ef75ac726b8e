/*
 * Runs a cubic curve through the half widths, which need at least one entry; slopes come from the
 * neighbouring entries, and negative results become 0.
 */
namespace Lanterns.Content.Figures;

/// <summary>Interpolates smoothly between half widths that are spread evenly along a line.</summary>
public static class Widths
{
    public static float At(float[] widths, float place)
    {
        if (widths.Length == 1)
        {
            return widths[0];
        }
        float x = Math.Clamp(place, 0, 1) * (widths.Length - 1);
        // At place 1 the index stays on the last segment, so t becomes 1 and yields the last
        // width. With three widths, place .75 gives x 1.5, segment 1 and t .5.
        int i = Math.Min((int)x, widths.Length - 2);
        float from = widths[i], to = widths[i + 1], t = x - i, t2 = t * t, t3 = t2 * t;
        float leaving = (to - widths[Math.Max(i - 1, 0)]) / 2;
        float arriving = (widths[Math.Min(i + 2, widths.Length - 1)] - from) / 2;
        float width = from * (2 * t3 - 3 * t2 + 1) + leaving * (t3 - 2 * t2 + t) + to * (3 * t2 - 2 * t3) + arriving * (t3 - t2);
        return Math.Max(0, width);
    }
}
