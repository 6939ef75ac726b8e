using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Hunts the raid bosses that were found, as long as there is energy, and asks friends for help.</summary>
internal sealed class Hunts(Player player) : Activity(player)
{
    /// <summary>The energy for a normal fight, and for one that counts three times. Helping other players costs half.</summary>
    private const int Quiet = 30, Loud = 90;

    /// <summary>The damage done in the last fight, not yet tripled.</summary>
    private int strength;

    public override int Order => 90;

    public override bool HasSign => Data.raidEventID > 0 && Data.playerData.energy >= Quiet / 2
        && Session.Ask<KZ_ClientGetRaidBossCount>(static request => request.Execute()) is { raidBossCount: > 0 };

    private static KZ_RaidEventTableClass Table => KZ_RaidEventTableClass.Instance;

    public override bool HasSent(KZ_Gift present) => present.subject == "Hunt reward";

    /// <summary>Starts with the boss that needs the least energy to defeat.</summary>
    public override bool Visit()
    {
        Session.Do(Table.Fetch());
        Session.Ask<KZ_ClientGetRaidBossList>(static request => request.Execute());
        KZ_RaidBossInfo? boss = KZ_RaidBossInfoTable.Instance.bossList
            .Where(boss => boss is { state: 0, bossHP: > 0, timeLeft: > 0 } && Quiet / Part(boss) <= Data.playerData.energy)
            .MinBy(boss => boss.bossHP / Part(boss));
        return boss != null && Fight(boss);
    }

    private int Part(KZ_RaidBossInfo boss) => boss.ownerUID == Data.playerData.UID ? 1 : 2;

    private bool Fight(KZ_RaidBossInfo boss)
    {
        bool isLoud = Data.playerData.energy >= Loud / Part(boss) && boss.bossHP > 2 * strength;
        Player.Battles.CallHelp(static _ => true, Liking);
        if (Player.Battles.Run(Player.Crew.Choose(liking: Liking), request => request.Execute(
            boss.questID, 0, 0, boss.ownerUID, boss.raidUID, isLoud ? Loud : Quiet)) is not { } fight)
        {
            return false;
        }
        Player.Meet(Table.EventName);
        strength = Data.bossDamage;
        if (fight.Outcome is FightOutcome.Won or FightOutcome.TimeOver)
        {
            Session.Ask<KZ_ClientCompleteQuest>(request => request.Execute(fight.Report()));
        }
        else
        {
            Session.Ask<KZ_ClientQuestFail>(request => request.Execute(
                boss.questID, KZ_QuestPrediction.Instance.timestamp, boss.ownerUID, boss.raidUID, 0, Data.timePass, timeout: false));
        }
        Session.Ask<KZ_ClientGetRaidBossList>(static request => request.Execute());
        foreach (KZ_PointEventGift step in Table.GiftList.Where(step => step.Condition <= Data.raidKillCount))
        {
            Player.Meet($"{Table.EventName}: {step.Condition}");
        }
        if (Data.raidQuestInfo is { state: 0, shared: false } && Data.friendData.Count > 0)
        {
            Session.Ask<KZ_ClientShareRaidQuest>(request => request.Execute(
                boss.raidUID, Data.friendData.Take(Data.maxRaidBossShare).Select(static friend => friend.UID)));
        }
        return true;

        static float Liking(KZ_CharData one) => 1 + (Table.CharList.GetValueOrDefault(one.ID) / 100);
    }
}
