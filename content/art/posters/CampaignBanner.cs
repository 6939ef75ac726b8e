using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using Figure = Lanterns.Content.Figures.Figure;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Posters;

/// <summary>The banner of a campaign: a character in the sky of their element, and a price list.</summary>
internal static class CampaignBanner
{
    public const float Width = 1080, Height = 1620;
    private const float ListTop = 566;

    public static void Banner(this Painter p, BannerData data, Figure figure, Arrangement arrangement)
    {
        bool isChinese = p.Language != Language.English;
        var own = Icons.Element.All.First(one => one.Name == data.Element);
        ElementSkies.Make(1920, own).Draw(p, Width, 1920);
        p.HangingLantern(92, 470, 92, -6);
        p.HangingLantern(470, 92, 58, 5);
        p.HangingLantern(1010, 80, 70, 6);
        p.Glow(790, 330, 420, SKColors.White, .7f);
        using (p.At(388, -8, 1.02f))
        {
            arrangement.Paint(p, figure, behind: null);
        }
        Title(p, data, isChinese);
        p.Fill(Block(0, 450, Width, Height), Gradient.Down(450, 600, own.Colour.Shade(1).Fade(0), own.Colour.Shade(1.1f).Fade(.97f)));
        List(p, data.Offers, own.Colour, isChinese);
        p.Hollow(new Box(14, 14, Width - 28, Height - 28).Rounded(30), () => p.Fill(Block(0, 0, Width, Height),
            Gradient.Along(0, 0, Width, Height, Rgb(0xFFE9AE), Rgb(0xE0A03A), Rgb(0xFFDF9A), Rgb(0xC9822E))));
        p.Stroke(new Box(14, 14, Width - 28, Height - 28).Rounded(30), Rgb(0x7A4420), 4);
        arrangement.PaintStones(p, Width / 2, Height / 2);
    }

    private static void Title(Painter p, BannerData data, bool isChinese)
    {
        var (first, second, rim) = data.Colours;
        void Big(string text, float x, float y, float size, float room)
        {
            var letters = new Lettering(size, first) { Serif = isChinese, Roundness = .4f };
            p.Text(text, x, y, letters.Outlined(rim.WithAlpha(255).Shade(.9f), size * .1f, size * .05f), Align.Left, room);
            p.Text(text, x, y, letters.Outlined(SKColors.White, size * .055f), Align.Left, room);
            p.Text(text, x, y, letters with { Sheen = [second, first.Mix(second, .3f), first] }, Align.Left, room);
        }
        Big(data.Title, 58, isChinese ? 148 : 136, isChinese ? 142 : 116, 620);
        Big(data.Subtitle, 64, isChinese ? 292 : 252, isChinese ? 92 : 76, 520);
        var box = new Box(52, isChinese ? 366 : 330, 484, 136);
        p.Pane(box, 26, .86f);
        p.Text(data.Dates[0], box.X + 28, box.Y + 30, new Lettering(28, Rgb(0xFFE29A)), Align.Left);
        p.Text(data.Dates[1], box.X + 28, box.Y + 66, new Lettering(34, Cream), Align.Left, 430);
        p.Text(data.Dates[2], box.X + 28, box.Y + 105, new Lettering(34, Cream), Align.Left, 430);
    }

    private static void List(Painter p, IReadOnlyList<Offer> offers, SKColor colour, bool isChinese)
    {
        float y = ListTop;
        foreach (var (i, offer) in offers.Index())
        {
            bool isFirst = i < 2;
            float high = isFirst ? 142 : 110;
            var box = new Box(40, y, Width - 80, high);
            if (isFirst)
            {
                p.Shadow(box.Rounded(28), 8, 9, .5f);
                p.Fill(box.Rounded(28), Rgb(0x7A4420));
                p.Fill(box.Inset(4).Rounded(24), Gradient.Down(box.Y, box.Bottom, Rgb(0xFFF0B8), Rgb(0xE0A03A)));
                p.Fill(box.Inset(11).Rounded(18), Gradient.Along(box.X, 0, box.Right, 0, Rgb(0x2A1B50), colour.Shade(.75f), Rgb(0x2A1B50)));
            }
            else
            {
                p.Pane(box, 26, .9f);
            }
            float middle = box.MidY, left = box.X + (isFirst ? 88 : 76);
            p.Icon(offer.Icon, left, middle, isFirst ? 122 : 92);
            p.Text(offer.Count.ToString(), left + (isFirst ? 44 : 36), middle + (isFirst ? 36 : 28), new Lettering(isFirst ? 42 : 34, SKColors.White).Outlined(Rgb(0x2A1838), 5), Align.Middle);
            float from = left + (isFirst ? 92 : 76), room = box.Right - from - 30;
            Coloured(p, offer.Title, from, box.Y + (isFirst ? 40 : 30), isFirst ? 37 : isChinese ? 33 : 30, room);
            var words = new Lettering(isFirst ? 27 : 25, Cream) { HanSize = isFirst ? 31 : 29 };
            string[] lines = offer.Content.Split('\n');
            for (int n = 0; n < lines.Length; n++)
            {
                p.Text(lines[n].Trim(), from, box.Y + (isFirst ? 79 : 61) + n * (isFirst ? 35 : isChinese ? 32 : 29) + (lines.Length == 1 ? 8 : 0), words, Align.Left, room);
            }
            y += high + (i == 1 ? 16 : 10);
        }
    }

    /// <summary>Writes a text in which "^C" and eight hexadecimal digits set the colour of what follows.</summary>
    private static void Coloured(Painter p, string text, float x, float y, float size, float room)
    {
        (SKColor Colour, string Words)[] parts = [.. text.Split("^C", StringSplitOptions.RemoveEmptyEntries)
            .Select(part => (SKColor.Parse("#" + part[6..8] + part[..6]), part[8..]))];
        var look = new Lettering(size, Cream);
        float whole = parts.Sum(part => p.Measure(part.Words, look));
        look = look with { Size = size * Math.Min(1, room / whole) };
        foreach (var (colour, words) in parts)
        {
            p.Text(words, x, y, (look with { Colour = colour }).Outlined(Rgb(0x1C1238), 3), Align.Left);
            x += p.Measure(words, look);
        }
    }
}
