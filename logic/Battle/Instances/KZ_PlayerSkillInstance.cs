/*
 * Makes an active effect from the skill with the given ID and sets no source, so its modifiers are
 * applied with the target as their own source.
 */
namespace Lanterns.Logic;

/// <summary>The skill of the player's title.</summary>
public sealed class KZ_PlayerSkillInstance : KZ_SupportInstance
{
    public KZ_PlayerSkillInstance(int skillID)
        : base(KZ_SupportInstanceType.KZ_PLAYER_SKILL_INSTANCE, skillID, KZ_SkillTable.Instance.GetSkillDefine(skillID))
    {
        // The base constructor has already used the looked-up skill here, so this only logs an ID
        // below 1.
        if (skillID < 1)
        {
            KZ_Log.Error("ERROR: new KZ_PlayerSkillInstance:  skillID: " + skillID);
        }
    }

    public override int GetSingleID() => ID;

    public override int GetSingleIDMaxCount() => 1;
}
