/*
 * Adds the layers in front of a person, and paints nothing below rarity 4. Signs come first, then
 * the companion, the frame and finally a gloss over all of them, so changing the order changes
 * what covers what. The signs' places and the companion are drawn from the look's dice under named
 * keys.
 */
namespace Lanterns.Content.Figures;

/// <summary>What is in front of a rare person: blurred signs, a gold frame, a small companion.</summary>
public sealed class Foreground(Ink ink, Look look)
{
    private readonly int rarity = look.Record.Rarity;
    private readonly Dice dice = look.Dice;

    /// <param name="roomAtLeft">on which side the person leaves more room</param>
    public void Paint(bool roomAtLeft)
    {
        if (rarity >= 4)
        {
            NearSigns();
        }
        // Rarity 6 has a companion without asking the dice; at 5 it is a matter of chance.
        if (rarity == 6 || rarity == 5 && dice.Chance("pet", .5f))
        {
            Companion(roomAtLeft);
        }
        if (rarity >= 5)
        {
            GoldFrame();
            Gloss();
        }
    }

    /// <summary>Large blurred signs near the edges, which give the picture depth.</summary>
    private void NearSigns()
    {
        SKColor colour = look.Element.Light.Mix(SKColors.White, .35f).Fade(.8f);
        for (int i = 0; i < 4 + rarity; i++)
        {
            float size = dice.Between($"near size {i}", 14, rarity >= 5 ? 46 : 34);
            // Even signs go to the left edge and odd ones to the right, which leaves the middle
            // free for the person.
            float x = i % 2 == 0 ? dice.Between($"near x {i}", -10, 110) : dice.Between($"near x {i}", 660, 780);
            SKPath sign = (i % 3 == 0 ? Motif.Spark : look.Motif).Cut(
                size, x, dice.Between($"near y {i}", 80, 990), dice.Between($"near turn {i}", -40, 40));
            using SKPaint paint = Ink.Paint(colour);
            using SKMaskFilter? blur = size > 26 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size * .09f) : null;
            // Only signs larger than 26 are blurred, and more so the larger they are: 3.6 at size
            // 40. For smaller ones the filter is null and the edges stay sharp.
            paint.MaskFilter = blur;
            ink.Canvas.DrawPath(sign, paint);
        }
    }

    private void Companion(bool atLeft)
    {
        const float size = .52f;
        Species[] small = [.. Bestiary.All.Where(species => species.Element == look.Record.Element && !species.IsBoss)];
        // Each element of a person needs at least one species that isn't a boss, or there is
        // nothing to choose from here.
        Species species = small[dice.Roll("companion", small.Length)];
        var pet = new Ink(ink.Canvas, Species.Pen);
        // A negative width mirrors the creature when it stands at the left. No order is passed, so
        // its shadow and aura are painted too, unlike in CreatureFigure's pictures.
        pet.At(atLeft ? 116 : 652, 968, 0, atLeft ? -size : size, size, () => species.Create(pet).Puppet.Paint(pet, new()));
    }

    private void GoldFrame()
    {
        SKPath line = Shape.Box(14, 14, Scene.Width - 14, Scene.Height - 14, 26);
        ink.Stroke(line, 8, Materials.Gold.Line);
        // The narrower stroke leaves 1.5 of the dark line visible on either side.
        ink.Stroke(line, 5, Materials.Gold.Base);
        foreach (int side in new[] { 1, -1 })
        {
            foreach (int up in new[] { 1, -1 })
            {
                float x = side > 0 ? 14 : Scene.Width - 14, y = up > 0 ? 14 : Scene.Height - 14;
                // Corner is drawn for the top left; the signs of side and up mirror it into the
                // other three.
                ink.At(x, y, 0, side, up, Corner);
            }
        }
    }

    private void Corner()
    {
        ink.Band("2,120 14,70 54,46 60,76 40,74", Materials.Gold, 2, 7, 7, 5, 3);
        // The same band with x and y exchanged, so the two must be changed together to keep the
        // corner symmetrical.
        ink.Band("120,2 70,14 46,54 76,60 74,40", Materials.Gold, 2, 7, 7, 5, 3);
        if (rarity == 6)
        {
            ink.Solid("0,0! 60,4 30,30! 4,60", Materials.Gold);
            ink.Gem(22, 22, 13, look.Element);
        }
        else
        {
            ink.Sign(Motif.Spark, 20, 20, 22, Materials.Gold);
        }
    }

    private void Gloss()
    {
        using SKShader light = Gradient.Linear(Vector2.Zero, SKColors.White.Fade(.34f), new(430, 700), SKColors.White.Fade(0));
        // Soft light brightens what is already painted instead of covering it. The effect is
        // strongest at the top left and ends towards 430,700.
        using var paint = new SKPaint { Shader = light, BlendMode = SKBlendMode.SoftLight };
        ink.Canvas.DrawRect(0, 0, Scene.Width, Scene.Height, paint);
    }
}
