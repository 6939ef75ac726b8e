namespace Lanterns.Logic;

/// <summary>A character's position skill. Its level makes its effects stronger.</summary>
public sealed class KZ_TerrainSkillInstance : KZ_SkillInstance
{
    public KZ_TerrainSkillInstance(KZ_BattleCharacterBaseClass source, KZ_SkillDefine skillDefine, int _addPower)
        : base(source, skillDefine) => addPower = _addPower;
}
