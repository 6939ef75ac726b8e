namespace Lanterns.Content.Painting;

internal partial class Painter
{
    /// <summary>
    /// Large words stand on a shallow arc. All letters go through each coat together, or one letter's rim would lie on its
    /// neighbour.
    /// </summary>
    /// <param name="arc">how much lower the ends stand than the middle</param>
    /// <param name="draw">draws a letter in a coat, around 0,0</param>
    public void OnArc(string text, Lettering look, float gap, float arc, int coats, Action<int, int> draw)
    {
        float[] widths = [.. text.Select(letter => letter == ' ' ? look.Size * .26f : Measure(letter.ToString(), look))];
        float total = widths.Sum() + gap * (widths.Length - 1);
        for (int coat = 0; coat < coats; coat++)
        {
            float left = -total / 2;
            for (int i = 0; i < widths.Length; i++)
            {
                float middle = left + widths[i] / 2, side = middle / (total / 2);
                using (At(middle, arc * side * side, turn: arc * side * .22f))
                {
                    draw(i, coat);
                }
                left += widths[i] + gap;
            }
        }
    }
}
