namespace Lanterns.Logic;

/// <summary>Every text of the game in the player's language. Screens read it through <see cref="ST"/>.</summary>
public sealed class KZ_StringTable : TextTable<KZ_StringTable>
{
    public override string NAME => "KZ_StringTable";

    protected override IEnumerable<string> Documents => [NAME + Suffix];

    /// <summary>
    /// The language that the player chose, else the build's. Simplified Chinese may lack a file of its own and then reads the
    /// common one.
    /// </summary>
    private static string Suffix =>
        (KZ_Localization)Game.Current.Preferences.Get("Localization", (int)KZ_ProjectSetting.Instance.localization) switch
        {
            KZ_Localization.TraditionalChinese => "TC",
            KZ_Localization.English => "EN",
            KZ_Localization.SimplifiedChinese when Document.Exists("KZ_StringTableSC") => "SC",
            _ => "",
        };
}
