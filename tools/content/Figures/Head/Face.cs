/*
 * Draws the head's skin and features in three separate passes. Paint lays down what does not
 * depend on the mood: ear, skin, blush, wrinkles, nose and marks. Features adds the mouth and then
 * hands the same Expression to Eyes. Brows is a pass of its own because it has to come after the
 * fringe, while the other two belong below it.
 */
namespace Lanterns.Content.Figures;

/// <summary>Skin and features. Head frame: the middle of the skull is 0,0, its radius 100; faces look to the left.</summary>
public sealed class Face(Subject subject) : Painter(subject)
{
    private static readonly SKColor Blood = SKColor.Parse("#FF6F6F"), Flush = SKColor.Parse("#E8585C");
    private static readonly SKColor MouthRed = SKColor.Parse("#8E2F3F"), Tongue = SKColor.Parse("#F0837F");

    public void Paint()
    {
        SKPath face = Shape.Closed(Look.Stature.Face);
        // These four races get no ear here. For the others it is drawn before the face, whose
        // shape then covers its front edge.
        if (!Look.Is(Race.Beast) && !Look.Is(Race.Elf) && !Look.Is(Race.Mer) && !Look.Is(Race.Machine))
        {
            Ink.Solid("84,8 98,-6 110,4 108,28 96,46 84,42", Skin);
            Ink.Crease("92,8 101,8 99,22 93,30", 3, Skin.Deep);
        }
        Ink.Solid(face, Skin, 7);
        // Blush and wrinkles are kept within the face: the left blush, for example, reaches to x
        // -94.
        Ink.Inside(face, () =>
        {
            Blush(-70, 63, 24);
            Blush(54, 66, 30);
            if (Look.IsElder)
            {
                Wrinkles();
            }
        });
        Ink.Crease("-27,52 -32,60 -26,62", 3.4f, Skin.Line.Fade(.75f), fromEdge: true);
        Marks();
    }

    public void Features(Expression expression)
    {
        Mouth(expression.Mouth);
        // The or belongs to the pattern, so the fang mark is required for all three mouths. The
        // tooth comes after the mouth and lies over its line. It is placed in the head frame:
        // -12,85 is 10,1 as seen from the mouth's origin.
        if (Look.Mark == FaceMark.Fang && expression.Mouth is MouthShape.Small or MouthShape.Smile or MouthShape.Smirk)
        {
            Ink.Flat("-12,85! -4,85! -7,94!", SKColors.White);
        }
        new Eyes(Subject).Paint(expression);
    }

    /// <summary>Brows are drawn over the fringe, slightly transparent, so that every mood is readable.</summary>
    public void Brows(Expression expression)
    {
        // Bearded people have a fixed heavy brow; the others get one of three widths by dice.
        float width = Look.IsBearded ? 7.5f : Dice.Pick("brow", 3.2f, 4.4f, 2.5f);
        // Elders have opaque brows in the deep hair tone; the others lean towards the line tone
        // and let the fringe show through.
        SKColor colour = Hair.Line.Mix(Hair.Deep, Look.IsElder ? 1 : .35f).Fade(Look.IsElder ? 1 : .75f);
        // The sign of the half length mirrors the brow, so both curves begin at the end nearest
        // the nose.
        Brow(-56, -20, colour, width, expression);
        Brow(36, 26, colour, width, expression);
    }

    private void Brow(float x, float half, SKColor colour, float width, Expression expression) =>
        Ink.At(x, -22 + expression.BrowY, () =>
        {
            // Half the tilt is applied, in opposite directions at the two ends. Fierce has 16, so
            // tilt is 8: the inner end drops from 3 to 9.8 and the outer one rises from 2 to -5.6.
            float tilt = expression.BrowTilt * .5f;
            var line = new Curve(
                new(-.85f * half, 3 + tilt * .85f), new(-.1f * half, -5 + tilt * .1f), new(.95f * half, 2 - tilt * .95f));
            Ink.Flat(line.Band([width * .75f, width, .4f]), colour);
        });

    /// <summary>
    /// A glow flattened to .6 of its height, with three short slanted strokes 8 units apart on top.
    /// </summary>
    private void Blush(float x, float y, float radius)
    {
        Ink.At(x, y, 0, 1, .6f, () => Ink.Glow(0, 0, radius, Blood, .42f));
        for (int i = -1; i <= 1; i++)
        {
            Ink.At(x + i * 8, y, () => Ink.Crease("3,-5 -2,5", 2.6f, Flush.Fade(.45f), fromEdge: true));
        }
    }

