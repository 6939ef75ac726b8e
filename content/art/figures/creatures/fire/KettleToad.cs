namespace Lanterns.Content.Figures;

/// <summary>A toad that is a copper kettle; it boils when it is cross.</summary>
public sealed class KettleToad : Creature
{
    private static readonly Tones Copper = "#D9774A", Brass = "#F0C05A", Skin = "#A8C25A", Iris = "#F0A030";
    private static readonly SKColor Steam = SKColor.Parse("#FFF6EA");

    public KettleToad(Ink ink) : base(ink, BodyPlan.Mound, 118)
    {
        Add(Role.Loose, "steam", -126, -170, () =>
        {
            Ink.Spot(-150, -196, 16, 13, Steam.Fade(.85f));
            Ink.Spot(-168, -222, 20, 17, Steam.Fade(.7f));
            Ink.Spot(-150, -252, 25, 20, Steam.Fade(.5f));
        });
        Add(Role.Loose, "handle", 0, -190, () => Ink.Band("-66,-176 -62,-238 0,-262 64,-238 70,-176", Nature.Night, 7));
        Add(Role.Leg, "far-foot", -70, -16, () => Foot(-66));
        Add(Role.Leg, "near-foot", 72, -16, () => Foot(70));
        Add(Role.Body, Body, 0, 0, PaintKettle);
        Add(Role.Head, "lid", 0, -190, () =>
        {
            Ink.Solid("-74,-186! -52,-206 0,-216 54,-206 78,-186! 0,-174", Brass);
            Ink.Solid(Shape.Oval(2, -222, 13, 12), Nature.Night);
        });
        AddFace(() =>
        {
            Ink.Solid(Shape.Oval(-52, -144, 27, 27), Skin);
            Ink.Solid(Shape.Oval(34, -146, 30, 30), Skin);
            Face.AngryEye(-56, -142, 17, 20, Iris, -1, white: true);
            Face.AngryEye(30, -144, 19, 22, Iris, 1, white: true);
            Ink.Crease("-72,-86 -40,-70 10,-70 56,-90", 7, Copper.Line, fromEdge: true);
            Face.Blush(-84, -98, 18);
            Face.Blush(68, -102, 19);
        }, Body);
    }

    private void Foot(float x) => Ink.At(x, -14, () =>
    {
        Ink.Solid("-34,14! -42,2 -20,-14 20,-14 40,2 34,14!", Skin);
        Ink.Crease("-14,14 -12,2", 3, Skin.Line, fromEdge: true);
        Ink.Crease("10,14 10,2", 3, Skin.Line, fromEdge: true);
    });

    private void PaintKettle()
    {
        Ink.Band("-80,-86 -120,-96 -122,-140 -142,-168", Copper, 26, 20, 14, 12);
        Ink.Band("-156,-166 -130,-176", Brass, 6);
        Ink.Patterned("-110,-70 -104,-130 -70,-180 0,-194 74,-180 110,-128 116,-70 88,-14 0,-4 -84,-14", Copper, () =>
        {
            Ink.Spot(0, 4, 96, 40, Skin.Base);
            Ink.Crease("-92,-112 -80,-150 -52,-172", 12, SKColors.White.Fade(.55f));
        });
        Ink.Band("-104,-44 0,-26 110,-44", Brass, 5);
    }
}
