namespace Lanterns.Logic;

/// <content>Who can be used up for others, and how fond everybody is of the player.</content>
public sealed partial class KZ_GlobalData
{
    /// <summary>Locked, on the way or in a party: such a character can't be given away.</summary>
    public bool IsNeeded(int uid) =>
        GetLockChar(uid) || CheckExploreCharUID(uid) || partyData.Exists(party => party.charUID.Contains(uid));

    /// <summary>The free ones without whom somebody can't evolve soon, by UID: whoever gives them away will miss them.</summary>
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

    /// <summary>Heart points by sync groups; groups that it doesn't name stay as they are.</summary>
    public void ParseHeartList(Json json)
    {
        foreach ((int group, Json points) in json.ByNumber.Where(static one => one.Number >= 1))
        {
            charHeartList[group] = points.Int;
        }
    }
}
