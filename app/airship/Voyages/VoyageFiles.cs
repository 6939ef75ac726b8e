namespace Lanterns.App;

/// <summary>The files that a voyage needs, for the download before it.</summary>
internal static class VoyageFiles
{
    /// <summary>The folder of charts that are named without one.</summary>
    private const string Unnamed = "Other/";

    private static readonly string[] Always =
    [
        "Sound/coindrop", "Sound/Gacha_stone04", "Sound/se_pickup", "Sound/se098", "Sound/se_open_box", "Sound/Se_bakapon06", "Sound/Damage_cannon",
        "Sound/ATK_014", "Sound/se_Count_digit", "Sound/Gacha_UR", "BGM/Memory", "BGM/FireElement", "BGM/Victory",
    ];

    public static IEnumerable<string> Of(KZ_AirShipQuestDefine quest)
    {
        int[] enemies = [.. quest.pointList.Values.Select(static point => point.enemy)
            .Concat(quest.explorePool.Select(static found => found.enemy)).Where(static enemy => enemy > 0)];
        KZ_AirShipDefine ship = KZ_AirShipDefine.Instance;
        IEnumerable<string> files =
        [
            Chart(quest),
            .. quest.pointList.Values.Select(static point => In("BGM/", point.BGM)),
            .. quest.explorePool.SelectMany(static found => new[] { found.BG, In("BGM/", found.BGM) }),
            .. enemies.Select(KZ_AirShipEnemyTable.Instance.Find).OfType<KZ_AirShipEnemyDefine>().SelectMany(static enemy =>
                enemy.subBodyList.Select(static body => body.bodyName).Prepend(enemy.bodyName).Prepend(enemy.iconName)
                    .Concat(enemy.localSkillList.Values.SelectMany(OfSkill))),
            .. new[] { 0, AirshipStrength.Element }.Select(ship.FindAction).OfType<KZ_AirShipActionDefine>()
                .SelectMany(static form => form.actionSchedule.Concat(form.skillList))
                .Select(KZ_AirShipSkillTable.Instance.Find).OfType<KZ_AirShipSkillDefine>().SelectMany(OfSkill),
            .. Always,
        ];
        return files.Where(static file => file.Length > 0).Distinct();
    }

    public static string Chart(KZ_AirShipQuestDefine quest) => quest.BG.Length == 0 || quest.BG.Contains('/') ? quest.BG : Unnamed + quest.BG;

    private static string In(string folder, string file) => file.Length == 0 || file.Contains(folder) ? file : folder + file;

    private static IEnumerable<string> OfSkill(KZ_AirShipSkillDefine skill) => [skill.attackEffect, skill.hitEffect, skill.attackSound, skill.hitSound];
}
