namespace Lanterns.Content.Figures;

/// <summary>A crab whose shell is a small volcano.</summary>
public sealed class CinderCrab : Creature
{
    private const string Shell =
        "-112,-60 -104,-108! -70,-150! -40,-130! -6,-178! 30,-134! 70,-154! 104,-108! 114,-60 70,-22 0,-14 -70,-22";
    private static readonly Tones Rock = "#4A3550", Lava = "#FF8A3C", Claw = "#E8533A";
    private static readonly SKColor Crust = SKColor.Parse("#E8533A"), Core = SKColor.Parse("#FFC94A");

    public CinderCrab(Ink ink) : base(ink, BodyPlan.Shell, 130)
    {
        for (int i = 0; i < 3; i++)
        {
            int reach = i;
            Add(Role.Leg, $"far-leg-{i + 1}", -70, -54, () => Leg(-1, reach));
            Add(Role.Leg, $"near-leg-{i + 1}", 70, -54, () => Leg(1, reach));
        }
        Add(Role.Arm, "far-claw", -84, -84, () => Ink.At(0, 0, 0, -1, 1, () => PaintClaw(1.15f)));
        Add(Role.Arm, "near-claw", 84, -84, () => PaintClaw(.9f));
        Add(Role.Body, Body, 0, -20, PaintShell);
        AddFace(() =>
        {
            Face.AngryEye(-42, -66, 17, 20, Lava, -1, white: true);
            Face.AngryEye(30, -66, 18, 21, Lava, 1, white: true);
            Face.Grin(-6, -36, 17, 14, 3);
        }, Body);
    }

    private void Leg(int side, int reach) => Ink.At(0, 0, 0, side, 1, () => Ink.Band(
        new Curve(new(70, -54), new(116 + reach * 12, -74 + reach * 22), new(130 + reach * 10, -6 + reach * 2)), Rock, 10, 9, 3));

    private void PaintClaw(float size)
    {
        Ink.Band("84,-84 130,-104 136,-136", Rock, 13, 13, 14);
        Ink.At(140, -170, 14, size, size, () =>
        {
            Ink.Solid("-30,34! -44,-10 -26,-62 6,-84! -2,-42 4,-24! 24,-66! 44,-30 38,16 16,40", Claw);
            Ink.Crease("-20,14 -26,-16 -16,-46", 5, Claw.Light);
        });
    }

    private void PaintShell()
    {
        Ink.Glow(0, -80, 190, Lava.Base, .4f);
        Ink.Patterned(Shell, Rock, () =>
        {
            foreach (string crack in new[] { "-8,-172 -14,-130 6,-108", "6,-108 -10,-92 -60,-140", "6,-108 50,-100 68,-146" })
            {
                Ink.Cord(crack, 11, Crust);
                Ink.Cord(crack, 5, Core);
            }
        });
    }
}
