namespace Lanterns.App;

/// <summary>Redeems a code for presents.</summary>
public sealed class KZ_ItemCodeClass : FeatureScreen<KZ_ItemCodeClass>, IWindow
{
    private const int NoCode = 701, Done = 702, FreshStart = 1302050;

    private const int CodeLimit = 40;

    [Child("Card/InputCode")] private readonly TextField InputCode = null!;

    public static string Layout => "ItemCodeLayer";

    public void OKButtonClick()
    {
        if (InputCode.Words.Length == 0)
        {
            KZ_MessageClass.ShowSys(NoCode);
            return;
        }
        InputCode.HasFocus = false;
        StartTask(SendClientItemCode(InputCode.Words));
    }

    /// <summary>Called while the player types.</summary>
    public void CutCode()
    {
        if (InputCode.Words.Length > CodeLimit)
        {
            InputCode.Words = InputCode.Words[..CodeLimit];
        }
    }

    protected override void Enter()
    {
        InputCode.Words = "";
        base.Enter();
    }

    private static IEnumerator SendClientItemCode(string code)
    {
        var ask = new Ask<KZ_ClientItemCode>(request => request.Execute(code, 0));
        yield return ask.Run();
        if (ask.Reply is { isBackToTitle: true })
        {
            KZ_MessageDialogClass.Show(ST.s(FreshStart), null, KZ_MessageDialogClass.BackTitleFunc, true);
        }
        else if (ask.Reply != null)
        {
            TradeDialog.Tell(ST.sys(Done))?.Shows("present").Shines();
        }
    }
}
