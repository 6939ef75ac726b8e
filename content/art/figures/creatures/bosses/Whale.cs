namespace Lanterns.Content.Figures;

/// <summary>The parts of the star whale that look the same awake and asleep.</summary>
/// <param name="light">how brightly its lighthouse and the stars on its back shine, up to 1</param>
internal sealed class Whale(Ink ink, float light)
{
    public static readonly Tones Night = "#4A4796", Iris = "#F2C533";
    public static readonly SKColor Star = SKColor.Parse("#FFF0B4"), Lamp = SKColor.Parse("#FFE38A");

    private const string Back =
        "-380,-300 -350,-400 -230,-480 -60,-500 110,-460 240,-360 330,-290! 300,-220 180,-150 20,-100 -180,-100 -330,-170";

    private static readonly Tones Belly = "#C7BDF0", Tower = "#FBF3E4", Stripe = "#D8654E", Rock = "#8A7FA8";

    public void Tail()
    {
        ink.Band("240,-280 320,-320 380,-420", Night, 62, 40, 24);
        ink.Solid("384,-400! 300,-450 260,-530! 330,-520 386,-466! 430,-540 500,-560! 470,-460 400,-396!", Night);
    }

    public void FarFin() => ink.Solid("-150,-160! -240,-120 -300,-30! -210,-40 -120,-100!", Night.InShade());

    public void Body() => ink.Patterned(Back, Night, () =>
    {
        ink.Solid("-420,-260! -330,-240 -200,-236 -40,-220 120,-190 260,-180! 200,-40! -420,-40!", Belly);
        for (int i = 0; i < 6; i++)
        {
            ink.At(i * 6, i * 20, () => ink.Crease("-340,-214 -200,-210 -20,-190 110,-176", 6, Belly.Deep));
        }
        Constellation(.7f + light * .3f);
    });

    public void NearFin()
    {
        ink.Solid("-40,-190! 60,-180 80,-90 40,10! -10,-40 -60,-110", Night);
        ink.Crease("-10,-160 30,-110 36,-40", 7, Night.Deep);
    }

    /// <summary>The island on its back, with a lighthouse and a hut.</summary>
    public void Island()
    {
        ink.Glow(60, -734, 160, Lamp, .9f * light);
        ink.Patterned("22,-480! 34,-710! 86,-710! 100,-480!", Tower, () =>
        {
            ink.Flat("0,-660! 120,-676! 120,-630! 0,-614!", Stripe.Base);
            ink.Flat("0,-570! 120,-586! 120,-540! 0,-524!", Stripe.Base);
        });
        ink.Solid("38,-710! 38,-756! 82,-756! 82,-710!", light > 0 ? "#FFE9A0" : "#5A5690");
        ink.Band("24,-710 96,-710", Rock, 7);
        ink.Solid("26,-754! 60,-802! 94,-754!", Stripe);
        ink.Solid("120,-480! 120,-540! 154,-572! 190,-540! 190,-470!", Tower);
        ink.Solid("106,-536! 154,-584! 204,-536!", Stripe);
        ink.Flat(Shape.Box(142, -520, 164, -490, 8), Lamp);
        ink.Solid("-60,-490 -20,-520 40,-512 110,-516 190,-506 230,-450 200,-400 60,-440 -40,-450", Nature.Moss);
        ink.Leaf(-24, -536, 26, -14);
        ink.Leaf(6, -544, 30, 12);
    }

    private void Constellation(float strength)
    {
        Vector2[] stars = [.. Knot.Parse("-60,-440 10,-410 70,-430 120,-370 60,-330 190,-330 230,-290").Select(static knot => knot.At)];
        foreach ((int from, int to) in new[] { (0, 1), (1, 2), (2, 3), (3, 4), (3, 5), (5, 6) })
        {
            ink.Cord(new Curve(stars[from], stars[to]), 3, Star.Fade(.6f * strength));
        }
        foreach (Vector2 star in stars)
        {
            ink.Glow(star.X, star.Y, 26, Star, .7f * strength);
            ink.Print(Motif.Spark, star.X, star.Y, 15, Star.Fade(strength));
        }
    }
}
