using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Ships;

/// <summary>The player's ship in pieces, its rooms, and the place where it lies in the evening.</summary>
internal sealed class ShipArt() : FeatureArt("ship")
{
    private static readonly Element?[] Elements = [null, .. Element.All];
    private static readonly OwnShip[] Fleet = [.. Elements.SelectMany(element => Enumerable.Range(1, 4).Select(rank => new OwnShip(element, rank)))];

    public override IEnumerable<PlaceRecipe> Places => [new("Place/Mooring", "where the ship lies", Mooring.Make)];

    public override IEnumerable<FlatPicture> Pictures =>
    [
        // closed, in two halves, with people on deck between them
        .. Fleet.SelectMany(ship => new[] { Closed(ship.Name + "Behind", ship.Behind), Closed(ship.Name + "Front", ship.Hull) }),
        Piece("Propeller", 200, 200, 100, 100, OwnShip.Propeller),

        // open, as large as the screen
        .. Fleet.Select(ship => Piece(ship.Name + "Balloon", 1080, 640, 540, 540 + 112 * 1.7f, ship.Balloon, 1.7f)),
        Piece("Ropes", 1080, 300, 540, 280, p => OwnShip.Ropes(p, 6), 1.7f),
        Piece("Open", 1120, 780, 560, 180, p => OpenShip.Draw(p, gilded: false)),
        Piece("OpenGold", 1120, 780, 560, 180, p => OpenShip.Draw(p, gilded: true)),
        .. Fleet.Where(ship => ship.Rank == 1).Select(ship =>
            Piece(ship.Name.TrimEnd('1') + "Belly", 1120, 110, 560, -455, p => OpenShip.Belly(p, ship.Flame))),
        .. Fleet.Where(ship => ship.Rank >= 3).Select(ship => Piece(ship.Name + "Wings", 320, 400, 250, 370, p =>
        {
            using SKAutoCanvasRestore turned = p.At(0, 0, turn: 44);
            ship.Wings(p);
        }, 1.75f)),
        .. Enumerable.Range(1, 8).Where(device => !ShipRooms.IsOpen(device)).Select(device =>
            Piece("Dark" + device, 640, 240, 320, 226, p => p.Fill(OpenShip.Shade(device), Rgb(0x1C1640).Fade(.76f)))),

        // the rooms from inside; B right after an upgrade
        .. Enumerable.Range(1, 8).SelectMany(device => new[] { false, true }.Select(bright =>
            new FlatPicture($"Airship/airship_Device_{device}{(bright ? "B" : "")}", 1080, 470, p => ShipRooms.View(p, device, 1080, 470, bright)))),
    ];

    /// <summary>The deck is at y 430, with its middle at x 350. There is enough room for the light of the bow lantern.</summary>
    private static FlatPicture Closed(string name, Action<Painter> draw) => Piece(name, 820, 700, 350, 430, draw);

    private static FlatPicture Piece(string name, float width, float height, float x, float y, Action<Painter> draw, float scale = 1) =>
        FlatPicture.Around("Airship/Ship/" + name, width, height, x, y, draw, scale);
}
