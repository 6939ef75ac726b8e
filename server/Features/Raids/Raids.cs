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

    /// <summary>How many friends come to a boss: clients offer all favourites and ten others.</summary>
    private const int MostCalled = 15;

    private const int PointsForJoining = 10, PointsForFinding = 5;

    private const int Minute = 60, Day = 24 * 3600;

    private static readonly Text HasLeft = new("她已經游過去了。", "もう通りすぎました。", "她已经游过去了。", "She has swum past.");

    private static readonly Text IsAwake = new("她已經醒了。", "もう起きています。", "她已经醒了。", "She is awake already.");

    private static readonly Text Felled = new("狩獵獎勵", "討伐報酬", "狩猎奖励", "Hunt reward");

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_raid_boss_count", static call =>
            call.Reply["raidBossCount"] = Known(call).Count(one => one.Boss.IsThere(call)));
        verbs.Ask("get_raid_boss_list", GetList);
        verbs.Act("share_raid_quest", Share);
    }

    /// <summary>Goes on to the next hunt, or back to the one that is on if the clock was ahead.</summary>
    public override void Greet(Call call)
    {
        (Account player, Hunt hunt) = (call.Player, call.Player.Hunt);
        if (!hunt.Season.IsOn(call) && Occasion.Next(call, call.Tables.Hunts) is { } next && next != hunt.Season)
        {
            player.Hunt = player.Hunts.Turn(hunt, hunt.Season.Begin, next.Begin) ?? new();
            player.Hunt.Season = next; // It may have been made longer.
            player.Hunt.Continue(hunt);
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
        (RaidBoss? found, Account owner) = Find(call, call.Request.Int("ownerUID"), call.Request.Int("raidUID"));
        RaidBoss boss = Present(call, found?.Quest == quest.Id ? found : null);
        if (call.Request.Int("energyUse") is not (Energy or MuchEnergy))
        {
            throw new UnreadableException("no fight takes so much energy");
        }
        if (!call.Player.Energy.Take(CostOf(call, boss, owner), call.Now, Account.MaxEnergy, Account.EnergySeconds))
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
        (sortie.Raid, sortie.RaidOwner, sortie.RaidCost) = (boss!.Uid, call.Request.Int("ownerUID"), CostOf(call, boss, owner));
        sortie.RaidWeight = call.Request.Int("energyUse") == MuchEnergy ? Loud : 1;
        JsonObject reply = call.Reply;
        reply["ownerUID"] = boss.OwnerFor(call, owner);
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
        boss.Strike(player.Uid, player.Name, (long)call.Request.Int("bossDamage") * sortie.RaidWeight);
        (sortie.JoinPoints, sortie.FindPoints) = (PointsForJoining, boss.IsOwn(call, owner) ? PointsForFinding : 0);
        player.Hunt.Points = Account.Sum(player.Hunt.Points, sortie.JoinPoints + sortie.FindPoints);
        sortie.IsLost = boss.Hp > 0;
        if (sortie.IsLost)
        {
            return;
        }
        owner.Hunt.Level += boss.Finder == 0 ? 1 : 0;
        foreach (int uid in boss.Fighters.Select(static fighter => fighter.Uid).Append(owner.Uid).Distinct())
        {
            Reward(call, call.Transaction.Find(uid));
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
        hunt.Add(Make(row, ++hunt.LastUid, hunt.Level, call.Seconds + (row.Stays * Minute)));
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

    private static int CostOf(Call call, RaidBoss boss, Account owner) => call.Request.Int("energyUse") / (boss.IsOwn(call, owner) ? 1 : 2);

    /// <param name="owner">
    /// Decides whose list is read, as the UIDs in each begin at 1: the player who has called this one; 0, the player or a captain of the
    /// house for the player's own list.
    /// </param>
    private static (RaidBoss? Boss, Account Owner) Find(Call call, int owner, int uid)
    {
        Account player = call.Player;
        owner = owner == 0 ? player.Uid : owner;
        Account? keeper = owner == player.Uid || House.Find(owner) != null ? player
            : player.Hunt.Calls.Exists(one => one.Owner == owner && one.Boss == uid) ? call.Transaction.Find(owner)
            : null;
        if (keeper?.Hunt.Find(uid) is not { } boss || boss.OwnerFor(call, keeper) != owner)
        {
            return (null, player);
        }
        boss.Follow(call);
        return (boss, keeper);
    }

    /// <exception cref="RefusedException">It is awake, or has left.</exception>
    private static RaidBoss Present(Call call, RaidBoss? boss) =>
        boss?.IsThere(call) == true ? boss : throw new RefusedException(boss?.Hp == 0 ? IsAwake : HasLeft);

    /// <summary>Counts a defeated boss, and gives the presents for that number.</summary>
    /// <param name="player">null for a captain of the house</param>
    private static void Reward(Call call, Account? player)
    {
        if (player == null)
        {
            return;
        }
        player.Hunt.Kills++;
        foreach (KillPrize prize in call.Tables.KillPrizes(player.Hunt.Season.Event).Where(prize => prize.Kill == player.Hunt.Kills))
        {
            player.AddGift(Felled, prize, call.Now);
            player.LendTitle(prize.PlayerTitle, call);
        }
    }

    /// <summary>
    /// Calls friends. Real players decide themselves whether to come; captains of the house arrive one after another. Whoever calls
    /// again hasn't got the first answer.
    /// </summary>
    private static void Share(Call call)
    {
        Account player = call.Player;
        RaidBoss? found = player.Hunt.Find(call.Request.Int("raidUID"));
        if (found is { IsShared: true })
        {
            return;
        }
        RaidBoss boss = Present(call, found);
        boss.IsShared = true;
        long arrives = call.Seconds;
        foreach (int uid in call.Request.Ints("playerUIDList", 200).Distinct().Where(player.Friends.Contains).Take(MostCalled))
        {
            if (House.Find(uid) is { } friend)
            {
                boss.Coming.Add(new(friend.Name, arrives, uid));
                arrives += (long)(Minute * (5 + (call.Chance() * 40)));
            }
            else if (call.Transaction.Find(uid) is { } other)
            {
                other.Hunt.Add(new RaidCall(player.Uid, boss.Uid, boss.End));
            }
        }
    }

    private static void GetList(Call call)
    {
        Hunt hunt = call.Player.Hunt;
        call.Reply["bossPoint"] = hunt.Points;
        call.Reply["killCount"] = hunt.Kills;
        call.Reply["level"] = hunt.Level;
        call.Reply["list"] = new JsonArray([.. Known(call)
            .OrderByDescending(one => one.Boss.IsThere(call)).ThenByDescending(one => one.Boss.IsOwn(call, one.Owner)).ThenByDescending(static one => one.Boss.End)
            .Select(one => one.Boss.ToJson(call, one.Owner))]);
    }

    /// <summary>
    /// The player's own bosses, and those to which real friends or friends of the house have called. They can be looked at for another day.
    /// </summary>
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
        IEnumerable<(int Owner, int Boss, long End)> all =
        [
            .. hunt.Bosses.Select(boss => (boss.OwnerFor(call, call.Player), boss.Uid, boss.End)),
            .. hunt.Calls.Select(static one => (one.Owner, one.Boss, one.End)),
        ];
        return [.. all.Where(one => call.Seconds - one.End < Day).Select(one => Find(call, one.Owner, one.Boss))
            .Where(static one => one.Boss != null).Select(static one => (one.Boss!, one.Owner))];
    }

    /// <summary>
    /// Adds the boss that a friend of the house has met today, if any. Each of them meets one every few days, and has
    /// already fought it. Nobody hears of more in a day than they have friends: otherwise it would pay to swap friends for others.
    /// </summary>
    private static void HearOf(Call call, Hunt hunt, RaidRow row, int friend)
    {
        const double EveryFewDays = 0.25;
        long day = call.Seconds / Day;
        double luck = Routine.Luck(friend, day);
        long met = (day * Day) + (long)(luck / EveryFewDays * Day / 2), end = met + (row.Stays * Minute);
        int uid = (int)((friend * 10_000L) + (day % 10_000));
        if (luck < EveryFewDays && met <= call.Seconds && call.Seconds < end && hunt.Find(uid) == null
            && hunt.Bosses.Count(boss => boss.Finder > 0 && boss.Uid % 10_000 == uid % 10_000) < call.Player.Friends.Count)
        {
            RaidBoss boss = Make(row, uid, 1 + (int)(luck * 4 * hunt.Level), end, friend, awake: 0.2 + luck);
            boss.Fighters.Add(new() { Uid = friend, Name = House.Find(friend)!.Name, Damage = boss.MaxHp - boss.Hp, Battles = 2 });
            hunt.Add(boss);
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

    /// <summary>Other hunts, by their beginning.</summary>
    public Periods<Hunt> Hunts { get; set; } = [];
}
