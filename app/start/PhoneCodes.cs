namespace Lanterns.App;

/// <summary>
/// A number and a password that bring a game to another device. On a phone its cloud can keep them for the player; on a desktop
/// they are typed.
/// </summary>
internal static class PhoneCodes
{
    private const int HasMoved = 1302000, Digits = 8;

    public static IEnumerator Create() => new Ask<KZ_ClientCreateInheritanceCode>(static request =>
        request.Execute(KZ_ClientCreateInheritanceCode.NewPassword(), "", "")).Run();

    /// <summary>Reads two numbers of eight digits each, written together.</summary>
    public static bool TryRead(string digits, out int code, out int password)
    {
        (code, password) = (0, 0);
        return digits.Length == 2 * Digits && digits.All(char.IsAsciiDigit)
            && int.TryParse(digits[..Digits], out code) && int.TryParse(digits[Digits..], out password);
    }

    public static IEnumerator Use(int code = 0, int password = 0)
    {
        var ask = new Ask<KZ_ClientUseInheritanceCode>(request => request.Execute(0, code, password, "", ""));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageDialogClass.Show(ST.s(HasMoved), null, KZ_MessageDialogClass.BackTitleFunc, true);
        }
    }
}
