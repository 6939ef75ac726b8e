using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Ordeal.Career.Activities;

namespace Lanterns.Ordeal.Career;

/// <summary>A simulated player, who does whatever home highlights, until nothing is highlighted any more.</summary>
internal sealed class Player
{
    /// <summary>More visits than this in one sitting mean an endless loop.</summary>
    private const int MostVisits = 500;

    private readonly List<Activity> activities, leftOut;

    /// <summary>Everything that this player has already seen.</summary>
    private readonly HashSet<string> met = [];

    /// <param name="without">names of activities that this player never does</param>
    public Player(Session session, Kind kind, IReadOnlyCollection<string> without)
    {
        (Session, Kind, Crew, Battles, Stalls, Bridge) = (session, kind, new(session.Data), new(this), new(session), new(session));
        activities = [.. typeof(Activity).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Activity)) && !type.IsAbstract)
            .Select(type => (Activity)Activator.CreateInstance(type, this)!).OrderBy(static activity => activity.Order).ThenBy(static activity => activity.Name)];
        if (without.Except(activities.Select(static activity => activity.Name)).FirstOrDefault() is { } unknown)
        {
            throw new ArgumentException($"There is no activity {unknown}, only {string.Join(", ", activities.Select(static activity => activity.Name))}.");
        }
        leftOut = activities.FindAll(activity => without.Contains(activity.Name));
        activities.RemoveAll(leftOut.Contains);
    }

    public Session Session { get; }

    public Kind Kind { get; }

    public Crew Crew { get; }

    public Battles Battles { get; }

    public Stalls Stalls { get; }

    public Bridge Bridge { get; }

    public Day Today { get; set; } = new();

    /// <summary>If there is a list, each new voyage is tried out for it.</summary>
    public List<VoyageTrial>? Trials { get; init; }

    /// <summary>How often this player has sat down to play.</summary>
    public int Sittings { get; private set; }

    /// <summary>The next quest of the story, or null after the last one.</summary>
    public KZ_QuestInfo? Next => KZ_QuestInfoTable.Instance.questMap.Values.OrderBy(static quest => quest.ID)
        .FirstOrDefault(quest => !Data.CheckQuestClear(quest.ID) && Data.IsPlayable(quest));

    /// <summary>Whether the player has lost the next quest of the story.</summary>
    public bool IsStuck => Next is { } next && Battles.HasLost(next);

    private KZ_GlobalData Data => Session.Data;

    public static string NameOf(int person) => ST.s(ST.CHAR_NAME + person) is { Length: > 0 } name ? name : $"{person}";

    /// <summary>Whether this player does that activity at all.</summary>
    public bool Visits<T>()
        where T : Activity => activities.Exists(static activity => activity is T);

    /// <summary>Whether the present comes from an activity that this player never does.</summary>
    public bool Declines(KZ_Gift present) => leftOut.Exists(activity => activity.HasSent(present));

    /// <summary>The activity that a present comes from, or null for others.</summary>
    public Activity? SenderOf(KZ_Gift present) => activities.Find(activity => activity.HasSent(present));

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
        HashSet<Activity> quiet = [];
        LookAround();
        for (int visits = 0, fights = Today.Fights; activities.Find(activity => !quiet.Contains(activity) && activity.HasSign) is { } activity; visits++)
        {
            if (visits > MostVisits)
            {
                throw new InvalidOperationException($"There is no end of signs for {activity.Name}.");
            }
            Session.Ledger.Enter(activity.Name);
            if (activity.Visit())
            {
                quiet.Clear();
            }
            else
            {
                quiet.Add(activity);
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
