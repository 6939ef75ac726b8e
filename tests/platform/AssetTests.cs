using System.Buffers.Binary;
using System.IO.Compression;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class AssetTests
{
    [Fact]
    public void Downloaded_files_take_precedence_and_new_ones_are_read_again()
    {
        using var test = new TestGame();
        Put(test.Game.Folders.BuiltIn, "Other/Note", "main.txt", "built in");
        Assert.Equal("built in", test.Game.Assets.Text("Other/Note"));
        Put(test.Game.Folders.Saved, "Other/Note", "main.txt", "downloaded");
        Assert.Equal("downloaded", test.Game.Assets.Text("Other/Note"));
        Assert.Equal("built in", test.Game.Assets.BuiltIn.Text("Other/Note"));
        Put(test.Game.Folders.Saved, "Other/Note", "main.txt", "newer");
        File.SetLastWriteTimeUtc(test.Game.Folders.Saved.PathOf("Other/Note.kzb")!, DateTime.UtcNow.AddMinutes(1));
        Assert.Equal("newer", test.Game.Assets.Text("Other/Note"));
        Assert.Null(test.Game.Assets.Text("Other/../../secret"));
    }

    [Theory]
    [InlineData("Broken", "no bundle")]
    [InlineData("Odd", "no PNG")]
    public void A_broken_file_costs_itself_and_a_line_that_names_it(string path, string reason)
    {
        using var test = new TestGame();
        test.Write("Broken.kzb", "no bundle at all");
        Put(test.Game.Folders.BuiltIn, "Odd", "main.png", reason);

        Assert.Null(test.Game.Assets.Texture(path));
        Assert.Null(test.Game.Assets.Texture(path));
        Assert.Single(test.Game.Log.Lines, line => line.Contains($"{path}.kzb"));
    }

    [Theory]
    [InlineData(0, 65536, 65537)]
    [InlineData(0, 20000, 20000)]
    [InlineData(0, -1, 8)]
    [InlineData(129 << 20, 8, 8)]
    public void A_file_that_unpacks_to_a_huge_size_is_refused(int size, int width, int height)
    {
        using var test = new TestGame();
        (string, byte[])[] bomb = [("main.png", [.. PictureOf(width, height), .. new byte[size]])];
        Put(test.Game.Folders.BuiltIn, "Other/Bomb", ("main.png", PictureOf(8, 8)));
        Put(test.Game.Folders.Saved, "Other/Bomb", bomb);

        // What came with the program takes its place.
        Assert.Equal(8, test.Game.Assets.Texture("Other/Bomb")?.PixelWidth);
        Assert.False(test.Game.Folders.Saved.Has("Other/Bomb.kzb"));

        Put(test.Game.Folders.BuiltIn, "Other/Bomb2", bomb);
        Assert.Null(test.Game.Assets.Texture("Other/Bomb2"));
        Assert.True(test.Game.Folders.BuiltIn.Has("Other/Bomb2.kzb"));
    }

    /// <summary>A sheet is a large texture, and would be loaded once more with each screen.</summary>
    [Fact]
    public void A_sheet_is_not_read_again_while_one_of_its_pictures_is_shown()
    {
        using var test = new TestGame();
        Put(test.Game.Folders.BuiltIn, "Kit", ("sprites.png", PictureOf(8, 8)),
            ("sprites.json", """{"scale":1,"sprites":{"panel":{"x":0,"y":0,"w":8,"h":8}}}"""u8.ToArray()));
        Picture shown = test.Game.Assets.Picture("Kit/panel")!;
        test.Game.Assets.ReleaseUnused(all: true);
        GC.Collect();
        Assert.Same(shown.Texture, test.Game.Assets.Picture("Kit/panel")!.Texture);
    }

    /// <summary>Each new screen releases textures that nobody uses, although the last screen is often the next one.</summary>
    [Fact]
    public void Textures_that_were_shown_lately_arent_read_again()
    {
        using var test = new TestGame();
        Put(test.Game.Folders.BuiltIn, "Home", ("main.png", PictureOf(8, 8)));
        int read = 0;
        test.Game.Assets.TextureRead = _ => read++;
        for (int screen = 0; screen < 9; screen++)
        {
            test.Game.Assets.Texture("Home");
            test.Game.Assets.ReleaseUnused();
            GC.Collect();
        }
        Assert.Equal(1, read);
        test.Game.Assets.ReleaseUnused(all: true);
        GC.Collect();
        test.Game.Assets.Texture("Home");
        Assert.Equal(2, read);
    }

    /// <summary>
    /// Clouds drift, so the visible pieces change. A place is much wider than the screen, and the rest of it stays packed.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(50)]
    [InlineData(300)]
    public void Only_visible_pieces_of_a_place_are_unpacked(int seconds)
    {
        using var test = new TestGame();
        Put(test.Game.Folders.BuiltIn, "Place/Sea", ("sky-0.png", PictureOf(1080, 9)), ("sky-1.png", PictureOf(1080, 8)),
            ("sky-2.png", PictureOf(1080, 7)), ("place.json", """
                {"height":1920,"layers":[{"name":"sky","wrap":2160,"drift":10,"pieces":[{"x":0,"y":0,"width":1080,"height":900},
                {"x":1080,"y":0,"width":1080,"height":900},{"x":0,"y":-480,"width":1080,"height":480}]}]}
                """u8.ToArray()));
        var read = new HashSet<Texture>();
        test.Game.Assets.TextureRead = texture => read.Add(texture);
        test.Step(seconds: seconds);
        new Node("Camera", test.Root).Add<Camera>();
        test.Root.Add(new PlaceView { Place = test.Game.Assets.Place("Place/Sea") });
        Assert.Equal(read, test.Game.Stage.Draw().Quads.ToArray()
            .Where(static quad => quad.B.X > 1).Select(static quad => quad.Texture!).ToHashSet());
    }

    [Fact]
    public void Somebodys_picture_blinks_and_speaks_where_eyes_and_mouth_are()
    {
        using var test = new TestGame();
        Put(test.Game.Folders.BuiltIn, "CharFull/Ann", ("main.png", PictureOf(100, 200)), ("blink.png", PictureOf(20, 10)),
            ("speak.png", PictureOf(10, 10)), ("portrait.json", """{"blink":[0.4,0.1,0.6,0.15],"speak":[0.5,0.2,0.6,0.25]}"""u8.ToArray()));
        Texture ann = test.Game.Assets.Texture("CharFull/Ann")!;
        new Node("Camera", test.Root).Add<Camera>();
        var quad = new TextureQuad { Texture = ann, Size = new(100, 200) };
        new Node("Ann", test.Root).Add(quad);

        Assert.Equal([ann.Portrait!.Blink!.Texture], Seen());
        quad.Speaks = true;
        Assert.Equal([ann.Portrait.Blink.Texture, ann.Portrait.Speak!.Texture], Seen());
        quad.Color = quad.Color with { A = 0.5f };
        Assert.Empty(Seen());

        IEnumerable<Texture> Seen()
        {
            var seen = new HashSet<Texture>();
            for (int i = 0; i < 200; i++)
            {
                test.Step(seconds: 0.05f);
                Quad[] drawn = test.Game.Stage.Draw().Quads.ToArray();
                foreach (Quad over in drawn.Skip(1))
                {
                    float wide = drawn[0].B.X - drawn[0].A.X;
                    Assert.Equal(over.Texture == ann.Portrait.Blink.Texture ? 0.4f : 0.5f, (over.A.X - drawn[0].A.X) / wide, 0.01f);
                    seen.Add(over.Texture!);
                }
            }
            return seen.OrderByDescending(static texture => texture.PixelWidth);
        }
    }

    /// <summary>The header of a PNG file, with the size.</summary>
    private static byte[] PictureOf(int width, int height)
    {
        byte[] png = [0x89, .. "PNG"u8, .. new byte[20]];
        BinaryPrimitives.WriteInt32BigEndian(png.AsSpan(16), width);
        BinaryPrimitives.WriteInt32BigEndian(png.AsSpan(20), height);
        return png;
    }

    private static void Put(Folder folder, string path, string name, string text) =>
        Put(folder, path, (name, System.Text.Encoding.UTF8.GetBytes(text)));

    private static void Put(Folder folder, string path, params (string Name, byte[] Bytes)[] files)
    {
        using var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
        {
            zip.CreateEntry(Bundle.FormatMark);
            foreach ((string name, byte[] content) in files)
            {
                using Stream entry = zip.CreateEntry(name).Open();
                entry.Write(content);
            }
        }
        folder.Write(path + Bundle.Extension, bytes.ToArray());
    }
}
