using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Events;

/// <summary>
/// The night sky through which the whale sleepwalks: clouds as soft as pillows, and a small harbour in her way.
/// </summary>
internal static class DreamSky
{
    private static readonly SkyColours sky = new(
        [(0, Rgb(0x171246)), (.18f, Rgb(0x33297C)), (.34f, Rgb(0x6A54B4)), (.47f, Rgb(0xB78AD0)), (.56f, Rgb(0xF0BCCB)), (.7f, Rgb(0xC49AD6)), (1, Rgb(0x6A58B4))],
        Rgb(0xFFF4FA), Rgb(0xE9CDEB), Rgb(0xB396DC), Rgb(0x7A66C0), Rgb(0xD9B4E0), Stars: 1.3f);

    public static Place Make(float height) => new(height,
        new("sky", 0, 0, p =>
        {
            p.SkyGround(height, sky, 23, Layer.Beyond);
            p.Moon(196, 452, 78);
        }, Stay: 1),
        new("far-bank", 5, .1f, p => p.CloudBank(900, 200, 5, sky, .4f, 1), Stay: 1),
        new("harbour", 0, .15f, p =>
        {
            p.Island(112, 800, 230, Growth.Village, .1f, Rgb(0x9A7CC8));
            p.Island(1660, 760, 200, Growth.Castle, .3f, Rgb(0x9A7CC8));
            p.Island(-420, 740, 200, Growth.Forest, .3f, Rgb(0x9A7CC8));
            p.HangingLantern(60, 690, 34, 6);
            p.HangingLantern(182, 716, 26, -6);
        }, Bob: 8, Stay: 1),
        new("near-bank", 12, .4f, p =>
        {
            p.CloudBank(1070, 230, 14, sky, 0, .9f);
            p.Fill(Block(0, 1060, Layer.FullWidth, height - 1060 + Layer.Beyond), Gradient.Down(1060, height, Rgb(0xB394D6).Fade(0), Rgb(0x5A4AA8).Fade(.9f)));
        }, Stay: 1));
}
