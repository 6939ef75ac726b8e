using System.Text.Json;
using Lanterns.Content;
using Lanterns.Content.Sound;
using SkiaSharp;

namespace Lanterns.Tests.Content;

public sealed class OvenTests : IDisposable
{
    private const string Tune = """
        key D
        beats 4
        tempo 240
        room 1
        form all
        part harp Harp level -5 from a3
        section all
        chords | D       | A       |
        harp   | 1 2 3 4 | 4 3 2 1 |
        """;

    private const string Lamp = """
        // Shines.
        string Light() => "http://lamp"; // of oil
        """;

    private readonly string root = Directory.CreateTempSubdirectory("oven").FullName;

    public OvenTests()
    {
        Write("art/scores/Tune.txt", Tune);
        Write("notes/en.txt", "lantern");
        Write("notes/jp.txt", "提灯");
        Write("art/signs/Lamp.cs", Lamp);
    }

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public void Baking_twice_gives_equal_bytes()
    {
        Assert.Empty(Bake("a").Failures);
        Bake("b");

        Assert.Equal(Baked("a"), Baked("b"));
        Assert.Contains("bundles/BGM/Tune.kzb", Baked("a").Keys);
        Assert.Equal(Baked("a")["bundles/Signs/Lamp.kzb"], Baked("a")["builtin/Signs/Lamp.kzb"]);
    }

    [Fact]
    public void Only_what_changed_is_baked_again_and_what_has_no_recipe_goes()
    {
        Bake("out");
        string before = Read("out/bundles/KZ_PatchENAndroidVer.txt"), other = Read("out/bundles/KZ_PatchJPAndroidVer.txt");
        Assert.Equal(0, Bake("out").Baked);

        Write("notes/en.txt", "lamp");
        Assert.Equal(0, Bake("out", "JP/").Baked);
        Assert.Equal(1, Bake("out").Baked);
        Assert.NotEqual(before, Read("out/bundles/KZ_PatchENAndroidVer.txt"));
        Assert.Equal(other, Read("out/bundles/KZ_PatchJPAndroidVer.txt"));

        File.Delete(Path.Combine(root, "content/notes/en.txt"));
        Bake("out");
        Assert.DoesNotContain("bundles/EN/UI/Note.kzb", Baked("out").Keys);
        Assert.DoesNotContain("EN/UI", Read("out/bundles/KZ_PatchENAndroid.json"));
    }

    [Theory]
    [InlineData("art/signs/Lamp.cs", "// Shines.", "/// <summary>Shines far.</summary>\n    // At night.", false)]
    [InlineData("art/signs/Lamp.cs", "of oil", "of paper", false)]
    [InlineData("art/signs/Lamp.cs", "//lamp", "//sun", true)]
    [InlineData("art/signs/Sheets/Wall.cs", "", "void Hang() { }", false)]
    public void Changed_code_is_baked_again_but_not_changed_comments(string file, string before, string after, bool bakes)
    {
        Bake("out");

        Write(file, before.Length == 0 ? after : Lamp.Replace(before, after));

        Assert.Equal(bakes, Bake("out").Baked > 0);
    }

    [Fact]
    public void The_patch_list_of_a_language_names_its_files_and_the_common_ones_by_their_digests()
    {
        Bake("out");

        var list = JsonSerializer.Deserialize<Dictionary<string, Dictionary<string, string>>>(
            Read("out/bundles/KZ_PatchJPAndroid.json"))!;

        Assert.Equal(["BGM", "JP/UI", "Signs"], list.Keys);
        byte[] note = File.ReadAllBytes(Path.Combine(root, "out/bundles/JP/UI/Note.kzb"));
        Assert.Equal(Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(note)), list["JP/UI"]["Note"]);
    }

    [Fact]
    public void A_broken_recipe_costs_its_own_file_and_is_named()
    {
        Bake("out");
        Write("art/scores/Tune.txt", Tune.Replace("4 3 2 1", "4 3 x9 1"));

        string failure = Assert.Single(Bake("out").Failures);

        Assert.StartsWith("BGM/Tune: Tune, harp, bar 2: x9", failure);
        Assert.DoesNotContain("bundles/BGM/Tune.kzb", Baked("out").Keys);
        Assert.Contains("bundles/JP/UI/Note.kzb", Baked("out").Keys);
    }

    [Fact]
    public void A_piece_of_music_changes_with_the_one_that_it_is_like()
    {
        Write("art/scores/Second.txt", "like Tune\nform all all");
        Assert.Empty(Bake("out").Failures);

        Write("art/scores/Tune.txt", Tune.Replace("4 3 2 1", "4 2 3 1"));

        Assert.Equal(2, Bake("out").Baked);
    }

    [Fact]
    public void A_slip_in_a_table_is_named_with_its_file_and_line()
    {
        Write("notes/gulls.json", "{\n\"gull\" 7\n}");

        Assert.StartsWith("NoteBook: notes/gulls.json, line 2: ", Assert.Single(Bake("out").Failures));
    }

    private Batch Bake(string output, string only = "") =>
        new Oven(new(root), Path.Combine(root, output)).Bake([new MusicBook(), new NoteBook()], only);

    private Dictionary<string, byte[]> Baked(string output) =>
        Directory.EnumerateFiles(Path.Combine(root, output), "*", SearchOption.AllDirectories)
            .Order().ToDictionary(file => Path.GetRelativePath(Path.Combine(root, output), file), File.ReadAllBytes);

    private string Read(string name) => File.ReadAllText(Path.Combine(root, name));

    private void Write(string name, string text)
    {
        string file = Path.Combine(root, "content", name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    /// <summary>A recipe that makes one text per language, and a sprite.</summary>
    private sealed class NoteBook : Cookbook
    {
        public override IReadOnlyList<string> Sources => ["content/art/signs"];

        public override IEnumerable<Recipe> Recipes(Larder larder) =>
        [
            .. larder.Files("notes", "*.txt").Select(file => new Recipe(
                $"{Path.GetFileNameWithoutExtension(file).ToUpperInvariant()}/UI/Note", larder.Text(file),
                bundle => bundle.Text(larder.Text(file)))),
            .. larder.Files("notes", "*.json").Select(file => new Recipe("Table", larder.Json(file).GetRawText(), static _ => { })),
            new("Signs/Lamp", "", bundle => bundle.Sprites([new("lamp", Lamp())])) { Ships = true },
        ];

        private static SKImage Lamp()
        {
            using SKSurface surface = SKSurface.Create(new SKImageInfo(20, 20));
            surface.Canvas.DrawCircle(10, 10, 8, new SKPaint { Color = SKColors.Orange, IsAntialias = true });
            return surface.Snapshot();
        }
    }
}
