namespace Lanterns.App;

/// <content>The start of a fight, until the first wave.</content>
public sealed partial class KZ_BattleMainClass
{
    /// <summary>In a narrow window, field and cards get taller, up to this height together.</summary>
    private const float HighestField = 2520;

    protected override void OnCreated()
    {
        base.OnCreated();
        effects.Striking = () => curSide;
        Game.FramesPerSecond = 60;
        Game.StaysAwake.Set(this, true);
        Game.Screen.Highest.Set(this, HighestField);
        loadingUI.Active = true;
    }

    protected override void OnStart()
    {
        Player.turnCount = Player.continueCount = Player.sectionTurnCount = Player.bossDamage = 0;
        Player.timePass = Player.PointEventOverKill = 0;
        // Removes what was found in a fight that the player left.
        Player.newItemList.Clear();
        StartTask(WaitDataAndStart());
    }

    private IEnumerator WaitDataAndStart()
    {
        IGameTable[] tables = [.. Game.Own<Features>().BattleTables, KZ_SkillTable.Instance, KZ_CharacterTable.Instance];
        foreach (IGameTable table in tables.Where(static table => !table.loaded))
        {
            table.LoadData();
        }
        if (!Quest.loaded)
        {
            Quest.LoadData();
        }
        yield return new Func<bool>(() => tables.All(static table => table.loaded));
        if (IsEditing)
        {
            Enter(KZ_BattleState.BATTLE_EDITING);
            isInit = true;
            loadingUI.Active = false;
            yield break;
        }
        StartBattle();
    }

    /// <inheritdoc/>
    public override void StartBattle()
    {
        KZ_Log.Log(">> StartBattle");
        if (!Quest.IsValid())
        {
            DeleteSnapshot();
            outcome.Leave(KZ_NextScene.ENTER_GAME);
            return;
        }
        Player.PartyVali();
        LoadSnapshot();
        if (curBattleSectionIndex > 0 && IsBossSection())
        {
            // When a fight is resumed in the last wave, its music plays again.
            sounds.PlayBossMusic();
        }
        else
        {
            sounds.PlayQuestMusic();
        }
        view.LoadBG(Quest.BGID);
        view.PassBy(Enumerable.Range(1, curBattleSectionIndex).Sum(static section => WayTo(section) + MEET_TIME));
        view.LayTiles(charBasePos.SelectMany(static side => side));
        StartTask(StartBattlePart2());
    }

    /// <summary>Loads all pictures before the rules start, so that nothing delays them later.</summary>
    private IEnumerator StartBattlePart2()
    {
        (KZ_CharData?[] party, int leader, int assist) = Party();
        foreach (int id in party.Select(static one => one?.ID ?? 0)
            .Concat(Quest.sectionList.SelectMany(static section => section.enemyList).Select(static enemy => enemy.ID))
            .Where(static id => id > 0).Distinct())
        {
            FigureOf(id);
            yield return null;
        }
        yield return rehearsal.Run(party.OfType<KZ_CharData>().Select(static one => one.ID));
        if (!snapshotLoaded)
        {
            PackItems(party.ElementAtOrDefault(leader), party.ElementAtOrDefault(assist));
        }
        SetUpBattle(party, leader, assist);
        if (snapshotLoaded)
        {
            outcome.StartTask(outcome.TakeUpRevival());
        }
        deck.InitPlayerButton();
        ShowGains();
        Game.Stage.FadeOut(loadingUI);
        loadingUI.Active = false;
    }

    /// <summary>The chosen party and the friend who helps. In a resumed fight, they may have changed places.</summary>
    private (KZ_CharData?[] Party, int Leader, int Assist) Party()
    {
        var members = new KZ_CharData?[Slots];
        KZ_CharData? friend = Player.AssistCharacter;
        if (snapshot is { } saved)
        {
            foreach (KZ_CharSnapshot one in saved.charList)
            {
                members[one.slot] = one.isAssist ? friend : Player.FindCharByUID(one.UID);
            }
            return (members, SlotOf(static one => one.isLeader), SlotOf(static one => one.isAssist));

            int SlotOf(Predicate<KZ_CharSnapshot> who) => saved.charList.Find(who)?.slot ?? -1;
        }
        KZ_PartyData party = Player.partyData[Player.curParty];
        for (int slot = 0; slot < Slots; slot++)
        {
            members[slot] = party.charUID[slot] > 0 ? Player.FindCharByUID(party.charUID[slot]) : null;
        }
        if (friend is not { ID: > 0 })
        {
            return (members, party.charLeader, -1);
        }
        members[party.friendSlot] = friend;
        return (members, party.charLeader, party.friendSlot);
    }

    private Node? FigureOf(int charID)
    {
        var loader = Node.GetOrAdd<KZ_AssetsBundleBattleCharLoaderClass>();
        loader.LoadAndResolvingAlias(charID);
        return loader.newChar;
    }
}
