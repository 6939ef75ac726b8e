using System.Globalization;

namespace Lanterns.Tests.App;

public class NewsTests
{
    /// <summary>The header of a picture of 900 x 160.</summary>
    private static readonly byte[] Picture = Convert.FromHexString("89504E470D0A1A0A0000000D4948445200000384000000A0");

    [Fact]
    public void A_banner_does_what_it_shows_also_when_the_table_has_changed_meanwhile()
    {
        using var port = new Port();
        port.Game.Folders.Saved.Write("/Image/a.png", Picture);
        const string always = """ "name":"a.png","startTime":"1-1-2024 0:0:0","endTime":"1-1-2030 0:0:0" """;
        KZ_NoticeTable.Instance.noticeMap.Add(new() { ID = 7, title = "Seven" });
        port.Step();
        KZ_BannerTable.Instance.BannerList.AddRange(Json.Parse($$"""[{},{"type":1,"value":7,{{always}}}]""").Objects.Select(KZ_BannerDefine.Parse));
        KZ_BannerClass.CreateUI();
        KZ_BannerClass pager = KZ_BannerClass.instance!;
        pager.Show();
        port.Until(() => pager.Node.Find("ScrollAreaPage")!.Active);
        KZ_BannerTable.Instance.BannerList.Clear();
        pager.BannerClick();
        Assert.NotNull(KZ_NoticeMainClass.instance);
    }

    [Theory]
    [InlineData(KZ_BannerDefine.BANNER_TYPE.GACHA, typeof(KZ_GachaMainExClass))]
    [InlineData(KZ_BannerDefine.BANNER_TYPE.QUEST, typeof(KZ_BattleListStageClass), 10111)]
    [InlineData(KZ_BannerDefine.BANNER_TYPE.SHOP, typeof(KZ_ShopGoogleClass))]
    [InlineData(KZ_BannerDefine.BANNER_TYPE.BUYQUEST, typeof(KZ_ShopQuestListClass))]
    public void A_banner_leads_where_it_says(KZ_BannerDefine.BANNER_TYPE command, Type screen, int value = 0)
    {
        using Port port = Port.At(HomeTarget.Home);
        KZ_BannerCommandClass.Cmd(command, value, "");
        port.Until(() => port.Game.World.Root.GetAll<Component>().Any(part => part.GetType() == screen && part.Node.IsActiveInTree));
    }

    /// <summary>The last one can never open: its quest doesn't exist.</summary>
    [Theory]
    [InlineData(KZ_BannerDefine.BANNER_TYPE.RAIDBOSS, 0, 1303204)]
    [InlineData(KZ_BannerDefine.BANNER_TYPE.QUEST, 10236, 1303206)]
    [InlineData(KZ_BannerDefine.BANNER_TYPE.QUEST, 20261, 1303206, 10372)]
    [InlineData(KZ_BannerDefine.BANNER_TYPE.QUEST, 29999, 1303205)]
    public void A_banner_to_what_is_closed_says_what_opens_it(KZ_BannerDefine.BANNER_TYPE command, int value, int words, int first = 10235)
    {
        using Port port = Port.At(HomeTarget.Home, "beginner");
        KZ_BannerCommandClass.Cmd(command, value, "");
        port.Until(static () => KZ_MessageClass.instance!.Node.Active);
        Assert.Equal(string.Format(CultureInfo.InvariantCulture, ST.s(words), ST.s(500000 + first)), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);
        port.Wait(1);
        Assert.NotNull(KZ_MainInfoClass.instance);
    }

    [Fact]
    public void A_picture_is_unpacked_once_and_again_when_the_event_server_has_sent_another()
    {
        using var port = new Port();
        port.Game.Folders.Saved.Write("/Image/a.png", Picture);
        Texture first = KZ_ImageLoader.Read("a.png")!;
        Assert.Same(first, KZ_ImageLoader.Read("a.png"));
        port.Game.Folders.Saved.Write("/Image/a.png", Picture);
        Assert.NotSame(first, KZ_ImageLoader.Read("a.png"));
    }

    [Theory]
    [InlineData("../KZ_SaveData.dat")]
    [InlineData("..\\KZ_SaveData.dat")]
    [InlineData("..")]
    public void A_pictures_name_leads_to_no_other_file(string name)
    {
        using var port = new Port();
        port.Game.Folders.Saved.Write("KZ_SaveData.dat", "precious");
        var loader = new KZ_ImageLoader();
        port.Data.StartTask(loader.Load(name));
        port.Step();
        Assert.Equal("precious", port.Game.Folders.Saved.ReadText("KZ_SaveData.dat"));
    }
}
