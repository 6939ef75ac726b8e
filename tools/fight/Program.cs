using Lanterns.Content;
using Lanterns.FightTool;
using Lanterns.Logic;
using Lanterns.Platform;

// Simulates fights to balance the game's data. It reads the current files of content/data.
const string Usage = """
    fight story [COUNT]              how all quests end for the crews that players have at that point
    fight quest ID [COUNT [AHEAD]]   one quest, also for crews so many levels ahead; with COUNT 1, blow by blow
    fight crews ID [COUNT]           how each crew that players had at this quest does in it
    fight people [COUNT]             which characters improve a crew most, over all quests
    fight minds [COUNT [ID...]]      how many more fights players lose who ignore one thing, against bosses or in these quests
    fight rare [COUNT [ID...]]       the same for crews that level up their rarest character first
    fight newcomers [COUNT]          how players do who only tap cards, also if they select an enemy first or use skills
    fight evening [COUNT [AHEAD]]    the first fights of such players, with nobody levelled up, or by so many levels
    fight enemies [COUNT]            how much damage three enemies of each kind do to a crew
    fight ships [COUNT [ID]]         voyages with the ships that players have at that point: the value of timing, breaking and elements;
                                     with COUNT 1, the first fight blow by blow
    fight SEED                       a random fight, blow by blow
    """;
const int SecondMaster = 10125;
var larder = new Larder(Larder.FindRoot(AppContext.BaseDirectory)!);
switch (args)
{
    case ["story", .. var rest]:
        FightAll(QuestPlan.All(larder), Number(rest, 0, 60));
        return 0;
    case ["minds" or "rare", _, _, ..]:
        CompareMinds(QuestPlan.All(larder).FindAll(quest => args[2..].Contains($"{quest.Id}")), Number(args, 1, 200), args[0] == "rare");
        return 0;
    case ["minds" or "rare", .. var rest]:
        CompareMinds(QuestPlan.Masters(larder), Number(rest, 0, 200), args[0] == "rare");
        return 0;
    case ["newcomers", .. var rest]:
        FollowNewcomers(Number(rest, 0, 20));
        return 0;
    case ["evening", .. var rest]:
        FollowFirstEvening(Number(rest, 0, 100), Number(rest, 1, 0));
        return 0;
    case ["enemies", .. var rest]:
        FightAll(QuestPlan.ThreeOfEachKind(larder), Number(rest, 0, 60));
        return 0;
    case ["people", .. var rest]:
        Worth.Print(larder, Rounds(QuestPlan.All(larder), Number(rest, 0, 100), hasGuest: true));
        return 0;
    case ["quest", var id, .. var rest] when QuestPlan.All(larder).Find(quest => $"{quest.Id}" == id) is { } quest:
        quest.Ahead = Number(rest, 1, 0);
        if (Number(rest, 0, 100) is > 1 and var count)
        {
            FightAll([quest], count);
            return 0;
        }
        Tell(game => Run(game, quest));
        return 0;
    case ["crews", var id, .. var rest] when QuestPlan.All(larder).Find(quest => $"{quest.Id}" == id) is { } quest:
        foreach (KnownCrew crew in quest.Crews)
        {
            quest.Crews = [crew];
            double won = Rounds([quest], Number(rest, 0, 100)).Average(static round => round[0].IsWon ? 100 : 0);
            Console.WriteLine($"{won,4:0} %   {string.Join("  ", crew.Crew.Select(static one => $"{one[0][0]}:{one[0][1]}"))}");
        }
        return 0;
    case ["ships", "1", var id]:
        Simulator.Many(larder, 1, game => Voyage.All(larder).Find(voyage => $"{voyage.Id}" == id)!.Fly(game, ShipHabits.All, Console.WriteLine));
        return 0;
    case ["ships", .. var rest]:
        Fleet.Print(larder, Number(rest, 0, 100), Number(rest, 1, 0));
        return 0;
    case [var seed] when ulong.TryParse(seed, out ulong number):
        Tell(game => FightHall.RunRandom(game, number));
        return 0;
    default:
        Console.Error.WriteLine(Usage);
        return 1;
}

