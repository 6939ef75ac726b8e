using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Lanterns.Logic;
using Lanterns.Platform;

// Fights without pictures, to balance the data by. The tables come from baked/data.
//   fight SEED                       tells the story of one random fight
//   fight many [COUNT]               how random fights end
//   fight quest ID LEVEL [COUNT]     how a quest ends for random parties of a level; with COUNT 1, the story
string saved = Directory.CreateTempSubdirectory("fight").FullName;
using var game = new Game(new(new Folders(new(saved), new("baked/data"), new("baked/builtin"))));
FightHall.Open(game);
switch (args)
{
    case ["many", .. var count]:
        Sum(Number(count, 100), static (game, seed) => FightHall.RunRandom(game, seed));
        break;
    case ["quest", var id, var level, .. var count]:
        Sum(Number(count, 100), (game, seed) => Quest(game, seed, int.Parse(id), int.Parse(level)));
        break;
    default:
        Tell(FightHall.RunRandom(game, ulong.Parse(args.FirstOrDefault("1"))));
        break;
}
Directory.Delete(saved, recursive: true);

static int Number(string[] args, int otherwise) => args is [var number, ..] ? int.Parse(number) : otherwise;

static void Tell(Fight fight) => Console.WriteLine(string.Join('\n', fight.Log));

void Sum(int count, Func<Game, ulong, Fight> run)
{
    Fight[] fights = [.. Enumerable.Range(1, count).Select(seed => run(game, (ulong)seed))];
    if (count == 1)
    {
        Tell(fights[0]);
        return;
    }
    foreach (var group in fights.GroupBy(static fight => fight.Outcome).OrderBy(static group => group.Key))
    {
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{group.Key}: {group.Count()}, {group.Average(static fight => fight.Turns):0.0} turns, " +
            $"{group.Average(static fight => fight.HPLeft) * 100:0} % of life left"));
    }
}

static Fight Quest(Game game, ulong seed, int id, int level)
{
    game.Enter();
    game.Random.State = seed;
    var options = new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
    JsonNode quest = JsonNode.Parse(File.ReadAllText("baked/data/KZ_QuestContent.json"), null, options)!["quest"]!.AsArray()
        .First(quest => (int)quest!["id"]! == id)!;
    foreach (JsonNode? section in quest["section"]!.AsArray())
    {
        // Without a number, everybody comes, once.
        if (section!["max"] == null && section["enemy"] is JsonArray all)
        {
            (section["min"], section["max"]) = (all.Count, all.Count);
            foreach (JsonNode? enemy in all)
            {
                (enemy!["rate"], enemy["count"]) = (100, 1);
            }
        }
    }
    quest["maxSection"] = quest["section"]!.AsArray().Count;
    KZ_QuestDefine.ParseQuestJSONObject(Json.Parse(quest.ToJsonString()), id, 0).GeneratePrediction();
    return FightHall.Run(game, FightHall.RandomParty(level));
}
