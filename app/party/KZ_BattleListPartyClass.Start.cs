namespace Lanterns.App;

/// <content>Starts the quest.</content>
public sealed partial class KZ_BattleListPartyClass
{
    private static readonly Color
        Bright = Color.Parse("FFF8E6"), Rim = Color.Parse("8A4A1E"),
        Dull = Color.Parse("F0E8DA"), DullRim = Color.Parse("9A8F82");

    [Child("Item/Bag/OKButton")] private readonly Button StartBattleButton = null!;

    public void BattleButtonClick()
    {
        if (Reason is > 0 and int reason)
        {
            KZ_MessageClass.ShowSys(reason);
            return;
        }
        if (!Game.Own<HungryCrew>().Warn(this, Data.partyData[curTeam], Data.SelectQuest))
        {
            StartTask(SendClientEnterQuest());
        }
    }

    /// <summary>For a party that can't go, the button is grey. A tap then says why.</summary>
    private void ShowStart(bool canStart)
    {
        Node face = StartBattleButton.Graphic!;
        face.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(canStart ? "button-gold" : "button-disabled");
        Text words = face.Find<Text>("Text")!;
        (words.Color, words.OutlineColor) = canStart ? (Bright, Rim) : (Dull, DullRim);
        face.Find("Spark0")!.Active = face.Find("Spark1")!.Active = canStart;
    }

    private IEnumerator SendClientEnterQuest()
    {
        int questID = Data.SelectQuest;
        var enter = new Ask<KZ_ClientEnterQuest>(PaidQuest.SetOut)
        {
            Unless = static () => PaidQuest.ID > 0,
            OutlivesGame = true,
        };
        // For PaidQuest.FindOut, which asks for the same again.
        Data.Save();
        yield return enter.Run();
        if (enter.Reply == null && PaidQuest.ID != questID)
        {
            if (PaidQuest.ID > 0)
            {
                PaidQuest.Offer(() => StartTask(SendClientEnterQuest()));
            }
            else if (enter.IsAnswered)
            {
                // Or the way back would lead to events that are over.
                Data.eventList.RemoveAll(static quest => Data.TimeLeftOf(quest) < 0);
            }
            yield break;
        }
        yield return SetAchievement();
        (Data.LastQuest, Data.raidUID) = (questID, 0);
        KZ_TutorialClass.Quest(5);
        using (Game.Input.Lock(this))
        {
            KZ_BackBarClass.Hide();
            KZ_MainButtonBarClass.instance?.Hide();
            yield return SlideOut(-1800);
        }
        QuestStart.Go(questID);
    }

    /// <summary>Reports the spent stamina to the achievements.</summary>
    private IEnumerator SetAchievement()
    {
        int spent = questInfo?.StaminaNow ?? 0;
        if (Data.achievementEnabled && spent > 0)
        {
            yield return new KZ_AchievementState().Report(
                group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.USE_STAMINA, spent));
        }
    }
}
