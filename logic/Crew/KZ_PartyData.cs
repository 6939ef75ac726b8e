namespace Lanterns.Logic;

/// <summary>
/// One of the player's parties: who stands in which cell of the 3 x 3 grid. Cells count column by column; 0 is an empty one.
/// </summary>
public sealed class KZ_PartyData
{
    private const int LastSlot = KZ_Define.MAX_PARTY_SLOT - 1;

    private static readonly JsonFields<KZ_PartyData> Fields = new()
    {
        { "charLeader", static (party, value) => party.charLeader = CellOr(value.Int, 0) },
        { "friendSlot", static (party, value) => party.friendSlot = CellOr(value.Int, LastSlot) },
        { "charUID", static (party, value) => value.Ints().Take(party.charUID.Length).ToArray().CopyTo(party.charUID, 0) },
    };

    /// <summary>The cell of the leader.</summary>
    public int charLeader;

    /// <summary>How many cells are filled, as <see cref="KZ_GlobalData.PartySize"/> last counted.</summary>
    public int charSize;
    public int[] charUID = new int[KZ_Define.MAX_PARTY_SLOT];

    /// <summary>The cell that is kept for the assist.</summary>
    public int friendSlot = LastSlot;

    public void Reset()
    {
        charLeader = charSize = 0;
        Array.Clear(charUID);
        friendSlot = LastSlot;
    }

    /// <summary>The four characters that a new player gets stand with the assist like the five of a die.</summary>
    public void SetDefault()
    {
        Reset();
        for (int i = 0; i < 4; i++)
        {
            charUID[2 * i] = i + 1;
        }
    }

    /// <summary>When nobody stands in the leader's cell, the first member leads.</summary>
    public void KeepLeader()
    {
        if (charUID[charLeader] == 0 && Array.FindIndex(charUID, static uid => uid != 0) is >= 0 and int first)
        {
            charLeader = first;
        }
    }

    /// <summary>Two cells change places, with all that belongs to them.</summary>
    public void Swap(int one, int other)
    {
        (charUID[one], charUID[other]) = (charUID[other], charUID[one]);
        (charLeader, friendSlot) = (Follow(charLeader), Follow(friendSlot));

        int Follow(int cell) => cell == one ? other : cell == other ? one : cell;
    }

    public KZ_PartyData ParseJSONObject(Json json) => Fields.Read(json, this);

    public void Write(JsonWriter writer) => writer
        .Add("charLeader", charLeader)
        .Add("friendSlot", friendSlot)
        .Array("charUID", charUID);

    private static int CellOr(int cell, int usual) => cell is >= 0 and <= LastSlot ? cell : usual;
}
