namespace Lanterns.Logic;

/// <summary>
/// How far the voyage under way has come, kept on the device. A game that ends on the way, for whatever reason, goes on there, in the
/// same fight: ending it saves nobody from losing.
/// </summary>
public sealed class VoyageLog
{
    private const string FileName = "/VoyageLog.dat";

    /// <summary>Seconds of a fight after which it is written down again.</summary>
    private const float Every = 1;

    private static readonly JsonFields<VoyageLog> Fields = new()
    {
        { "castOff", static (log, value) => log.castOff = value.Long },
        { "way", static (log, value) => log.Way = value.Ints() },
        { "life", static (log, value) => log.Life = value.Int },
        { "station", static (log, value) => log.Station = value.Int },
        { "enemy", static (log, value) => log.EnemyLife = value.Int },
        { "seconds", static (log, value) => log.Seconds = value.Float },
    };

    private long castOff;

    /// <summary>The stations where everything is done, in their order; the first isn't among them.</summary>
    public List<int> Way { get; private set; } = [];

    /// <summary>What the ship has left; 0 before the first fight.</summary>
    public int Life { get; private set; }

    /// <summary>Where the ship fights; 0: nowhere.</summary>
    public int Station { get; private set; }

    public int EnemyLife { get; private set; }

    /// <summary>What is left of the fight's time.</summary>
    public float Seconds { get; private set; }

    /// <summary>The fight at <see cref="Station"/> is over. Only who wins it goes on.</summary>
    public bool IsDecided => IsWon || Life <= 0 || Seconds <= 0;

    public bool IsWon => EnemyLife <= 0 && Seconds > 0;

    private static (string Key, string Vector) Key => (Settings.Current.SnapshotKey, Settings.Current.SnapshotVector);

    /// <summary>An empty one when what lies there tells of another voyage, or of a chart that has changed.</summary>
    public static VoyageLog Of(KZ_AirShipData ship, KZ_AirShipQuestDefine quest)
    {
        VoyageLog kept = Fields.Read(SecretFile.Read(Game.Current.Folders.Saved, FileName, Key), new());
        bool isKnown = kept.castOff == ship.CastOff
            && kept.Way.Prepend(0).Zip(kept.Way).All(leg => VoyageStop.Next(quest, leg.First).Contains(leg.Second));
        return isKnown ? kept : new() { castOff = ship.CastOff };
    }

    /// <summary>The voyage is over.</summary>
    public static void Discard() => Game.Current.Folders.Saved.Discard(FileName);

    /// <summary>Call it as often as you like while both ships fight.</summary>
    public void Note(int station, AirshipFight fight)
    {
        if (Station != station || Seconds - fight.TimeCount >= Every || (!fight.IsOn && !IsDecided))
        {
            (Station, Life, EnemyLife, Seconds) = (station, fight.Airship.curHP, fight.Enemy.curHP, fight.TimeCount);
            Keep();
        }
    }

    /// <param name="life">what the ship has left</param>
    public void Leave(int station, int life)
    {
        Way.Add(station);
        (Station, Life) = (0, life);
        Keep();
    }

    private void Keep() => SecretFile.Write(
        FileName,
        JsonWriter.Write(writer => writer.Add("castOff", castOff).Array("way", Way)
            .Add("life", Life).Add("station", Station).Add("enemy", EnemyLife).Add("seconds", Seconds)),
        Key);
}
