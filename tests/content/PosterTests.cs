using Lanterns.Content;
using Lanterns.Content.Figures;
using Lanterns.Posters;

namespace Lanterns.Tests.Content;

public sealed class PosterTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanterns");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void A_card_tells_what_the_tables_know_in_both_languages()
    {
        var poster = new Poster(Data("[95000, 7, 8]"), isBanner: false);
        poster.Show("5");

        Assert.Equal(("Mon_0012_n.png", 120, "瑪琳", "七 / 八"),
            (poster.Card.Picture, poster.Card.Shown!.Broken[0], poster.Card.Shown.Name, poster.Card.Shown.Abilities));
        Assert.Equal("data_no0005.png", Path.GetFileName(poster.Save(folder.FullName)));
        poster.ToggleLanguage();
        Assert.Equal(("Marin", "Wolf"), (poster.Card.Shown.Name, poster.Card.Shown.Type));
        Assert.Equal("data_no0005_en.png", Path.GetFileName(poster.Save(folder.FullName)));
        Assert.Equal(2, folder.GetFiles().Length);
    }

    [Theory]
    [InlineData("six")]
    [InlineData("6")]
    [InlineData("-5")]
    [InlineData("7")]
    public void Who_isnt_there_leaves_the_card_as_it_was(string id)
    {
        var poster = new Poster(Data("[7, 95000, 8]"), isBanner: false);
        poster.Show("5");
        Assert.Throws<PosterException>((Action)(() => poster.Show(id)));
        Assert.Equal((5, "七"), (poster.Card.tid, poster.Card.Shown!.Abilities));
    }

    [Fact]
    public void What_cant_be_written_leaves_no_half_file()
    {
        folder.CreateSubdirectory("data_no0005.png");
        var poster = new Poster(Data("[7]"), isBanner: false);
        poster.Show("5");
        Assert.Throws<PosterException>((Action)(() => poster.Save(folder.FullName)));
        Assert.Empty(folder.GetFiles());
    }

    /// <summary>Each refresh of the banner switches to the other fruit, even after a mere change of language.</summary>
    [Fact]
    public void A_banner_takes_element_and_type_from_the_card()
    {
        var poster = new Poster(Data("[7]"), isBanner: true);
        poster.Show("5");
        Assert.Equal(("水", "狂狼", "回復果實"), (poster.Banner.ele, poster.Banner.t, poster.Banner.f));
        poster.ToggleLanguage();
        Assert.Equal(("Water", "Wolf", "Starfruit"), (poster.Banner.ele, poster.Banner.t, poster.Banner.f));
        Assert.Equal("banner_en.png", Path.GetFileName(poster.Save(folder.FullName)));
    }

    private static MasterData Data(string abilities)
    {
        FigureRow somebody = FigureRow.Read(new Larder(DataTests.Root())).First(static row => row.Id == 12);
        return new(
            new Dictionary<string, string>
            {
                ["KZ_CharacterDefine"] = $$"""
                    {"character":[{"id":5,"fullPicAlias":12,"element":"water","type":2,"race":1,"rare":3,"skill":1,"leaderSkill":2,"ability":{{abilities}}},
                     {"id":7}]}
                    """,
                ["KZ_SyncRateDefine"] = """{"sync":[{"charID":5,"maxAddHp":80,"breakHp":30,"breakLimit":4},{"charID":7}]}""",
                ["KZ_AllCharLevel"] = """{"5":[{"level":1,"hp":10},{"level":2,"hp":20}],"7":[{"level":1}]}""",
                ["KZ_StringTableTC"] = """{"people":{"600005":"瑪琳","1400001":"人類","1700007":"七","1700008":"八"}}""",
                ["KZ_StringTableEN"] = """{"people":{"600005":"Marin","1400001":"Human","1700007":"Seven","1700008":"Eight"}}""",
            },
            new Dictionary<int, Figure> { [12] = somebody.Draw() });
    }
}
