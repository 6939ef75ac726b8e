using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Ordeal.Career.Rooms;

namespace Lanterns.Ordeal.Career;

/// <summary>Goes where a sign at home says that it's worth it, until there is no sign left.</summary>
internal sealed class Player
{
    /// <summary>Whoever finds more to do in a sitting goes round in circles.</summary>
    private const int MostVisits = 500;

    private readonly List<Room> rooms, leftOut;

    /// <summary>All that was ever new.</summary>
    private readonly HashSet<string> met = [];

    /// <param name="without">names of rooms where this player never goes</param>
    public Player(Berth berth, Kind kind, IReadOnlyCollection<string> without)
    {
        (Berth, Kind, Crew, Battles, Stalls, Bridge) = (berth, kind, new(berth.Data), new(this), new(berth), new(berth));
        rooms = [.. typeof(Room).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Room)) && !type.IsAbstract)
            .Select(type => (Room)Activator.CreateInstance(type, this)!).OrderBy(static room => room.Turn).ThenBy(static room => room.Name)];
        if (without.Except(rooms.Select(static room => room.Name)).FirstOrDefault() is { } unknown)
        {
            throw new ArgumentException($"There is no room {unknown}, only {string.Join(", ", rooms.Select(static room => room.Name))}.");
        }
        leftOut = rooms.FindAll(room => without.Contains(room.Name));
        rooms.RemoveAll(leftOut.Contains);
    }

    public Berth Berth { get; }

    public Kind Kind { get; }

    public Crew Crew { get; }

    public Battles Battles { get; }

    public Stalls Stalls { get; }

    public Bridge Bridge { get; }

    public Day Today { get; set; } = new();

    /// <summary>How often this player has sat down to play.</summary>
    public int Sittings { get; private set; }

    /// <summary>The next quest of the story; null when it is over.</summary>
    public KZ_QuestInfo? Next => KZ_QuestInfoTable.Instance.questMap.Values.OrderBy(static quest => quest.ID)
        .FirstOrDefault(quest => !Data.CheckQuestClear(quest.ID) && Data.IsPlayable(quest));

    /// <summary>The story has been too hard.</summary>
    public bool IsStuck => Next is { } next && Battles.HasBeaten(next);

    private KZ_GlobalData Data => Berth.Data;

    public static string NameOf(int person) => ST.s(ST.CHAR_NAME + person) is { Length: > 0 } name ? name : $"{person}";

    /// <summary>Whether this player ever goes there.</summary>
    public bool Knows<T>()
        where T : Room => rooms.Exists(static room => room is T);

    /// <summary>Comes from a room where this player never goes.</summary>
    public bool Declines(KZ_Gift present) => leftOut.Exists(room => room.HasSent(present));

    /// <summary>The room that a present comes from, if it is one of them.</summary>
    public Room? SenderOf(KZ_Gift present) => rooms.Find(room => room.HasSent(present));

    public bool HasMet(string what) => met.Contains(what);

    public void Join() => Berth.Ask<KZ_ClientNewPlayer>(static request => request.Execute("Ann", 1, ""));

    /// <summary>Something that this player may never have met before. Only then it's news.</summary>
    public void Meet(string what)
    {
        if (met.Add(what))
        {
            Today.News.Add(what);
        }
    }

    /// <summary>From login until no sign is left.</summary>
    public void Sit()
    {
        Sittings++;
        Berth.Ledger.Enter("login");
        Berth.Ask<KZ_ClientEnterGame>(static request => request.Execute());
        Berth.Ask<KZ_ClientGetAllChar>(static request => request.Execute());
        Berth.Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0));
        KZ_AchievementsTable.Instance.downLoadState = Berth.Ask<KZ_ClientGetAllAchievement>(static request => request.Execute()) != null;
        HashSet<Room> quiet = [];
        LookAround();
        for (int visits = 0, fights = Today.Fights; rooms.Find(room => !quiet.Contains(room) && room.HasSign) is { } room; visits++)
        {
            if (visits > MostVisits)
            {
                throw new InvalidOperationException($"There is no end of signs for {room.Name}.");
            }
            Berth.Ledger.Enter(room.Name);
            if (room.Visit())
            {
                quiet.Clear();
            }
            else
            {
                quiet.Add(room);
            }
            if (fights != Today.Fights)
            {
                fights = Today.Fights;
                LookAround();
            }
        }
        MeetPeople();
        Today.Refusals.AddRange(Berth.Refusals);
        Berth.Refusals.Clear();
    }

    private void MeetPeople()
    {
        foreach (KZ_CharData one in Data.charData.Where(Crew.IsPerson).DistinctBy(static one => Crew.Design(one).syncGroup))
        {
            if (met.Add($"person {Crew.Design(one).syncGroup}"))
            {
                Today.News.Add(NameOf(one.ID));
            }
        }
    }

    /// <summary>What home tells whoever comes back from a fight: presents and feats.</summary>
    private void LookAround()
    {
        Berth.Ask<KZ_ClientGetGiftCount>(static request => request.Execute());
        Berth.Do(new KZ_AchievementState().Recount());
    }
}
