namespace Lanterns.App;

/// <summary>
/// A number and a password that a phone's own network keeps for the player. A desktop has no such network, so no button leads
/// here; transfer codes do the same job.
/// </summary>
internal static class PhoneCodes
{
    private const int HasMoved = 1302000;

    public static IEnumerator Create() => new Ask<KZ_ClientCreateInheritanceCode>(static request =>
        request.Execute(KZ_ClientCreateInheritanceCode.NewPassword(), "", "")).Run();

    public static IEnumerator Use()
    {
        var ask = new Ask<KZ_ClientUseInheritanceCode>(static request => request.Execute(0, 0, 0, "", ""));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            // A battle of the game that was here before is nobody's any more.
            BattleField.DeleteSnapshot();
            KZ_MessageDialogClass.Show(ST.s(HasMoved), null, KZ_MessageDialogClass.BackTitleFunc, true);
        }
    }
}
