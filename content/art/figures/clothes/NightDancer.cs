/*
 * Paints a dancer's outfit over bare skin by overriding Outfit's region methods: limbs and chest
 * are laid down first and the cloth goes over them. Nothing in this class reads Rarity; only
 * Look.Woman changes the drawing, in Bodice. The sash is split between two methods, since Cape
 * draws its long ends and Belt its wrap, knot and coins, so both must keep the same tone and
 * meeting point.
 */
namespace Lanterns.Content.Figures;

/// <summary>Assassin: a short vest, a wide sash with coins, puffed trousers gathered at the ankle.</summary>
public sealed class NightDancer(Subject subject) : Outfit(subject)
{
    public override void Cape()
    {
        // The two long ends of the sash.
        Ink.Strip("30,-50 76,-20 104,40 150,70", Accent, 7, 13, 15, 13);
        Ink.Strip("30,-44 58,10 66,70 98,118", Accent, 7, 12, 14, 12);
    }

    public override void Sleeve(Limb arm)
    {
        BareArm(arm);
        // The sleeve swells from 15 to 25 and back, and the trims at .13 and .45 sit just inside
        // its ends to look like gathers.
        arm.Tube(.12f, .46f, Second, 15, 25, 15);
        arm.Cuff(.13f, 16, 3, Trim);
        arm.Cuff(.45f, 15, 3, Trim);
        arm.Tube(.7f, .97f, Dark, 13.5f, 13);
        arm.Cuff(.72f, 14, 2.8f, Trim);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Skin);
        leg.Boot(.82f, 14, Dark);
        // The trousers run to .84, past the boot top at .82, and are drawn after the boot so that
        // no skin shows between them. The cuff at .83 hides the join.
        leg.Tube(0, .84f, Main, 30, 39, 38, 31, 15);
        leg.Cuff(.83f, 16, 4, Trim);
    }

    public override void Bodice() => Top(Look.Woman ? Dark : Skin, () =>
    {
        if (Look.Woman)
        {
            // For a woman the Dark top is covered with skin from about y -92 down, leaving a short
            // top; otherwise the whole chest is skin already.
            Ink.Solid("-70,-92! -20,-82 0,-80 30,-84 70,-94! 70,-20! -70,-20!", Skin);
        }
        Ink.Solid("-80,-190! -34,-186! -20,-130 -30,-88! -80,-84!", Second);
        Ink.Solid("86,-190! 30,-186! 12,-130 24,-90! 80,-84!", Second);
        Ink.Cord("-33,-184 -21,-130 -31,-88", 3.2f, Trim.Base);
        Ink.Cord("29,-184 13,-130 25,-90", 3.2f, Trim.Base);
        Gem(-5, -118, 5);
    });

    public override void Skirt() => Hips(Main);

    public override void Belt()
    {
        Ink.Solid("-47,-58! 0,-46 50,-60! 56,-24! 4,-8 -53,-20!", Accent);
        Ink.Crease("-46,-44 2,-30 50,-46", 2.8f, Accent.Deep, fromEdge: true);
        Ink.Solid("-24,-22! -44,20! -16,40! 8,16! 4,-20!", Accent);
        Ink.Crease("-12,-18 -18,10 -18,32", 2.8f, Accent.Deep, fromEdge: true);
        for (int i = 0; i < 6; i++)
        {
            // The coins run from x -48 to 47 in steps of 19. They rise with distance from the
            // middle, from y -13.2 at x -10 to -17.8 at x -48, as the sash does.
            float x = i * 19 - 48;
            Ink.Solid(Shape.Oval(x, -12 - MathF.Abs(x) * .12f, 5, 5.5f), Metal);
        }
        Sign(-10, -30, 10, Metal);
    }

    public override void Collar()
    {
        Ink.Band("-34,-168 -6,-148 32,-170", Metal, 4);
        for (int i = -1; i <= 1; i++)
        {
            // The pendants hang at x -23, -5 and 13, the outer two 7 higher, and only the middle
            // one takes the Element tone.
            Ink.Solid(Shape.Closed("0,-9! 6,0 0,11 -6,0").At(i * 18 - 5, -144 + Math.Abs(i) * -7), i == 0 ? Element : Metal);
        }
    }
}
