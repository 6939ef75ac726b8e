using SleepyWhale = Lanterns.Content.Figures.SleepyWhale;
using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using Lanterns.Content.Post;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Events;

/// <summary>Pages that explain an event, and the pictures on the player's deck that lead to it.</summary>
internal static class FeastPages
{
    public const float Width = 960, Height = 1240;

    /// <summary>A page of help: a picture, a title, and two or three sentences.</summary>
    public static void HelpPage(this Painter p, string scene, string title, string words)
    {
        p.Panel(new(16, 16, Width - 32, Height - 50));
        p.GoldFrame(new(70, 76, 820, 610), 6);
        using (p.Inside(Block(83, 89, 794, 584, 18)))
        using (p.At(83, 89))
        {
            Scene(p, scene);
        }
        p.Text(title, 480, 776, new Lettering(62, Palette.Ink) { HanSize = 60, Round = true }, room: 800);
        p.Lines(words.Replace('|', '\n'), 480, 872, 780, 66, new Lettering(42, Palette.Ink, Bold: false) { HanSize = 41, Round = true }, Align.Middle);
    }

    /// <summary>The picture on the home screen that leads to the event, 356 x 256.</summary>
    public static void Door(this Painter p, string scene, string title)
    {
        using (p.At(178, 128, .46f))
        using (p.At(-397, -292))
        {
            Scene(p, scene);
        }
        // The home screen shows the remaining time of a hunt over the lower edge, so its title is at the top.
        bool isHunt = scene is "whale" or "awake";
        float line = isHunt ? 36 : 222;
        p.Fill(Block(0, line - 50, 356, 100), Gradient.Down(line - 50, line + 50, (0, DeepNight.Fade(isHunt ? .8f : 0)), (1, DeepNight.Fade(isHunt ? 0 : .85f))));
        p.Text(title, 178, line, new Lettering(38, Cream) { HanSize = 36, Round = true, Sheen = [Rgb(0xFFFFFF), Rgb(0xFFE7A8)] }.Outlined(Rgb(0x2A1446), 5), room: 324);
    }

    private static void Scene(Painter p, string scene)
    {
        switch (scene)
        {
            case "sparks":
                Night(p);
                p.Ship(250, 330, 400, -6);
                foreach ((float x, float y, float size) in new[] { (470f, 380f, 20f), (520f, 330f, 26f), (566f, 268f, 32f), (600f, 206f, 24f) })
                {
                    p.Glow(x, y, size * 2.6f, Rgb(0xFFC860), .8f);
                    p.Fill(Spark(x, y, size), Rgb(0xFFF3C4));
                }
                Firework(p, 652, 150, .24f, 4);
                break;
            case "rings":
                Night(p);
                Firework(p, 120, 262, .36f, 1);
                Firework(p, 326, 262, .36f, 3);
                Firework(p, 618, 262, .42f, 6);
                p.Icon("present-3", 120, 492, 92);
                p.Icon("present-2", 326, 488, 104);
                p.Icon("present-1", 618, 480, 126);
                break;
            case "names":
                Night(p);
                Firework(p, 397, 250, .82f, 5);
                p.Icon("crown-2", 172, 486, 120);
                p.Icon("crown-1", 397, 456, 178);
                p.Icon("crown-3", 622, 490, 110);
                break;
            case "answers":
                Dusk(p);
                p.FlyingGull(210, 190, 1, 2.1f);
                p.FlyingGull(560, 130, -1, 1.5f);
                p.Icon("mail", 400, 380, 250);
                break;
            case "islands":
                Dusk(p);
                p.Island(190, 300, 280, Growth.Village, 0, null, Rgb(0x8CBF5A));
                p.Island(610, 220, 220, Growth.Village, 1, null, Rgb(0x8CBF5A));
                p.FlyingGull(400, 360, 1, 1.8f);
                p.Icon("present-2", 400, 490, 120);
                break;
            case "pens":
                Dusk(p);
                p.Icon("crown-1", 397, 150, 170);
                p.Icon("edit", 397, 380, 250);
                break;
            case "notes":
                Dusk(p);
                p.Icon("mail", 397, 330, 300);
                p.FlyingGull(190, 150, 1, 1.6f);
                p.FlyingGull(620, 190, -1, 1.6f);
                break;
            case "finale":
                Night(p);
                Firework(p, 397, 236, .78f, 5);
                p.Town(560);
                break;
            case "whale":
                Dream(p);
                Whale(p, 420, 282, .45f, SleepyWhale.Sleep.Fast);
                break;
            case "awake":
                Dream(p);
                Whale(p, 420, 300, .45f, SleepyWhale.Sleep.None);
                break;
            case "noise":
                Dream(p);
                Whale(p, 138, 250, .235f, SleepyWhale.Sleep.Fast);
                Whale(p, 388, 250, .25f, SleepyWhale.Sleep.Light);
                Whale(p, 648, 244, .26f, SleepyWhale.Sleep.None);
                p.Icon("bell-copper", 138, 470, 108);
                p.Icon("bell-silver", 388, 466, 122);
                p.Icon("bell-gold", 642, 460, 146);
                break;
            case "friends":
                Dream(p);
                Whale(p, 470, 322, .54f, SleepyWhale.Sleep.Light);
                p.Ship(130, 170, 210, -4);
                p.Ship(680, 110, 170, 5);
                p.Ship(140, 470, 250, 3);
                break;
            case "clock":
                Dream(p);
                p.Island(150, 330, 260, Growth.Village, 0, null, Rgb(0x8CBF5A));
                Whale(p, 552, 310, .46f, SleepyWhale.Sleep.Fast);
                p.Icon("clock", 300, 130, 150);
                break;
        }
    }

