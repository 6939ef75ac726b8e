namespace Lanterns.Tests.App;

public class DirectStartTests
{
    /// <summary>No news, presents or downloads get in the way of somebody who only wants to see a screen.</summary>
    [Theory]
    [InlineData("beginner", 4)]
    [InlineData("crew", 40)]
    [InlineData("veteran", 400)]
    public void A_sample_account_comes_in_at_the_screen_it_was_sent_to(string account, int people)
    {
        using Port port = Port.At(HomeTarget.Volume, account);

        Assert.NotNull(KZ_AudioOptionLayer.instance);
        Assert.Null(KZ_MainInfoClass.instance);
        Assert.True(port.Game.Input.IsOpen);
        Assert.False(KZ_MessageDialogClass.instance is { Node.Active: true });
        Assert.Equal(people, port.Data.charData.Count);
        Assert.DoesNotContain(port.Game.Log.Lines, static line => line.StartsWith("Error"));
        KZ_MainButtonBarClass.ToHome();
        port.Until(() => KZ_MainInfoClass.instance != null);
        port.Wait(1);
        Assert.True(KZ_LoginBonusClass.instance == null && KZ_NoticeMainClass.instance == null);
    }

    [Fact]
    public void Whoever_opens_a_closed_screen_reads_how_to_open_it()
    {
        using Port port = Port.At(HomeTarget.Airship, "beginner");

        Assert.Contains(port.Game.Log.Lines, static line => line.Contains("\"rooms\": [\"airshipEnabled\"]"));
    }

    [Fact]
    public void Quest_screens_show_where_the_player_is_in_the_story()
    {
        using Port port = Port.At(HomeTarget.BattleStage);

        KZ_MainButtonBarClass bar = KZ_MainButtonBarClass.instance!;
        Assert.Equal((10236, 1, 2, 3), (port.Data.SelectQuest, bar.World, bar.Chapter, bar.Zone));
    }

    /// <summary>The timestamps are in seconds, which don't fit into 32 bits any more by then.</summary>
    [Fact]
    public void Quests_end_after_2038_too()
    {
        using Port port = Port.At(HomeTarget.Home);
        port.Server.Mischief.Ahead = TimeSpan.FromDays(15 * 365);
        DirectStart.Begin(new(port.Data.playerData.UID, port.Data.playerData.checksum) { Quest = 10111 });
        port.Until(() => port.Game.World.Scene == Scenes.Loading);

        var end = new Ask<KZ_ClientCompleteQuest>(static request => request.Execute(new(10111, KZ_QuestPrediction.Instance.timestamp)));
        port.Data.StartTask(end.Run());
        port.Until(() => end.Reply is { addMoney: > 0 });
    }

    /// <summary>
    /// It must not matter how many random numbers were used on the way there, which depends on pictures and frames.
    /// </summary>
    [Fact]
    public void The_same_seed_gives_the_same_fight()
    {
        Assert.Equal(Begin(7, 0), Begin(7, 3));
        Assert.NotEqual(Begin(7, 0).Chance, Begin(8, 0).Chance);

        static (ulong Chance, int Enemies) Begin(ulong seed, int frames)
        {
            using Port port = Port.At(HomeTarget.Home);
            DirectStart.Begin(new(port.Data.playerData.UID, port.Data.playerData.checksum) { Quest = 20131, Seed = seed });
            port.Until(() => port.Game.World.Scene == Scenes.Loading);
            for (int i = 0; i < frames; i++)
            {
                port.Game.Random.Whole(0, 9);
                port.Step();
            }
            port.Until(() => port.Game.World.Scene == "KZ_BattleScene");
            return (port.Game.Random.State, KZ_QuestPrediction.Instance.sectionList.Sum(static section => section.enemyList.Count));
        }
    }
}
