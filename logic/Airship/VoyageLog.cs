namespace Lanterns.Logic;

/// <summary>
/// The progress of the current voyage, saved on the device. If the game is closed, the player continues in the same fight, so quitting
/// doesn't avoid a defeat.
/// </summary>
public sealed class VoyageLog
{
    private const string FileName = "/VoyageLog.dat";

    /// <summary>How often a fight is saved, in seconds.</summary>
    private const float Every = 1;

    private static readonly JsonFields<VoyageLog> Fields = new()
    {
        { "castOff", static (log, value) => log.castOff = value.Long },
        { "way", static (log, value) => log.StationsPassed = value.Ints() },
        { "life", static (log, value) => log.Life = value.Int },
        { "station", static (log, value) => log.Station = value.Int },
        { "enemy", static (log, value) => log.EnemyLife = value.Int },
        { "seconds", static (log, value) => log.Seconds = value.Float },
        { "waits", static (log, value) => log.Waits = value.Ints() },
    };

    private long castOff;

    /// <summary>The stations that are finished, in order, without the first.</summary>
    public List<int> StationsPassed { get; private set; } = [];

    /// <summary>The ship's remaining life; 0 before the first fight.</summary>
    public int Life { get; private set; }

    /// <summary>The station of the current fight; 0 if there is none.</summary>
    public int Station { get; private set; }

    public int EnemyLife { get; private set; }

    /// <summary>The remaining time of the fight.</summary>
    public float Seconds { get; private set; }

    /// <inheritdoc cref="AirshipFight.Waits"/>
    public List<int> Waits { get; private set; } = [];

    /// <summary>The fight at <see cref="Station"/> is over.</summary>
    public bool IsDecided => IsWon || Life <= 0 || Seconds <= 0;

    public bool IsWon => EnemyLife <= 0 && Seconds > 0;

    private static (string Key, string Vector) Key => (Settings.Current.SnapshotKey, Settings.Current.SnapshotVector);

    /// <summary>Empty if the saved log is of another voyage, or the chart has changed.</summary>
    public static VoyageLog Of(KZ_AirShipData ship, KZ_AirShipQuestDefine quest)
    {
        VoyageLog kept = Fields.Read(SecretFile.Read(Game.Current.Folders.Saved, FileName, Key), new());
        bool isKnown = kept.castOff == ship.CastOff
            && kept.StationsPassed.Prepend(0).Zip(kept.StationsPassed).All(leg => VoyageStop.Next(quest, leg.First).Contains(leg.Second));
        return isKnown ? kept : new() { castOff = ship.CastOff };
    }

    /// <summary>Deletes the log at the end of a voyage.</summary>
    public static void Discard() => Game.Current.Folders.Saved.Discard(FileName);

    /// <summary>Can be called in every frame: it only saves when it is time.</summary>
    public void Note(int station, AirshipFight fight)
    {
        if (Station != station || Seconds - fight.TimeCount >= Every || (!fight.IsOn && !IsDecided))
        {
            (Station, Life, EnemyLife, Seconds) = (station, fight.Airship.curHP, fight.Enemy.curHP, fight.TimeCount);
            Waits = [.. fight.Waits];
            Keep();
        }
    }

    /// <param name="life">the ship's remaining life</param>
    public void Leave(int station, int life)
    {
        StationsPassed.Add(station);
        (Station, Life) = (0, life);
        Keep();
    }

    private void Keep() => SecretFile.Write(
        FileName,
        JsonWriter.Write(writer => writer.Add("castOff", castOff).Array("way", StationsPassed)
            .Add("life", Life).Add("station", Station).Add("enemy", EnemyLife).Add("seconds", Seconds)
            .Array("waits", Waits)),
        Key);
}
