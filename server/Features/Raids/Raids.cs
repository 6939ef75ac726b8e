using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Hunts: for a week, winning quests leads to bosses that take several fights. Friends can be called for help, and also
/// call the player.
/// </summary>
internal sealed class Raids : Feature
{
    /// <summary>
    /// The energy for a fight, and for one whose damage counts three times. Helping somebody else costs half of it.
    /// </summary>
    private const int Energy = 30, MuchEnergy = 90, Loud = 3;

    private const int MostCalled = 200;

    private const int PointsForJoining = 10, PointsForFinding = 5;

    private const int Minute = 60, Day = 24 * 3600;

    private static readonly Text Felled = new("狩獵獎勵", "討伐報酬", "狩猎奖励", "Hunt reward");

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_raid_boss_count", static call =>
            call.Reply["raidBossCount"] = Known(call).Count(one => one.Boss.IsThere(call)));
        verbs.Ask("get_raid_boss_list", GetList);
        verbs.Act("share_raid_quest", Share);
    }

    public override void Greet(Call call)
    {
        if (call.Seconds >= call.Player.Hunt.Season.End)
        {
            call.Player.Hunt = new() { Season = Occasion.Next(call, call.Tables.Hunts) ?? new(), LastUid = call.Player.Hunt.LastUid };
        }
    }

    public override void TellLogin(Call call) => call.Player.Hunt.Season.Tell(call, "raidEvent");

    /// <summary>In a sample account a boss always stays for two more hours.</summary>
    public override void Prepare(Account sample, Tables tables, DateTimeOffset now)
    {
        sample.Hunt.Season = sample.Hunt.Season.Around(tables.Hunts, now);
        sample.Hunt.Bosses.ForEach(boss => boss.End = now.AddHours(2).ToUnixTimeSeconds());
    }

    /// <summary>A player who has met a boss, or was called to it, can fight it until it leaves.</summary>
    public override bool LetIn(Call call, QuestRow quest)
    {
        if (quest is not RaidRow)
        {
            return false;
        }
        (RaidBoss? boss, _) = Find(call, call.Request.Int("ownerUID"), call.Request.Int("raidUID"));
        if (boss == null || boss.Quest != quest.Id || !boss.IsThere(call))
        {
            throw new RefusedException(Texts.Over);
        }
        if (call.Request.Int("energyUse") is not (Energy or MuchEnergy))
        {
            throw new UnreadableException("no fight takes so much energy");
        }
        if (!call.Player.Energy.Take(CostOf(call, boss), call.Now, Account.MaxEnergy, Account.EnergySeconds))
        {
            throw new RefusedException(Texts.TooLittleEnergy);
        }
        return true;
    }

    /// <summary>Adds the boss to the reply.</summary>
    public override void EnterQuest(Call call, QuestRow quest)
    {
        if (quest is not RaidRow)
        {
            return;
        }
        (RaidBoss? boss, Account owner) = Find(call, call.Request.Int("ownerUID"), call.Request.Int("raidUID"));
        Sortie sortie = call.Player.Sortie;
        (sortie.Raid, sortie.RaidOwner, sortie.RaidCost) = (boss!.Uid, call.Request.Int("ownerUID"), CostOf(call, boss));
        sortie.RaidWeight = call.Request.Int("energyUse") == MuchEnergy ? Loud : 1;
        JsonObject reply = call.Reply;
        reply["ownerUID"] = boss.Finder > 0 ? boss.Finder : owner.Uid;
        reply["raidUID"] = boss.Uid;
        reply["raidQuestLevel"] = boss.Level;
        // If the damage counts three times, the client gets a third of its life.
        reply["raidBossHP"] = (boss.Hp + sortie.RaidWeight - 1) / sortie.RaidWeight;
        reply["raidBossMaxHP"] = (boss.MaxHp + sortie.RaidWeight - 1) / sortie.RaidWeight;
        reply["raidBattleCount"] = boss.Battles;
    }

    /// <summary>
    /// Subtracts the fight's damage, however it ended, and even if the boss should have left by now. If somebody else has defeated it in
    /// the meantime, the energy is returned.
    /// </summary>
    public override void EndQuest(Call call)
    {
        Account player = call.Player;
        Sortie sortie = player.Sortie;
        if (sortie.Raid == 0 || Find(call, sortie.RaidOwner, sortie.Raid) is not ({ } boss, var owner))
        {
            return;
        }
        if (boss.Hp == 0)
        {
            player.Energy.Set(player.EnergyNow(call) + sortie.RaidCost, call.Now);
            return;
        }
        boss.Strike(player.Name, (long)call.Request.Int("bossDamage") * sortie.RaidWeight);
        bool isOwn = owner == player && boss.Finder == 0;
        (sortie.JoinPoints, sortie.FindPoints) = (PointsForJoining, isOwn ? PointsForFinding : 0);
        player.Hunt.Points = Account.Sum(player.Hunt.Points, sortie.JoinPoints + sortie.FindPoints);
        if (boss.Hp > 0)
        {
            return;
        }
        Reward(call, player);
        if (boss.Finder == 0)
        {
            owner.Hunt.Level++;
            if (!isOwn)
            {
                Reward(call, owner);
            }
        }
    }

    /// <summary>Adds the boss to the reply, as it is after the fight.</summary>
    public override void TellEnd(Call call)
    {
        Sortie sortie = call.Player.Sortie;
        if (sortie.Raid != 0 && Find(call, sortie.RaidOwner, sortie.Raid) is ({ } boss, var owner))
        {
            call.Reply["raidQuestComplete"] = 1;
            call.Reply["raidQuest"] = boss.ToJson(call, owner);
            (call.Reply["joinBP"], call.Reply["ownerBP"]) = (sortie.JoinPoints, sortie.FindPoints);
        }
    }

    /// <summary>
    /// The player may meet a boss: only one at a time, not after a fight against one, and certainly after enough
    /// stamina was spent.
    /// </summary>
    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        Hunt hunt = call.Player.Hunt;
        RaidRow[] rows = [.. call.Tables.Raids.Values.Where(row => row.Hunt == hunt.Season.Event)];
        if (call.Player.Sortie.Raid != 0 || rows.Length == 0 || !hunt.Season.IsOn(call)
            || hunt.Bosses.Exists(boss => boss.Finder == 0 && boss.IsThere(call)))
        {
            return;
        }
        Occasion.Meeting meet = call.Tables.Hunts.FirstOrDefault(one => one.EventId == hunt.Season.Event)?.Meet ?? new();
        hunt.Quiet += quest.Stamina;
        // The first one comes at once, or new players might look for it all evening.
        if (hunt.LastUid > 0 && hunt.Quiet < meet.Surely && call.Chance() * 100 >= meet.Each * quest.Stamina)
        {
            return;
        }
        RaidRow row = rows[(int)(call.Chance() * rows.Length)];
        hunt.Quiet = 0;
        hunt.Bosses.RemoveAll(boss => boss.End + Day < call.Seconds);
        hunt.Bosses.Insert(0, Make(row, ++hunt.LastUid, hunt.Level, call.Seconds + (row.Stays * Minute)));
        spoils.Met = hunt.LastUid;
    }

    public override void TellSpoils(Call call, Spoils spoils)
    {
        if (call.Player.Hunt.Find(spoils.Met) is { } boss)
        {
            JsonObject reply = call.Reply;
            reply["newRaidQuestUID"] = boss.Uid;
            (reply["newRaidBossHP"], reply["newRaidBossMaxHP"], reply["newRaidLevel"]) = (boss.Hp, boss.MaxHp, boss.Level);
        }
    }

    private static RaidBoss Make(RaidRow row, int uid, int level, long end, int finder = 0, double awake = 0)
    {
        int most = row.Hp + (level * row.HpGrowth);
        return new() { Uid = uid, Quest = row.Id, Level = level, Hp = most - (int)(most * awake), MaxHp = most, End = end, Finder = finder };
    }

    private static int CostOf(Call call, RaidBoss boss) =>
        call.Request.Int("energyUse") / (boss.Finder == 0 && call.Request.Int("ownerUID") is var owner && (owner == 0 || owner == call.Player.Uid) ? 1 : 2);

    /// <param name="owner">the captain who has called the player; for the player's own bosses 0 or the player</param>
    private static (RaidBoss? Boss, Account Owner) Find(Call call, int owner, int uid)
    {
        Account player = call.Player;
        RaidBoss? boss = player.Hunt.Find(uid);
        Account keeper = player;
        if (boss == null && player.Hunt.Calls.Contains(new(owner, uid)) && call.Transaction.Find(owner) is { } friend)
        {
            (boss, keeper) = (friend.Hunt.Find(uid), friend);
        }
        boss?.Follow(call);
        return (boss, keeper);
    }

    /// <summary>Counts a defeated boss, and gives the presents for that number.</summary>
    private static void Reward(Call call, Account player)
    {
        player.Hunt.Kills++;
        foreach (KillPrize prize in call.Tables.KillPrizes(player.Hunt.Season.Event).Where(prize => prize.Kill == player.Hunt.Kills))
        {
            player.AddGift(Felled, prize, call.Now);
            player.LendTitle(prize.PlayerTitle, call);
        }
    }

    /// <summary>
    /// Calls friends. Real players decide themselves whether to come; captains of the house arrive one after another.
    /// </summary>
    private static void Share(Call call)
    {
        Account player = call.Player;
        if (player.Hunt.Find(call.Request.Int("raidUID")) is not { IsShared: false } boss || !boss.IsThere(call))
        {
            throw new RefusedException(Texts.Over);
        }
        boss.IsShared = true;
        int[] called = [.. call.Request.Ints("playerUIDList", MostCalled).Where(player.Friends.Contains)];
        long arrives = call.Seconds;
        foreach (int uid in called)
        {
            if (House.Find(uid) is { } friend)
            {
                boss.Coming.Add(new(friend.Name, arrives));
                arrives += (long)(Minute * (5 + (call.Chance() * 40)));
            }
            else if (call.Transaction.Find(uid) is { } other)
            {
                other.Hunt.Calls.Add(new(player.Uid, boss.Uid));
            }
        }
    }

    private static void GetList(Call call)
    {
        Hunt hunt = call.Player.Hunt;
        call.Reply["bossPoint"] = hunt.Points;
        call.Reply["killCount"] = hunt.Kills;
        call.Reply["level"] = hunt.Level;
        call.Reply["list"] = new JsonArray([.. Known(call).OrderByDescending(one => one.Boss.IsThere(call)).Select(one => one.Boss.ToJson(call, one.Owner))]);
    }

    /// <summary>The player's own bosses, and those to which real friends or friends of the house have called.</summary>
    private static List<(RaidBoss Boss, Account Owner)> Known(Call call)
    {
        Hunt hunt = call.Player.Hunt;
        if (hunt.Season.IsOn(call) && call.Tables.Raids.Values.FirstOrDefault(row => row.Hunt == hunt.Season.Event) is { } row)
        {
            foreach (int friend in call.Player.Friends.Where(static uid => House.Find(uid) != null))
            {
                HearOf(call, hunt, row, friend);
            }
        }
        hunt.Bosses.ForEach(boss => boss.Follow(call));
        return
        [
            .. hunt.Bosses.Select(boss => (boss, call.Player)),
            .. hunt.Calls.Select(one => Find(call, one.Owner, one.Boss)).Where(static one => one.Boss != null).Select(static one => (one.Boss!, one.Owner)),
        ];
    }

    /// <summary>
    /// Adds the boss that a friend of the house has met today, if any. Each of them meets one every few days, and has
    /// already fought it.
    /// </summary>
    private static void HearOf(Call call, Hunt hunt, RaidRow row, int friend)
    {
        const double EveryFewDays = 0.25;
        long day = call.Seconds / Day;
        double luck = Routine.Luck(friend, day);
        long met = (day * Day) + (long)(luck / EveryFewDays * Day / 2), end = met + (row.Stays * Minute);
        int uid = (int)((friend * 10_000L) + (day % 10_000));
        if (luck < EveryFewDays && met <= call.Seconds && call.Seconds < end && hunt.Find(uid) == null)
        {
            RaidBoss boss = Make(row, uid, 1 + (int)(luck * 4 * hunt.Level), end, friend, awake: 0.2 + luck);
            boss.Fighters.Add(new() { Name = House.Find(friend)!.Name, Damage = boss.MaxHp - boss.Hp, Battles = 2 });
            hunt.Bosses.Add(boss);
        }
    }
}

internal sealed partial record Sortie
{
    /// <summary>The UID of the boss; 0 in all other quests.</summary>
    public int Raid { get; set; }

    public int RaidOwner { get; set; }

    /// <summary>The energy that was paid.</summary>
    public int RaidCost { get; set; }

    /// <summary>The points that the fight has brought: for taking part, and for having met the boss.</summary>
    public int JoinPoints { get; set; }

    public int FindPoints { get; set; }

    /// <summary>How many times the fight's damage counts.</summary>
    public int RaidWeight { get; set; } = 1;
}

internal sealed partial record Spoils
{
    /// <summary>The UID of a boss that was met after the quest; 0 for none.</summary>
    public int Met { get; set; }
}

internal sealed partial class Account
{
    public Hunt Hunt { get; set; } = new();
}
