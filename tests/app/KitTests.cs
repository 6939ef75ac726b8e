
/*
 * Checks the shared helpers for wrapped texts and for moving nodes. The text tests call
 * StringCommand directly, while the effects run on the root node of a TestGame, one step for each
 * frame.
 */
namespace Lanterns.Tests.App;

public class KitTests
{
    /// <summary>
    /// Width is measured in full Chinese characters. Letters take less, narrow ones least: "illicit
    /// ill " fits in 4, but "aaaa bbbb" doesn't. Colour tags take no room.
    /// </summary>
    [Theory]
    [InlineData("Drop the <color=#f00>flaming</color> sword", 6, "Drop the \n<color=#f00>flaming</color> sword")]
    [InlineData("illicit ill wind", 4, "illicit ill \nwind")]
    [InlineData("aaaa bbbb", 4, "aaaa \nbbbb")]
    [InlineData("燈籠燈籠", 3, "燈籠燈\n籠")]
    [InlineData("ttt", 1, "tt\nt")]
    [InlineData("a\\nb  c", 9, "a\nb  c")]
    [InlineData("😀😀", 1, "😀\n😀")]
    [InlineData("", 5, "")]
    public void Texts_wrap_between_words_and_keep_their_colours(string text, int width, string expected) =>
        Assert.Equal(expected, StringCommand.LimitMultiLine(text, width));

    [Fact]
    public void A_text_keeps_to_its_number_of_lines()
    {
        Assert.Equal(["ttt"], StringCommand.LimitMultiLineArray("ttt", 1));
        Assert.Equal("aaaa ", StringCommand.LimitMultiLine("aaaa bbbb cccc", 2, 1));
        Assert.Equal("a\n", StringCommand.LimitMultiLine("a\\nb", 9, 1));
        Assert.Equal("abcd...", StringCommand.Limit("abcdefghij", 4, true));
        Assert.Equal("abcdefghij", StringCommand.Limit("abcdefghij", 5, true));
    }

    [Fact]
    public void A_slide_takes_as_long_over_any_distance()
    {
        using var test = new TestGame();
        UIFadeInOut slide = test.Root.Add<UIFadeInOut>();
        slide.MoveEffect();
        var seen = new List<float>();
        for (int i = 0; i < 4; i++)
        {
            test.Step();
            seen.Add(test.Root.X);
        }
        // The way left shrinks with the square of the time left: 1100 × (3/4)² = 618.75, then 275,
        // 68.75 and 0.
        Assert.Equal([618.75f, 275, 68.75f, 0], seen.Select(x => MathF.Round(x, 2)));
        Assert.True(slide.IsMoveEnd());
    }

    [Fact]
    public void A_pop_in_overshoots_and_settles()
    {
        using var test = new TestGame();
        UIFadeInOut pop = test.Root.Add<UIFadeInOut>();
        pop.ScaleEffect(0.2f, 1.15f, 5);
        var seen = new List<float>();
        for (int i = 0; i < 3; i++)
        {
            test.Step();
            seen.Add(MathF.Round(test.Root.Scale.X, 4));
        }
        // Halfway the scale has made three quarters of its way from 0.2 to 1.15, which is 0.9125.
        // It reaches the peak next, then returns to 1.
        Assert.Equal([0.9125f, 1.15f, 1], seen);
        pop.ScaleHideEffect(false);
        test.Step(3);
        Assert.False(test.Root.Active);
    }
}
