/*
 * Builds a soup tureen with feet, a ladle, steam and a face. The constructor registers the feet,
 * ladle and steam before the body, whose callback draws the handles, the soup and then the china
 * front. The face is tied to Body and sits on that front.
 */
namespace Lanterns.Content.Figures;

/// <summary>The keeper spoke of soup for four thousand days. In the end there was some.</summary>
public sealed class MidnightTureen : Creature
{
    private static readonly Tones China = "#F4F7FC", Blue = "#3F6FC4", Ladle = "#CDD6EA", Soup = "#F2B25E", Iris = "#3A78C8";
    private static readonly SKColor Steam = SKColor.Parse("#E6F6FF");

    public MidnightTureen(Ink ink) : base(ink, BodyPlan.Mound, 124)
    {
        Add(Role.Leg, "far-foot", -60, -22, () => Ink.Band("-58,-26 -70,-8", Blue, 14, 12));
        Add(Role.Leg, "near-foot", 66, -22, () => Ink.Band("64,-26 74,-8", Blue, 14, 12));
        Add(Role.Arm, "ladle", 74, -190, () =>
        {
            Ink.Band("60,-176 120,-250 152,-316 136,-340", Ladle, 8, 7, 7, 6);
            Ink.Solid("22,-196! 96,-196! 84,-160 58,-150 34,-162", Ladle);
        });
        Add(Role.Loose, "steam", -20, -214, () =>
        {
            // The second plume is thinner and fainter than the first.
            Ink.Cord("-64,-214 -86,-246 -56,-272 -76,-304", 14, Steam.Fade(.85f));
            Ink.Cord("-16,-218 -34,-246 -6,-276 -22,-314", 12, Steam.Fade(.7f));
        });
        Add(Role.Body, Body, 0, -20, () =>
        {
            Ink.Band("-118,-136 -160,-150 -158,-98 -112,-92", China, 10);
            Ink.Band("122,-136 164,-150 162,-98 116,-92", China, 10);
            // The soup is a full oval reaching down to y -156. The china painted afterwards has a
            // rim that sags from -178 at the sides to -160 in the middle, and it hides the oval's
            // lower edge, so the soup seems to lie inside.
            Ink.Solid(Shape.Oval(2, -182, 118, 26), Soup);
            Ink.Spot(-38, -186, 12, 6, SKColors.White.Fade(.6f));
            Ink.Leaf(-6, -184, 12, 70);
            Ink.Patterned("-122,-178! -60,-160 64,-160 126,-178! 122,-90 72,-30 -66,-30 -118,-90", China, () =>
            {
                // The upper stripe runs from -140 to 140, beyond the china on both sides, so it
                // reaches the edges.
                Ink.Cord("-140,-150 -60,-134 64,-134 140,-150", 7, Blue.Base);
                Ink.Cord("-110,-48 0,-36 110,-48", 6, Blue.Base);
                Ink.Print(Motif.Moon, -92, -88, 17, Blue.Base);
                Ink.Print(Motif.Star, 96, -92, 15, Blue.Base);
            });
        });
        AddFace(() =>
        {
            Face.Eye(-46, -98, 17, 22, Iris);
            Face.Eye(30, -98, 19, 24, Iris);
            Face.Smile(-10, -66, 13, Blue.Line);
            Face.Blush(-72, -70, 18);
            Face.Blush(60, -70, 19);
        }, Body);
    }
}
