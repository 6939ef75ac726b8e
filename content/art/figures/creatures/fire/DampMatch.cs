namespace Lanterns.Content.Figures;

/// <summary>A match that fell into the soup. It is drying as fast as it can.</summary>
public sealed class DampMatch : Creature
{
    private static readonly Tones Stick = "#EBC78F", Tip = "#D8483C", Towel = "#8FC4EE", Iris = "#F2A033";
    private static readonly SKColor Steam = SKColor.Parse("#FFF3E0"), Water = SKColor.Parse("#7CC4EE");

    public DampMatch(Ink ink) : base(ink, BodyPlan.TwoLegs, 76)
    {
        Add(Role.Leg, "far-leg", -18, -60, () => Leg(-20));
        Add(Role.Leg, "near-leg", 24, -60, () => Leg(26));
        Add(Role.Arm, "far-arm", -24, -130, () => Ink.Band("-22,-132 -64,-120 -82,-156", Stick, 9, 8, 8));
        Add(Role.Body, Body, 0, -50, () =>
        {
            Ink.Solid("-30,-184! 34,-184! 38,-46! -34,-46!", Stick);
            Ink.Crease("-10,-60 -14,-110 -8,-150", 4, Stick.Deep);
            Ink.Crease("16,-56 18,-90 14,-120", 4, Stick.Deep);
        });
        Add(Role.Loose, "steam", 6, -318, () =>
        {
            Ink.Cord("-24,-322 -40,-344 -20,-362 -34,-384", 9, Steam.Fade(.75f));
            Ink.Cord("36,-318 22,-338 42,-356 30,-376", 8, Steam.Fade(.6f));
        });
        Add(Role.Head, Head, 0, -180, () =>
        {
            Ink.Glow(0, -250, 150, Tip.Light, .45f);
            Ink.Solid("2,-336 58,-312 90,-254 78,-200 38,-174 -34,-174 -76,-200 -88,-254 -56,-312", Tip);
            Ink.Spot(-44, -296, 17, 10, SKColors.White.Fade(.6f));
            Ink.Print(Motif.Drop, 66, -222, 12, Water);
            Ink.Print(Motif.Drop, -72, -280, 10, Water);
            Ink.Flame(10, -344, 24);
        });
        Add(Role.Loose, "towel", 30, -176, () =>
        {
            Ink.Solid("22,-178! 66,-172! 72,-104! 30,-100!", Towel);
            Ink.Cord("34,-118 70,-120", 6, SKColors.White);
        });
        Add(Role.Fixed, "collar", 0, 0, () => Ink.Band("-52,-180 0,-164 56,-182", Towel, 15, 16, 15));
        AddFace(() =>
        {
            Face.AngryEye(-42, -244, 18, 23, Iris, -1, white: true);
            Face.AngryEye(24, -244, 20, 25, Iris, 1, white: true);
            Ink.Crease("-24,-204 -8,-212 10,-204", 6, Tip.Line);
            Face.Blush(-62, -212, 15);
            Face.Blush(52, -212, 16);
        });
        Add(Role.Arm, "near-arm", 30, -130, () => Ink.Band("30,-132 76,-112 92,-144", Stick, 9, 8, 8));
    }

    private void Leg(float x)
    {
        Ink.Band(new Curve(new(x, -56), new(x - 2, -14)), Stick, 9, 8);
        Ink.Solid(Shape.Oval(x - 8, -8, 20, 10), Tip);
    }
}
