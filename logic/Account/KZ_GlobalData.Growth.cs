using System.Globalization;

namespace Lanterns.Logic;

/// <content>Who can be used up for others, and how fond everybody is of the player.</content>
public sealed partial class KZ_GlobalData
{
    /// <summary>Locked, on the way or in a party: such a character can't be given away.</summary>
    public bool IsNeeded(int uid) =>
        GetLockChar(uid) || CheckExploreCharUID(uid) || partyData.Exists(party => party.charUID.Contains(uid));

    /// <summary>The heart points of a character's sync group.</summary>
    public int HeartOf(int charID) =>
        charHeartList.GetValueOrDefault(KZ_CharacterTable.Instance.GetCharDefine(charID).syncGroup);

    /// <summary>Heart points by sync groups; groups that it doesn't name stay as they are.</summary>
    public void ParseHeartList(Json json)
    {
        foreach ((string group, Json points) in json.Members)
        {
            if (int.TryParse(group, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) && number >= 1)
            {
                charHeartList[number] = points.Int;
            }
        }
    }
}
