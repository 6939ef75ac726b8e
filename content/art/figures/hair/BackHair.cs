namespace Lanterns.Content.Figures;

/// <summary>The hair behind the head, in twelve styles. Head frame.</summary>
public sealed class BackHair(Subject subject) : Painter(subject)
{
    private const string Crop =
        "-92,10 -98,-60 -40,-112 40,-116 100,-76 118,-10 114,44 100,84! 90,62! 74,98! 62,78! 36,104! 0,90 -60,80";

    private const string Bob =
        "-98,0 -98,-60 -40,-112 40,-116 102,-76 124,-10 126,50 108,104 78,122! 60,112 20,118 -50,112 -84,116! -106,84 -106,40";

    private static readonly Vector2 Crown = new(10, -60);

    /// <summary>Hair behind the neck and shoulders is a tone darker.</summary>
    private Tones Behind =>
        new(Hair.Base, Hair.Base.Mix(Hair.Shade, .7f), Hair.Deep, Hair.Deep.Mix(Hair.Line, .5f), Hair.Line);

    public IEnumerable<HairPiece> Pieces() => Look.BackHair switch
    {
        0 => [Skull(Crop)],
        1 => [Skull(Bob)],
        HairStyles.Shoulders =>
        [
            Mass("-60,-20 -92,60 -96,120 -126,158", [40, 42, 34, 20], 3, .2f),
            Mass("50,-40 84,50 92,124 128,170", [66, 60, 46, 22], 4, .2f),
            Mass("10,0 10,80 12,172", [70, 72, 60], 5, .14f),
        ],
        3 => [Mass("8,-40 12,90 16,220 24,352", [100, 112, 106, 82], 7, .12f)], // long
        4 => // long and waved
        [
            Mass("-50,-20 -92,80 -78,170 -112,270", [46, 44, 38, 24], 3, .2f),
            Mass("60,-30 104,70 92,180 140,300", [62, 58, 50, 28], 4, .2f),
            Mass("8,0 14,140 6,300", [76, 84, 58], 5, .16f),
        ],
        5 => [Tail("52,-92 128,-128 184,-60 176,70 206,200", [16, 34, 44, 38, 18], 4), Skull(Crop)], // high tail
        6 => // two tails
        [
            Tail("-84,-66 -140,-80 -168,0 -150,120 -176,214", [14, 30, 38, 32, 12], 3),
            Tail("94,-70 156,-86 190,0 174,130 204,236", [14, 34, 44, 36, 14], 4),
            Skull(Crop),
        ],
        7 => [Tail("70,60 104,110 112,220 146,330", [24, 30, 32, 12], 3), Skull(Crop)], // low tail
        8 => [Skull(Crop), Braid("-84,60 -108,120 -100,200 -112,250", 15), Braid("92,66 122,130 116,214 130,268", 17)],
        HairStyles.Buns => [Bun(-72, -104, 34), Bun(86, -106, 38), Skull(Crop)],
        10 => // mane
        [
            Mass("-40,-40 -110,10 -150,50", [50, 40, 20], 3, .3f),
            Mass("50,-40 128,0 180,44", [60, 48, 22], 3, .3f),
            Mass("-40,0 -84,80 -130,136", [50, 46, 22], 3, .3f),
            Mass("40,0 100,80 156,146", [60, 54, 24], 4, .3f),
            Mass("10,0 14,100 18,190", [70, 74, 50], 5, .2f),
        ],
        _ => [Skull(Crop), Spiral(-104, 26), Spiral(112, 30)],
    };

    private HairPiece Skull(string shape) => new(Crown, () => Ink.Solid(shape, Behind));

    private HairPiece Mass(string spine, float[] widths, int tips, float ragged) =>
        new(Crown, () => new Bunch(spine, widths, tips, ragged).Paint(Ink, Dice, Behind, Look.Colours.HairTip));

    private HairPiece Tail(string spine, float[] widths, int tips) => new(
        Curve.Through(spine).Start, () => new Bunch(spine, widths, tips, .2f).Paint(Ink, Dice, Hair, Look.Colours.HairTip));

    private HairPiece Bun(float x, float y, float radius) => new(Crown, () =>
    {
        Ink.Solid(Shape.Oval(x, y, radius, radius * .92f), Hair);
        Ink.At(x, y, () =>
        {
            Ink.Crease("-21,4 0,-11 21,7", 3, Hair.Deep);
            Ink.Crease("-14,18 4,4 21,21", 3, Hair.Deep);
        });
    });

    private HairPiece Braid(string spine, float width) => new(Curve.Through(spine).Start, () =>
    {
        const int strands = 7;
        Curve line = Curve.Through(spine);
        Ink.Band(new Curve(line.At(.9f), line.End, line.End + line.Along(1) * 26), Hair, width * .5f, width * .9f, .3f);
        for (int i = strands - 1; i >= 0; i--)
        {
            float place = (i + .5f) / strands * .92f, size = width * (1 - place * .35f);
            Vector2 at = line.At(place), along = line.Along(place) * size, across = line.Across(place) * size;
            across = i % 2 == 0 ? across : -across;
            var strand = new Curve(at - along * 1.1f + across * .75f, at, at + along * .9f - across * .55f);
            Ink.Band(strand, Hair, size * .5f, size * .95f, size * .45f);
        }
        Vector2 side = line.Across(1) * (width * .7f), end = line.At(.93f);
        Ink.Band(new Curve(end - side, end + side), Accent, 6);
    });

    /// <summary>A spiral lock. Its turns overlap, each a little narrower.</summary>
    private HairPiece Spiral(float x, float width) => new(new(x, 10), () =>
    {
        const int turns = 7;
        float end = 40 + turns * width * .52f;
        var tip = new Curve(new(x, end), new(x, end + width * 1.4f), new(x + 8, end + width * 2.8f));
        Ink.Band(tip, Hair, width * .5f, width * .3f, .3f);
        for (int i = turns - 1; i >= 0; i--)
        {
            float size = width * (1.08f - i * .085f), y = 30 + i * width * .58f;
            var turn = new Curve(
                new(x - size, y - size * .5f), new(x - size * .2f, y + size * .12f), new(x + size, y + size * .12f));
            Ink.Band(turn, Hair, size * .28f, size * .58f, size * .34f);
        }
    });
}
