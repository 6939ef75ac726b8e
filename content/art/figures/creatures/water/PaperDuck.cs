/*
 * Puts a duckling in a paper boat. Here Body is the boat and Head is the whole visible duck, so
 * the boat is registered last, after the flag, the duck, its wing and its face. The boat's
 * callback also paints the water, which keeps hull and waves in one part.
 */
namespace Lanterns.Content.Figures;

/// <summary>A duckling that has put to sea in a paper boat.</summary>
public sealed class PaperDuck : Creature
{
    private static readonly Tones Down = "#FFE27A", Beak = "#F59A3C", Paper = "#F7F3EA", Print = "#7FB2E8", Water = "#7CC4EE";
    private static readonly Tones Iris = "#3A78C8";

    public PaperDuck(Ink ink) : base(ink, BodyPlan.Mound, 120)
    {
        Add(Role.Loose, "flag", 84, -80, () =>
        {
            Ink.Band("84,-70 92,-214", Materials.Wood, 4);
            Ink.Solid("94,-212! 154,-190! 92,-164!", "#E8533A");
            Ink.Print(Motif.Drop, 112, -189, 9, SKColors.White);
        });
        Add(Role.Head, Head, -6, -100, () =>
        {
            // The crest goes first so that the head covers its base.
            Ink.Solid("-4,-232 -18,-262 8,-252! 14,-274 26,-246! 42,-256 30,-228", Down);
            Ink.Solid("-70,-190 -50,-230 0,-246 50,-230 74,-184 68,-134 84,-90 70,-50 -60,-50 -74,-90 -62,-134", Down);
        });
        // The last argument ties the wing to Head, because Body is the boat and not the bird.
        Add(Role.Wing, "near-wing", 52, -104, () => Ink.Solid("40,-112! 78,-116 106,-84! 84,-78! 78,-62! 46,-74", Down), Head);
        AddFace(() =>
        {
            Face.Eye(-46, -172, 13, 18, Iris);
            Face.Eye(20, -172, 15, 20, Iris);
            Ink.Solid("-44,-150 -16,-158 10,-149 2,-134 -18,-128 -40,-135", Beak);
            Ink.Cord("-38,-143 -16,-141 6,-143", 3, Beak.Line);
            Face.Blush(-62, -142, 15);
            Face.Blush(44, -142, 17);
        });
        Add(Role.Body, Body, 0, 0, () =>
        {
            Ink.Patterned("-150,-94! -64,-74! 0,-112! 62,-74! 152,-96! 96,-14! -92,-14!", Paper, () =>
            {
                // The first four points repeat corners of the hull outline above, so the two must
                // change together.
                Ink.Flat("0,-112! 62,-74! 152,-96! 96,-14! 30,-14!", Paper.Shade.Fade(.45f));
                for (int i = 0; i < 4; i++)
                {
                    // Four lines of print, each 4 to the right of and 12 below the one before; the
                    // last is shifted by 12 and 36.
                    Ink.At(i * 4, i * 12, () => Ink.Cord("-104,-64 -26,-52", 3, Print.Base.Fade(.7f)));
                }
            });
            Ink.Cord("0,-112 -30,-14", 3, Paper.Deep);
            // Painted after the hull, whose bottom at y -14 it covers in waves.
            Ink.Solid("-170,0 -130,-26 -84,-14 -40,-30 4,-16 50,-32 96,-14 140,-26 174,0! 100,12 0,14 -100,12", Water);
            Ink.Cord("-130,-8 -90,0 -50,-8", 4, SKColors.White.Fade(.8f));
            Ink.Cord("40,-8 80,0 124,-8", 4, SKColors.White.Fade(.8f));
        });
    }
}
