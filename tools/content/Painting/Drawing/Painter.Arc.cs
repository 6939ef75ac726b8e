namespace Lanterns.Content.Painting;

internal partial class Painter
{
    /// <summary>
    /// Writes a large word on a shallow arc. Each coat is drawn for all letters before the next one, or a letter's rim would
    /// cover its neighbour.
    /// </summary>
    /// <param name="arc">how much lower the ends are than the middle</param>
    /// <param name="draw">draws one coat of one letter around 0,0; gets the index of the letter and of the coat</param>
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
