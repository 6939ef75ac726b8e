namespace Lanterns.App;

/// <content>The way into a battle: loads the tables that only battles need, and the pictures of everybody who may appear.</content>
public sealed partial class KZ_LoadingClass
{
    private static void LoadBattleTables()
    {
        foreach (IGameTable table in Game.Own<Features>().BattleTables.Where(static table => !table.loaded))
        {
            table.LoadData();
        }
    }

    private IEnumerator GoToBattle()
    {
        yield return 0.5f;
        foreach (LoginStep step in Game.Own<Features>().BattleSteps)
        {
            yield return step.Run();
            if (!step.IsOver)
            {
                yield break;
            }
        }
        var refresh = new PatchRefresh();
        yield return refresh.Run();
        if (!refresh.IsValid)
        {
            yield break;
        }
        yield return TipsWait();
        IGameTable[] tables =
        [
            .. Game.World.Root.GetAll<IGameTable>().Where(static table => table.LoadsByItself),
            .. Game.Own<Features>().BattleTables,
        ];
        yield return new Func<bool>(() => tables.All(static table => table.loaded) && KZ_QuestPrediction.Instance.loaded);
        foreach (int id in Fighters())
        {
            KZ_DownLoadPatch2Class.AddCharBattleAll(id);
        }
        KZ_DownLoadPatch2Class.AddBattleEffect();
        KZ_DownLoadPatch2Class.AddSound();
        Game.World.LoadScene(KZ_DownLoadPatch2Class.SceneName);
    }

    /// <summary>
    /// All characters whose figures the battle needs: the enemies and those whom they can summon, the party with its assistant,
    /// and the character who announces a raid.
    /// </summary>
    private static IEnumerable<int> Fighters()
    {
        var ids = new List<int>();
        foreach (KZ_EnemyConfig enemy in KZ_QuestPrediction.Instance.sectionList.SelectMany(static section => section.enemyList))
        {
            ids.Add(enemy.ID);
            ids.AddRange(KZ_EnemyTable.Instance.GetEnemyDefine(enemy.ID, enemy.level)?.actionArray?
                .Select(static action => action.spawn?.charID ?? 0) ?? []);
        }
        ids.Add(Data.AssistCharacter?.ID ?? 0);
        ids.AddRange(Data.partyData[Data.curParty].charUID.Select(static uid => uid > 0 ? Data.FindCharByUID(uid)?.ID ?? 0 : 0));
        if (KZ_RaidEventTableClass.Instance is { IsRunning: true } raid)
        {
            ids.Add(raid.EventCutInID);
        }
        return ids.Where(static id => id > 0).Distinct();
    }
}
