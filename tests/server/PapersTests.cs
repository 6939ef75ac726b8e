namespace Lanterns.Tests.Server;

public class PapersTests
{
    [Fact]
    public async Task Only_who_has_earned_a_title_wears_it_and_only_as_long_as_they_have_it()
    {
        using Place place = new();
        using Client ann = await place.Admit(static account => account.Titles = [3, 14]);
        Assert.Equal(0, (int)(await ann.Act("set_player_title", ("id", 5)))["result"]!);
        Assert.Equal(14, (int)(await ann.Act("set_player_title", ("id", 14)))["playerTitle"]!);
        Assert.Equal(14, (int)(await ann.Enter())["player"]!["playerTitle"]!);
        place.Change(ann.Uid, static account => account.Titles.Remove(14));
        using Client again = place.Again(ann);
        Assert.Equal(0, (int)(await again.Enter())["player"]!["playerTitle"]!);
    }
}
