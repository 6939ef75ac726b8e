namespace Lanterns.Logic;

/// <content>Who can be used up for others, and affection.</content>
public sealed partial class KZ_GlobalData
{
    /// <summary>Whether a character is locked, exploring or in a party, and so can't be given away.</summary>
    public bool IsNeeded(int uid) =>
        GetLockChar(uid) || CheckExploreCharUID(uid) || partyData.Exists(party => party.charUID.Contains(uid));

    /// <summary>The UIDs of free characters whom others will need to evolve soon. The player should keep them.</summary>
    public HashSet<int> FindAwaitedHelp()
    {
        const int Soon = 10;
        var awaited = new HashSet<int>();
        foreach (KZ_CharData one in charData)
        {
            KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(one.ID);
            if (design.spCard == 0 && design.maxLevel - one.level < Soon
                && KZ_EvolveTable.Instance.dataList.TryGetValue(KZ_EvolveTable.GetKey(one.ID, 1), out KZ_EvolveDefine? recipe))
            {
                foreach (int wanted in recipe.stuff.Where(static id => id > 0))
                {
                    awaited.Add(charData.Find(
                        helper => helper.ID == wanted && !awaited.Contains(helper.UID) && !IsNeeded(helper.UID))?.UID ?? 0);
                }
            }
        }
        return awaited;
    }

    /// <summary>The heart points of a character's sync group.</summary>
    public int HeartOf(int charID) =>
        charHeartList.GetValueOrDefault(KZ_CharacterTable.Instance.GetCharDefine(charID).syncGroup);

    /// <summary>Reads heart points by sync group. Groups that aren't in the list keep theirs.</summary>
    public void ParseHeartList(Json json)
    {
        foreach ((int group, Json points) in json.ByNumber.Where(static one => one.Number >= 1))
        {
            charHeartList[group] = points.Int;
        }
    }
}
