namespace Lanterns.Content.Figures;

/// <summary>Some of the whale's barnacles are houses. This one has let its upper floor.</summary>
public sealed class BarnacleCottage : Creature
{
    private static readonly Tones Wall = "#E4D9C6", Thatch = "#8DAE5C", Door = "#8A5A3C", Brick = "#B4705A", Shell = "#A99BB8";
    private static readonly Tones Iris = "#6FA03C";
    private static readonly SKColor Smoke = SKColor.Parse("#FFFFFF"), Warm = SKColor.Parse("#FFD98A");

    public BarnacleCottage(Ink ink) : base(ink, BodyPlan.Shell, 140)
    {
        Add(Role.Leg, "far-foot", -74, -18, () => Ink.Solid(Shape.Oval(-82, -12, 34, 15), Shell.InShade()));
        Add(Role.Leg, "near-foot", 90, -18, () => Ink.Solid(Shape.Oval(92, -12, 36, 16), Shell));
        Add(Role.Loose, "smoke", 72, -290, () =>
        {
            Ink.Spot(74, -316, 17, 14, Smoke.Fade(.8f));
            Ink.Spot(92, -344, 22, 17, Smoke.Fade(.55f));
        });
        Add(Role.Body, Body, 0, -10, () =>
        {
            Ink.Solid("52,-296! 94,-292! 96,-210! 54,-210!", Brick);
            Ink.Patterned("-78,-214! 82,-214! 142,-20! 60,-4 -60,-4 -140,-20!", Wall, () =>
            {
                foreach (string rib in new[] { "-48,-214 -92,-10", "-16,-214 -36,-4", "24,-214 44,-4", "54,-214 100,-10" })
                {
                    Ink.Crease(rib, 7, Wall.Deep, fromEdge: true);
                }
                Ink.Glow(0, -60, 90, Warm, .7f);
            });
            Ink.Solid("-32,-4! -34,-62 0,-90 34,-62 32,-4!", Door);
            Ink.Crease("0,-8 0,-78", 4, Door.Line);
            Ink.Spot(18, -40, 4, 4, Materials.Gold.Base);
            Small(-124, 26);
            Small(126, 32);
        });
        Add(Role.Head, Head, 0, -210, () =>
        {
            Ink.Solid(
                "-112,-188! -70,-262 -8,-290 62,-264 116,-188! 84,-176! 62,-194! 34,-174! 6,-194! -24,-174! -52,-194! -80,-176!",
                Thatch);
            Ink.Crease("-60,-206 -40,-248 -10,-276", 5, Thatch.Deep);
            Ink.Crease("56,-208 44,-244 16,-274", 5, Thatch.Deep);
            Ink.Flower(-66, -232, 17, Materials.Rose);
        }, Body);
        AddFace(() =>
        {
            Face.SleepyEye(-48, -132, 20, 24, Iris);
            Face.SleepyEye(44, -132, 22, 26, Iris);
            Face.Blush(-80, -96, 19);
            Face.Blush(78, -96, 20);
        }, Body);
    }

    /// <summary>The small barnacles beside it.</summary>
    private void Small(float x, float size)
    {
        Ink.Solid(
            Shape.Polygon([new(x - size * .5f, -size * 1.5f), new(x + size * .5f, -size * 1.5f), new(x + size, -2), new(x - size, -2)]),
            Shell);
        Ink.Spot(x, -size * 1.5f, size * .42f, size * .2f, Shell.Line);
    }
}
