namespace Lanterns.App;

/// <summary>The tutorial in the first fights: explains what is new before a wave begins.</summary>
public sealed class Lessons : BattlePart
{
    /// <summary>Players who have cleared this quest have met an enemy with a chest.</summary>
    internal const int FirstChest = 10125;

    private const int AboutChests = 5;

    private int taught = -1;
    private bool knowsChests;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Players who learn to fight can't let the party fight by itself, and have no menu in the very first fight.</summary>
    protected override void OnStart()
    {
        int quest = KZ_QuestPrediction.Instance.ID;
        Data.tutorialState = Data.CheckQuestClear(quest) ? 0 : quest switch
        {
            KZ_Define.TUTORIAL_QUEST_ENTRY => 1,
            KZ_Define.TUTORIAL_QUEST_2 => 2,
            KZ_Define.TUTORIAL_QUEST_3 => 3,
            _ => 0,
        };
        knowsChests = Data.CheckQuestClear(FirstChest);
        // This button is explained in the third quest.
        Battle.Node.Find("Deck/Rail/Auto")!.Active = Data.CheckQuestClear(KZ_Define.TUTORIAL_QUEST_3);
        Battle.Node.Find("TopBar/Menu")!.Active = Data.tutorialState != 1;
    }

    protected override void OnFrame()
    {
        int wave = Battle.curBattleSectionIndex;
        if (!Battle.IsPlayersTurn || Battle.isAuto || taught == wave)
        {
            return;
        }
        taught = wave;
        if (Data.tutorialState == 1)
        {
            Teach(wave);
        }
        else if (Data.tutorialState > 0 && wave == 0)
        {
            StartTask(Explain(Data.tutorialState + 1));
        }
        else if (!knowsChests && HasChest(wave))
        {
            knowsChests = true;
            StartTask(Explain(AboutChests));
        }
    }

    /// <summary>The quest's time stands still while the player reads.</summary>
    private IEnumerator Explain(int step)
    {
        Battle.isTimeStop = true;
        KZ_BattlePopup.ShowTutorial(step);
        yield return KZ_BattlePopup.IsGone;
        Battle.isTimeStop = false;
    }

    private static bool HasChest(int wave) =>
        KZ_QuestPrediction.Instance.sectionList[wave].enemyList.Exists(static enemy => enemy.overkillDrop is { overkillID: > 0 });

    private void Teach(int wave)
    {
        if (wave > 0)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, $"tutorialphase{15 + wave}");
        }
        StartTask(Explain(wave));
        if (wave == 1)
        {
            // So that the player can try all skills.
            Battle.DebugSetSPFull();
        }
    }
}
