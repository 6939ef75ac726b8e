namespace Lanterns.Tests.App;

public class AboutTests
{
    [Theory]
    [InlineData(false, 23.05)]
    [InlineData(true, 4.61)]
    public void The_names_rise_and_are_gone_sooner_for_who_is_in_a_hurry(bool holds, double seconds)
    {
        using Port port = Port.At(HomeTarget.OtherSub);
        port.Game.Screen.Resize(1080, 1920);
        port.Step();
        KZ_StaffClass roll = KZ_StaffClass.CreateUI()!;
        roll.Show("@A\nB\n\n\n\nC");
        Assert.Equal([0, -65, -290], roll.Node.Find("TextList")!.Children.Where(static line => line.Active).Select(static line => line.Y));
        if (holds)
        {
            roll.SkipButtonDown();
        }
        double start = port.Game.Clock.Time;
        port.Until(static () => KZ_StaffClass.instance == null);
        Assert.Equal(seconds, port.Game.Clock.Time - start, 0.11);
    }

    /// <summary>A publisher can put the terms on the web, and keeps their address in this text.</summary>
    [Fact]
    public void The_terms_open_on_the_web_if_there_is_a_page_and_in_the_game_otherwise()
    {
        using Port port = Port.At(HomeTarget.OtherSub);
        KZ_DeclarDialogClass question = KZ_DeclarDialogClass.CreateUI()!;
        question.ShowButton();
        Assert.NotNull(KZ_DeclarInfoClass.instance);
        KZ_DeclarInfoClass.DestroyUI();

        KZ_StringTable.Instance.stringMap[1300550] = "https://harbour.example/terms";
        question.ShowButton();
        Assert.Null(KZ_DeclarInfoClass.instance);
        Assert.Equal(["https://harbour.example/terms"], ((NoBrowser)port.Game.Browser).Opened);
    }

    [Fact]
    public void A_letter_to_the_developers_can_be_left_and_continued()
    {
        using Port port = Port.At(HomeTarget.OtherSub);
        KZ_ProjectSetting.Instance.localization = KZ_Localization.Japanese;
        KZ_OtherInfoClas.instance!.Button5();
        KZ_ReportDialog2Class form = KZ_ReportDialog2Class.instance!;
        Node types = form.Node.Find("DropDownLayer")!, edit = form.Node.Find("EditLayer")!;
        form.DropDownButton();
        form.Hide();
        Assert.Equal((false, true, false), (types.Active, edit.Active, edit.Find("OKButton")!.Active));
        form.TypeSelect(3);
        form.EditOkButton();
        form.Hide();
        Assert.Equal((true, true), (edit.Active, edit.Find("OKButton")!.Active));
        form.EditOkButton();
        form.RegulationButton();
        string letter = Uri.UnescapeDataString(Assert.Single(((NoBrowser)port.Game.Browser).Opened));
        Assert.StartsWith("mailto:", letter, StringComparison.Ordinal);
        Assert.All(
            [port.Data.playerData.playerName, $"{port.Data.playerData.UID}", "Model ship", "Bottle 1.0", ST.s(1303913)],
            part => Assert.Contains(part, letter, StringComparison.Ordinal));
        Assert.Null(KZ_ReportDialog2Class.instance);
    }
}
