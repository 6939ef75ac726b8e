namespace Lanterns.Content.Figures;

/// <summary>An umbrella that was left on a train and has never forgiven it.</summary>
public sealed class RainGhoul : Creature
{
    private static readonly Tones Silk = "#7A4FB4", Lining = "#4A2F78", Handle = "#A5714A", Tongue = "#F08FA0", Iris = "#F2C533";
    private static readonly SKColor Drop = SKColor.Parse("#9CC7F2");

    public RainGhoul(Ink ink) : base(ink, BodyPlan.Floater, 80)
    {
        for (int i = 0; i < 4; i++)
        {
            float x = i * 74 - 108, y = -60 - i % 2 * 34;
            Add(Role.Loose, $"drop-{i + 1}", x, y - 40, () => Ink.Print(Motif.Drop, x, y, 13, Drop));
        }
        Add(Role.Tail, "handle", 0, -120, () => Ink.Band("0,-130 0,-50 6,-20 34,-14 42,-40", Handle, 8));
        Add(Role.Body, Body, 0, -150, () =>
        {
            Ink.Band("0,-286 4,-320", Handle, 7, 5);
            Ink.Solid("-144,-128! -60,-110 0,-116 60,-110 146,-128! 110,-190 0,-200 -110,-190", Lining);
            Ink.Patterned(
                "-146,-126! -138,-210 -70,-278 0,-292 72,-278 140,-210 148,-126! 112,-146 78,-128! 40,-148 0,-130! " +
                "-40,-148 -78,-128! -112,-146",
                Silk, () =>
                {
                    Ink.Crease("-78,-128 -66,-220 0,-290", 4, Silk.Line, fromEdge: true);
                    Ink.Crease("0,-130 8,-220 0,-290", 4, Silk.Line, fromEdge: true);
                    Ink.Crease("78,-128 70,-220 0,-290", 4, Silk.Line, fromEdge: true);
                    Ink.Print(Motif.Moon, 108, -176, 18, Silk.Light, -20);
                    Ink.Print(Motif.Moon, -112, -176, 16, Silk.Light, -20);
                });
        });
        Add(Role.Loose, "tongue", -4, -154, () =>
        {
            Ink.Solid("-26,-150! 22,-150! 26,-108 14,-76 -8,-70 -26,-90", Tongue);
            Ink.Crease("-2,-148 0,-116 -4,-88", 4, Tongue.Deep, fromEdge: true);
        });
        AddFace(() =>
        {
            Face.AngryEye(-42, -206, 22, 25, Iris, -1, white: true);
            Face.AngryEye(38, -206, 24, 27, Iris, 1, white: true);
            Ink.Solid("-46,-156 0,-146 44,-156 30,-144 -4,-138 -34,-144", Lining);
        }, Body);
    }
}
