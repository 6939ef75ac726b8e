/*
 * Draws the effect of an attack and works out how it moves after the impact. Paint draws a fixed
 * picture for the fighting style, with the shoulder as its origin, and At returns the movement of
 * that picture for a given time. PersonActor adds it to the puppet as a part of its own and asks
 * At for a new movement at each moment of the attack.
 */
namespace Lanterns.Content.Figures;

/// <summary>What leaves the figure at the moment of impact: the arc of a blade, an arrow, a spell.</summary>
public sealed class Flash(Ink ink, Look look, FightingStyle style, Vector2 shoulder)
{
    public const string Part = "flash";
    private const float Seconds = .22f;
    /// <summary>
    /// With zero alpha, Puppet skips the part without painting it.
    /// </summary>
    public static readonly Move Hidden = new() { Alpha = 0 };

    /// <summary>
    /// The part's pivot is the origin used by Paint, so the arc grows and turns around the
    /// shoulder.
    /// </summary>
    public Vector2 Root => shoulder;

    /// <summary>Appears at full strength on impact and fades within a fifth of a second while moving on.</summary>
    public Move At(float time, float impact)
    {
        // Runs from 0 at impact to 1 after .22 s. Halfway, alpha is still .75 and the size .95; an
        // arrow or shot has moved 170 to the left, while a blade's arc or a spell has turned from
        // 12 degrees to 0.
        float way = (time - impact) / Seconds;
        if (way is < 0 or > 1)
        {
            return Hidden;
        }
        bool flies = style is FightingStyle.Bow or FightingStyle.Gun;
        return new()
        {
            Alpha = 1 - way * way,
            Wide = .8f + .3f * way,
            High = .8f + .3f * way,
            Turn = flies ? 0 : 12 - 24 * way,
            Shift = new(flies ? -340 * way : 0, 0),
        };
    }

    public void Paint() => ink.At(shoulder.X, shoulder.Y, () =>
    {
        switch (style)
        {
            case FightingStyle.Blade or FightingStyle.Shield:
                ink.Flat(Curve.Through("0,-180 -190,-130 -320,10 -300,180 -160,290").Band([.5f, 17, 36, 28, .4f]), Colour.Light);
                ink.Flat(Curve.Through("-50,-162 -200,-110 -312,16 -292,160").Band([.4f, 8, 16, .4f]), SKColors.White);
                break;
            case FightingStyle.Magic:
                Spell();
                break;
            default:
                ink.Flat(Curve.Through("-120,0 -280,0").Band([.5f, 8, .4f]), Colour.Light);
                ink.Flat(Curve.Through("-130,0 -270,0").Band([.5f, 3, .4f]), SKColors.White);
                ink.Glow(-278, 0, 50, Colour.Light, .8f);
                ink.Print(Motif.Spark, -278, 0, 30, SKColors.White);
                break;
        }
    });

    private Tones Colour => look.Element;

    private void Spell()
    {
        const float x = -240;
        ink.Glow(x, 0, 130, Colour.Light, .8f);
        ink.Sign(look.Motif, x, 0, 48, Colour, -10);
        ink.Print(look.Motif, x - 2, -4, 24, SKColors.White.Fade(.85f), -10);
        for (int i = 0; i < 5; i++)
        {
            // Five sparks, 72 degrees apart, on a circle of 84 around the sign.
            Vector2 at = Angle.Towards(i * 72 + 10) * 84;
            ink.Print(Motif.Spark, at.X + x, at.Y, 15, SKColors.White);
        }
    }
}
