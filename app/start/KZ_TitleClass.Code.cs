namespace Lanterns.App;

/// <content>The code that brings this game to another device.</content>
public sealed partial class KZ_TitleClass
{
    private const int YourCode = 947, NoCaptain = 948;

    public void GetBindingCodeClick()
    {
        SystemCloseButtonClick();
        if (Data.playerData.UID == 0)
        {
            KZ_MessageDialogClass.Show(ST.sys(NoCaptain), closeOK: true);
        }
        else if (Data.bindingCode.Length > 0 && ServerTime.Now < KZ_GlobalData.dateTimeZero.AddSeconds(Data.bindingExpiryTime))
        {
            ShowBindingCode(Data.bindingCode);
        }
        else
        {
            StartTask(coNewBindingCode());
        }
    }

    public void BindingCodeLayerClose() => Close(BindingCodeLayer);

    public void ProcUseInheritanceCode() => StartTask(PhoneCodes.Use());

    private IEnumerator coNewBindingCode()
    {
        var ask = new Ask<KZ_ClientNewBindingCode>(static request => request.Execute()) { IsStep = true };
        yield return ask.Run();
        if (ask.Reply != null && Data.bindingCode.Length > 0)
        {
            ShowBindingCode(Data.bindingCode);
        }
    }

    private void ShowBindingCode(string code)
    {
        BindingCodeLayer.Node.Find<Text>("Text")!.Words = ST.sys(YourCode);
        BindingCodeLayer.Node.Find<Text>("Code")!.Words = code;
        Open(BindingCodeLayer);
    }
}
