using System.Numerics;
using Lanterns.Desktop.Drawing;
using Lanterns.Platform;

namespace Lanterns.Tests.Desktop;

public class BatchMakerTests
{
    /// <summary>Batches of unchanged quads are reused, and quads are reordered where they don't overlap.</summary>
    [Fact]
    public void Each_point_shows_the_topmost_of_the_list_whatever_moves()
    {
        string folder = Directory.CreateTempSubdirectory("lanterns").FullName;
        using var game = new Game(new(Folders.Below(folder)));
        new Node("Camera", game.World.Root).Add<Camera>();
        var chance = new RandomSource(3);
        Texture?[] textures = [null, new("one", 8, 8), new("two", 8, 8)];
        TextureQuad[] all = [.. Enumerable.Range(0, 600).Select(i =>
        {
            var quad = new TextureQuad
            {
                Texture = textures[chance.Whole(0, 3)],
                Size = new(chance.Whole(20, 200), chance.Whole(20, 200)),
                Color = new(i / 256 / 255f, i % 256 / 255f, 1),
            };
            new Node("", game.World.Root) { Position = Somewhere() }.Add(quad);
            return quad;
        })];
        var maker = new BatchMaker();
        int kept = 0;
        for (int frame = 0; frame < 200; frame++)
        {
            // Mostly one quad moves; now and then another appears, disappears or moves too.
            all[frame / 50 * 150].Node.Position = frame % 5 == 0 ? all[0].Node.Position : Somewhere();
            TextureQuad other = all[chance.Whole(0, all.Length)];
            (other.Enabled, other.Node.X) = frame % 7 == 0 ? (!other.Enabled, other.Node.X + 3) : (other.Enabled, other.Node.X);
            game.Step(0.02f);
            DrawList list = game.Stage.Draw();
            maker.Make(list);
            kept += list.StillParts.Count;
            for (int i = 0; i < 20; i++)
            {
                var pixel = new Vector2(chance.Whole(0, game.Screen.Width), chance.Whole(0, game.Screen.Height));
                Assert.Equal(Topmost(list, pixel), Topmost(maker, pixel));
            }
        }
        Assert.True(kept > 150);
        Directory.Delete(folder, recursive: true);

        Vector3 Somewhere() => new(chance.Whole(-500, 500), chance.Whole(-700, 700), 0);
    }

    private static (Texture?, uint) Topmost(DrawList list, Vector2 pixel)
    {
        (Texture?, uint) found = default;
        foreach (ref readonly Quad quad in list.Quads)
        {
            found = IsIn(pixel, quad.A, quad.C) ? (quad.Texture, quad.Top) : found;
        }
        return found;
    }

    private static (Texture?, uint) Topmost(BatchMaker maker, Vector2 pixel)
    {
        (Texture?, uint) found = default;
        foreach (ref readonly Batch batch in maker.Batches)
        {
            for (int i = batch.First * 4; i < (batch.First + batch.Count) * 4; i += 4)
            {
                found = IsIn(pixel, maker.Vertices[i].Place, maker.Vertices[i + 2].Place)
                    ? (batch.Texture, maker.Vertices[i].Color)
                    : found;
            }
        }
        return found;
    }

    private static bool IsIn(Vector2 pixel, Vector2 from, Vector2 to) =>
        pixel.X >= from.X && pixel.Y >= from.Y && pixel.X < to.X && pixel.Y < to.Y;
}
