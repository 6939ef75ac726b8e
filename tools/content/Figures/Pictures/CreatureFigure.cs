/*
 * Makes the pictures of a creature by measuring it first and then fitting it to the space
 * available. Room paints it small to find its solid outline, Full and Fit derive scale and
 * position from that, and Paint builds the creature anew for the target canvas. Measuring and
 * painting leave out the same parts, so the measured box matches the picture.
 */
namespace Lanterns.Content.Figures;

/// <summary>
/// Pictures of a creature. They show the whole body where a person's show the face, because creatures are recognised by their
/// shape.
/// </summary>
public sealed class CreatureFigure(Species species) : Figure
{
    private const float GroundY = 972, TallestFigure = 800, WidestFigure = 880, Margin = 16;
    private const float SmallInBattle = .6f, BossInBattle = .53f;
    private static readonly string[] Hidden = [Creature.Shadow, "aura"];

    public override Element Element => species.Element;

    public override int Rarity => species.IsBoss ? 5 : 2;

    public override Motif Motif => Element.Sign();

    /// <summary>
    /// The seed is computed from the letters because string hash codes differ between runs of .NET.
    /// For \"AB\" it is (7 * 31 + 65) * 31 + 66 = 8808.
    /// </summary>
    public override Dice Dice { get; } = new(species.Name.Aggregate(7, (seed, letter) => seed * 31 + letter));

    public override float Pen => Species.Pen;

    public override float SizeInBattle => species.IsBoss ? BossInBattle : SmallInBattle;

    public override bool IsEnemy => true;

    public override SKImage Full(Mood mood)
    {
        SKRect room = Room();
        // The creature stands on 0, so -Top is its height. The tighter of the two limits decides.
        // Room measures the figure in its own mood, so each mood gets the same size and place.
        float scale = Math.Min(TallestFigure / -room.Top, WidestFigure / room.Width);
        // The division by 2 works on whole numbers and makes the width even: 633 becomes 632.
        int width = (int)(room.Width * scale + 2 * Margin) / 2 * 2;
        return Canvases.Draw(width, FullPicture.Height, canvas =>
            Paint(canvas, width / 2f - room.MidX * scale, GroundY, scale, mood));
    }

    public override void PaintIcon(SKCanvas canvas) => Fit(canvas, new(14, 22, 178, 170), 1.12f, Mood.Own);

    public override void PaintRushing(SKCanvas canvas) => Fit(canvas, new(-190, -70, 190, 160), 1.25f, Mood.Fierce);

    public override IActor Actor(Ink ink) => species.Create(ink);

    private void Fit(SKCanvas canvas, SKRect box, float larger, Mood mood)
    {
        SKRect room = Room();
        // A factor above 1 lets the creature overlap the box on purpose: with 1.12 the tighter
        // direction is exceeded by 12%.
        float scale = larger * Math.Min(box.Width / room.Width, box.Height / room.Height);
        Paint(canvas, box.MidX - room.MidX * scale, box.MidY - room.MidY * scale, scale, mood);
    }

    private void Paint(SKCanvas canvas, float x, float y, float scale, Mood mood)
    {
        var ink = new Ink(canvas, Species.Pen);
        ink.At(x, y, 0, scale, scale, () => Paint(ink, mood));
    }

    private void Paint(Ink ink, Mood mood)
    {
        Puppet puppet = species.Create(ink).Puppet;
        // The hidden parts are only skipped in painting; the puppet still knows them.
        puppet.Paint(ink, new(mood), puppet.Parts.Where(part => !Hidden.Contains(part.Name)));
    }

    private SKRect Room() => Extent.Of(ink => Paint(ink, Mood.Own));
}
