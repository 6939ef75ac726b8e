using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// Captains and scores are saved separately, so that looking at others doesn't mean reading their accounts.
/// </summary>
internal sealed partial class Transaction
{
    /// <summary>What others can see of a real player.</summary>
    public Captain? FindCaptain(int uid)
    {
        if (!open.ContainsKey(uid) && Run("SELECT body FROM captain WHERE uid = $1", uid) is string body)
        {
            return ReadCaptain(body);
        }
        // Older accounts have no such record until they are played again.
        return Find(uid)?.ToCaptain();
    }

    /// <summary>Real players who were active since then, the latest first.</summary>
    public List<Captain> FindCaptains(long since, int most) => RunAll(
        static row => ReadCaptain(row.GetString(0)),
        "SELECT body FROM captain WHERE seen >= $1 ORDER BY seen DESC LIMIT $2", since, most);

    /// <summary>Saves the points, unless there were more before.</summary>
    public void KeepScore(string ranking, int uid, long points) => Run(
        "INSERT INTO score VALUES ($1, $2, $3) ON CONFLICT DO UPDATE SET points = max(points, excluded.points)", ranking, uid, points);

    /// <summary>How many have more than this many points.</summary>
    public int CountScores(string ranking, int points) =>
        (int)(long)Run("SELECT count(*) FROM score WHERE board = $1 AND points > $2", ranking, points)!;

    public List<(int Uid, int Points)> BestScores(string ranking, int most) => RunAll(
        static row => (row.GetInt32(0), row.GetInt32(1)),
        "SELECT uid, points FROM score WHERE board = $1 ORDER BY points DESC LIMIT $2", ranking, most);

    private void Show(Account account)
    {
        if (account.ToCaptain() is { } captain)
        {
            Run("INSERT OR REPLACE INTO captain VALUES ($1, $2, $3, $4)",
                captain.Uid, captain.Name, captain.Seen, JsonSerializer.Serialize(captain, Json.Compact));
        }
    }

    private static Captain ReadCaptain(string body) => JsonSerializer.Deserialize<Captain>(body, Json.Compact)!;
}
