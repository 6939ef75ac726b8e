using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Ships;

/// <summary>
/// A cross-section of the player's ship, as large as the screen: three places on deck, three rooms below, two at the keel. The
/// deck is at y 0, its middle at x 0. People in a room have their feet at <see cref="Posts"/>.
/// </summary>
internal static class OpenShip
{
    public const float MiddleFloor = 240, KeelFloor = 472;

    /// <summary>The place of each device's worker, starting with device 1.</summary>
    public static readonly SKPoint[] Posts =
    [
        new(-10, 0), new(-308, MiddleFloor), new(276, MiddleFloor), new(150, KeelFloor), new(286, 0), new(-150, KeelFloor), new(-300, 0),
        new(0, MiddleFloor),
    ];

    /// <summary>The walls of each device's room.</summary>
    private static readonly (float Left, float Right)[] Rooms =
        [(-130, 130), (-484, -160), (160, 486), (4, 318), (160, 440), (-318, -4), (-440, -160), (-150, 150)];

    private static readonly SKPath Hull = Shape("""
        M-476 -62 C-512 60 -498 250 -410 392 C-344 500 -190 548 4 548 C206 548 366 486 440 350 C492 250 500 100 528 -78
        C500 -38 462 -10 410 -2 H-408 C-442 -8 -464 -30 -476 -62 Z
        """);

    private static readonly SKPath Inside = Shape("""
        M-478 20 C-494 130 -474 262 -398 376 C-372 420 -332 456 -280 482 H306 C358 452 398 396 424 338 C470 248 484 130 492 20 Z
        """);

    /// <summary>The shape of a room inside the hull, relative to its worker's feet.</summary>
    public static SKPath Shade(int device)
    {
        (float left, float right) = Rooms[device - 1];
        (left, right) = (left < -200 ? -520 : left, right > 200 ? 520 : right);
        float floor = Posts[device - 1].Y;
        return Block(left, floor - ShipRooms.Height - 6, right - left, ShipRooms.Height + 8).Op(Inside, SKPathOp.Intersect)!
            .Moved(-Posts[device - 1].X, -floor);
    }

    /// <param name="gilded">true from the third rank on</param>
    public static void Draw(Painter p, bool gilded)
    {
        p.Solid(Hull, Rgb(0xA86A42), 6, 9);
        using (p.Inside(Inside))
        {
            for (int device = 1; device <= 8; device++)
            {
                if (!ShipRooms.IsOpen(device))
                {
                    (float left, float right) = Rooms[device - 1];
                    using SKAutoCanvasRestore floor = p.At(0, Posts[device - 1].Y);
                    p.Room(device, left, right);
                }
            }
            Beams(p);
        }
        p.Stroke(Inside, Rgb(0x5A3028), 5);
        using (p.At(486, MiddleFloor))
        {
            ShipRooms.Muzzle(p);
        }
        p.Solid(Block(-524, 150, 52, 26, 9), Gold, 4.5f, 4);
        Rail(p, gilded);
        for (int device = 1; device <= 8; device++)
        {
            if (ShipRooms.IsOpen(device))
            {
                (float left, float right) = Rooms[device - 1];
                p.Room(device, left, right);
            }
        }
    }

    /// <summary>The cut floors and walls.</summary>
    private static void Beams(Painter p)
    {
        foreach (float y in new[] { MiddleFloor, KeelFloor })
        {
            p.Solid(Block(-520, y, 1040, 20), Rgb(0xC48A56), 4, 4);
        }
        foreach ((float x, float top) in new[] { (-155f, 16f), (155, 16), (0, MiddleFloor + 18) })
        {
            p.Solid(Block(x - 8, top, 16, ShipRooms.Height + 12), Rgb(0xB47848), 3.6f, 3);
        }
    }

    /// <summary>The glowing paper belly below the last floor, drawn over the hull.</summary>
    public static void Belly(Painter p, SKColor flame)
    {
        using SKAutoCanvasRestore inside = p.Inside(Hull);
        SKPath paper = Shape("M-520 470 C-300 496 300 496 520 462 V600 H-520 Z");
        p.Fill(paper, Gradient.Down(484, 552, Rgb(0xFBE6BC), flame.Light(.15f), flame.Shade(.3f)));
        for (int x = -400; x <= 400; x += 50)
        {
            p.Stroke($"M{x} 480 Q{x * .92f} 530 {x * .74f} 556", flame.Shade(.75f).Fade(.5f), 4);
        }
        p.Rod("M-520 474 C-300 500 300 500 520 466", Gold, 11, 4.5f);
    }

    private static void Rail(Painter p, bool gilded)
    {
        p.Solid(Shape("""
            M-490 -76 C-470 -30 -446 -8 -408 -8 H410 C460 -14 500 -44 532 -96 L542 -78 C520 -20 474 16 412 18 H-408
            C-456 16 -490 -14 -506 -66 Z
            """), Rgb(0xE0A868), 5, 5);
        if (gilded)
        {
            p.Stroke("M-492 -58 C-470 -12 -446 5 -408 5 H412 C466 2 508 -34 532 -74", Gold, 6);
        }
    }
}