    private static void Town(this Painter p, float foot)
    {
        for (int i = 0; i < 8; i++)
        {
            p.House(40 + i * 104, foot + i * 31 % 30, 2.2f, i % 3 == 0 ? Coral : i % 3 == 1 ? Teal : Gold);
        }
    }

    private static void Night(Painter p)
    {
        p.Wash(new(0, 0, 794, 584), Rgb(0x0E1440), Rgb(0x1F3468), Rgb(0x5A4A80), Rgb(0xE08A66));
        Stars(p);
    }

    private static void Dusk(Painter p)
    {
        p.Wash(new(0, 0, 794, 584), Rgb(0x2C6072), Rgb(0x5FA09A), Rgb(0xF0C890), Rgb(0xF6DFB4));
        p.Cloud(160, 590, 620, 150, 4, SkyColours.Morning, .1f);
        p.Cloud(660, 610, 560, 180, 7, SkyColours.Morning, .1f);
    }

    private static void Dream(Painter p)
    {
        p.Wash(new(0, 0, 794, 584), Rgb(0x2A2270), Rgb(0x7A62C0), Rgb(0xD6A2D6), Rgb(0xF6CAD4));
        Stars(p);
        p.Cloud(180, 600, 620, 170, 4, SkyColours.Morning, .1f);
        p.Cloud(660, 620, 560, 200, 7, SkyColours.Morning, .1f);
    }

    private static void Stars(Painter p)
    {
        var dice = new Dice(12);
        for (int i = 0; i < 60; i++)
        {
            p.Fill(Spark(dice.Between(0, 794), dice.Between(0, 330), dice.Between(2, 9)), Cream.Fade(dice.Between(.3f, 1)));
        }
    }

    private static void Firework(Painter p, float x, float y, float scale, int rings)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, scale);
        using SKAutoCanvasRestore corner = p.At(-Fireworks.Size / 2, -Fireworks.Size / 2);
        for (int ring = rings; ring > 0; ring--)
        {
            Fireworks.Draw(p, ring);
        }
    }

    private static void Whale(Painter p, float x, float y, float scale, SleepyWhale.Sleep sleep)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, scale);
        using SKAutoCanvasRestore corner = p.At(-SleepyWhale.Width / 2, -SleepyWhale.Height / 2);
        SleepyWhale.Draw(p, sleep);
    }
}
