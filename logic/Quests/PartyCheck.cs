namespace Lanterns.Logic;

/// <summary>Which of the player's parties a quest admits, and whether it admits who helps.</summary>
public sealed class PartyCheck
{
    private readonly KZ_QuestCondition? asked;

    /// <param name="quest">null for one that nobody knows: it asks for nothing</param>
    public PartyCheck(KZ_QuestInfo? quest)
    {
        asked = quest?.condition;
        int most = Data.partyTeamLimitEnabled ? int.MaxValue : KZ_Define.MAX_PARTY_DEFAULT;
        Condition = new bool[Math.Min(Data.partyData.Count, most)];
        for (int party = 0; party < Condition.Length; party++)
        {
            Condition[party] = asked == null || Admits(party);
        }
    }

    /// <summary>By party.</summary>
    public bool[] Condition { get; }

    public bool ConditionAssist { get; private set; } = true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Whether the quest lets this character come along, whoever else is there.</summary>
    public bool AdmitsCharacter(int charID) => asked == null || CheckCondition(charID, asked.charInList is not { Count: > 0 });

    private bool Admits(int party)
    {
        int[] members = Data.partyData[party].charUID;
        int groups = CheckCondition(members);
        if (groups == 0)
        {
            return false;
        }
        // Who is needed counts only where no groups are asked for.
        bool charNeed = groups < 0;
        if (Data.AssistCharacter is { ID: > 0 } assist && !CheckCondition(assist.ID, charNeed))
        {
            ConditionAssist = false;
        }
        return members.Where(static uid => uid != 0)
                .All(uid => Data.FindCharByUID(uid) is { } member && CheckCondition(member.ID, charNeed))
            && (asked!.totalCost <= 0 || Data.PartyCost(party) <= asked.totalCost);
    }

    /// <summary>Whether of each group that the quest asks for somebody is there.</summary>
    /// <returns>1 or 0; -1 when it asks for none</returns>
    private int CheckCondition(int[] charUID)
    {
        if (asked!.charInList is not { Count: > 0 } groups)
        {
            return -1;
        }
        var members = charUID.Select(Data.FindCharByUID).OfType<KZ_CharData>().Select(static member => member.ID).ToHashSet();
        return members.Count > 0 && groups.TrueForAll(members.Overlaps) ? 1 : 0;
    }

    private bool CheckCondition(int charID, bool charNeed)
    {
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(charID);
        return IsIn(asked!.elementOnly, (int)design.element1)
            && (IsIn(asked.raceOnly, design.race) || IsIn(asked.raceOnly, design.race2))
            && IsIn(asked.typeOnly, (int)design.type1)
            && (!charNeed || IsIn(asked.charNeed, charID))
            && asked.charBan?.Contains(charID) != true
            && (asked.maxRare <= 0 || design.rare <= asked.maxRare);
    }

    /// <summary>A list that is missing or empty asks for nothing.</summary>
    private static bool IsIn(List<int>? asked, int value) => asked is not { Count: > 0 } || asked.Contains(value);
}
