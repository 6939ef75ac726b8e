namespace Lanterns.App;

/// <content>The language of the game. With another one, the title begins anew.</content>
public sealed partial class KZ_TitleClass
{
    private const string TextBundle = "/GameData/KZ_StringTable" + Bundle.Extension;

    public void LanguageButtonClick()
    {
        if (IsReady)
        {
            SystemCloseButtonClick();
            LanguageLayer.Node.Find<Text>("TextCurrent")!.Id = TextOf(KZ_ProjectSetting.Instance.localization).IsCurrent + ST.SYSTEM;
            Open(LanguageLayer);
        }
    }

    public void LanguageCloseButtonClick() => LanguageLayer.Node.Active = false;

    public void LanguageChineseButtonClick() => Choose(KZ_Localization.TraditionalChinese);

    public void LanguageEnglishButtonClick() => Choose(KZ_Localization.English);

    private static (int IsCurrent, int Change) TextOf(KZ_Localization language) => language switch
    {
        KZ_Localization.TraditionalChinese => (60, 50),
        KZ_Localization.English => (61, 51),
        _ => (0, 0),
    };

    private void Choose(KZ_Localization language)
    {
        (int isCurrent, int change) = TextOf(language);
        if (KZ_ProjectSetting.Instance.localization == language)
        {
            KZ_MessageClass.ShowSys(isCurrent);
        }
        else
        {
            LanguageCloseButtonClick();
            KZ_MessageDialogClass.Show(ST.sys(change), () => StartTask(RestartForLanguageChange(language)));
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
        KZ_StringTable.Instance.Reload();
        yield return null;
        yield return new Func<bool>(static () => KZ_StringTable.Instance.loaded);
        KZ_MessageDialogClass.BackTitleFunc();
    }
}
