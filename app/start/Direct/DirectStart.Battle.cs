namespace Lanterns.App;

/// <content>The way into a battle.</content>
public sealed partial class DirectStart
{
    private static IEnumerator EnterQuest(StartPoint start)
    {
        yield return KZ_MainButtonBarClass.AskForEvents().Run();
        int id = start.Quest;
        KZ_QuestInfo quest = Data.FindQuest(id) ?? new() { ID = id };
        if (start.Seed is { } seed)
        {
            new Node("SteadyChance", Game.Current.World.Root).Add<SteadyChance>().Seed = seed;
        }
        if (Data.raidEventID > 0)
        {
            yield return new Ask<KZ_ClientGetRaidBossList>(static request => request.Execute()) { IsStep = true }.Run();
        }
        var entry = new QuickEntry(quest) { Boss = KZ_RaidBossInfoTable.Instance.bossList.Find(boss => boss.questID == id) };
        yield return entry.Run();
        if (entry.IsIn)
        {
            QuestStart.Fight(id);
        }
        else
        {
            KZ_Log.Error($"Quest {id}: {entry.Refusal}");
            KZ_MessageDialogClass.Show($"{id}: {entry.Refusal}", null, KZ_MessageDialogClass.BackTitleFunc);
        }
    }
}
