using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Ordeal.Career.Rooms;

namespace Lanterns.Ordeal.Career;

/// <summary>A simulated player, who visits each room that home highlights, until nothing is highlighted any more.</summary>
internal sealed class Player
{
    /// <summary>More visits than this in one sitting mean an endless loop.</summary>
    private const int MostVisits = 500;

    private readonly List<Room> rooms, leftOut;

    /// <summary>Everything that this player has already seen.</summary>
    private readonly HashSet<string> met = [];

    /// <param name="without">names of rooms that this player never visits</param>
    public Player(Session session, Kind kind, IReadOnlyCollection<string> without)
    {
        (Session, Kind, Crew, Battles, Stalls, Bridge) = (session, kind, new(session.Data), new(this), new(session), new(session));
        rooms = [.. typeof(Room).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Room)) && !type.IsAbstract)
            .Select(type => (Room)Activator.CreateInstance(type, this)!).OrderBy(static room => room.Order).ThenBy(static room => room.Name)];
        if (without.Except(rooms.Select(static room => room.Name)).FirstOrDefault() is { } unknown)
        {
            throw new ArgumentException($"There is no room {unknown}, only {string.Join(", ", rooms.Select(static room => room.Name))}.");
        }
        leftOut = rooms.FindAll(room => without.Contains(room.Name));
        rooms.RemoveAll(leftOut.Contains);
    }

    public Session Session { get; }

    public Kind Kind { get; }

    public Crew Crew { get; }

    public Battles Battles { get; }

    public Stalls Stalls { get; }

    public Bridge Bridge { get; }

    public Day Today { get; set; } = new();

    /// <summary>How often this player has sat down to play.</summary>
    public int Sittings { get; private set; }

    /// <summary>The next quest of the story, or null after the last one.</summary>
    public KZ_QuestInfo? Next => KZ_QuestInfoTable.Instance.questMap.Values.OrderBy(static quest => quest.ID)
        .FirstOrDefault(quest => !Data.CheckQuestClear(quest.ID) && Data.IsPlayable(quest));

    /// <summary>Whether the player has lost the next quest of the story.</summary>
    public bool IsStuck => Next is { } next && Battles.HasLost(next);

    private KZ_GlobalData Data => Session.Data;

    public static string NameOf(int person) => ST.s(ST.CHAR_NAME + person) is { Length: > 0 } name ? name : $"{person}";

    /// <summary>Whether this player visits that room at all.</summary>
    public bool Visits<T>()
        where T : Room => rooms.Exists(static room => room is T);

    /// <summary>Whether the present comes from a room that this player never visits.</summary>
    public bool Declines(KZ_Gift present) => leftOut.Exists(room => room.HasSent(present));

    /// <summary>The room that a present comes from, or null for others.</summary>
    public Room? SenderOf(KZ_Gift present) => rooms.Find(room => room.HasSent(present));

    public bool HasMet(string what) => met.Contains(what);

    public void Join() => Session.Ask<KZ_ClientNewPlayer>(static request => request.Execute("Ann", 1, ""));

    /// <summary>Counts something as news if this player has never seen it before.</summary>
    public void Meet(string what)
    {
        if (met.Add(what))
        {
            Today.News.Add(what);
        }
    }

    /// <summary>Plays from login until nothing is highlighted any more.</summary>
    public void Sit()
    {
        Sittings++;
        Session.Ledger.Enter("login");
        Session.Ask<KZ_ClientEnterGame>(static request => request.Execute());
        Session.Ask<KZ_ClientGetAllChar>(static request => request.Execute());
        Session.Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0));
        KZ_AchievementsTable.Instance.downLoadState = Session.Ask<KZ_ClientGetAllAchievement>(static request => request.Execute()) != null;
        HashSet<Room> quiet = [];
        LookAround();
        for (int visits = 0, fights = Today.Fights; rooms.Find(room => !quiet.Contains(room) && room.HasSign) is { } room; visits++)
        {
            if (visits > MostVisits)
            {
                throw new InvalidOperationException($"There is no end of signs for {room.Name}.");
            }
            Session.Ledger.Enter(room.Name);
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
        Today.Refusals.AddRange(Session.Refusals);
        Session.Refusals.Clear();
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

    /// <summary>Refreshes what home shows after a fight: presents and achievements.</summary>
    private void LookAround()
    {
        Session.Ask<KZ_ClientGetGiftCount>(static request => request.Execute());
        Session.Do(new KZ_AchievementState().Recount());
    }
}
