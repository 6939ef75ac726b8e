using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Hunts: for a time, whoever wins a quest may meet a boss that no crew fells alone, or at once.</summary>
internal sealed class Raids : Feature
{
    /// <summary>The energy that a fight takes.</summary>
    private const int Energy = 30;

    private const int MostCalled = 200;

    private const double ChanceToMeet = 0.3;

    private const int PointsForJoining = 10, PointsForFinding = 5;

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_raid_boss_count", static call =>
            call.Reply["raidBossCount"] = call.Player.Hunt.Bosses.Count(boss => boss.IsThere(call)));
        verbs.Ask("get_raid_boss_list", GetList);
        verbs.Act("share_raid_quest", Share);
    }

    public override void TellLogin(Call call) => call.Reply["raidEventID"] = call.Player.Hunt.Event;

    /// <summary>A boss of a sample stays for two hours.</summary>
    public override void Prepare(Account sample, Tables tables, DateTimeOffset now) =>
        sample.Hunt.Bosses.ForEach(boss => boss.End = now.AddHours(2).ToUnixTimeSeconds());

    /// <summary>Whoever has met a boss can fight it as long as it stays.</summary>
    public override bool LetIn(Call call, QuestRow quest)
    {
        if (quest is not RaidRow)
        {
            return false;
        }
        if (call.Player.Hunt.Find(call.Request.Int("raidUID")) is not { } boss || boss.Quest != quest.Id || !boss.IsThere(call))
        {
            throw new RefusedException(Texts.Over);
        }
        Pay(call);
        return true;
    }

    private static void Pay(Call call)
    {
        if (call.Request.Int("energyUse") != Energy)
        {
            throw new UnreadableException("no fight takes so much energy");
        }
        if (!call.Player.Energy.Take(Energy, call.Now, Account.MaxEnergy, Account.EnergySeconds))
        {
            throw new RefusedException(Texts.TooLittleEnergy);
        }
    }

    /// <summary>What a fight against it is like, beside what any quest is like.</summary>
    public override void EnterQuest(Call call, QuestRow quest)
    {
        if (quest is not RaidRow || call.Player.Hunt.Find(call.Request.Int("raidUID")) is not { } boss)
        {
            return;
        }
        call.Player.Sortie.Raid = boss.Uid;
        JsonObject reply = call.Reply;
        reply["ownerUID"] = call.Player.Uid;
        reply["raidUID"] = boss.Uid;
        reply["raidQuestLevel"] = boss.Level;
        reply["raidBossHP"] = boss.Hp;
        reply["raidBossMaxHP"] = boss.MaxHp;
        reply["raidBattleCount"] = boss.Battles;
    }

    /// <summary>A fight is over. However it ended, the boss keeps its wounds.</summary>
    public override void EndQuest(Call call)
    {
        Hunt hunt = call.Player.Hunt;
        if (hunt.Find(call.Player.Sortie.Raid) is not { Hp: > 0 } boss)
        {
            return;
        }
        boss.Strike(call.Player.Name, call.Request.Int("bossDamage"));
        hunt.Points = Account.Sum(hunt.Points, PointsForJoining + PointsForFinding);
        if (boss.Hp == 0)
        {
            hunt.Kills++;
            hunt.Level++;
        }
    }

    /// <summary>Tells what has become of the boss that was fought.</summary>
    public override void TellEnd(Call call)
    {
        if (call.Player.Hunt.Find(call.Player.Sortie.Raid) is { } boss)
        {
            call.Reply["raidQuestComplete"] = 1;
            call.Reply["raidQuest"] = boss.ToJson(call);
            (call.Reply["joinBP"], call.Reply["ownerBP"]) = (PointsForJoining, PointsForFinding);
        }
    }

    /// <summary>One boss at a time, and none on the way back from another.</summary>
    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        Hunt hunt = call.Player.Hunt;
        if (call.Player.Sortie.Raid != 0)
        {
            return;
        }
        RaidRow[] rows = [.. call.Tables.Raids.Values.Where(row => row.Hunt == hunt.Event)];
        if (rows.Length == 0 || hunt.Bosses.Exists(boss => boss.IsThere(call)) || call.Chance() >= ChanceToMeet)
        {
            return;
        }
        RaidRow row = rows[(int)(call.Chance() * rows.Length)];
        int hp = row.Hp + (hunt.Level * row.HpGrowth);
        hunt.Bosses.RemoveAll(boss => !boss.IsThere(call));
        hunt.Bosses.Add(new()
        {
            Uid = ++hunt.LastUid,
            Quest = row.Id,
            Level = hunt.Level,
            Hp = hp,
            MaxHp = hp,
            End = call.Seconds + (row.Stays * 60),
        });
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

    /// <summary>Friends come at once, each for one fight. The last blow they leave to the player.</summary>
    private static void Share(Call call)
    {
        if (call.Player.Hunt.Find(call.Request.Int("raidUID")) is not { IsShared: false } boss || !boss.IsThere(call))
        {
            throw new RefusedException(Texts.Over);
        }
        boss.IsShared = true;
        int[] called = [.. call.Request.Ints("playerUIDList", MostCalled)];
        foreach (HouseCaptain friend in House.Everybody.Where(friend => called.Contains(friend.Uid) && call.Player.Friends.Contains(friend.Uid)))
        {
            boss.Strike(friend.Name, Math.Min(boss.Hp - 1, boss.MaxHp / 50));
        }
    }

    private static void GetList(Call call)
    {
        Hunt hunt = call.Player.Hunt;
        call.Reply["bossPoint"] = hunt.Points;
        call.Reply["killCount"] = hunt.Kills;
        call.Reply["level"] = hunt.Level;
        call.Reply["list"] = new JsonArray([.. hunt.Bosses.Select(boss => boss.ToJson(call))]);
    }
}

/// <summary>How far a player has come in a hunt.</summary>
internal sealed class Hunt
{
    /// <summary>Which one; 0: none. No hunt is announced before it has a screen of its own, so only samples are in one.</summary>
    public int Event { get; init; }

    public int Points { get; set; }

    public int Kills { get; set; }

    /// <summary>Of the next boss.</summary>
    public int Level { get; set; } = 1;

    public int LastUid { get; set; }

    public List<RaidBoss> Bosses { get; init; } = [];

    public RaidBoss? Find(int uid) => Bosses.Find(boss => boss.Uid == uid);
}

internal sealed partial record Sortie
{
    /// <summary>The boss that is fought; 0 in all other quests.</summary>
    public int Raid { get; set; }
}

internal sealed partial record Spoils
{
    /// <summary>A boss that was met on the way back; 0: none.</summary>
    public int Met { get; set; }
}

internal sealed partial class Account
{
    public Hunt Hunt { get; set; } = new();
}
