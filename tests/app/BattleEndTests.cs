namespace Lanterns.Tests.App;

public class BattleEndTests
{
    /// <summary>Two swordsmen and a wisp wait in the first wave.</summary>
    private const int Quest = 10111;

    /// <summary>The story's next quest, not won yet.</summary>
    private const int NewQuest = 10236;

    [Fact]
    public void A_fallen_party_is_revived_and_the_price_is_paid_once()
    {
        using Port port = Port.InBattle(Quest);
        KZ_BattleMainClass battle = Battle(port);
        int items = port.Data.systemItem.continueTicket;

        // The server revives the party, but its reply gets lost: the player can only ask again.
        Fall(battle);
        port.Server.Mischief.Drop("continue_quest");
        port.Until(static () => KZ_ReviveDialogClass.instance != null);
        // The fight waits while stones are bought.
        float time = port.Data.timePass;
        KZ_ReviveDialogClass.instance!.BuyButtonClick();
        port.Wait(2);
        Assert.Equal(time, port.Data.timePass);
        KZ_ShopGoogleClass.instance!.Hide();
        port.Until(static () => KZ_ReviveDialogClass.instance != null);
        KZ_ReviveDialogClass.instance!.UseReviveItemButtonClick();
        port.Until(static () => KZ_ConnectingMsgClass.instance?.Node.Find("FailLayer2")!.Active == true);
        KZ_ConnectingMsgClass.instance!.TryAgainButtonClick();
        port.Until(() => battle.TakesOrders);
        Assert.Equal(items - 1, port.Data.systemItem.continueTicket);
        Assert.All(battle.All(KZ_Side.PLAYER_SIDE), static one => Assert.Equal((one.MaxHP, one.MaxSP), (one.HP, one.SP)));

        // The server refuses: this costs nothing, and the player can still accept the offer.
        Fall(battle);
        port.Server.Mischief.Refuse("continue_quest", "The lamplighter sleeps.");
        port.Until(static () => KZ_ReviveDialogClass.instance != null);
        KZ_ReviveDialogClass.instance!.UseMagicStoneButtonClick();
        port.Until(static () => KZ_MessageDialogClass.instance?.IsEnable() == true);
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        Assert.NotNull(KZ_ReviveDialogClass.instance);
        KZ_ReviveDialogClass.instance!.UseReviveItemButtonClick();

        Win(port, battle);
        Assert.Equal(items - 2, port.Data.systemItem.continueTicket);
        string[] paid = [.. port.Requests.Where(static line => line.Contains("continue_quest", StringComparison.Ordinal))];
        Assert.Equal(["ok, then lost", "repeated", "refused on purpose", "ok"], paid.Select(static line => line.Split(" -> ")[1]));
        Assert.Equal(paid[0].Split(" -> ")[0][20..], paid[1].Split(" -> ")[0][20..]);
        Assert.Contains("totalContinue=2", Last(port, "complete_quest"), StringComparison.Ordinal);
    }

    [Fact]
    public void Without_revivals_the_quest_is_lost_at_once()
    {
        using Port port = Port.InBattle(Quest);
        KZ_QuestPrediction.Instance.noCont = true;
        Fall(Battle(port));
        double fallen = port.Game.Clock.Time;
        port.Until(() => Last(port, "quest_fail") != null);
        Assert.Equal(6.5, port.Game.Clock.Time - fallen, 0.2);
        port.Until(static () => Game.Current.World.Scene == Scenes.Result);
        Assert.False(port.Data.isBattleWin);
    }

    [Theory]
    [InlineData(false, 7.5)]
    [InlineData(true, 0.8)]
    public void A_victorious_party_cheers_until_somebody_touches_the_window(bool isTouched, double seconds)
    {
        using Port port = Port.InBattle(Quest);
        KZ_BattleMainClass battle = Battle(port);
        double won = 0;
        Win(port, battle, () =>
        {
            won = won == 0 ? port.Game.Clock.Time : won;
            if (isTouched)
            {
                port.Game.Input.Post(new(InputKind.Down, new(1, 1)));
            }
            if (Last(port, "complete_quest") != null && won > 0)
            {
                Assert.Equal(seconds, port.Game.Clock.Time - won, 0.2);
                won = double.NegativeInfinity;
            }
        });
        Assert.Equal(double.NegativeInfinity, won);
    }

    /// <summary>
    /// The fight is lost, here and on the server, even if the player is still deciding whether to revive the party.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_runs_out_of_time_has_lost(bool hasFallen)
    {
        using Port port = Port.InBattle(NewQuest);
        KZ_BattleMainClass battle = Battle(port);
        if (hasFallen)
        {
            Fall(battle);
            port.Until(static () => KZ_ReviveDialogClass.instance != null);
        }
        int limit = KZ_QuestPrediction.Instance.battleTimeLimit = (int)port.Data.timePass + 1;
        port.Server.Mischief.Delay("complete_quest", 5);
        port.Until(() => battle.isTimeout);
        Assert.Null(KZ_ReviveDialogClass.instance);
        double over = port.Game.Clock.Time;
        port.Until(() => Last(port, "complete_quest") != null);
        Assert.Equal(3.5, port.Game.Clock.Time - over, 0.2);
        Assert.Contains("success=1", Last(port, "complete_quest"), StringComparison.Ordinal);
        Assert.Contains("timeout=1", Last(port, "complete_quest"), StringComparison.Ordinal);

        port.Until(static () => Game.Current.World.Scene == Scenes.Result);
        Assert.Single(port.Requests, static line => line.Contains(" complete_quest ", StringComparison.Ordinal));
        Assert.Equal(limit, port.Data.timePass);
        Assert.Equal((false, false, false), (port.Data.isBattleWin, port.Data.isFirstClear, port.Data.CheckQuestClear(NewQuest)));
        var login = new Ask<KZ_ClientEnterGame>(static request => request.Execute());
        port.Data.StartTask(login.Run());
        port.Until(() => login.Reply != null);
        Assert.False(port.Data.CheckQuestClear(NewQuest));
    }

    [Fact]
    public void What_only_a_victory_tells_is_known_even_if_the_game_is_killed_in_the_ships_log()
    {
        using Port port = Port.InBattle(NewQuest);
        Win(port, Battle(port));
        port.Data.Load();
        Assert.Equal(["airshipEnabled"], port.Data.OpenedRooms);
    }

    private static KZ_BattleMainClass Battle(Port port) => port.Game.World.FindAny<KZ_BattleMainClass>()!;

    /// <summary>The last request of this name; null when there was none.</summary>
    private static string? Last(Port port, string verb) =>
        port.Requests.LastOrDefault(line => line.Contains($" {verb} ", StringComparison.Ordinal));

    internal static void Fall(KZ_BattleMainClass battle, KZ_Side side = KZ_Side.PLAYER_SIDE)
    {
        foreach (KZ_BattleCharacterClass one in battle.All(side))
        {
            one.SetHPPercentage(0);
        }
    }

    /// <summary>Wins the fight and waits until the ship's log opens.</summary>
    /// <param name="meanwhile">what the player does until then</param>
    internal static void Win(Port port, KZ_BattleMainClass battle, Action? meanwhile = null)
    {
        while (battle.battleState != KZ_BattleState.BATTLE_PLAYER_WIN)
        {
            port.Until(() => battle.TakesOrders || battle.battleState == KZ_BattleState.BATTLE_PLAYER_WIN);
            Fall(battle, KZ_Side.ENEMY_SIDE);
            port.Step();
        }
        port.Until(() =>
        {
            meanwhile?.Invoke();
            return port.Game.World.Scene == Scenes.Result;
        });
    }
}
