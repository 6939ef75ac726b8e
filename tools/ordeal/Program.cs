using Lanterns.Ordeal;
using Lanterns.Ordeal.Career;

// Stress tests that take too long for the ordinary test run.
const string Usage = """
    kills [COUNT]               kills the game again and again while it saves
    mutations [COUNT]           damages good files and lets the game read them
    replies [COUNT]             the same with what the server answers
    hour [MINUTES]              plays for an hour of the game's time, and checks for leaks
    fights [MINUTES]            the same with fights
    quests                      lets a strong crew fight every quest of the story
    resumes [COUNT]             kills the game in the middle of quests, and checks that they go on
    purchases [COUNT]           kills games and their server during payments, and counts what arrives
    monkey [COUNT [SEED]]       taps wildly, each time from the first start
    sweep [PRESSES [SIZE]]      presses everything on all screens and in fights, in a window such as 540x960:
                                is anything out of reach, does a double tap buy? Pictures in out/sweep
    newcomers [COUNT [SEED]]    taps wildly on the first evening, and then follows the guide
    career [DAYS]               plays twice a day like people do, and shows how far they get
    career DAYS SEEDS           the same for several careers of each kind, with one line for each
        --without NAME          leaves out a part of the game: see Career/Activities
        --as KIND               only players of this kind: Career/Kind.cs
        --from SEED             the first career's seed, instead of 1
        --keep DIR              with --as: keeps the player's files in a new folder, to go on by hand: play --data DIR --clock 2026-06-08T12:00
    career rooms DAYS SEEDS [NAME...]  what each activity yields, and how much players lack who never do one of these
    career voyages DAYS SEEDS   how many people win each voyage on the first evening on which it is open
    career crews                writes the crews that players have at each quest into tools/fight/crews.json
    """;
if (args is ["career", ..] && Directory.Exists("/dev/shm"))
{
    // The server waits for the disk after each request, unless its files are in memory.
    Environment.SetEnvironmentVariable("TMPDIR", "/dev/shm");
}
int count = args.Length > 1 && int.TryParse(args[1], out int number) ? number : 0;
int seed = args.Length > 2 && int.TryParse(args[2], out int other) ? other : 1;
return args.FirstOrDefault() switch
{
    "kills" => Kills.Run(count > 0 ? count : 200),
    "mutations" => Mutations.Run(count > 0 ? count : 100_000),
    "replies" => Replies.Run(count > 0 ? count : 10_000),
    "hour" => Hour.Run(count > 0 ? count : 60),
    "fights" => Fights.Run(count > 0 ? count : 60),
    "quests" => Quests.Run(),
    "resumes" => Resumes.Run(count > 0 ? count : 200),
    "purchases" => Purchases.Run(count > 0 ? count : 500),
    "monkey" => Monkey.Run(count > 0 ? count : 50, seed),
    "newcomers" => Newcomer.Run(count > 0 ? count : 20, seed),
    "sweep" => Sweep.Run(count > 0 ? count : 100, args.ElementAtOrDefault(2) ?? "540x960", [.. args.Skip(3)]),
    "career" when args is [_, "rooms", ..] => Careers.CompareActivities(args[2..]),
    "career" when args is [_, "voyages", ..] => Careers.TryVoyages(args[2..]),
    "career" when args is [_, "crews"] => Careers.WriteCrews(),
    "career" => Careers.Run(args[1..]),
    // These are only for child processes, which the tests above start and kill.
    Purchases.Seller => Purchases.Sell(args[1..]),
    Buyer.Task => Buyer.Run(args[1..]),
    Kills.Saver => Kills.SaveForEver(args[1]),
    _ => Explain(),
};

static int Explain()
{
    Console.Error.WriteLine(Usage);
    return 1;
}
