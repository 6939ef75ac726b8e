namespace Lanterns.Logic;

/// <content>How it is read.</content>
public sealed partial class KZ_CharacterDefine
{
    private static readonly JsonFields<KZ_CharacterDefine> Fields = new()
    {
        {
            "id", static (define, value) => define.ID = define.iconAlias = define.fullPicAlias = define.battleCharAlias =
                define.actionAlias = define.cutInAlias = value.Int
        },
        { "rare", static (define, value) => define.rare = value.Int },
        { "name", static (define, value) => define.name = value.Word },
        { "sex", static (define, value) => define.sex = value.Int },
        { "type", static (define, value) => define.type1 = (KZ_UnitType)value.Int },
        { "race", static (define, value) => define.race = value.Int },
        { "race2", static (define, value) => define.race2 = value.Int },
        { "element", static (define, value) => define.element1 = (KZ_Element)KZ_Define.ParseElement(value.Word) },
        { "size", static (define, value) => define.size = value.Int },
        { "cost", static (define, value) => define.cost = value.Int },
        { "maxLevel", static (define, value) => define.maxLevel = value.Int },
        { "iconAlias", static (define, value) => define.iconAlias = value.Int },
        { "fullPicAlias", static (define, value) => define.fullPicAlias = value.Int },
        { "battleCharAlias", static (define, value) => define.battleCharAlias = value.Int },
        { "actionAlias", static (define, value) => define.actionAlias = value.Int },
        { "cutInAlias", static (define, value) => define.cutInAlias = value.Int },
        { "leaderSkill", static (define, value) => define.leaderSkill = value.Int },
        { "skill", static (define, value) => define.skill = value.Int },
        { "skillUpGroup", static (define, value) => define.skillUpGroup = value.Int },
        { "sp", static (define, value) => define.SP = value.Int },
        { "maxSkillLevel", static (define, value) => define.maxSkillLevel = value.Int },
        { "expTable", static (define, value) => define.expTableID = CurveOf(value.Text) },
        { "terrainSkillPool", static (define, value) => define.terrainSkillPool = value.Int },
        { "fixedPrice", static (define, value) => define.fixedPrice = value.Int },
        { "fixedExp", static (define, value) => define.fixedExp = value.Int },
        { "Ultra", static (define, value) => define.UltraFlag = value.Flag },
        { "Album", static (define, value) => define.AlbumFlag = value.Flag },
        { "effectFile1", static (define, value) => define.effectFile[1] = value.Word },
        { "effectFile2", static (define, value) => define.effectFile[2] = value.Word },
        { "cutInOffsetX", static (define, value) => define.cutInOffsetX = value.Float },
        { "barrierOffsetX", static (define, value) => define.barrierOffsetX = value.Float },
        { "barrierOffsetY", static (define, value) => define.barrierOffsetY = value.Float },
        { "Voice", static (define, value) => define.Voice.ParseJSONObject(value) },
        { "ability", static (define, value) => define.abilityList = value.Ints(orOne: true) },
        { "syncAbility", static (define, value) => define.syncAbilityList = value.Ints(orOne: true) },
        { "syncGroup", static (define, value) => define.syncGroup = value.Int },
        { "keepFoodAdd", static (define, value) => define.keepFoodAdd = value.Int },
        { "foodAddHp", static (define, value) => define.foodHpAdd = value.Int },
        { "foodAddAtk", static (define, value) => define.foodAtkAdd = value.Int },
        { "foodAddDef", static (define, value) => define.foodDefAdd = value.Int },
        { "foodAddHel", static (define, value) => define.foodHelAdd = value.Int },
        { "foodAddHp2", static (define, value) => define.foodHpAdd2 = value.Int },
        { "foodAddAtk2", static (define, value) => define.foodAtkAdd2 = value.Int },
        { "foodAddDef2", static (define, value) => define.foodDefAdd2 = value.Int },
        { "foodAddHel2", static (define, value) => define.foodHelAdd2 = value.Int },
        { "downType", static (define, value) => define.downType = value.Int },
        { "spCard", static (define, value) => define.spCard = value.Int },
        { "recyclePoint", static (define, value) => define.recyclePoint = value.Int },
        { "exploreSkill", static (define, value) => define.exploreSkill = value.Int },
    };

    public static KZ_CharacterDefine ParseJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>"A" to "G".</summary>
    private static int CurveOf(string? letter) => string.IsNullOrEmpty(letter) ? 0 : char.ToUpperInvariant(letter[0]) - 'A';
}
