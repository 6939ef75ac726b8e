using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using Figure = Lanterns.Content.Figures.Figure;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Posters;

/// <summary>A character's card as a poster: 1200 x 1697, the proportions of A4 and A3.</summary>
internal static class DataCard
{
    public const float Width = 1200, Height = 1697;
    private const float PictureScale = Width / 768, SheetTop = 1006;

    public static void Card(this Painter p, CardData who, Figure figure, Arrangement arrangement)
    {
        bool isChinese = p.Language != Language.English;
        SKColor colour = Icons.Element.All.First(e => e.Name == who.Element).Colour;
        if (figure is not Figures.PersonFigure)
        {
            ElementSkies.Make(1920, Icons.Element.All.First(e => e.Name == who.Element)).Draw(p, Width, 1920);
        }
        using (p.At(0, -18, PictureScale))
        {
            arrangement.Paint(p, figure, () =>
            {
                using (p.At(0, 18 / PictureScale, 1 / PictureScale))
                {
                    Behind(p, who, isChinese);
                }
            });
        }
        p.Fill(Block(0, 0, Width, 220), Gradient.Down(0, 220, colour.Shade(1).Fade(.55f), colour.Shade(1).Fade(0)));
        p.Fill(Block(0, 820, Width, 900), Gradient.Down(820, 1120, colour.Shade(1).Fade(0), colour.Shade(1).Fade(.85f), colour.Shade(1)));
        Head(p, who, arrangement.Logo);
        Sheet(p, who, colour, isChinese);
        Frame(p);
        arrangement.PaintStones(p, Width / 2, Height / 2);
    }

    /// <summary>The character's name in giant letters behind them.</summary>
    private static void Behind(Painter p, CardData who, bool isChinese)
    {
        string[] parts = who.Name.Split(' ');
        var giant = new Lettering(isChinese ? 176 : 186, SKColors.White.Fade(.62f)) { Serif = true, Roundness = .2f };
        if (isChinese)
        {
            foreach (var (i, letter) in parts[0].Index())
            {
                p.Text(letter.ToString(), 1076, 300 + i * 182, giant);
            }
            return;
        }
        using (p.At(1084, 1010, turn: -90))
        {
            p.Text(parts[^1].ToUpperInvariant(), 0, 0, giant, Align.Left, 800);
        }
    }

    private static void Head(Painter p, CardData who, Placed logo)
    {
        p.Text($"NO.{who.Id}", 64, 104, new Lettering(76, Rgb(0xFFF4D0)) { Serif = true }.Outlined(Rgb(0x2A1B50), 6, 4), Align.Left);
        using (p.At(Width - 188 + logo.X, 112 + logo.Y, logo.Scale, logo.Angle, logo.IsMirrored))
        {
            Logo.Draw(p, 0, 0);
        }
    }

    private static void Sheet(Painter p, CardData who, SKColor colour, bool isChinese)
    {
        p.Panel(new(46, SheetTop, Width - 92, Height - SheetTop - 46));
        p.Stars(Width / 2, SheetTop - 108, who.Rare, 88);
        p.Ribbon(who.Name, Width / 2, SheetTop - 4, isChinese ? 68 : 66, 760, colour.Shade(.35f), 116);
        p.Icon(who.Element, 128, SheetTop - 6, 150);

        float y = SheetTop + 108;
        var word = new Lettering(36, Ink);
        float x = 96;
        foreach (var (icon, text) in who.RaceIcons.Zip(who.Races).Prepend((who.TypeIcon, who.Type)))
        {
            p.Icon(icon, x + 26, y, 62);
            x += 68 + p.Text(text, x + 66, y, word, Align.Left) + 40;
        }
        float right = Width - 100;
        for (int i = 0; i < who.Breaks; i++)
        {
            p.Icon("gem-full", right - 24 - i * 50, y, 52);
        }
        p.Text((isChinese ? "具現率 " : "Incarnation ") + who.Breaks, right - 18 - who.Breaks * 50, y, word with { Colour = NoteInk, Size = 30 }, Align.Right, right - 18 - who.Breaks * 50 - x);

        y += 50;
        string[] names = isChinese ? ["HP", "攻擊", "防禦", "回復"] : ["HP", "Attack", "Defence", "Healing"];
        for (int i = 0; i < 4; i++)
        {
            var box = new Box(86 + i * 260, y, 248, 152);
            p.Well(box, 22);
            p.Text(names[i], box.X + 20, box.Y + 26, new Lettering(25, NoteInk), Align.Left);
            p.Text(who.Stats[i].ToString("#,0"), box.Right - 18, box.Y + 72, new Lettering(56, Ink), Align.Right);
            p.Text("+" + who.Added[i], box.X + 20, box.Y + 124, new Lettering(28, Rgb(0x2E8B57)), Align.Left);
            float broken = p.Text("+" + who.Broken[i].ToString("#,0"), box.Right - 18, box.Y + 124, new Lettering(28, Rgb(0xB8661A)), Align.Right);
            p.Icon("gem-full", box.Right - 36 - broken, box.Y + 124, 32);
        }
        y += 190;
        Skill(p, y, Indigo, isChinese ? "技能" : "Skill", who.Skill, who.SkillText);
        Skill(p, y + 122, Gold.Shade(.1f), isChinese ? "隊長" : "Leader", who.Leader, who.LeaderText);
        float foot = y + 232;
        Tag(p, 92, foot, Teal, isChinese ? "能力" : "Abilities");
        p.Text(who.Abilities, 258, foot, new Lettering(34, Ink), Align.Left, 850);
    }

    private static void Skill(Painter p, float y, SKColor colour, string kind, string name, string text)
    {
        Tag(p, 92, y + 4, colour, kind);
        p.Text(name, 258, y + 4, new Lettering(38, Rgb(0x8A4A1E)), Align.Left, 850);
        var words = new Lettering(27, Ink, Bold: false) { HanSize = 27 };
        p.Lines(text, 258, y + 44, 868, 34, words);
    }

    private static void Tag(Painter p, float x, float y, SKColor colour, string word)
    {
        p.Solid(Block(x, y - 23, 142, 46, 14), colour, 3.5f, 2);
        p.Text(word, x + 71, y, new Lettering(28, colour.Red > 200 ? Rgb(0x5A3010) : Cream), room: 124);
    }

    private static void Frame(Painter p)
    {
        var edge = new Box(0, 0, Width, Height);
        p.Hollow(edge.Inset(26).Rounded(30), () =>
        {
            p.Fill(edge.Rounded(), Gradient.Along(0, 0, Width, Height, Rgb(0xFFE9AE), Rgb(0xE0A03A), Rgb(0xFFDF9A), Rgb(0xC9822E)));
        });
        p.Stroke(edge.Inset(26).Rounded(30), Rgb(0x7A4420), 5);
        p.Stroke(edge.Inset(13).Rounded(38), Rgb(0x9A5A22).Fade(.6f), 3);
        foreach (float x in new[] { 30f, Width - 30 })
        {
            foreach (float y in new[] { 30f, Height - 30 })
            {
                p.Solid(Spark(x, y, 34, .45f), Rgb(0xFFF3C0), 4, 2);
            }
        }
    }
}