static int Number(string[] args, int place, int otherwise) => place < args.Length ? int.Parse(args[place]) : otherwise;

List<Tally[]> Rounds(List<QuestPlan> quests, int count, bool hasGuest = false) => Simulator.Many(
    larder, count, game => quests.ConvertAll(quest => new Tally(quest, Run(game, quest, hasGuest: hasGuest))).ToArray());

void FightAll(List<QuestPlan> quests, int count)
{
    List<Tally[]> rounds = Rounds(quests, count);
    Console.WriteLine(Tally.Head);
    for (int i = 0; i < quests.Count; i++)
    {
        Console.WriteLine(Tally.Line(quests[i], rounds.ConvertAll(round => round[i])));
    }
}

void FollowNewcomers(int count)
{
    const int Evenings = 15;
    List<QuestPlan> quests = QuestPlan.All(larder), masters = QuestPlan.Masters(larder);
    Console.WriteLine(Tally.PaceHead);
    Follow("never choose", quests, static () => new Newcomer(chooses: false, usesSkills: false).Command);
    Follow("choose", quests, static () => new Newcomer(chooses: true, usesSkills: false).Command);
    Console.WriteLine("With skills, in the story without its masters:");
    foreach (QuestPlan[] some in quests.Where(quest => quest.Id is > 10000 and < 20000 && !masters.Exists(one => one.Id == quest.Id))
        .Chunk(Evenings).Where(static some => some.Length == Evenings))
    {
        Follow($"{some[0].Id} to {some[^1].Id}", some, static () => new Newcomer(chooses: false, usesSkills: true).Command);
        Follow("with thought", some, static () => new CarefulPlayer(Habits.All).Command);
    }

    void Follow(string name, IReadOnlyList<QuestPlan> quests, Func<Action<Fight>> player)
    {
        List<Tally[]> rounds = Simulator.Many(larder, count, game =>
            quests.Select(quest => new Tally(quest, Run(game, quest, giveOrders: player()))).ToArray());
        Console.WriteLine(Tally.Pace(name, rounds));
    }
}

void FollowFirstEvening(int count, int ahead)
{
    Console.WriteLine(Tally.PaceHead);
    foreach (QuestPlan quest in QuestPlan.All(larder).Where(static quest => quest.Id <= SecondMaster))
    {
        (quest.Crews, quest.Ahead) = ([CrewBook.Newcomers(quest.Id, quest.Level)], ahead);
        foreach (bool usesSkills in new[] { false, true })
        {
            Console.WriteLine(Tally.Pace(usesSkills ? "  with skills" : quest.Name, Simulator.Many(larder, count, game =>
                new[] { new Tally(quest, Run(game, quest, giveOrders: new Newcomer(chooses: false, usesSkills).Command)) })));
        }
    }
}

void CompareMinds(List<QuestPlan> quests, int count, bool isRare) => Comparison.Print(
    larder, quests, count, (game, quest, habits) => Run(game, quest, habits, isRare: isRare).Outcome == FightOutcome.Won);

static Fight Run(Game game, QuestPlan quest, Habits habits = Habits.All, Action<Fight>? giveOrders = null, bool hasGuest = false, bool isRare = false)
{
    quest.Draw();
    (KZ_CharData?[] places, int leader, int assist) = Crews.For(quest, habits, hasGuest, isRare);
    return FightHall.Run(game, places, giveOrders: giveOrders ?? new CarefulPlayer(habits).Command, roles: (leader, assist));
}

void Tell(Func<Game, Fight> fight) => Console.WriteLine(string.Join('\n', Simulator.Many(larder, 1, fight)[0].Log!.Lines));
