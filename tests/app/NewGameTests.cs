namespace Lanterns.Tests.App;

public class NewGameTests
{
    [Theory]
    [InlineData("abcdefghijklmnopqrstuvw", "abcdefghijklmnopqrst")]
    [InlineData("一二三四五六七八九十百", "一二三四五六七八九十")]
    [InlineData("abcdefghijklmnopq🏮", "abcdefghijklmnopq")]
    public void A_name_has_twenty_letters_or_ten_wide_ones(string typed, string kept)
    {
        using var port = new Port();
        Node scene = port.Game.Layouts.Make("Start/NewGame", port.Game.World.SceneRoot)!;
        port.Step();
        TextField name = scene.Find<TextField>("NameEdit/InputName")!;
        (name.Words, name.HasFocus) = ("", true);
        foreach (System.Text.Rune letter in typed.EnumerateRunes())
        {
            port.Game.Input.Post(new(InputKind.Text, Text: letter.ToString()));
        }
        port.Step();
        Assert.Equal(kept, name.Words);
    }

    [Fact]
    public void The_first_card_shows_somebody_young_and_brings_somebody_grown()
    {
        using var port = new Port();
        Node scene = port.Game.Layouts.Make("Start/NewGame", port.Game.World.SceneRoot)!;
        port.Step();
        scene.Find<TextField>("NameEdit/InputName")!.Words = "Bob";
        KZ_NewGameMainClass page = scene.Get<KZ_NewGameMainClass>()!;
        page.NameOKButtonClick();
        Assert.Equal(ST.CHAR_NAME + 1, scene.Find<Text>("CharChoose/Char0Button/ButtonGraphic/Name")!.Id);

        page.CharButtonClick(0);
        Assert.Equal(ST.CHAR_NAME + 3, scene.Find<Text>("CharConfirm/Name")!.Id);
        page.OKButtonClick();
        port.Until(() => port.Data.charData.Count > 0);
        Assert.Equal(3, port.Data.charData[0].ID);
    }
}
