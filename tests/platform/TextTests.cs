using System.Text;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class TextTests
{
    /// <summary>A Latin letter is 1 wide, a Chinese one 2.</summary>
    [Theory]
    [InlineData(12, "the lanterns are lit tonight", "the lanterns|are lit|tonight")]
    [InlineData(8, "浮燈航路、浮燈", "浮燈航|路、浮燈")]
    [InlineData(6, "他說「浮燈」。", "他說|「浮|燈」。")]
    [InlineData(20, "one two three four five I", "one two three four|five I")]
    [InlineData(24, "每天日暮，港口點亮燈籠。歡迎", "每天日暮，|港口點亮燈籠。歡迎")]
    [InlineData(24, "出航前先裝載少量必需品吧", "出航前先裝載少量必需品吧")]
    [InlineData(22, "出航前先裝載少量必需品吧", "出航前先裝載|少量必需品吧")]
    [InlineData(30, "青りんごはスタミナです。クエストで減りますが、自然に戻ります。", "青りんごはスタミナです。|クエストで減りますが、|自然に戻ります。")]
    [InlineData(20, "灯籠をともして仲間を呼びます\nおわり", "灯籠をともして|仲間を呼びます|おわり")]
    [InlineData(6, "a\n\nAirships", "a||Airshi|ps")]
    [InlineData(18, "你看見點燈人艾登了吧", "你看見點燈|人艾登了吧")]
    [InlineData(18, "你看見點燈人艾登了吧", "你看見點燈人|艾登了吧", "點燈人 艾登")]
    public void Lines_end_where_a_reader_expects_it(float width, string text, string lines, params string[] names)
    {
        Rune[] letters = [.. text.EnumerateRunes()];
        var ends = new List<int>();
        LineBreaker.Break(letters, [.. letters.Select(letter => letter.Value < 0x1100 ? 1f : 2f)], width, ends, new(names));

        Assert.Equal(lines, string.Join('|', ends.Select((end, i) => text[(i == 0 ? 0 : ends[i - 1])..end].TrimEnd())));
    }

    [Theory]
    [InlineData(26, "Load everything now? It saves waiting later.", "Load everything now?|It saves waiting later.")]
    [InlineData(12, "Pack for a fight", "Pack for|a fight")]
    public void A_few_centred_lines_are_even(float width, string text, string lines)
    {
        Rune[] letters = [.. text.EnumerateRunes()];
        var ends = new List<int>();
        LineBreaker.Break(letters, [.. letters.Select(static _ => 1f)], width, ends, new([]), isCentred: true);
        Assert.Equal(lines, $"{text[..ends[0]].TrimEnd()}|{text[ends[0]..]}");
    }

    [Fact]
    public void A_text_shrinks_before_it_wraps_and_leaves_its_colour_tags_out()
    {
        using var test = new TestGame();
        Text text = new Node("Text", test.Root).Add<Text>();
        (text.Size, text.Width) = (40, 200);
        text.Words = "<color=#2FA093FF>12345</color>67890";
        Assert.Equal((1, 200), (text.Lines, text.Extent.X));
        text.Words += "12";
        Assert.Equal(1, text.Lines);
        Assert.InRange(text.Extent.X, 180, 200);
        text.Words += "3456";
        Assert.Equal(2, text.Lines);
        text.Write($"{1234:#,0} <color=#FFF>G</color>");
        Assert.Equal((140, "1,234 <color=#FFF>G</color>"), (text.Extent.X, text.Words));
    }

    [Fact]
    public void Labels_and_numbered_texts_follow_the_player_s_language()
    {
        using var test = new TestGame();
        test.Write("text/labels/Common.tsv", "label\ten\ttc\nYES\tYes\t確定\nNO\tNo\t取消\n");
        test.Game.Texts.Source = (id, language) => $"{language} {id}";
        test.Write("layouts/Test.xml", "<layout><label name='Yes' text='Common/YES'/><text name='Text' id='7'/></layout>");
        Node node = test.Game.Layouts.Make("Test", test.Root)!;
        Text yes = node.Find<Text>("Yes")!, text = node.Find<Text>("Text")!;
        Assert.Equal(("Yes", "en 7"), (yes.Words, text.Words));
        test.Game.Texts.Language = "tc";
        Assert.Equal(("確定", "tc 7"), (yes.Words, text.Words));

        SpriteCollection labels = test.Game.Assets.Sprites("EN/UI/CommonTextSpriteCollection")!;
        node.Find<Sprite>("Yes")!.Picture = labels["NO"];
        Assert.Equal("No", yes.Words);
        Assert.Null(test.Game.Assets.Sprites("EN/UI/NobodyTextSpriteCollection"));
    }
}
