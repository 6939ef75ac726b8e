namespace Lanterns.App;

/// <summary>Describes a character's area skill, which helps certain slots of the party, and their active skill.</summary>
public sealed class SkillHint : Component
{
    private const string None = "—";

    private const int SkillAction = 2;

    /// <summary>How many lines of normal size fit.</summary>
    private const int Lines = 3;

    private const float Step = 216, Shorter = 140, Usual = 30, UsualY = -122, Small = 26, LongY = -134;

    [Child("Area")] private readonly Node areaPart = null!;
    [Child("Skill")] private readonly Node skillPart = null!;
    [Child("Area/AreaSlot")] private readonly PlaceGrid areaSlot = null!;
    [Child("Area/AreaName")] private readonly Text areaName = null!;
    [Child("Area/AreaDes")] private readonly Text areaDes = null!;
    [Child("Skill/SkillSlot")] private readonly PlaceGrid skillSlot = null!;
    [Child("Skill/SkillName")] private readonly Text skillName = null!;
    [Child("Skill/SkillDes")] private readonly Text skillDes = null!;
    [Child("Skill/SkillPtReq")] private readonly Node skillPtReq = null!;
    [Child("Skill/SkillPtReq/SkillPt")] private readonly Text skillPt = null!;
    [Child("Area/Gift")] private readonly Node gift = null!;
    [Child("Area/Gift/Icon")] private readonly Sprite giftIcon = null!;
    [Child("Area/Gift/Value")] private readonly Text giftValue = null!;

    public void SetSkillHint(KZ_BattleCharacterClass one)
    {
        var area = new AreaSkill(one.terrainSkillID, one.terrainSkillLevel);
        bool hasArea = one.terrainSkillID > 0;
        areaName.Words = hasArea ? area.Title : None;
        areaDes.Words = hasArea ? area.Description : "";
        areaSlot.Show(slot => area.Target[slot], "spot-help");
        areaSlot.Mark(slot => hasArea && area.WorksAt(slot));

        int skill = KZ_GlobalData.Instance.syncRateUIEnabled ? one.action2SkillID : one.charDefine.skill;
        skillName.Words = skill > 0 ? ST.s(ST.SUPER_SKILL_NAME + skill) : None;
        (skillDes.Words, skillDes.Size) = (skill > 0 ? ST.s(ST.SUPER_SKILL_DESC + skill) : "", Usual);
        bool isLong = skillDes.Lines > Lines;
        skillDes.Size = isLong ? Small : Usual;
        skillDes.Node.Y = isLong ? LongY : UsualY;
        KZ_ActionDefine? action = KZ_ActionTable.Instance.ActionOf(one.charDefine, SkillAction);
        HashSet<int> reached = action == null ? [] : [.. PlacesOf(action.actionArea, one.selfSlotID)];
        skillSlot.Show(reached.Contains, action?.actionType == KZ_ActionType.ATTACK ? "spot-harm" : "spot-help");
        skillPtReq.Active = gift.Active = false;
    }

    /// <summary>Hides the area skill if the character has none, which makes the page shorter.</summary>
    /// <returns>by how much</returns>
    public float LeaveOutArea(bool isMissing)
    {
        areaPart.Active = !isMissing;
        skillPart.Y = isMissing ? Step : 0;
        return skillPart.Y;
    }

    /// <summary>Keeps only the line with the slot's bonus if the character has no area skill.</summary>
    /// <returns>how much shorter the note is</returns>
    public float ShortenArea(bool isMissing)
    {
        areaSlot.Node.Active = !isMissing;
        skillPart.Y = isMissing ? Shorter : 0;
        return skillPart.Y;
    }

    /// <summary>Shows what the skill costs, and the bonus of a slot.</summary>
    /// <param name="bonus">the bonus of that slot</param>
    public void SetPlace(KZ_BattleCharacterClass one, int slot, KZ_Modifier bonus)
    {
        areaSlot.Aim(slot);
        gift.Active = true;
        giftIcon.Picture = Game.Layouts.PictureOf(Deck.GiftOf(slot));
        giftValue.Write($"+{bonus.modifyValue}%");
        skillPtReq.Active = one.charDefine.SP > 0;
        skillPt.Write($"{one.charDefine.SP - one.baseAttr.skillLevel + 1}");
    }

    /// <summary>The slots to mark for an attack. If it hits a single target, that is the one in the middle.</summary>
    private static IEnumerable<int> PlacesOf(KZ_ActionArea area, int ownSlot)
    {
        int further = area switch
        {
            KZ_ActionArea.SINGLE => 4,
            KZ_ActionArea.ROW => KZ_Define.FindRowBySlot(ownSlot),
            _ => 0,
        };
        return KZ_AreaTarget.slot(area).ToArray().Select(slot => slot + further)
            .Where(slot => area != KZ_ActionArea.ALL_EXCLUDE_SELF || slot != 4);
    }
}
