namespace Lanterns.App;

/// <content>The choice of the language. A new one restarts the title.</content>
public sealed partial class KZ_TitleClass
{
    private const string TextBundle = "/GameData/KZ_StringTable" + Bundle.Extension;

    /// <summary>The language of the device. It is offered besides the two that everybody can choose.</summary>
    private KZ_Localization DeviceLanguage => Enum.GetValues<KZ_Localization>()
        .First(language => KZ_Define.GetLocalizationPath((int)language).ToLowerInvariant() == Game.Device.Language);

    /// <summary>The Japanese game offers no choice, unless the device has another language: then there is a way back.</summary>
    private bool MayChooseLanguage => !IsJapanese || DeviceLanguage != KZ_Localization.Japanese;

    public void LanguageButtonClick()
    {
        if (IsReady)
        {
            SystemCloseButtonClick();
            Node rows = LanguageLayer.Node.Find("Rows")!;
            rows.Find<Text>("TextCurrent")!.Id = TextOf(KZ_ProjectSetting.Instance.localization).IsCurrent;
            Node simplified = rows.Find("SimplifiedButton")!, japanese = rows.Find("JapaneseButton")!;
            simplified.Active = DeviceLanguage == KZ_Localization.SimplifiedChinese;
            japanese.Active = DeviceLanguage == KZ_Localization.Japanese;
            rows.Y = simplified.Active || japanese.Active ? 0 : -65;
            Open(LanguageLayer);
        }
    }

    public void LanguageCloseButtonClick() => Close(LanguageLayer);

    public void LanguageChineseButtonClick() => Choose(KZ_Localization.TraditionalChinese);

    public void LanguageEnglishButtonClick() => Choose(KZ_Localization.English);

    public void LanguageDeviceButtonClick() => Choose(DeviceLanguage);

    private static (int IsCurrent, int Change) TextOf(KZ_Localization language) => language switch
    {
        KZ_Localization.TraditionalChinese => (1300060, 1300050),
        KZ_Localization.English => (1300061, 1300051),
        KZ_Localization.SimplifiedChinese => (1303102, 1303101),
        _ => (1303104, 1303103),
    };

    private void Choose(KZ_Localization language)
    {
        (int isCurrent, int change) = TextOf(language);
        if (KZ_ProjectSetting.Instance.localization == language)
        {
            KZ_MessageClass.Show(isCurrent);
        }
        else
        {
            LanguageCloseButtonClick();
            KZ_MessageDialogClass.Show(ST.s(change), () => StartTask(RestartForLanguageChange(language)));
        }
    }

    private IEnumerator RestartForLanguageChange(KZ_Localization language)
    {
        KZ_ProjectSetting.Instance.localization = language;
        Game.Preferences.Set("Localization", (int)language);
        Data.InitServerPath();
        Data.CheckUsingDebugServerPath();
        Try(KZ_PatchListClass.Instance.FileRestore, "Error FileRestore!, please retry again!");
        Try(() => Game.Folders.Saved.Delete(TextBundle), "Error to File Delete!, please retry again!");
        // Reloads all tables, as quests and news keep their names in the language in which they were read.
        yield return GameTables.Reload();
        KZ_MessageDialogClass.BackTitleFunc();
    }
}
