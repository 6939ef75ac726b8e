/*
 * Builds a wing from two rows of feathers rooted along one arm curve. The long row goes first, the
 * short row covers its upper part, and the arm comes last to hide the roots.
 */
namespace Lanterns.Content.Figures;

/// <summary>The wing of birds, and of everyone with rarity 6 who has no wings of their own.</summary>
public static class FeatherWing
{
    private static readonly Curve Arm = Curve.Through("0,0 34,-30 74,-66 118,-82 160,-72");

    public static void Paint(Ink ink, Tones feathers, SKColor tips)
    {
        Row(ink, feathers.Mix(tips, .45f), 9, 70, 128, 88, 8);
        Row(ink, feathers, 8, 46, 70, 84, 18);
        ink.Band(Arm, feathers, 9, 12, 13, 12, 8);
    }

    private static void Row(Ink ink, Tones tones, int count, float inner, float outer, float downwards, float outwards)
    {
        for (int i = 0; i < count; i++)
        {
            // Place runs from 1 at the wing tip down to 1/count, and the cast keeps the division
            // from giving 0. Squaring it holds the inner feathers nearer to downwards: in the
            // short row, place .5 gives an angle of 67.5, not 51, and a length of 58.
            float place = 1 - i / (float)count, angle = float.Lerp(downwards, outwards, place * place);
            Vector2 root = Arm.At(place);
            float length = float.Lerp(inner, outer, place);
            var feather = new Curve(
                root, root + Angle.Towards(angle - 9) * (length / 2), root + Angle.Towards(angle) * length);
            ink.Band(feather, tones, 10, 15, 10, .5f);
        }
    }
}
