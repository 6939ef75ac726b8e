namespace Lanterns.Content.Figures;

/// <summary>It lives in an inkpot. Its tail is a quill, and it signs everything.</summary>
public sealed class InkpotCat : Creature
{
    private static readonly Tones Black = "#3B3360", Glass = "#8FA6D8", Quill = "#EDE4F7", Paper = "#F8EFDC", Iris = "#F2C533";
    private static readonly Tones Rose = "#D97FA8";
    private static readonly SKColor Blot = SKColor.Parse("#241A3C");

    public InkpotCat(Ink ink) : base(ink, BodyPlan.Mound, 110)
    {
        Add(Role.Tail, "quill", 60, -100, () =>
        {
            Ink.Band("40,-96 90,-110 112,-156 120,-190", Black, 12, 12, 9, 5);
            Ink.Solid("116,-186! 100,-230 130,-290 176,-322! 186,-270 166,-220 128,-190", Quill);
            Ink.Crease("120,-188 140,-240 170,-306", 4, Quill.Deep, fromEdge: true);
        });
        Add(Role.Head, Head, 0, -110, () =>
        {
            Ink.Solid("-74,-200! -92,-282! -26,-240!", Black);
            Ink.Solid("-70,-212! -80,-258! -42,-236!", Rose);
            Ink.Solid("74,-202! 94,-284! 28,-240!", Black);
            Ink.Solid("70,-214! 82,-260! 44,-236!", Rose);
            Ink.Solid("0,-250 62,-232 94,-180 82,-124 60,-90 -60,-90 -82,-124 -94,-180 -62,-232", Black);
        });
        Add(Role.Body, Body, 0, 0, () =>
        {
            Ink.Patterned("-70,-104! 70,-104! 74,-84 110,-60 112,-14 92,0! -92,0! -112,-14 -110,-60 -74,-84", Glass, () =>
            {
                Ink.Flat("-130,-56 -40,-64 40,-50 130,-60! 130,10! -130,10!", Blot.Fade(.85f));
                Ink.Crease("-92,-52 -98,-34 -92,-14", 9, SKColors.White.Fade(.7f));
            });
            Ink.Band("-74,-102 74,-102", Glass, 11);
            Ink.Solid("-34,-46! 40,-46! 40,-14! -34,-14!", Paper);
            Ink.Print(Motif.Moon, 3, -30, 11, Blot);
        });
        Add(Role.Arm, "far-paw", -40, -96, () => Paw(-42));
        Add(Role.Arm, "near-paw", 44, -96, () => Paw(44));
        AddFace(() =>
        {
            Face.Eye(-42, -172, 18, 23, Iris);
            Face.Eye(34, -172, 20, 25, Iris);
            Ink.Flat("-12,-148! 4,-148! -4,-138!", Rose.Base);
            Ink.Cord("-16,-134 -10,-129 -4,-136 2,-129 8,-134", 3, Glass.Light);
            Ink.Cord("-66,-146 -104,-150", 3, Glass.Light);
            Ink.Cord("-66,-138 -102,-132", 3, Glass.Light);
            Ink.Cord("58,-146 98,-150", 3, Glass.Light);
            Ink.Cord("58,-138 96,-132", 3, Glass.Light);
        });
    }

    private void Paw(float x) => Ink.At(x, -96, () =>
    {
        Ink.Solid("-20,-16 0,-22 20,-16 22,8 0,20 -22,8", Black);
        Ink.Cord("-7,14 -7,4", 3, Black.Light);
        Ink.Cord("7,14 7,4", 3, Black.Light);
    });
}
