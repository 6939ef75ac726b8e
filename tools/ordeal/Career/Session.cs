using System.Collections;
using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Tests.App;

namespace Lanterns.Ordeal.Career;

/// <summary>The game that a player of a career plays. Requests and other tasks run to their end before the next one begins.</summary>
internal sealed class Session : LocalGame
{
    private const float Frame = 0.04f;

    /// <summary>A task that takes more frames than this has failed.</summary>
    private const int MostFrames = 2000;

    /// <summary>Seconds that a player needs to choose something, and to see the result.</summary>
    private const double Touch = 4;

    private readonly string? keep;

    /// <param name="keep">a new folder for the player's files, for <c>play --data</c>; they are deleted if left out</param>
    public Session(DateTimeOffset start, int seed, string? keep)
        : base("baked", start, seed, KZ_Localization.English, folder: keep)
    {
        this.keep = keep;
        Game.Random.State = (ulong)seed;
        while (!Data.started)
        {
            Step(Frame);
        }
        FightHall.Open(Game);
        Load(KZ_EvolveTable.Instance, KZ_FormulaPara.Instance, KZ_PlayerRankTable.Instance, KZ_AchievementsTable.Instance,
            KZ_GiftExchangeTable.Instance, JX_GiftExchangeTable.Instance, JX_CharHeartSettingTable.Instance, JX_CharDramaTable.Instance,
            KZ_SkillTerrainExchangeTable.Instance, KZ_AirShipWorldBossTable.Instance);
    }

    public Ledger Ledger { get; } = new();

    /// <summary>The reasons for which the server refused requests.</summary>
    public List<string> Refusals { get; } = [];

    /// <returns>the answer, or null if the server refused</returns>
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

    /// <summary>Reports an action for achievements, as the game's screens do.</summary>
    public void Did(int deed, int count = 1) =>
        Do(new KZ_AchievementState().Report(group => KZ_AchievementsCheck.getUpdateByAdd(group, deed, count)));

    /// <summary>Runs a task of the game to its end.</summary>
    public void Do(IEnumerator task)
    {
        var left = new Queue<IEnumerator>([task]);
        Data.StartTask(Finish());
        for (int frame = 0; left.Count > 0; frame++)
        {
            Step(Frame);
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

    public override void Dispose()
    {
        if (keep != null)
        {
            Data.Save();
        }
        base.Dispose();
        if (keep != null)
        {
            // No result screen has ended the last fight, so the game would try to continue it.
            File.Delete(keep + KZ_QuestPrediction.PREDICTION_SAVE);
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
            Step(Frame);
        }
    }
}
