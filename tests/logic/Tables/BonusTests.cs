/*
 * Checks tables that change while the game runs: news, login gifts and banners. Replies are either
 * read directly or fetched through a handler that answers with a fixed file, after which the game
 * is stepped until the answer has arrived. The tables are shared instances, so a test starts the
 * device first and then looks at what loading, refreshing or reloading has left in them.
 */
using System.Net;

namespace Lanterns.Tests.Logic;

public sealed class BonusTests : IDisposable
{
    private readonly Device device = new();

    /// <summary>
    /// An update of 1 clears the old notices, even when it comes after the list or without one; 0
    /// keeps notice 1 and adds 7. The bare 3 in the list is no notice and is passed over.
    /// </summary>
    [Theory]
    [InlineData("""{"update":1,"notice":[{"id":7},3]}""", new[] { 7 })]
    [InlineData("""{"notice":[{"id":7}],"update":1}""", new[] { 7 })]
    [InlineData("""{"update":0,"notice":[{"id":7}]}""", new[] { 1, 7 })]
    [InlineData("""{"update":1}""", new int[0])]
    public void News_replace_or_join_what_was_there(string reply, int[] ids)
    {
        device.Start();
        KZ_NoticeTable.Instance.noticeMap.Add(new() { ID = 1 });
        new KZ_ClientGetNotice().Read("KZ_SERVER_RESPOND:" + reply);
        Assert.Equal(ids, KZ_NoticeTable.Instance.noticeMap.Select(static notice => notice.ID));
    }

    [Fact]
    public void A_new_month_begins_with_a_day_that_nobody_has_seen()
    {
        KZ_GlobalData data = device.Start();
        KZ_LoginGiftTable.Instance.loginGift.month = 5;
        // Month 5 is the month already stored, so the count stays 1; month 6 differs and sets it
        // to 0. The count is put back to 1 on each turn, so that a 0 can come only from the reply.
        foreach ((int month, int seen) in new[] { (5, 1), (6, 0) })
        {
            data.monthLoginCount = 1;
            // Day 1 is given twice and counts once, while 0 and 32 lie outside a month, so the
            // total is one day.
            new KZ_ClientGetLoginGiftTable().Read(
                $$$"""KZ_SERVER_RESPOND:{"result":1,"loginGift":[{"month":{{{month}}},"1":{"m":5},"1":{"s":1},"0":{},"32":{}}]}""");
            Assert.Equal((seen, 1), (data.monthLoginCount, KZ_LoginGiftTable.Instance.loginGift.totalDay));
        }
    }

    [Fact]
    public void News_follow_the_players_language()
    {
        device.Folders.Saved.Write("/Data/KZ_NoticeTable.json", """{"notice":[{"id":7,"title":"燈","titleSC":"灯"}]}""");
        KZ_GlobalData data = device.Start();
        KZ_NoticeTable table = KZ_NoticeTable.Instance;
        Assert.Equal("燈 灯", $"{Read(KZ_Localization.TraditionalChinese)} {Read(KZ_Localization.SimplifiedChinese)}");

        // Sets the language before the reload, because the title is chosen while the file is read.
        // Finding a single notice after each call also shows that a reload replaces the list and
        // does not add to it.
        string Read(KZ_Localization language)
        {
            KZ_ProjectSetting.Instance.localization = language;
            GameTask task = data.StartTask(GameTables.Reload());
            while (!task.IsDone)
            {
                data.Game.Step(0.1f);
            }
            return Assert.Single(table.noticeMap).title;
        }
    }

    /// <summary>
    /// After a change of language and right away of the scene, nothing may wait for a table that nobody is reading any more.
    /// </summary>
    [Fact]
    public void Tables_are_read_to_the_end_when_whoever_wanted_it_goes()
    {
        KZ_GlobalData data = device.Start();
        IGameTable[] tables = [KZ_NoticeTable.Instance, KZ_BannerTable.Instance, KZ_ShopBannerDefine.Instance];
        // The reload belongs to a sprite on this node, so destroying the node takes away its owner
        // before the next frame. One step later the three tables must be loaded all the same.
        var screen = new Node("Screen", data.Game.World.SceneRoot);
        screen.Add<Sprite>().StartTask(GameTables.Reload());
        screen.Destroy();
        data.Game.Step(0.1f);
        Assert.All(tables, static table => Assert.True(table.loaded));
    }

    [Fact]
    public void A_file_that_comes_empty_leaves_the_old_one()
    {
        device.Folders.Saved.Write("/Data/KZ_BannerDefine.json", """{"Banner":[{"value":7}]}""");
        KZ_GlobalData data = device.Start(new EventServer(""));
        KZ_BannerTable table = KZ_BannerTable.Instance;
        table.LoadData();
        // The digest differs from that of the saved file, so the table has a reason to ask the
        // server, which answers with an empty body. Banner 7 must survive that.
        Refresh(data, () => table.Refresh("another digest"));
        table.LoadData();
        Assert.Equal(7, Assert.Single(table.BannerList).value);
    }

    [Fact]
    public void News_that_the_repair_has_deleted_come_again()
    {
        const string news = """{"notice":[{"id":7}]}""";
        device.Folders.Saved.Write("/Data/KZ_NoticeTable.json", news);
        KZ_GlobalData data = device.Start(new EventServer(news));
        KZ_NoticeTable table = KZ_NoticeTable.Instance;
        table.LoadData();
        // The digest is kept while the file still exists. Refreshing with the same one later would
        // suggest that nothing has changed, yet the file is gone and has to be fetched again.
        string digest = table.md5;
        device.Folders.Saved.Discard("/Data/KZ_NoticeTable.json");
        table.LoadData();
        Refresh(data, () => table.Refresh(digest));
        Assert.Equal(7, Assert.Single(table.noticeMap).ID);
    }

    public void Dispose() => device.Dispose();

    private static void Refresh(KZ_GlobalData data, Action refresh)
    {
        data.eventDataPath = "http://event";
        refresh();
        // An answer is taken up when the game steps, so each turn first waits for the web and then
        // steps. Five turns leave room for work that goes on over several frames.
        for (int frame = 0; frame < 5; frame++)
        {
            data.Game.Web.WaitForAnswers(static () => 0);
            data.Game.Step(0.1f);
        }
    }

    private sealed class EventServer(string file) : HttpMessageHandler
    {
        /// <summary>
        /// Whatever the address, the answer is the same file with status OK, in a new message for
        /// each request.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) =>
            Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent(file) });
    }
}
