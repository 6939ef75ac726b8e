/*
 * Places the three joints of a limb by walking down from the top one, bone by bone.
 */
namespace Lanterns.Content.Figures;

/// <summary>Shoulder, elbow and wrist, or hip, knee and ankle.</summary>
public readonly record struct Joints(Vector2 Top, Vector2 Middle, Vector2 End)
{
    public static Joints Hang(Vector2 top, Bend bend, float upper, float lower)
    {
        Vector2 middle = top + Down(bend.Upper) * upper;
        // The lower angle also counts from straight down, not from the upper bone.
        return new(top, middle, middle + Down(bend.End) * lower);
    }

    public Joints Moved(Vector2 step) => new(Top + step, Middle + step, End + step);

    private static Vector2 Down(float angle) => Vector2.UnitY.Turned(angle);
}
