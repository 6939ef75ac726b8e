/*
 * Paints an assassin's coat by overriding the region methods of Outfit, each of which draws one
 * body region or limb through Ink, Arm or Leg calls. Within a method the order of calls is the
 * layering, so later shapes cover earlier ones. The class keeps no state of its own; colours come
 * from inherited tones, and Rarity changes only the edge of the tails. Skirt hands both tails to
 * the private Tail method. Coordinates grow downwards, from about -198 at the hood to 110 at the
 * tips.
 */
namespace Lanterns.Content.Figures;

/// <summary>Assassin: a short hood, buckles, a coat that ends in two swallow tails.</summary>
public sealed class HoodedTailcoat(Subject subject) : Outfit(subject)
{
    public override Tones Glove => Dark;

    public override void SkirtInside() => Hang("-40,-44 44,-44 70,96 -50,90", 4, Accent.InShade());

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .97f, Main, 16, 15, 14, 13, 12);
        arm.Cuff(.60f, 14.5f, 2.8f, Accent);
        arm.Cuff(.72f, 14.5f, 2.8f, Metal);
        arm.Cuff(.84f, 14.5f, 2.8f, Accent);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Dark);
        leg.Boot(.7f, 15.5f, Dark);
        leg.Wraps(.75f, .08f, 3, 15, Accent.Base);
        leg.Cuff(.7f, 16.5f, 3.6f, Accent);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Solid("-30,-190! 22,-190! 6,-110 4,-20! -16,-20! -18,-110", Dark);
        // The offsets 0, 22 and 44 put the buckle plates at y -133, -111 and -89. Each strap is
        // drawn before its plate so that the plate lies on the leather.
        for (int i = 0; i < 3; i++)
        {
            Ink.At(0, i * 22, () =>
            {
                Ink.Band("-24,-128 12,-126", Materials.Leather, 3.6f);
                Ink.Solid("-12,-133! -1,-133! -1,-122! -12,-122!", Metal);
            });
        }
    });

    public override void Skirt()
    {
        Ink.Soft(Shape.Closed("-45,-40! 49,-40! 53,22 6,32! 0,12! -8,32! -51,20"), Dark, 6);
        Tones edge = Rarity >= 2 ? Metal : Accent;
        // The two tails pass opposite signs for inwards, because the middle of the coat lies to
        // the right of one and to the left of the other.
        Tail("-45,-42! -12,-42! -22,32 -62,110! -70,42", -5, edge);
        Tail("12,-42! 49,-42! 76,32 100,110! 34,42", 5, edge);
    }

    public override void Belt()
    {
        Belt(-44, 6, Materials.Leather);
        Ink.Strip("26,-38 42,-31 52,-20", Materials.Leather, 5);
        Gem(-7, -37, 6, Accent);
    }

    public override void Collar()
    {
        Ink.Solid(
            "-20,-188 -56,-176 -76,-140 -66,-108! -40,-118! -6,-96! 34,-116! 70,-110! 82,-142 60,-178 20,-190", Dark);
        Ink.Solid("-46,-168 -44,-196! -24,-184 0,-176 26,-186 50,-198! 48,-168 20,-150 -4,-140! -26,-150", Main);
        // The clasp's band ends at the centres of the two gems, so these three calls must move
        // together.
        Ink.Band("-20,-146 16,-146", Metal, 2.4f);
        Gem(-20, -146, 5, Accent);
        Gem(16, -146, 5, Accent);
    }

    private void Tail(string shape, float inwards, Tones edge)
    {
        SKPath tail = Shape.Closed(shape);
        // The stroke follows a copy of the tail moved 9 up and 5 towards the middle: -5 becomes +5
        // for the left tail. The coloured line thus runs inside the outer and lower edges.
        Ink.Patterned(tail, Main, () => Ink.Stroke(tail.At(-inwards, -9), 4, edge.Base));
    }
}
