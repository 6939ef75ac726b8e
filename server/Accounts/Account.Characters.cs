namespace Lanterns.Server;

internal sealed partial class Account
{
    public int CharLimit { get; set; } = 50;

    /// <summary>Characters in the order in which they were gained.</summary>
    public List<Character> Characters { get; set; } = [];

    /// <summary>UIDs are never used twice, so that an old party can't refer to a new character.</summary>
    public int LastCharUid { get; set; }

    /// <summary>Changes whenever <see cref="Characters"/> do: clients then fetch them again.</summary>
    public long CharStamp { get; set; }

    /// <summary>Every kind of character that was ever owned.</summary>
    public SortedSet<int> Gained { get; set; } = [];

    public SortedSet<int> Locked { get; set; } = [];

    public Character? FindChar(int uid) => Characters.Find(character => character.Uid == uid);

    public Character AddChar(int id, DateTimeOffset now, int level = 1) => AddChar(new() { Id = id, Level = level }, now);

    public Character AddChar(Character character, DateTimeOffset now)
    {
        character.Uid = ++LastCharUid;
        Characters.Add(character);
        Gained.Add(character.Id);
        StampChars(now);
        return character;
    }

    public void StampChars(DateTimeOffset now) => CharStamp = Math.Max(now.ToUnixTimeSeconds(), CharStamp + 1);

    /// <summary>Removes characters, also from parties and locks.</summary>
    public void RemoveChars(ICollection<int> uids, DateTimeOffset now)
    {
        Characters.RemoveAll(character => uids.Contains(character.Uid));
        Locked.ExceptWith(uids);
        foreach (Party party in Parties)
        {
            party.CharUid = [.. party.CharUid.Select(uid => uids.Contains(uid) ? 0 : uid)];
        }
        StampChars(now);
    }
}
