using System.Text.Json.Nodes;

namespace Lanterns.Server;

internal sealed class Character
{
    public int Uid { get; set; }

    public int Id { get; set; }

    public int Level { get; set; } = 1;

    public int Exp { get; set; }

    public int SkillLevel { get; set; } = 1;

    public int BreakMaxSync { get; set; }

    /// <summary>Sync boosts of the first and second tier: hit points, attack, defence, healing.</summary>
    public int[] Add { get; set; } = new int[4];

    public int[] Add2 { get; set; } = new int[4];

    public int TerrainSkillId { get; set; }

    public int TerrainSkillLevel { get; set; }

    public int[] WeaponSlot { get; set; } = new int[2];

    public JsonObject ToJson() => new()
    {
        ["UID"] = Uid,
        ["ID"] = Id,
        ["level"] = Level,
        ["exp"] = Exp,
        ["skillLevel"] = SkillLevel,
        ["breakMaxSync"] = BreakMaxSync,
        ["addHp"] = Add[0],
        ["addHp2"] = Add2[0],
        ["addAtk"] = Add[1],
        ["addAtk2"] = Add2[1],
        ["addDef"] = Add[2],
        ["addDef2"] = Add2[2],
        ["addHel"] = Add[3],
        ["addHel2"] = Add2[3],
        ["terrainSkillID"] = TerrainSkillId,
        ["terrainSkillLevel"] = TerrainSkillLevel,
        ["weaponSlot"] = new JsonArray(WeaponSlot[0], WeaponSlot[1]),
    };
}
