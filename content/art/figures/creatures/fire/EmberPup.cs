namespace Lanterns.Content.Figures;

/// <summary>A puppy with a piece of glowing coal on its tail.</summary>
public sealed class EmberPup(Ink ink) : FourLegged(ink, Fur, "#FFE2B8", Coal, legs: 44)
{
    private static readonly Tones Fur = "#E8673E", Coal = "#5B2F3C", Spikes = "#FFB84A", Iris = "#F0A030";

    protected override string BodyShape => "-60,-94 -30,-106 40,-110 104,-90 122,-54 96,-22 20,-14 -50,-28";

    protected override void Tail()
    {
        Ink.Band("104,-80 150,-96 176,-140 160,-186", Fur, 14, 22, 24, 8);
        Ink.Glow(160, -204, 60, Spikes.Base, .7f);
        Ink.Solid("138,-186! 130,-214! 150,-238! 176,-236! 192,-212! 180,-184! 158,-176!", Coal);
        Ink.Cord("142,-214 160,-206 156,-186", 6, Spikes.Base);
        Ink.Cord("160,-206 178,-216", 6, Spikes.Base);
    }

    protected override void Back()
    {
        Ink.Solid("-4,-112! 14,-148! 28,-108!", Spikes);
        Ink.Solid("32,-112! 50,-142! 64,-108!", Spikes);
        Ink.Solid("68,-112! 86,-136! 100,-104!", Spikes);
    }

    protected override void HeadShape()
    {
        Ink.Solid("-2,-216! 34,-290 30,-298! -2,-282 -46,-232!", Fur);
        Ink.Solid("2,-226! 24,-274! -20,-240!", Coal);
        Ink.Solid("-96,-214! -140,-282! -96,-276 -52,-234!", Fur);
        Ink.Solid("-92,-222! -122,-264! -66,-240!", Coal);
        Ink.Solid(
            "-40,-244 20,-216 38,-160 60,-140! 34,-134! 44,-112! 10,-104 -40,-92 -96,-100 -132,-120! -124,-134! " +
            "-150,-146! -126,-166 -110,-218",
            Fur);
        Ink.Solid("-112,-126 -84,-152 -50,-148 -26,-124 -40,-98 -76,-90 -104,-102", "#FFE2B8");
        Ink.Print(Motif.Flame, -44, -212, 18, Spikes.Base);
    }

    protected override void Features()
    {
        Face.Eye(-98, -164, 15, 20, Iris);
        Face.Eye(-22, -164, 18, 22, Iris);
        Ink.Flat("-86,-136! -70,-140 -58,-135! -72,-122", Coal.Deep);
        Face.Grin(-68, -116, 18, 18, 3);
        Face.Blush(-2, -134, 20);
        Face.Blush(-112, -140, 14);
    }
}
