/*
 * Fills the scene with a camera and sixteen lines of sample text, to compare how letters look by
 * language, weight, typeface and size. Open places the lines, and each then paints itself in two
 * passes over the same glyphs.
 */
using System.Text;
using Lanterns.Platform;

namespace Lanterns.Desktop;

internal static class Workbench
{
    public static void Open(Platform.Game game)
    {
        Node root = game.World.SceneRoot;
        new Node("Camera", root).Add<Camera>();
        string[] languages = ["en", "tc", "jp", "sc"];
        for (int i = 0; i < 4; i++)
        {
            for (int j = 0; j < 4; j++)
            {
                Words words = new Node("Words", root) { Position = new(-500, 800 - i * 400 - j * 90, 0) }.Add<Words>();
                words.Text = "Lantern 浮燈航路 直骨角 あいう 12,345 Réady? ☆★♪…" ;
                words.Style = new(Bold: j % 2 == 1, Serif: j > 1, Language: languages[i]);
                words.Size = 24 + j * 8;
            }
        }
    }

    private sealed class Words : Visual
    {
        public string Text = "";
        public LetterStyle Style;
        public float Size;

        protected override void Paint(Painter painter)
        {
            float pixels = MathF.Round(Size * painter.PixelsPerUnit);
            // The dark outlined pass comes first, so that the white letters cover its inside.
            Draw(painter, pixels, Style with { Outline = MathF.Round(4 * painter.PixelsPerUnit) }, new(0.2f, 0.1f, 0.2f));
            Draw(painter, pixels, Style with { Outline = Style.Bold && Size >= 40 ? pixels * 0.035f : 0 }, Color.White);
        }

        private void Draw(Painter painter, float pixels, LetterStyle style, Color color)
        {
            float pen = 0;
            foreach (Rune rune in Text.EnumerateRunes())
            {
                Glyph glyph = Game.Fonts.Letter(rune.Value, pixels, style);
                // Only the drawn place is rounded to whole pixels, not the pen, so fractions don't
                // add up: advances of 10.4 draw at 0, 10 and 21.
                Vector2 place = (new Vector2(MathF.Round(pen), 0) + glyph.Offset) / painter.PixelsPerUnit, size = glyph.Size / painter.PixelsPerUnit;
                pen += glyph.Advance;
                if (glyph.Texture != null)
                {
                    // Glyph offsets count downwards and the painter upwards, hence the negated y.
                    painter.Add(glyph.Texture, new(place.X, -place.Y - size.Y, place.X + size.X, -place.Y), glyph.Piece, color);
                }
            }
        }
    }
}
