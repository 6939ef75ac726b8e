using System.Numerics;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class DrawingTests
{
    /// <summary>
    /// Only a picture of it stays for a moment. While a whole scene fades, touches are off: the player can't see the new one yet.
    /// </summary>
    [Fact]
    public void A_closed_window_fades_but_is_gone_at_once()
    {
        using var test = new TestGame();
        test.Game.Stage.Darkroom = new Dark();
        new Node("Camera", test.Root).Add<Camera>();
        var window = new Node("Window", test.Root);
        window.Add(new TextureQuad { Size = new(100) });
        test.Game.Stage.ShrinkOut(window);
        window.Destroy();
        Assert.Null(test.Game.World.Find("Window"));
        Assert.Equal([1, 0.8, 0.6, 0.3, 0.1, 0], Shown(6));

        new Node("Picture", test.Root).Add<TextureQuad>();
        test.Game.World.LoadScene("Next");
        test.Step();
        Assert.True(!test.Game.Input.IsOpen && Shown(1)[0] > 0.5);
        Shown(8);
        Assert.True(test.Game.Input.IsOpen && Shown(1)[0] == 0);

        double[] Shown(int frames) => [.. Enumerable.Range(0, frames).Select(_ =>
        {
            DrawList list = test.Game.Stage.Draw();
            test.Step(seconds: 1 / 30f);
            return Math.Round(list.Count == 0 ? 0 : (list[0].Top >> 24) / 255.0, 1);
        })];
    }

    /// <summary>Drawing them at once would freeze the game until they are loaded.</summary>
    [Fact]
    public void A_new_scene_is_hidden_until_its_pictures_are_there()
    {
        using var test = new TestGame();
        test.Game.Stage.Darkroom = new Dark();
        new Node("Camera", test.Game.World.Root).Add<Camera>();
        test.Root.Add(new TextureQuad { Size = new(100) });
        bool areComing = true;
        test.Game.Assets.ArePicturesComing = () => areComing;
        test.Game.World.LoadScene("Next");
        test.Step();
        test.Game.World.SceneRoot.Add(new TextureQuad { Size = new(900) });
        Assert.Equal([100], Seen());
        areComing = false;
        Assert.Equal([900, 100], Seen());

        float[] Seen()
        {
            test.Step();
            return [.. test.Game.Stage.Draw().Quads.ToArray().Select(static quad => quad.B.X - quad.A.X)];
        }
    }

    /// <summary>A page next to the visible one, with its own mask.</summary>
    [Fact]
    public void A_mask_inside_another_shows_only_what_both_allow()
    {
        using var test = new TestGame();
        new Node("Camera", test.Root).Add<Camera>();
        var frame = new Node("Frame", test.Root);
        frame.Add(new Mask { Box = new(-100, -100, 100, 100) });
        var page = new Node("Page", frame);
        page.Add(new Mask { Box = new(-80, -80, 180, 80) });
        new Node("Picture", page).Add(new TextureQuad { Size = new(900) });
        Assert.Equal(new(180, 160), Seen());
        page.X = 300;
        Assert.Equal(new(0, 160), Seen());

        Vector2 Seen()
        {
            DrawList list = test.Game.Stage.Draw();
            Vector4 clip = list.Clips[list[0].Clip];
            return new Vector2(clip.Z - clip.X, clip.W - clip.Y);
        }
    }

    /// <summary>
    /// The list of visible parts is updated from frame to frame; this compares it with a search of the whole tree.
    /// </summary>
    [Fact]
    public void Whatever_happens_to_the_tree_it_is_drawn_from_far_to_near_and_then_in_its_own_order()
    {
        using var test = new TestGame();
        var chance = new RandomSource(7);
        new Node("Camera", test.Root).Add<Camera>();
        new Node("Second", test.Root).Add(new Camera { Layers = 2, Order = -1 });
        var all = new List<Node>();
        for (int i = 0; i < 4000; i++)
        {
            Node one = all.Count > 0 ? all[chance.Whole(0, all.Count)] : test.Root;
            switch (chance.Whole(0, all.Count > 300 ? 8 : 4))
            {
                case < 4:
                    var made = new Node("", chance.Whole(0, 3) == 0 ? one : test.Root) { Z = chance.Whole(0, 4) };
                    made.Add(new TextureQuad { Size = new(i + 1) });
                    all.Add(made);
                    break;
                case 4:
                    one.Destroy();
                    all.RemoveAll(static node => node.IsDestroyed);
                    break;
                case 5:
                    one.Active = !one.Active;
                    break;
                case 6:
                    one.SetIndex(chance.Whole(0, 20));
                    one.Z = chance.Whole(0, 4);
                    break;
                case 7 when chance.Whole(0, 2) == 0:
                    one.Layer = chance.Whole(0, 2);
                    break;
                default:
                    Node other = all[chance.Whole(0, all.Count)];
                    if (!Above(other).Contains(one))
                    {
                        one.SetParent(other);
                    }
                    break;
            }
            if (i % 10 == 0)
            {
                test.Step();
                Assert.Equal([.. Seen(1), .. Seen(0)], test.Game.Stage.Draw().Quads.ToArray().Select(static quad => Width(quad)));
            }
        }

        IEnumerable<float> Seen(int layer) => test.Root.GetAll<TextureQuad>()
            .Where(quad => quad.Node.IsActiveInTree && quad.Node.Layer == layer)
            .OrderByDescending(static quad => quad.Node.WorldPosition.Z).Select(static quad => quad.Size.X);

        static float Width(in Quad quad) => MathF.Round(quad.B.X - quad.A.X);

        static IEnumerable<Node> Above(Node node)
        {
            for (Node? one = node; one != null; one = one.Parent)
            {
                yield return one;
            }
        }
    }

    /// <summary>Unchanged parts are reused from the last frame.</summary>
    [Fact]
    public void Whatever_changes_is_seen_in_the_next_frame_and_looks_as_if_all_were_painted_anew()
    {
        using var test = new TestGame(fonts: new Squares());
        Camera camera = new Node("Camera", test.Root).Add<Camera>();
        var list = new Node("List", test.Root);
        Mask mask = new() { Box = new(-300, -300, 300, 300) };
        list.Add(mask);
        var row = new Node("Row", list);
        Sprite sprite = new Node("Sprite", row).Add<Sprite>(), label = new Node("Label", test.Root).Add<Sprite>();
        sprite.Picture = new(new Texture("One", 90, 90)) { Border = new(20) };
        Text text = new Node("Text", row) { Y = 60 }.Add<Text>(), other = new Node("Other", test.Root).Add<Text>();
        text.Words = "Lantern";
        TextureQuad quad = new Node("Quad", test.Root) { Z = 1 }.Add<TextureQuad>();
        quad.Size = new(50);
        test.Game.Texts.Source = static (id, language) => language + id;
        Action[] changes =
        [
            () => list.X += 7, () => row.Angles = new(0, 0, 20), () => row.Angles = default, () => row.Scale = new(2),
            () => sprite.Color = Color.Black, () => sprite.Color = Color.Clear, () => sprite.Color = Color.White,
            () => sprite.Size = new(200, 100), () => sprite.Pivot = default, () => sprite.Window = new(0, 0, 0.5f, 1),
            () => sprite.Glows = true, () => sprite.Picture = new(new Texture("Two", 30, 30)),
            () => text.Words = "Lamp", () => text.Write($"{12}"), () => text.Size = 50, () => text.Outline = 3,
            () => text.OutlineColor = Color.White, () => text.Shown = 1, () => text.Align = Align.Left, () => text.Id = 5,
            () => test.Game.Texts.Language = "jp", () => other.Id = 7,
            () => label.Picture = new("Yes", null) { Label = new Label("Yes", new Dictionary<string, string> { ["jp"] = "はい" }) },
            () => quad.Size = new(70), () => quad.Offset = new(0.5f), () => quad.LowerColor = Color.Black, () => quad.Texture = new("Three", 9, 9),
            () => mask.Box = new(-30, -30, 30, 30), () => mask.SoftEnds = 20, () => mask.Node.X = 20,
            () => quad.Node.Z = -1, () => quad.Node.SetParent(row), () => text.Node.SetIndex(0), () => sprite.Enabled = false,
            () => sprite.Enabled = true, () => row.Active = false, () => row.Active = true, () => row.Layer = 3, () => camera.Layers = 9,
            () => camera.Zoom = 2, () => camera.Node.X = 30, () => camera.Viewport = new(0, 0, 0.5f, 1), () => camera.Enabled = false,
            () => camera.Enabled = true, () => test.Game.Screen.Resize(540, 960),
        ];
        var last = Seen();
        for (int i = 0; i < changes.Length; i++)
        {
            changes[i]();
            var now = Seen();
            Assert.False(last.SequenceEqual(now), $"Nobody sees change {i}.");
            // Text adapts to a new size one frame later.
            Seen();
            last = Seen();
            test.Game.Texts.Changed();
            Assert.True(last.SequenceEqual(Seen()), $"After change {i} something old is seen.");
        }

        (Quad, Vector4)[] Seen()
        {
            test.Step();
            DrawList list = test.Game.Stage.Draw();
            return [.. list.Quads.ToArray().Select(quad => (quad, list.Clips[quad.Clip]))];
        }
    }

    [Theory]
    [InlineData(540, 960, 2)]
    [InlineData(720, 960, 2)]
    [InlineData(1920, 1080, 4)]
    [InlineData(900, 2000, 6)]
    [InlineData(3440, 1440, 5)]
    public void A_place_fills_any_window_without_a_gap_and_shows_no_piece_that_lies_outside(int width, int height, int most)
    {
        using var test = new TestGame();
        test.Game.Screen.Resize(width, height);
        new Node("Camera", test.Root).Add<Camera>();
        PlacePiece[] pieces = [.. from row in new[] { (0, 1920), (-320, 320), (1920, 320) }
                                  from screen in new[] { 0, 1, 2 }
                                  select new PlacePiece(screen * 1080, row.Item1, 1080, row.Item2)];
        var sky = new PlaceLayer("sky", pieces, 3240, Drift: 90);
        new Node("Sky", test.Root).Add(new PlaceView
        {
            Place = new(new(1920, [sky]), [[.. pieces.Select(piece => new Texture("", (int)piece.Width, (int)piece.Height))]]),
        });
        for (int i = 0; i < 50; i++)
        {
            test.Step();
            Quad[] seen = test.Game.Stage.Draw().Quads.ToArray();
            Assert.InRange(seen.Length, 1, most);
            Assert.Equal(width * (float)height, seen.Sum(quad =>
                (Math.Min(quad.C.X, width) - Math.Max(quad.A.X, 0)) * (Math.Min(quad.C.Y, height) - Math.Max(quad.A.Y, 0))), width * 2f);
        }
    }

    private sealed class Squares : IFonts
    {
        private readonly Texture letters = new("Letters", 9, 9);

        public Glyph Letter(int codePoint, float pixels, LetterStyle style) =>
            new(letters, new(codePoint, 0, 0, 0), new(style.Outline), new(pixels), pixels);
    }

    private sealed class Dark : IDarkroom
    {
        public byte[] Develop(DrawList list, int width, int height) => [];
    }
}
