using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Post;

/// <summary>
/// Pictures for friends and letters: letters are folded into gulls, friends are shown on stamps, and each has a ship.
/// </summary>
internal sealed class PostArt() : FeatureArt("post")
{
    public override IEnumerable<Part> Parts =>
    [
        new("post-gull", 130, 100, default, (p, box) => p.SittingGull(box.MidX - 2, box.Bottom - 6, size: 1.3f)),
        new("post-gull-asleep", 130, 100, default, (p, box) => p.SittingGull(box.MidX, box.Bottom - 6, asleep: true, size: 1.3f)),
        new("post-gull-up", 180, 150, default, (p, box) => p.FlyingGull(box.MidX, box.MidY + 16, 1, 1.3f)),
        new("post-gull-down", 180, 150, default, (p, box) => p.FlyingGull(box.MidX, box.MidY - 20, -1, 1.3f)),
        new("post-stamp", 192, 192, default, (p, box) => p.StampRim(box)),
        new("post-mark", 240, 116, default, (p, box) => p.Postmark(box)),
        new("post-airmail", 120, 18, default, (p, box) => p.AirmailEdge(box)),
        new("post-seal", 150, (p, box) => p.WaxSeal(box.MidX, box.MidY, 66)),
        new("post-sky", 372, 240, default, (p, box) => p.SkyWindow(box)),
        PartBook.Wood("post-counter", 1288),
        .. from ship in Liveries
           select new Part("post-ship-" + ship.Name, 320, 240, default, (p, box) =>
               p.ShipOf(box.MidX + 4, box.MidY + 57, 286, ship.Cloth, ship.Fins)),
    ];

    public override IEnumerable<PlaceRecipe> Places => [new("Other/postbg", "post office", PostOffice.Make)];

    /// <summary>The colours of a ship, by the element of the crew's leader.</summary>
    private static IEnumerable<(string Name, SKColor Cloth, SKColor Fins)> Liveries =>
    [
        ("fire", Rgb(0xE4644C), Rgb(0xF2B13C)), ("water", Rgb(0x3F86DC), Rgb(0x2FA093)), ("wood", Rgb(0x55A552), Rgb(0xD98A3C)),
        ("light", Rgb(0xF0B93A), Rgb(0xE4644C)), ("dark", Rgb(0x8456C0), Rgb(0x4450A0)),
    ];
}
