namespace Lanterns.Tests.App;

public class HomeTests
{
    [Fact]
    public void The_top_bar_reads_at_a_glance()
    {
        using Port port = AtHome();
        KZ_PlayerRankTable.Instance.rankTable[4].exp = 1000;
        KZ_PlayerRankTable.Instance.rankTable[5].exp = 1600;
        KZ_PlayerData player = port.Data.playerData;
        (player.playerRank, player.playerExp, player.playerMoney) = (4, 1250, 1234567);
        (player.maxStamina, player.stamina, port.Data.staminaRecoverTime) = (50, 30.25f, 300);
        port.Data.isDirty = true;
        port.Step();
        KZ_HomeMainClass.instance!.UpdateStamina();

        Assert.Equal("30 / 50", Reads("TextStamina"));
        Assert.Equal("03:45", Reads("TextStaminaTime"));
        Assert.Equal("250 / 600", Reads("TextExp"));
        Assert.Equal("1,234,567", Reads("TextMoney"));
        KZ_HomeMainClass.instance.OnPlayerExpDispStyleChange();
        Assert.Equal("Next: 350", Reads("TextExp"));

        string Reads(string name) => port.Game.World.Find(name)!.Get<Text>()!.Words;
    }

    /// <summary>Tells in which order the screens were there, and that each came and went once.</summary>
    [Fact]
    public void Of_two_wishes_only_the_last_comes_true()
    {
        using Port port = AtHome();
        var seen = new List<string>();
        Watch(() => true);
        KZ_MainButtonBarClass.To(HomeTarget.Volume);
        Watch(() => KZ_AudioOptionLayer.instance is { } sound && !sound.Get<UIFadeInOut>()!.IsMove);

        KZ_MainButtonBarClass.To(HomeTarget.Internet);
        port.Step();
        KZ_MainButtonBarClass.To(HomeTarget.Home);
        KZ_MainButtonBarClass.To(HomeTarget.Home);
        Watch(() => KZ_MainInfoClass.instance != null);
        for (int i = 0; i < 40; i++)
        {
            Watch(() => true);
        }

        Assert.Equal(["home", "sound", "home"], seen);
        Assert.False(KZ_BackBarClass.instance!.Node.Active);

        void Watch(Func<bool> until) => port.Until(() =>
        {
            string now = string.Concat(
                KZ_MainInfoClass.instance == null ? "" : "home",
                KZ_AudioOptionLayer.instance == null ? "" : "sound",
                KZ_CommunicationClass.instance == null ? "" : "links");
            if (seen.LastOrDefault() != now)
            {
                seen.Add(now);
            }
            return until();
        });
    }

    private static Port AtHome()
    {
        var port = new Port();
        (port.Data.loaded, port.Data.nextScene) = (true, KZ_NextScene.BACK_HOME);
        port.Game.Layouts.Make("Start/Tables", new("Tables", port.Game.World.Root));
        port.Game.World.LoadScene(KZ_LoadingClass.HomeScene);
        port.Until(() => KZ_MainInfoClass.instance != null);
        return port;
    }
}
