namespace Lanterns.Logic;

/// <summary>The skill that a character brings for the place where it stands. Its level adds to its effects.</summary>
public sealed class KZ_TerrainSkillInstance : KZ_SkillInstance
{
    public KZ_TerrainSkillInstance(KZ_BattleCharacterBaseClass source, KZ_SkillDefine skillDefine, int _addPower)
        : base(source, skillDefine) => addPower = _addPower;
}
