using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// The lessons for new players between their first fight and the second. The fight brings what they need for them: a
/// character who is ready to evolve, materials, food, stones for a lantern and a present.
/// </summary>
internal sealed class FirstLessons : Feature
{
    public const int FirstFight = 1000, Last = 1007;

    private const int FirstTold = 1001;

    private const int Evolving = 1001, Feeding = 1002, Lighting = 1003;

    /// <summary>
    /// How many more characters come than are needed for evolving. They are for the lesson about feeding.
    /// </summary>
    private const int Food = 2;

    /// <summary>
    /// A peach. It is enough for the first level of affection, which opens a character's first episode.
    /// </summary>
    private const int Present = 1102;

    /// <summary>The three companions from the first evening, before they have evolved.</summary>
    private static readonly int[] Companions = [1, 5, 9];

    public override void AddTo(Verbs verbs) => verbs.Ask("set_tutorial_flag", Note);

    /// <summary>Players from before there were lessons don't need any.</summary>
    public override void Greet(Call call)
    {
        if (!call.Player.HasGuide)
        {
            call.Player.QuestClear.UnionWith(Account.AllLessons);
        }
        else if (!call.Player.QuestClear.Contains(Last))
        {
            TeachAgain(call.Player);
        }
    }

    /// <summary>
    /// Clients report a lesson before the player has done what it teaches, and may be closed in between. Then the
    /// lesson has to be given again.
    /// </summary>
    private static void TeachAgain(Account player)
    {
        SortedDictionary<string, int> done = player.CountedDeeds();
        player.QuestClear.RemoveWhere(lesson => lesson switch
        {
            Evolving => !done.ContainsKey(Deeds.Name(AchievementKind.Evolutions)),
            Feeding => !done.ContainsKey(Deeds.Name(AchievementKind.Meals)),
            Lighting => player.HasNeverDrawn,
            _ => false,
        });
    }

    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        Account player = call.Player;
        if (quest.Id != FirstFight || spoils.First == null)
        {
            return;
        }
        player.AddSpecialTicket(Present, 1);
        Character? pupil = Companions.Select(id => player.Characters.Find(one => one.Id == id)).FirstOrDefault(static one => one != null);
        if (pupil == null || call.Tables.Recipe(pupil.Id, 1) is not { } recipe)
        {
            return;
        }
        pupil.Level = call.Tables.Characters[pupil.Id].MaxLevel;
        pupil.Exp = call.Tables.ExpOf(pupil);
        spoils.Grown = pupil.Uid;
        spoils.Chars.AddRange(recipe.Input.Concat(Enumerable.Repeat(recipe.Input[0], Food))
            .Select(id => player.AddChar(id, call.Now).Uid));
    }

    public override void TellSpoils(Call call, Spoils spoils)
    {
        if (call.Player.FindChar(spoils.Grown) is { } pupil)
        {
            call.Reply["grownCharacter"] = pupil.ToJson();
            call.Reply["charDataTS"] = call.Player.CharStamp;
        }
    }

    /// <summary>
    /// Notes a lesson that the client reports. The first fight isn't one of them: that has to be won.
    /// </summary>
    private static void Note(Call call)
    {
        int lesson = call.Request.Int("questID");
        if (lesson is < FirstTold or > Last)
        {
            throw new UnreadableException("no lesson that clients tell of");
        }
        call.Player.QuestClear.Add(lesson);
    }
}

internal sealed partial record Spoils
{
    /// <summary>The character that it has raised to the highest level.</summary>
    public int Grown { get; set; }
}

internal sealed partial class Account
{
    /// <summary>The first fight and the lessons that follow it. They are stored with the cleared quests.</summary>
    public static IEnumerable<int> AllLessons => Enumerable.Range(FirstLessons.FirstFight, FirstLessons.Last - FirstLessons.FirstFight + 1);

    /// <summary>The player gets the lessons. False for accounts from before there were any.</summary>
    public bool HasGuide { get; set; }

    /// <summary>Cleared quests, lessons among them.</summary>
    public SortedSet<int> QuestClear { get; set; } = [.. AllLessons];
}
