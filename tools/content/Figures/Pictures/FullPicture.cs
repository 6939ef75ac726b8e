namespace Lanterns.Content.Figures;

/// <summary>The large picture of a person: alone, as the game shows it, or in a place of their element.</summary>
public sealed class FullPicture
{
    public const int Height = 1024;
    private const float GroundY = 972, TallestFigure = 880, WidestFigure = 744, LargestScale = 1.42f, Margin = 8;

    /// <summary>Parts that are ignored when the figure is sized and placed.</summary>
    private static readonly string[] Loose = ["wheel", "streamer", "far-wing", "near-wing", "tail", "wisps"];

    private readonly Look look;
    private readonly Grip grip;
    private readonly Pose pose;
    private readonly Skeleton body;
    private readonly bool mirrored;

    public FullPicture(Look look)
    {
        this.look = look;
        (grip, pose) = PicturePoses.For(look);
        body = new(look, pose, Build.Picture);
        mirrored = look.Dice.Chance("turn", .36f);
    }

    /// <summary>The person alone. The picture is wide enough for wings and weapons, so that nothing is cut off.</summary>
    public SKImage Alone(Mood mood = Mood.Own)
    {
        SKRect own = Room(part => !Loose.Contains(part.Name)), all = Room(_ => true), seen = Room(_ => true, Extent.Seen);
        float scale = Math.Min(Scale(own), (GroundY - Margin) / -all.Top), middle = own.MidX * .55f;
        int half = (int)Math.Max(Scene.Width / 2, Math.Max(middle - seen.Left, seen.Right - middle) * scale + Margin);
        return Canvases.Draw(half * 2, Height, canvas => Paint(new Ink(canvas) { Rim = Rim }, half - middle * scale, scale, mood));
    }

    /// <summary>The person in a place of their element, 768 x 1024.</summary>
    /// <param name="behind">paints something between the place and the person</param>
    /// <param name="hasPlace">false leaves out the place</param>
    /// <param name="arrange">gets the action that paints the person, to move, scale or turn it</param>
    public void PaintInPlace(SKCanvas canvas, Action? behind = null, bool hasPlace = true, Action<Action>? arrange = null)
    {
        SKRect room = Room(part => !Loose.Contains(part.Name));
        float scale = Scale(room), left = room.Left * scale, right = room.Right * scale;
        float x = Scene.Width / 2 - room.MidX * .55f * scale;
        x = Math.Clamp(x, Margin - left, Math.Max(Margin - left, Scene.Width - Margin - right));

        var plain = new Ink(canvas);
        arrange ??= static paint => paint();
        if (!hasPlace)
        {
            arrange(() => Paint(new Ink(canvas) { Rim = Rim }, x, scale));
            return;
        }
        new Backdrop(plain, look).Paint();
        behind?.Invoke();
        if (look.Record.Rarity >= 4)
        {
            plain.Glow(x, GroundY - 420 * scale, 460 * scale, look.Element.Light.Mix(SKColors.White, .6f), .55f);
        }
        arrange(() => Paint(new Ink(canvas) { Rim = Rim }, x, scale));
        new Foreground(plain, look).Paint(roomAtLeft: x + left > Scene.Width - x - right);
    }

    private SKColor? Rim => look.Record.Rarity >= 5 ? look.Element.Light.Mix(SKColors.White, .5f) : null;

    private static float Scale(SKRect room) =>
        Math.Min(LargestScale, Math.Min(TallestFigure / -room.Top, WidestFigure / room.Width));

    private void Paint(Ink ink, float x, float scale, Mood mood = Mood.Own) =>
        ink.At(x, GroundY, 0, mirrored ? -scale : scale, scale, () => Paint(ink, _ => true, mood));

    private void Paint(Ink ink, Func<Part, bool> wanted, Mood mood = Mood.Own) => ink.At(0, 0, 0, look.Size, look.Size, () =>
    {
        Puppet puppet = new Person(new(ink, look, body), grip, inPieces: false).Puppet;
        puppet.Paint(ink, Wind.Blowing(pose.Sway, new(mood)), puppet.Parts.Where(wanted));
    });

    /// <summary>The room these parts take, mirrored if the picture is.</summary>
    private SKRect Room(Func<Part, bool> wanted, byte limit = Extent.Solid)
    {
        SKRect box = Extent.Of(ink => Paint(ink, wanted), limit);
        return mirrored ? new(-box.Right, box.Top, -box.Left, box.Bottom) : box;
    }
}
