namespace Lanterns.Content.Figures;

/// <summary>A boar that carries a piece of meadow.</summary>
public sealed class BrambleBoar(Ink ink) : FourLegged(ink, Fur, Snout, Nature.Hoof, legs: 40)
{
    private static readonly Tones Fur = "#8A5F4A", Snout = "#D9B08A", Blossom = "#F7C6D8", Iris = "#E0A030";

    protected override string BodyShape => "-60,-90 -30,-126 40,-130 104,-110 122,-50 96,-18 20,-10 -50,-24";

    protected override void Tail() => Ink.Band("112,-92 140,-112 134,-132 150,-140", Fur, 5);

    protected override void Back()
    {
        Ink.Solid("10,-150! 22,-196! 38,-146!", Nature.Bark);
        Ink.Solid("46,-152! 58,-190! 74,-146!", Nature.Bark);
        Ink.Solid("82,-144! 96,-176! 108,-136!", Nature.Bark);
        Ink.Solid(
            "-50,-126! -40,-152 0,-162! 10,-146! 40,-166 62,-146! 84,-156 100,-128! 118,-122 124,-88! 96,-102 60,-108! " +
            "30,-100 -10,-106!",
            Nature.Moss);
        Ink.Flower(0, -134, 14, Blossom);
        Ink.Flower(58, -134, 14, Blossom);
        Ink.Flower(96, -110, 14, Blossom);
    }

    protected override void HeadShape()
    {
        Ink.Solid("10,-196! 44,-236 40,-190! 20,-172!", Fur);
        Ink.Solid("-84,-200! -110,-240! -60,-222!", Fur);
        Ink.Solid("-46,-222 14,-204 36,-150 26,-98 -30,-70 -90,-74 -128,-104 -122,-160 -96,-206", Fur);
        Ink.Solid("-60,-226! -44,-250! -32,-230! -14,-250! -8,-222 -34,-206", Nature.Moss);
        Ink.Solid("-136,-132 -104,-144 -74,-130 -70,-98 -96,-82 -130,-90", Snout);
        Ink.Spot(-118, -114, 6, 9, Nature.Hoof.Base);
        Ink.Spot(-92, -112, 6, 9, Nature.Hoof.Base);
        Ink.Band("-54,-90 -58,-110 -44,-134", Nature.Bone, 10, 8, .4f);
        Ink.Band("-134,-88 -152,-104 -152,-128", Nature.Bone, 8, 7, .4f);
    }

    protected override void Features()
    {
        Face.AngryEye(-100, -164, 12, 15, Iris, -1);
        Face.AngryEye(-34, -162, 14, 17, Iris, 1);
    }
}
