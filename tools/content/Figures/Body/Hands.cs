namespace Lanterns.Content.Figures;

/// <summary>Draws hands, hanging down from the wrist at 0,0. The thumb points to the middle of the body.</summary>
public static class Hands
{
    private const string Fist = "-10,-7 -15,4 -14,17 -5,23 7,22 14,14 14,2 10,-7";
    private const string Mitten = "-9,-7 -12,6 -12,18 -7,29 1,32 8,27 11,14 10,-7";
    private const string Palm = "-10,-6 -13,8 -10,20 0,23 10,20 12,8 10,-6";
    private const string SideThumb = "6,2 13,11 12,20";
    private const string SpreadThumb = "7,4 17,10 21,19";
    private const string FoldedThumb = "11,2 4,9 -4,10";

    private static readonly string[] Fingers =
        ["-8.5,17 -12,23 -13.8,29", "-2.7,17 -4.3,25 -5.2,33", "3.1,17 4.4,25 4.8,33", "8.9,17 12,23 13.6,29"];

    public static void Paint(Ink ink, Vector2 wrist, float turn, Hand hand, Tones tones, bool near) =>
        ink.At(wrist.X, wrist.Y, turn, near ? -1 : 1, 1, () =>
        {
            SKColor crease = tones.Line.Mix(tones.Deep, .35f);
            switch (hand)
            {
                case Hand.Fist:
                    ink.Solid(Fist, tones);
                    ink.Crease("-8,21 -8.6,12", 2.4f, crease, fromEdge: true);
                    ink.Crease("-1.6,22 -2.2,12", 2.4f, crease, fromEdge: true);
                    ink.Crease("4.8,21 4.2,12", 2.4f, crease, fromEdge: true);
                    ink.Band(FoldedThumb, tones, 4.6f, 4.8f, 4);
                    break;
                case Hand.Open:
                    SKPath open = Shape.Closed(Palm).And(Curve.Through(SpreadThumb).Band([4.6f, 4.4f, 3.4f]));
                    foreach (string finger in Fingers)
                    {
                        open = open.And(Curve.Through(finger).Band([4.2f, 3.6f]));
                    }
                    ink.Solid(open, tones);
                    break;
                default:
                    ink.Solid(Shape.Closed(Mitten).And(Curve.Through(SideThumb).Band([5, 4.4f, 3.2f])), tones);
                    ink.Crease("-4.5,29 -5,17", 2.2f, crease, fromEdge: true);
                    ink.Crease("2,30 1.5,18", 2.2f, crease, fromEdge: true);
                    break;
            }
        });
}