    /// <summary>
    /// Drawn in pairs for the two halves of the face: outer eye corners, beside the mouth, below
    /// the eyes.
    /// </summary>
    private void Wrinkles()
    {
        Ink.Crease("-92,44 -84,48 -80,56", 2.6f, Skin.Deep);
        Ink.Crease("82,42 74,46 71,54", 2.6f, Skin.Deep);
        Ink.Crease("-50,66 -55,76 -52,86", 2.8f, Skin.Deep);
        Ink.Crease("12,64 20,74 17,86", 2.8f, Skin.Deep);
        Ink.Crease("-72,62 -54,65 -40,60", 2.4f, Skin.Deep);
        Ink.Crease("16,63 36,67 56,60", 2.4f, Skin.Deep);
    }

    /// <summary>
    /// Fang has no case here because it depends on the mouth; Features draws it.
    /// </summary>
    private void Marks()
    {
        switch (Look.Mark)
        {
            case FaceMark.Freckles:
                // Knot.Parse serves merely as a reader of coordinates here.
                foreach (Knot at in Knot.Parse("-70,56 -60,61 -50,55 44,58 54,63 64,57 -26,48 -16,52"))
                {
                    Ink.Spot(at.At.X, at.At.Y, 2.6f, 2.2f, Skin.Deep.Fade(.9f));
                }
                break;
            case FaceMark.Mole:
                Ink.Spot(6, 80, 3, 3, Skin.Line);
                break;
            case FaceMark.Scar:
                Ink.Crease("-84,40 -70,54 -62,70", 5, Skin.Deep, fromEdge: true);
                break;
        }
    }

    /// <summary>
    /// The shapes are relative to the mouth's own origin, which lies left of the middle because the
    /// face is turned that way.
    /// </summary>
    private void Mouth(MouthShape shape) => Ink.At(-22, 84, () =>
    {
        switch (shape)
        {
            case MouthShape.Small:
                Ink.Crease("-10,-1 -2,2 10,-1", 3.8f, Skin.Line, fromEdge: true);
                break;
            case MouthShape.Smile:
                Ink.Crease("-14,-4 -6,3 4,3 15,-5", 4.2f, Skin.Line, fromEdge: true);
                Ink.Crease("-5,9 4,9", 2.6f, Skin.Deep);
                break;
            case MouthShape.Laugh:
                OpenMouth("-17,-6! -6,-4 6,-4 18,-7! 13,8 1,15 -11,9", 13, true);
                break;
            case MouthShape.Shout:
                OpenMouth("-13,-4! -2,-8 13,-6! 13,6 8,13 -6,13 -13,6", 14, true);
                break;
            case MouthShape.Ouch:
                OpenMouth("-11,0 -4,-6 6,-6 12,1 8,9 -6,9", 10, false);
                break;
            case MouthShape.Sad:
                Ink.Crease("-9,3 0,-2 10,4", 3.8f, Skin.Line, fromEdge: true);
                break;
            case MouthShape.Smirk:
                Ink.Crease("14,-6 0,3 -12,1", 4.2f, Skin.Line, fromEdge: true);
                Ink.Cord("13,-9 16,-4", 2.6f, Skin.Line);
                break;
            case MouthShape.Cat:
                Ink.Cord("-14,-3 -7,4 0,-2 7,4 15,-4", 2.8f, Skin.Line);
                break;
        }
    });

    /// <summary>
    /// Tongue and teeth are drawn larger than needed and cut by the mouth shape, so one set of
    /// teeth fits both mouths that show them. The outline comes last to cover the cut edges.
    /// tongueY is the middle of the tongue, which reaches 7 above and below it.
    /// </summary>
    private void OpenMouth(string shape, float tongueY, bool teeth)
    {
        SKPath mouth = Shape.Closed(shape);
        Ink.Flat(mouth, MouthRed);
        Ink.Inside(mouth, () =>
        {
            Ink.Spot(1, tongueY, 11, 7, Tongue);
            if (teeth)
            {
                Ink.Flat("-24,-12! 24,-12! 24,-1 0,3 -24,-1", SKColors.White);
            }
        });
        Ink.Stroke(mouth, 2.6f, Skin.Line);
    }
}
