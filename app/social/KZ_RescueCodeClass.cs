namespace Lanterns.App;

/// <summary>
/// Accepts a code on the title screen: one that moves an account to this device or, after nine taps on a hidden place, one from the
/// support team.
/// </summary>
public sealed class KZ_RescueCodeClass : Component
{
    private const int HiddenTaps = 9, MoveHere = 2051, Done = 702;
    private const int ThisGame = 25, NoOther = 28, NoGame = 30;

    /// <summary>After this many seconds, the count of taps starts again.</summary>
    private const double TapPause = 10;

    [Child("Dialog")] private readonly UIFadeInOut FadeInOut = null!;
    [Child("Dialog/InputCode")] private readonly TextField InputCode = null!;
    [Child("Dialog/Text")] private readonly Node rescueText = null!;
    [Child("Dialog/Text2")] private readonly Node bindingText = null!;

    private bool IsBindingCode;
    private int ClickCount;
    private double LastTime;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_TitleClass? Title => Game.Current.World.FindAny<KZ_TitleClass>();

    public void ShowBinding() => Show(isBinding: true);

    public void HidingButtonDown()
    {
        double now = Game.Clock.RealTime;
        ClickCount = now - LastTime > TapPause ? 1 : ClickCount + 1;
        LastTime = now;
        if (ClickCount == HiddenTaps)
        {
            Show(isBinding: false);
        }
    }

    public void CloseButtonClick() => FadeInOut.ScaleHideEffect(false);

    public void OKButtonClick()
    {
        // The code is shown in groups, and Japanese keyboards write wide digits.
        string code = string.Concat(InputCode.Words.Where(static one => !char.IsWhiteSpace(one))
            .Select(static one => one is >= '！' and <= '～' ? (char)(one - '！' + '!') : one));
        if (code.Length == 0)
        {
            return;
        }
        InputCode.HasFocus = false;
        if (IsBindingCode && PhoneCodes.TryRead(code, out int number, out int password))
        {
            Action move = () => StartTask(TakeOver(number, password));
            if (Data.playerData.UID != 0)
            {
                KZ_MessageDialogClass.AskLoss(ST.sys(KZ_TitleClass.StartAnew), move);
            }
            else
            {
                move();
            }
            return;
        }
        StartTask(IsBindingCode ? Send<KZ_ClientUseBindingCode>(code, 0) : Send<KZ_ClientUseRescueCode>(code, 0));
    }

    /// <summary>On this system there is no second copy of the account to recover.</summary>
    private static string NothingToRecover() => Data.playerData is { UID: > 0 } player
        ? $"{ST.sys(ThisGame)}{player.UID} ({player.playerName})\n\n{ST.sys(NoOther)}"
        : ST.sys(NoGame);

    private void Show(bool isBinding)
    {
        (IsBindingCode, ClickCount) = (isBinding, 0);
        (rescueText.Active, bindingText.Active) = (!isBinding, isBinding);
        FadeInOut.Node.Active = true;
        FadeInOut.ScaleEffect(0.1f, 1.1f, 4);
    }

    private IEnumerator TakeOver(int number, int password)
    {
        yield return PhoneCodes.Use(number, password);
        FadeInOut.Node.Active = false;
        Title?.RefreshPlayerUID();
    }

    /// <param name="process">0 asks what the code would do, 1 does it</param>
    private IEnumerator Send<T>(string code, int process)
        where T : TakeOverClient, new()
    {
        var ask = new Ask<T>(request => request.Execute(code, process))
        {
            // The confirmation uses the question's sequence number.
            IsStep = process != 0,
        };
        yield return ask.Run();
        FadeInOut.Node.Active = false;
        if (ask.Reply is not { } reply)
        {
            yield break;
        }
        if (reply.isBackendInheritance && !reply.isBackendInheritanceProcessed)
        {
            KZ_Log.Log("inheritanceUID:" + reply.inheritanceUID);
            KZ_Client.NewSeqNo();
            string question = string.Format(ST.sys(MoveHere), reply.inheritanceUID, reply.inheritanceUID);
            Action move = () => StartTask(Send<T>(code, 1));
            if (Data.playerData.UID != 0 && Data.playerData.UID != reply.inheritanceUID)
            {
                KZ_MessageDialogClass.AskLoss($"{question}\n{ST.sys(KZ_TitleClass.StartAnew)}", move);
            }
            else
            {
                KZ_MessageDialogClass.Show(question, move);
            }
            yield break;
        }
        InputCode.Words = "";
        Title?.RefreshPlayerUID();
        Title?.RefreshDebugNotice();
        KZ_MessageDialogClass.Show(
            reply is KZ_ClientUseRescueCode { isRecoverSavePath: true } ? NothingToRecover() : ST.sys(Done),
            null, KZ_MessageDialogClass.BackTitleFunc, true);
    }
}
