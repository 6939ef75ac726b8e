namespace Lanterns.App;

/// <summary>The name, description and level of a ship's skill.</summary>
internal static class AirshipSkillTexts
{
    private const int Names = 4000000, Descriptions = 4100000;

    public static string NameOf(KZ_AirShipSkillDefine skill) => ST.s(Names + skill.id);

    public static string DescriptionOf(KZ_AirShipSkillDefine skill) => ST.s(Descriptions + skill.id);

    /// <summary>Starts at 1.</summary>
    public static int LevelOf(KZ_AirShipSkillDefine skill) => Math.Max(1, Math.Min(
        skill.rate.Count, 1 + KZ_AirShipDefine.Instance.FindExpDefineIndexByExp(
            KZ_GlobalData.Instance.airshipData.shipSkillExp.GetValueOrDefault(skill.id))));

    public static void ShowElement(Sprite sign, KZ_AirShipSkillDefine skill)
    {
        sign.Node.Active = skill.element > 0;
        sign.Picture = Game.Current.Layouts.PictureOf(KZ_Define.ElementSpriteName[skill.element]);
    }
}
