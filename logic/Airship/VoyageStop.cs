namespace Lanterns.Logic;

/// <summary>What is at a station of the current voyage.</summary>
/// <param name="Enemy">0 for none</param>
/// <param name="Rates">factors for the enemy's stats</param>
/// <param name="Music">for the fight; empty for the usual music</param>
public sealed record VoyageStop(int Enemy, IReadOnlyList<float> Rates, string Music, int Exp, KZ_Gift? Gift)
{
    /// <summary>For random stations, this is what the server has drawn.</summary>
    public static VoyageStop At(KZ_AirShipQuestDefine quest, KZ_AirShipQuestPointDefine point, KZ_AirShipData voyage)
    {
        var stop = new VoyageStop(point.enemy, point.rate, point.BGM, point.exp, null);
        if (!voyage.RandomID.TryGetValue(point.id, out int pick))
        {
            return stop with { Gift = voyage.QuestReward.GetValueOrDefault(point.id) };
        }
        KZ_Log.Log($"Random {pick}");
        KZ_Log.Log($"explorePool {quest.explorePool.Count}");
        if (quest.explorePool.ElementAtOrDefault(pick) is not { } found)
        {
            KZ_Log.Error($"Voyage {quest.id} has nothing to put at station {point.id}.");
            return stop;
        }
        return stop with
        {
            Enemy = found.enemy > 0 ? found.enemy : stop.Enemy,
            Rates = found.enemy > 0 ? found.rate : stop.Rates,
            Music = found.BGM.Length > 0 ? found.BGM : stop.Music,
            Gift = found.gift,
        };
    }

    /// <summary>The next stations. Those that aren't on the chart are left out.</summary>
    public static List<int> Next(KZ_AirShipQuestDefine quest, int station)
    {
        List<int> next = quest.pointList.GetValueOrDefault(station)?.nextPoint ?? [];
        foreach (int missing in next.Where(id => !quest.pointList.ContainsKey(id)))
        {
            KZ_Log.Error($"Voyage {quest.id} leads to station {missing}, which it doesn't have.");
        }
        return [.. next.Where(quest.pointList.ContainsKey)];
    }
}
