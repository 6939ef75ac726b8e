/*
 * Draws the animal parts of a figure, with Look.Beast choosing the shapes. Tail hands back an
 * action for the caller to run, while Ears, FaceMarks and OnHead paint at once. Coordinates are
 * local to the body part with negative y upwards, and later calls paint over earlier ones, so the
 * order of the steps matters.
 */
namespace Lanterns.Content.Figures;

/// <summary>Ears and tail of one of six animals, in the colour of the hair.</summary>
public sealed class BeastFolk(Subject subject) : Folk(subject)
{
    private static readonly SKColor Rose = SKColor.Parse("#F08A8A");

    /// <summary>
    /// Deer has no arm of its own and falls to the last one, as would a kind added to the enum; the
    /// default case in Ears works the same way.
    /// </summary>
    public override Action? Tail => Look.Beast switch
    {
        BeastKind.Cat => () => Ink.Band("16,-6 74,14 120,-22 126,-76 164,-96", Hair, 9, 10, 10, 10, 8),
        BeastKind.Wolf => () => Brush("16,-6 76,20 140,0 180,-50", 26, 32),
        BeastKind.Fox => FoxTails,
        BeastKind.Rabbit or BeastKind.Bear => () => Ink.Solid(Shape.Oval(60, 4, 24, 23), Hair),
        _ => () => Brush("16,-6 52,0 78,26", 14, 12),
    };

    private Tones Inner => Skin.Mix(Rose, .35f);

    /// <summary>
    /// OnBothSides gets two x positions, a shared y and one drawing that serves both ears, so a
    /// change to an outline alters the pair. The outer ear comes first because the inner colour and
    /// the tuft must lie on top of it.
    /// </summary>
    public override void Ears()
    {
        switch (Look.Beast)
        {
            case BeastKind.Cat or BeastKind.Wolf:
                OnBothSides(-62, 74, -110, () =>
                {
                    Ink.Solid("-34,40! -30,-20 14,-66! 40,-22 38,40!", Hair);
                    Ink.Solid("-16,34! -12,-12 12,-42! 24,-10 24,34!", Inner);
                    Ink.Solid("-22,44! -14,6 -4,26! 4,2 10,28! 20,8 24,44!", Materials.White);
                }, 6, 8);
                break;
            case BeastKind.Fox:
                OnBothSides(-60, 74, -110, () =>
                {
                    Ink.Solid("-38,44! -34,-30 20,-96! 46,-30 42,44!", Hair);
                    // The black tip starts at the ear's own top point, 20,-96, so the two must be
                    // moved together.
                    Ink.Solid("20,-96! 36,-52 30,-44! 16,-56! 2,-46! -8,-60!", Materials.Black);
                    Ink.Solid("-20,38! -14,-8 14,-46! 26,-6 26,38!", Materials.White);
                }, 4, 12);
                break;
            case BeastKind.Rabbit:
                OnBothSides(-48, 58, -106, () =>
                {
                    Ink.Solid("-18,36! -28,-60 -10,-138 12,-150 30,-128 34,-50 24,36!", Hair);
                    Ink.Solid("-6,30! -12,-60 2,-120 12,-124 20,-54 12,30!", Inner);
                }, 12, 18);
                break;
            case BeastKind.Bear:
                OnBothSides(-76, 90, -108, () =>
                {
                    Ink.Solid(Shape.Oval(0, 0, 36, 34), Hair);
                    Ink.Solid(Shape.Oval(2, 6, 21, 20), Inner);
                });
                break;
            default:
                OnBothSides(-84, 94, -28, () =>
                {
                    Ink.Solid("-4,10! 30,-16 74,-6 84,12! 56,30 18,34", Hair);
                    Ink.Solid("14,10! 38,-2 66,4! 44,20 22,22", Inner);
                }, farSize: .85f);
                break;
        }
    }

    public override void FaceMarks()
    {
        // This compares positions in the enum: members declared up to and including Fox get the
        // cheek lines, so reordering BeastKind changes who has them.
        if (Look.Beast <= BeastKind.Fox)
        {
            Ink.Cord("58,62 78,58", 2.2f, Skin.Line.Fade(.7f));
            Ink.Cord("58,70 78,71", 2.2f, Skin.Line.Fade(.7f));
            Ink.Cord("-72,62 -88,59", 2.2f, Skin.Line.Fade(.7f));
        }
    }

    public override void OnHead()
    {
        if (Look.Beast == BeastKind.Deer)
        {
            Tones antler = "#D9B48A";
            OnBothSides(-40, 52, -102, () =>
            {
                Ink.Band("20,-40 42,-52", antler, 5, .3f);
                Ink.Band("0,10 8,-40 24,-86 18,-112", antler, 7.5f, 6.5f, 5, .3f);
                Ink.Band("14,-52 44,-72 52,-96", antler, 5, 4.6f, .3f);
            });
        }
    }

    /// <summary>
    /// Bunch gets 10, the two given values and 45% of the last one, so the tail narrows again at
    /// its tip: the wolf's 26 and 32 become 10, 26, 32 and 14.4.
    /// </summary>
    private void Brush(string spine, float middle, float end) =>
        new Bunch(spine, [10, middle, end, end * .45f], 3, .2f).Paint(Ink, Dice, Hair, Look.Colours.HairTip);

    private void FoxTails()
    {
        // From rarity 5 two more tails are painted first, which leaves the usual one in front.
        if (Rarity >= 5)
        {
            Brush("16,-6 78,82 144,52 182,6", 28, 36);
            Brush("16,-6 78,46 144,16 182,-44", 28, 36);
        }
        Brush("16,-6 78,10 144,-20 182,-92", 28, 36);
    }
}
