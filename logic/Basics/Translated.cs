namespace Lanterns.Logic;

/// <summary>
/// Members of data files that may come again with "EN", "JP" or "SC" behind their names, for players in that language only.
/// The one that comes last counts.
/// </summary>
public static class Translated
{
    public static IEnumerable<(string Name, Action<T, Json> Set)> Member<T>(string name, Action<T, Json> set)
    {
        Action<T, Json> Only(KZ_Localization language) => (record, value) =>
        {
            if (KZ_ProjectSetting.Instance.localization == language)
            {
                set(record, value);
            }
        };
        return
        [
            (name, set), (name + "EN", Only(KZ_Localization.English)), (name + "JP", Only(KZ_Localization.Japanese)),
            (name + "SC", Only(KZ_Localization.SimplifiedChinese)),
        ];
    }
}
