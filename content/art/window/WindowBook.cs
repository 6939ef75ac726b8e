using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Window;

/// <summary>The program's icon, in the window's frame and the task bar. It is usually very small.</summary>
public sealed class WindowBook : Cookbook
{
    private const float Pixels = 128;

    public override IReadOnlyList<string> Sources =>
        ["tools/content/Painting", "content/art/window", "content/art/icons/Lantern.cs", "content/art/kit/Palette.cs"];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        [new("Kit/WindowIcon", "", new FlatPicture("Kit/WindowIcon", 100, 100, Draw, Pixels / 100).Bake) { Ships = true }];

    private static void Draw(Painter p)
    {
        using (p.Inside(new Box(1, 1, 98, 98).Rounded(24)))
        {
            p.Wash(new(0, 0, 100, 100), DeepNight, Rgb(0x4A3A8C), Rgb(0xC4688C));
            p.Glow(50, 54, 62, LampLight, .9f);
            p.Fill(Shapes.Circle(16, 20, 2.6f), Cream);
            p.Fill(Shapes.Circle(84, 30, 2), Cream);
        }
        using (p.At(3, 2, .94f))
        {
            Lantern.Draw(p, Coral, 5);
        }
    }
}
