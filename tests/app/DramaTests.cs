namespace Lanterns.Tests.App;

public class DramaTests
{
    [Fact]
    public void A_script_sets_the_stage_types_its_words_and_calls_back_once()
    {
        using var port = new Port();
        port.Data.playerData.playerName = "Bob";
        Node story = port.Game.Layouts.Make("UIPrefabs/Story", port.Game.World.SceneRoot)!;
        Node plate = story.FindDeep("NameSlot")!, cursor = story.FindDeep("TextCursor")!;
        Text words = story.Find<Text>("Story/Text")!;
        KZ_Drama drama = story.Find<KZ_Drama>("DramaMain")!;
        int ends = 0;

        drama.StartDramaByString("【Ann】Hello /Name!/p/clear[0]/pBye", () => ends++);
        port.Until(() => cursor.Active);
        Assert.Equal(("Ann", "Hello Bob!", true), (plate.Find<Text>("NameText")!.Words, words.Words, plate.Active));

        drama.StoryButtonDown();
        drama.StoryButtonUp();
        port.Until(() => words.Words == "Bye");
        Assert.False(plate.Active);
        port.Until(() => cursor.Active);
        Assert.Equal(0, ends);

        drama.StoryButtonDown();
        port.Until(() => ends > 0);
        drama.SkipButtonDown();
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_quick_reader_stays_neither_in_the_dark_nor_in_the_air()
    {
        using var port = new Port();
        Node story = port.Game.Layouts.Make("UIPrefabs/Story", port.Game.World.SceneRoot)!;
        var figure = new Node("TachiS1", story.Find("Story")!);
        figure.Add(new TextureQuad());
        story.Find<KZ_Drama>("DramaMain")!.StartDramaByString(
            "/fade[102030FF,2]/t[1]/wait[0.05]/p/fade[10203000,0.2]/t[1]/p/wait[3]Morning", null);
        port.Until(() => story.FindDeep("TextCursor")!.Active);
        Assert.Equal(0, story.Find<TextureQuad>("Story/Matt")!.Color.A);
        Assert.Equal(0, figure.Y, 0.01f);
    }

    [Theory]
    [InlineData("1/2", "1/2")]
    [InlineData("/wait[0.1]<color=#FF0000>red</color> and plain", "<color=#FF0000>red</color> and plain")]
    [InlineData("/c[Nobody,7]then words", "then words")]
    [InlineData("a < b", "a < b")]
    public void Text_that_is_no_command_is_spoken(string script, string said)
    {
        using var port = new Port();
        Node story = port.Game.Layouts.Make("UIPrefabs/Story", port.Game.World.SceneRoot)!;
        story.Find<KZ_Drama>("DramaMain")!.StartDramaByString(script, null);
        port.Until(() => story.FindDeep("TextCursor")!.Active);
        Assert.Equal(said, story.Find<Text>("Story/Text")!.Words);
    }

    [Theory]
    [InlineData("UIPrefabs/Story", "TapArea")]
    [InlineData("UIPrefabs/DramaLayer", "TapArea")]
    [InlineData("Battle/Speech", "Next")]
    [InlineData("Tutorial/TapArea", null)]
    public void Turning_a_page_makes_no_sound(string layout, string? name)
    {
        using var port = new Port();
        Node made = port.Game.Layouts.Make(layout, port.Game.World.SceneRoot)!;
        Assert.Null((name == null ? made : made.FindDeep(name)!).Get<Button>()!.Sound);
    }
}
