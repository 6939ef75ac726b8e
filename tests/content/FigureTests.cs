using Lanterns.Content;
using Lanterns.Content.Figures;
using Lanterns.Platform;

namespace Lanterns.Tests.Content;

public sealed class FigureTests : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("figures").FullName;

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Fact]
    public void A_new_row_has_all_its_pictures_and_a_borrowed_one_none()
    {
        string[] paths = [.. Recipes(
            """{"id": 7}, {"id": 8, "fullPicAlias": 7, "iconAlias": 99}, {"id": 501, "creature": "dew-jelly"}""")
            .Select(recipe => recipe.Path)];

        string[] Files(int id) =>
        [
            $"CharFull/Mon_{id:D4}_n", $"CharBox/Box_Mon_{id:D4}", $"CutInNew/Cut-in_Monster{id:D4}",
            $"BattleChar/BattleChar{id:D4}Prefab",
        ];
        Assert.Equal([.. Files(7), .. Files(8)[1..], .. Files(501)], paths);
    }

    [Fact]
    public void Equal_rows_give_equal_bytes()
    {
        const string rows = """{"id": 3, "element": "dark", "race": 4, "rare": 6}, {"id": 4, "creature": "star-whale"}""";
        Assert.All(Recipes(rows).Zip(Recipes(rows)), pair => Assert.Equal(Bake(pair.First), Bake(pair.Second)));
    }

    [Fact]
    public void Between_two_frames_parts_move_evenly()
    {
        var sheet = new FigureSheet(
            2, 100, "right", 10,
            [
                new("cape", 4, 6, [new(0, 0, 8, 8)]),
                new("face", 0, 0, [new(8, 0, 8, 8), new(16, 0, 8, 8)]),
                new("flash", 0, 0, [default]),
            ],
            [
                new("attack", .2f, true, [0, 1, 0], [0], .1f, .2f,
                [
                    [[10, 20, 30], [5], [0, 90, 180], [0], [1], [1], [1]],
                    [[0], [0], [0], [0], [1], [1], [1, .5f, 1]],
                    [[0], [0], [0], [0], [1], [1], [0]],
                ]),
            ]);
        FigureClip clip = FigureSheet.Read(sheet.Write()).Find("Attack1")!;
        var placed = new PlacedPart[3];

        Assert.Equal(2, sheet.Place(clip, .05f, placed));
        Assert.Equal((0, 15, 5, 45), Cape(placed[0]));
        Assert.Equal((1, 0, .75f), (placed[1].Part, placed[1].Picture, placed[1].Alpha));

        // One round later and half a frame on, the cape is in front and the face has its second mood.
        Assert.Equal(2, sheet.Place(clip, .2f + .1f, placed));
        Assert.Equal((1, 1), (placed[0].Part, placed[0].Picture));
        Assert.Equal((0, 20, 5, 90), Cape(placed[1]));

        Assert.Equal(0, Garbage(() => sheet.Place(clip, .05f, placed)));

        // The position of the cape's pivot, and its rotation.
        static (int Part, float X, float Y, float Turn) Cape(PlacedPart part)
        {
            var pivot = System.Numerics.Vector2.Transform(new(4, 6), part.ToFigure);
            float turn = MathF.Atan2(part.ToFigure.M12, part.ToFigure.M11) * 180 / MathF.PI;
            return (part.Part, MathF.Round(pivot.X, 3), MathF.Round(pivot.Y, 3), MathF.Round(turn, 2));
        }
    }

    private static long Garbage(Action act)
    {
        act();
        long before = GC.GetAllocatedBytesForCurrentThread();
        act();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    private IEnumerable<Recipe> Recipes(string rows)
    {
        Directory.CreateDirectory(Path.Combine(root, "content/data"));
        File.WriteAllText(Path.Combine(root, "content/data/KZ_CharacterDefine.json"), $$"""{"character": [{{rows}}]}""");
        return new FigureBook().Recipes(new(root));
    }

    private static byte[] Bake(Recipe recipe)
    {
        using var bytes = new MemoryStream();
        using (var writer = new BundleWriter(bytes))
        {
            recipe.Make(writer);
        }
        return bytes.ToArray();
    }
}
