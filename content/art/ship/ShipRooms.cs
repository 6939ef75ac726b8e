/*
 * Draws the inside of the ship, one scene for each numbered device. Room and View look a device up
 * in the table All, paint a backdrop if needed and then run the scene method stored there, which
 * places furniture by its distance from the left or right wall. Room leaves the open decks without
 * a backdrop, while View fits one scene into a picture and adds sky or porthole, a floor and, when
 * asked, a glow. Later paint covers earlier paint, so the order of calls decides what stands in
 * front.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Ships;

/// <summary>
/// A room for each device of the ship, seen from its open side. The floor is at y 0 and the ceiling at y -214. Things stand near
/// the walls, so that the middle stays free and a room can have any width.
/// </summary>
internal static class ShipRooms
{
    /// <summary>
    /// Backdrops, lamps and pipes reach up to this height, but most furniture is drawn with fixed
    /// numbers, so changing it moves the ceiling and not the furniture.
    /// </summary>
    public const float Height = 214;
    private static readonly SKColor Iron = Rgb(0x5C5A86);

    /// <summary>The devices by their numbers in the game. Three of them are outdoors, on deck.</summary>
    public static readonly (string Name, SKColor Wall, Action<Painter, float, float> Things)[] All =
    [
        ("helm", Rgb(0x5A4A8C), Helm), ("engine", Rgb(0x9A4A44), Engine), ("guns", Rgb(0x4A5A94), Guns),
        ("observatory", Rgb(0x34357A), Observatory), ("foredeck", Rgb(0x5A4A8C), Foredeck), ("hold", Rgb(0x8A5E44), Hold),
        ("aft-deck", Rgb(0x5A4A8C), AftDeck), ("lounge", Rgb(0x2F7F7C), Lounge),
    ];

    /// <summary>
    /// Devices count from 1 and All from 0, so 1, 5 and 7 are helm, foredeck and aft-deck at the
    /// indices 0, 4 and 6. Reordering All means changing these numbers, and the 4 in View.
    /// </summary>
    public static bool IsOpen(int device) => device is 1 or 5 or 7;

    /// <summary>A room with everything in it.</summary>
    public static void Room(this Painter p, int device, float left, float right)
    {
        (_, SKColor wall, Action<Painter, float, float> things) = All[device - 1];
        if (!IsOpen(device))
        {
            Walls(p, wall, left, right);
        }
        things(p, left, right);
    }

    /// <summary>The picture of a single device: the view into its room, or over its deck.</summary>
    /// <param name="bright">right after an upgrade</param>
    public static void View(Painter p, int device, float width, float height, bool bright)
    {
        // The picture's height covers 218 units of the room, and half is the half width in such
        // units. A picture of 400 by 436 gets a scale of 2 and a half of 100. Its floor line lies
        // at 424, and the ceiling 428 higher, just past the upper edge.
        float scale = height / (Height + 4), half = width / scale / 2;
        using SKAutoCanvasRestore placed = p.At(width / 2, height - 6 * scale, scale);
        if (IsOpen(device))
        {
            OpenAir(p, half);
        }
        else
        {
            Walls(p, All[device - 1].Wall, -half, half);
        }
        // Things keep 14 from the sides. The observatory keeps 34 on the right because its tilted
        // telescope reaches about 27 past the wall it is given; with 14 its front end would leave
        // the picture.
        All[device - 1].Things(p, -half + 14, half - (device == 4 ? 34 : 14));
        if (!IsOpen(device))
        {
            Porthole(p, 0, -96, 46);
        }
        // The floor comes after the things to cover their feet by 3, and sticks out by 10 on both
        // sides so that its ends fall outside the picture.
        p.Solid(Block(-half - 10, -3, half * 2 + 20, 20), Rgb(0xC48A56), 3.4f, 3);
        if (bright)
        {
            p.Glow(0, -150, 250, Rgb(0xFFC86A), .5f, .5f);
        }
    }

    private static void OpenAir(Painter p, float half)
    {
        (float At, SKColor Colour)[] sky = Mooring.Gloaming.Sky;
        p.Fill(Block(-half, -Height - 10, half * 2, Height + 10), Gradient.Down(-Height - 90, 20, sky));
        // Inside this scale the numbers are about three times larger than in the room: the moon at
        // (240, -440) lands near (82, -150), whatever the width of the view.
        using (p.At(0, 0, .34f))
        {
            p.Moon(240, -440, 84);
            p.Cloud(-360, -20, 700, 300, 8, Mooring.Gloaming, .2f);
            p.Cloud(380, 0, 760, 280, 21, Mooring.Gloaming, .2f);
        }
        foreach (float x in new[] { -half * .55f, half * .55f })
        {
            p.Stroke($"M{x} {-Height - 8} V-40", Rgb(0x6E4438), 5);
            p.Stroke($"M{x} {-Height - 8} V-40", Rgb(0xD9AC78), 2.4f);
            Lamp(p, x + 26, 40, Rgb(0xF2A24A));
        }
        // The posts start 12 from the left edge and repeat every 34, so a wider view gets more of
        // them. The handrail, painted next from -62 to -49, hides their tops at -50.
        for (float x = -half + 12; x < half; x += 34)
        {
            p.Solid(Shape("M-4 0 V-11 C-10 -22 -10 -30 -3 -40 V-50 H3 V-40 C10 -30 10 -22 4 -11 V0 Z").Moved(x, 0), Rgb(0xC58A58), 2.6f, 2);
        }
        p.Solid(Block(-half - 10, -62, half * 2 + 20, 13, 5), Rgb(0xD2965F), 3, 3);
    }

    private static void Porthole(Painter p, float x, float y, float radius)
    {
        SKPath pane = Circle(x, y, radius);
        // The clip must end before the frame is drawn: the frame is stroked along the edge of the
        // pane, and its outer half would be cut off.
        using (p.Inside(pane))
        {
            p.Fill(pane, Gradient.Down(y - radius, y + radius, Rgb(0x27307A), Rgb(0x8A5CA4), Rgb(0xE8A08E)));
            using SKAutoCanvasRestore small = p.At(x, y + radius, .3f);
            p.Cloud(-60, 30, 300, 120, 4, Mooring.Gloaming, .1f);
            p.HangingLantern(70, -190, 90);
            p.HangingLantern(-70, -250, 60);
        }
        p.Stroke(pane, Timber.Line(), 17);
        p.Stroke(pane, Rgb(0xC98A58), 11);
        p.Stroke(Circle(x, y, radius - 4), Gold, 3.4f);
    }

    private static void Walls(Painter p, SKColor wall, float left, float right)
    {
        // The outermost rooms also fill the curved part of the hull.
        (left, right) = (left - (left < -200 ? 160 : 0), right + (right > 200 ? 160 : 0));
        // The clip lasts to the end of the method and cuts beam and glow at the walls, so they
        // don't spill into a neighbouring room.
        SKPath area = Block(left, -Height - 10, right - left, Height + 10);
        using SKAutoCanvasRestore inside = p.Inside(area);
        p.Fill(area, Gradient.Down(-Height, 0, wall.Shade(.55f), wall, wall.Light(.2f)));
        // Taken after the widening, so the light sits in the middle of the painted area: walls at
        // -300 and -100 become -460 and -100, with the middle at -280.
        float middle = (left + right) / 2;
        // The seams are 44 apart and counted so that one falls on the middle. A middle of 100
        // leaves a remainder of 12, so the loop starts at -428 and reaches 100 after twelve steps.
        for (float x = middle % 44 - 440; x < right; x += 44)
        {
            if (x > left)
            {
                p.Stroke($"M{x} {-Height} V0", wall.Shade(.8f).Fade(.5f), 3);
                p.Stroke($"M{x + 3} {-Height} V0", wall.Light(.6f).Fade(.22f), 2);
            }
        }
        p.Solid(Block(left - 10, -Height - 6, right - left + 20, 22, 4), Timber, 3, 3);
        p.Fill(Block(left, -14, right - left, 14), Rgb(0x3A1E38).Fade(.35f));
        p.Glow(middle, -Height + 66, 190, LampLight, .62f, .5f);
    }

    /// <summary>A lantern on the ceiling, away from people's heads.</summary>
    private static void Lamp(Painter p, float x, float size = 38, SKColor? paper = null)
    {
        // The cord runs from -202, on the ceiling beam, down to -182. The lantern is set lower by
        // .4 of its size to make room for larger ones: a size of 38 puts it at -166.8.
        p.Stroke($"M{x} {-Height + 12} v20", Rgb(0x4A2A2E), 3.5f);
        p.HangingLantern(x, -Height + 32 + size * .4f, size, paper: paper ?? Rgb(0xF2A24A), shine: 2);
    }

    private static void Engine(Painter p, float left, float right)
    {
        SKColor copper = Rgb(0xD98A56), iron = Rgb(0x5A5578);
        p.Rod($"M{left - 30} -40 H{left + 60}", Gold, 12);
        p.Rod($"M{left + 20} {-Height + 14} V-150 Q{left + 20} -132 {left + 44} -132 H{right - 60}", copper, 11);
        // The discs of the two cogs measure .9 of their radius, 41.4 and 23.4, and their centres
        // lie about 64 apart. So the discs just touch and the teeth overlap like meshing gears.
        Cog(p, left + 48, -74, 46, Gold);
        Cog(p, left + 96, -32, 26, copper);

        // the furnace with its face
        float x = right - 58;
        p.Rod($"M{x} -150 V{-Height + 10}", copper, 20);
        p.Solid(Shape($"M{x - 56} 0 V-104 Q{x - 56} -154 {x} -156 Q{x + 56} -154 {x + 56} -104 V0 Z"), iron, 4.5f, 7);
        p.Solid(Block(x - 62, -112, 124, 12, 5), Gold, 3, 3);
        SKPath mouth = Shape($"M{x - 34} -22 V-62 A34 34 0 0 1 {x + 34} -62 V-22 Z");
        p.Solid(mouth, Rgb(0x3A2038), 4, 0);
        // The fire is clipped to the mouth. The glow comes after the clip so that it can spill
        // over the furnace and the floor.
        using (p.Inside(mouth))
        {
            p.Fill(mouth, Gradient.Down(-96, -20, Rgb(0x6A2030), Rgb(0xE8602E), Rgb(0xFFC24A)));
            p.Fill(Emblems.Flame.Placed(x, -46, .95f), Rgb(0xFF9A3A));
            p.Fill(Emblems.Flame.Placed(x, -38, .6f), Rgb(0xFFE88A));
        }
        p.Glow(x, -50, 150, Rgb(0xFF8A3A), .7f, .5f);
        p.Solid(Circle(x, -130, 13), Cream, 3.4f, 2);
        p.Stroke($"M{x} -130 l6 -6", Coral, 3.4f);
        Lamp(p, left + 96, 34);
    }

    private static void Cog(Painter p, float x, float y, float radius, SKColor metal)
    {
        // Eight blocks, turned in steps of 45 degrees, are merged with a disc into one outline.
        // For a radius of 50 a tooth spans 38 to 58 from the centre and the disc ends at 45, so no
        // gap is left.
        SKPath teeth = Enumerable.Range(0, 8).Select(i => Block(x - radius * .16f, y - radius * 1.16f, radius * .32f, radius * .4f, radius * .06f)
            .Turned(i * 45, x, y)).Aggregate(Circle(x, y, radius * .9f), (all, tooth) => all.Plus(tooth));
        p.Solid(teeth.Minus(Circle(x, y, radius * .34f)), metal, 3.6f, 3);
    }

    private static void Guns(Painter p, float left, float right)
    {
        for (int i = 0; i < 3; i++)
        {
            // Two balls lie at 34 and 64 from the wall, and the third at 34 + 60 - 45 = 49, on top
            // between them.
            p.Solid(Circle(left + 34 + i * 30 - (i == 2 ? 45 : 0), i == 2 ? -42 : -16, 16), Rgb(0x4A4668), 3.4f, 4);
        }
        p.Solid(Block(left + 26, -170, 60, 44, 5), Parchment, 3.4f, 2);
        p.Stroke($"M{left + 38} -156 l12 12 M{left + 50} -156 l-12 12 M{left + 60} -140 h16", Coral, 4);
        Lamp(p, left + 116, 34, Rgb(0xF0764E));

        // the great gun, pointing out over the bow
        float x = right - 70;
        p.Solid(Shape($"M{x - 46} -14 L{x - 30} -54 H{x + 34} L{x + 48} -14 Z").Softened(5), Rgb(0xA8603E), 4, 4);
        using (p.At(x, -66, 1, -6))
        {
            // The barrel has its own frame, turned up by 6 degrees. Its end at 112 lands about 41
            // past the right wall, so the gun runs out of the room. Muzzle uses the same turn and
            // nearly the same thickness; change the two together.
            p.Solid(Shape("M-62 -26 Q-74 0 -62 26 L112 19 V-19 Z"), Iron, 4.5f, 7);
            p.Solid(Circle(-74, 0, 10), Gold, 3.4f, 3);
            p.Solid(Block(-30, -27, 15, 54, 5), Gold, 3.4f, 3);
            p.Solid(Block(36, -24, 13, 48, 5), Gold, 3.4f, 3);
        }
        foreach (float wheel in new[] { x - 24, x + 28 })
        {
            p.Solid(Circle(wheel, -16, 17), Timber, 3.6f, 3);
            p.Solid(Circle(wheel, -16, 5), Gold, 2.4f, 0);
        }
    }

    /// <summary>The part of the great gun that sticks out of the hull.</summary>
    public static void Muzzle(Painter p)
    {
        using SKAutoCanvasRestore placed = p.At(-8, -74, 1, -6);
        p.Solid(Block(-6, -31, 16, 62, 6), Rgb(0x8A5434), 4, 3);
        p.Solid(Block(6, -20, 32, 40), Iron, 4.5f, 7);
        p.Solid(Block(30, -26, 17, 52, 6), Gold, 4, 3);
    }

    private static void Observatory(Painter p, float left, float right)
    {
        var dice = new Dice(9);
        for (float x = left + 12; x < right - 10; x += 22)
        {
            float y = dice.Between(-190, -66), size = dice.Between(3, 8);
            p.Fill(Spark(x, y, size, .3f), Rgb(0xFFF0B8).Fade(.85f));
        }
        // a globe with a ring
        float globe = left + 56;
        p.Rod($"M{globe} -4 V-44", Gold, 7);
        p.Solid(Block(globe - 28, -12, 56, 12, 5), Timber, 3.4f, 3);
        p.Glow(globe, -82, 70, Rgb(0x9AC8FF), .5f);
        p.Solid(Circle(globe, -82, 27), Rgb(0x4A8FE0), 3.6f, 5);
        p.Fill($"M{globe - 20} -92 q14 -14 26 -4 q-4 12 -14 10 Z M{globe + 2} -74 q12 -6 18 2 q-6 12 -16 8 Z", Rgb(0x8FD08A));
        using (p.At(globe, -82, 1, -24))
        {
            // The squash is applied inside the tilt, so the ring flattens along its own tilted
            // axis: a circle of 43 becomes 43 by about 15. Leaving the block undoes both.
            p.Canvas.Scale(1, .34f);
            p.Rod(Circle(0, 0, 43), Gold, 6, 2.5f);
        }
        Lamp(p, left + 112, 32, Rgb(0xF2C24A));

        float foot = right - 66;
        p.Rod($"M{foot} -66 L{foot - 26} -2 M{foot} -66 L{foot + 26} -2 M{foot} -66 V-2", Rgb(0xC98A58), 7);
        // The tube's pieces grow towards the front and overlap by 6 to 8, so no gap opens. The
        // knob painted later hides where tube and legs meet.
        using (p.At(foot, -78, 1, -32))
        {
            p.Solid(Block(-66, -11, 44, 22, 5), Rgb(0xC98A58), 4, 3);
            p.Solid(Block(-30, -16, 62, 32, 6), Gold, 4, 5);
            p.Solid(Block(26, -21, 60, 42, 7), Rgb(0xE0B060), 4, 5);
            p.Solid(Block(80, -25, 14, 50, 5), Coral, 4, 3);
        }
        p.Solid(Circle(foot, -72, 9), Timber, 3.4f, 2);
    }

    private static void Hold(Painter p, float left, float right)
    {
        Crate(p, left + 46, 0, 68);
        Crate(p, left + 40, -70, 46);
        p.Icon("cherries", left + 40, -130, 46);
        Barrel(p, right - 42, 0, 1);
        Barrel(p, right - 92, 0, .8f);

        Lamp(p, left + 112, 34);

        // a cat that sits on important papers
        using SKAutoCanvasRestore cat = p.At(right - 50, -88);
        SKColor fur = Rgb(0xF2A65A);
        p.Stroke("M30 -6 C52 -8 50 -34 36 -32", fur.Line(), 14);
        p.Solid(Shape("M-32 0 C-38 -30 -8 -36 8 -32 C30 -28 38 -12 34 0 Z"), fur, 3.6f, 4);
        // The tail's dark outline went down before the body and its fur follows after, so tail and
        // body join without a line between them.
        p.Stroke("M30 -6 C50 -8 48 -32 36 -30", fur, 8);
        p.Solid(Shape("M-40 -18 L-42 -46 L-28 -38 H-16 L-4 -46 L-4 -18 Q-10 -8 -22 -8 Q-36 -8 -40 -18 Z").Softened(5), fur, 3.6f, 3);
        p.Stroke("M-34 -23 q4 4 8 0 M-18 -23 q4 4 8 0", Ink, 3);
    }

    private static void Crate(Painter p, float x, float foot, float size)
    {
        p.Solid(Block(x - size / 2, foot - size, size, size - 2, 5), Rgb(0xD09A62), 4, 4);
        p.Stroke(Block(x - size * .36f, foot - size * .86f, size * .72f, size * .7f, 3), Rgb(0x8A5A40).Fade(.8f), 4);
        p.Stroke($"M{x - size * .3f} {foot - size * .2f} L{x + size * .3f} {foot - size * .8f}", Rgb(0x8A5A40).Fade(.8f), 5);
    }

    private static void Barrel(Painter p, float x, float foot, float scale)
    {
        using SKAutoCanvasRestore placed = p.At(x, foot, scale);
        // Drawn from the foot up and scaled as a whole, outlines included: a scale of .72 gives a
        // height of 62 instead of 86.
        p.Solid(Shape("M-26 -2 C-38 -28 -38 -60 -26 -86 H26 C38 -60 38 -28 26 -2 Z"), Rgb(0xB4703E), 4, 5);
        foreach (int y in new[] { -72, -18 })
        {
            p.Solid(Block(-35, y - 5, 70, 10, 4), Gold, 3, 2);
        }
        p.Fill(Emblems.GuidingStar.Placed(0, -44, .42f), Rgb(0xFFE3A0));
    }

    private static void Lounge(Painter p, float left, float right)
    {
        // a picture of the whale for whom the ship was built
        p.Solid(Block(left + 24, -178, 76, 56, 6), Gold, 3.6f, 4);
        p.Fill(Block(left + 32, -170, 60, 40, 3), Gradient.Down(-170, -130, Rgb(0x6E5CA8), Rgb(0xF7A98C)));
        p.Fill($"M{left + 40} -142 q10 -18 32 -12 l12 -8 l-2 14 q-14 16 -42 6 Z", Rgb(0x34408A));

        SKColor cushion = Rgb(0xE4705C);
        p.Solid(Block(left + 10, -84, 106, 64, 20), cushion.Shade(.14f), 4, 5);
        p.Solid(Block(left + 4, -50, 118, 40, 14), cushion, 4, 5);
        p.Solid(Block(left + 2, -62, 24, 54, 11), cushion.Light(.1f), 4, 4);
        p.Solid(Spark(left + 74, -62, 18, .6f), Gold, 2.6f, 2);

        float x = right - 48;
        p.Rod($"M{x} -42 V-4", Timber, 8);
        p.Solid(Oval(x, -46, 44, 9), Rgb(0xD29A66), 4, 3);
        // Handle and spout come before the pot, which covers the ends where they join.
        p.Rod(Oval(x + 20, -72, 10, 11), Cream, 5, 2.5f);
        p.Solid($"M{x - 16} -66 L{x - 38} -86 L{x - 30} -90 L{x - 10} -78 Z", Cream, 3.4f, 2);
        p.Solid(Shape($"M{x - 18} -54 C{x - 32} -92 {x + 32} -92 {x + 18} -54 Z"), Cream, 3.6f, 4);
        p.Stroke($"M{x - 18} -70 H{x + 18}", Teal, 5);
        p.Solid(Circle(x, -86, 5.5f), Coral, 2.8f, 0);
        p.Stroke($"M{x - 36} -98 q8 -12 0 -22 q-8 -10 2 -20", Cream.Fade(.6f), 4);
        Lamp(p, right - 40, 42, Rgb(0xF8C860));
        Lamp(p, left + 126, 28);
    }

    private static void Helm(Painter p, float left, float right)
    {
        float x = right - 64, y = -92;
        p.Solid(Shape($"M{x - 26} 0 L{x - 16} -84 H{x + 16} L{x + 26} 0 Z").Softened(4), Rgb(0xB4754C), 4, 5);
        for (int i = 0; i < 8; i++)
        {
            // The extra 12 degrees keep the spokes from standing upright or level. Rim and hub are
            // painted later and cover the bare parts of the spokes.
            SKPoint grip = Around(x, y, 66, i * 45 + 12);
            p.Rod($"M{x} {y} L{grip.X} {grip.Y}", Rgb(0xD29A60), 7);
            p.Solid(Circle(grip.X, grip.Y, 6.5f), Gold, 3, 2);
        }
        p.Stroke(Circle(x, y, 44), Timber.Line(), 19);
        p.Stroke(Circle(x, y, 44), Rgb(0xC98A52), 12);
        p.Solid(Circle(x, y, 15), Gold, 3.6f, 3);
        p.Fill(Spark(x, y, 11, .42f), Cream);
    }

    private static void Foredeck(Painter p, float left, float right)
    {
        float x = right - 62;
        p.Solid(Shape($"M{x - 36} 0 Q{x - 26} -18 {x - 24} -54 H{x + 24} Q{x + 26} -18 {x + 36} 0 Z"), Rgb(0xB4754C), 4, 5);
        for (int i = 0; i < 3; i++)
        {
            p.Solid(Block(x - 30, -20 - i * 13, 60, 12, 6), Rgb(0xEAD2A0), 3, 3);
        }
        p.Solid(Block(x - 32, -72, 64, 20, 7), Gold, 4, 3);
        p.Rod($"M{x - 58} -62 H{x + 58}", Rgb(0xD29A60), 9);
        p.Icon("flowers", left + 30, -28, 58);
    }

    private static void AftDeck(Painter p, float left, float right)
    {
        // a vegetable patch
        p.Solid(Block(right - 104, -34, 88, 34, 6), Rgb(0xC08050), 4, 4);
        foreach ((float x, float tall, SKColor fruit) in new[] { (right - 86, 56f, Coral), (right - 60, 72, Gold), (right - 34, 52, Coral) })
        {
            p.Stroke($"M{x} -34 V{-34 - tall}", Rgb(0x3E7A3A), 5);
            for (int i = 0; i < 3; i++)
            {
                // The leaves climb with the plant: for a height of 56 they sit at -46, -62.8 and
                // -79.6, below the fruit at -92. Those on the right are 6 higher.
                float y = -46 - i * tall * .3f;
                p.Solid(Oval(x - 9, y, 10, 6), Leaf, 2.6f, 2);
                p.Solid(Oval(x + 9, y - 6, 10, 6), Leaf, 2.6f, 2);
            }
            p.Solid(Circle(x, -36 - tall, 8), fruit, 2.8f, 2);
        }
        Barrel(p, left + 34, 0, .72f);
    }
}
