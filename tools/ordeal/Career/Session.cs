using System.Collections;
using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Server;

namespace Lanterns.Ordeal.Career;

/// <summary>A game without a window, a server for it, and a clock that both go by.</summary>
internal sealed class Berth : IDisposable
{
    private const float Frame = 0.04f;

    /// <summary>After this many nobody believes in an answer.</summary>
    private const int MostFrames = 2000;

    /// <summary>Seconds until a player has chosen what to ask for, and seen what came of it.</summary>
    private const double Touch = 4;

    private readonly string folder = Directory.CreateTempSubdirectory("lanterns-career").FullName;
    private readonly GameServer server;

    /// <param name="root">the project's folder; its content has to be baked</param>
    public Berth(string root, DateTimeOffset start, int seed)
    {
        var clock = new Clock(start, TimeZoneInfo.Utc);
        string content = Path.Combine(root, "baked");
        server = GameServer.Start(new()
        {
            Data = Path.Combine(folder, "server"),
            Content = content,
            Now = () => clock.UtcNow,
            Chance = new Random(seed).NextDouble,
        });
        Folder builtIn = new(content, Path.Combine(content, "builtin"), Path.Combine(content, "bundles"), Path.Combine(root, "content"));
        Game = new(new(new(new(folder), new(content, Path.Combine(content, "data")), builtIn))
        {
            Clock = clock,
            ComponentAssemblies = [typeof(Ask<>).Assembly, typeof(KZ_GlobalData).Assembly],
        });
        Game.Random.State = (ulong)seed;
        new Node("Anchor (MiddleCenter)", Game.World.SceneRoot);
        KZ_ProjectSetting.Instance.localization = KZ_Localization.English;
        Data = new Node("GlobalData", Game.World.SceneRoot).Add<KZ_GlobalData>();
        Data.serverPath = server.Url + "/kzserver";
        Data.patchPath = server.Url + "/resources";
        Data.eventDataPath = server.Url + "/kzevent";
        while (!Data.started)
        {
            Step();
        }
        FightHall.Open(Game);
        Load(KZ_EvolveTable.Instance, KZ_FormulaPara.Instance, KZ_PlayerRankTable.Instance, KZ_AchievementsTable.Instance,
            KZ_GiftExchangeTable.Instance, JX_GiftExchangeTable.Instance, JX_CharHeartSettingTable.Instance, JX_CharDramaTable.Instance,
            KZ_SkillTerrainExchangeTable.Instance, KZ_AirShipWorldBossTable.Instance);
    }

    public Game Game { get; }

    /// <summary>Where the player's files stay, for <c>play --data</c>. Left out, nothing stays.</summary>
    public string? Keep { get; init; }

    public KZ_GlobalData Data { get; }

    public Ledger Ledger { get; } = new();

    /// <summary>Why the server said no.</summary>
    public List<string> Refusals { get; } = [];

    /// <returns>the answer; null when the server has said no</returns>
    public T? Ask<T>(Action<T> send)
        where T : KZ_Client, new()
    {
        string verb = typeof(T).Name.Replace("KZ_Client", "").Replace("JX_Client", "");
        var ask = new Ask<T>(send) { IsQuiet = true, Refused = request => Refusals.Add($"{verb}: {request.promptMsg}") };
        Purse before = Purse.Of(Data);
        Do(ask.Run());
        Ledger.Add(Purse.Of(Data) - before);
        Ledger.Spend(verb.StartsWith("Get", StringComparison.Ordinal) ? 0 : Touch);
        Data.charData.ForEach(one => Data.AddCharGain(one.ID));
        return ask.IsAnswered ? ask.Reply : throw new InvalidOperationException($"{typeof(T).Name}: no answer");
    }

    /// <summary>Counts for feats what the player has done, as screens do.</summary>
    public void Did(int deed, int count = 1) =>
        Do(new KZ_AchievementState().Report(group => KZ_AchievementsCheck.getUpdateByAdd(group, deed, count)));

    /// <summary>Sees a task of the game through.</summary>
    public void Do(IEnumerator task)
    {
        var left = new Queue<IEnumerator>([task]);
        Data.StartTask(Finish());
        for (int frame = 0; left.Count > 0; frame++)
        {
            Step();
            if (frame > MostFrames)
            {
                throw new InvalidOperationException(string.Join('\n', Game.Log.Lines.TakeLast(20)));
            }
        }

        IEnumerator Finish()
        {
            yield return left.Peek();
            left.Clear();
        }
    }

    public void Dispose()
    {
        if (Keep != null)
        {
            Data.Save();
        }
        Game.Dispose();
        server.Dispose();
        if (Keep != null)
        {
            // Its fights are over, but no screen was there to say so: the title would take the last one up again.
            File.Delete(folder + KZ_QuestPrediction.PREDICTION_SAVE);
            Directory.Move(folder, Keep);
        }
        else
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    public void Load(params IGameTable[] tables)
    {
        foreach (IGameTable table in tables.Where(static table => !table.loaded))
        {
            table.LoadData();
        }
        while (!Array.TrueForAll(tables, static table => table.loaded))
        {
            Step();
        }
    }

    private void Step()
    {
        Game.Web.WaitForAnswers(() => server.Held);
        Game.Step(Frame);
        Game.Web.WaitForAnswers(() => server.Held);
    }
}
