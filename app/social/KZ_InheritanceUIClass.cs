namespace Lanterns.App;

/// <summary>
/// Moves the account to another device, with a code or, in Japanese, with a number and a password. Players in other languages can use
/// either.
/// </summary>
public sealed class KZ_InheritanceUIClass : FeatureScreen<KZ_InheritanceUIClass>, IWindow
{
    private const int Describes = 923, AsksForNumbers = 924, AsksForAnother = 978, AsksForPage = 968, Page = 543;

    /// <summary>How far Pelham ducks behind his counter while the player reads the code.</summary>
    private const float Ducks = 298;

    /// <summary>Long codes are shown in groups of this length.</summary>
    private const int Piece = 4;

    [Child("Counter/Pelham")] private readonly Node pelham = null!;
    [Child("Counter/Says/Text")] private readonly Sprite says = null!;
    [Child("Binding")] private readonly Node Binding = null!;
    [Child("Binding/Des")] private readonly Text Des = null!;
    [Child("Binding/Text2")] private readonly Text code = null!;
    [Child("Binding/Well")] private readonly Node well = null!;
    [Child("Binding/CodeCover")] private readonly UIFadeInOut CodeCover = null!;
    [Child("Alone")] private readonly Node alone = null!;
    [Child("Numbers")] private readonly UIFadeInOut numbers = null!;
    [Child("Numbers/Code")] private readonly Text number = null!;
    [Child("Numbers/Password")] private readonly Text password = null!;

    private bool hasDucked;

    public static string Layout => "InheritanceLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static bool IsJapanese => KZ_ProjectSetting.Instance.localization == KZ_Localization.Japanese;

    /// <summary>Opens the letter with the code.</summary>
    public void RevealCode()
    {
        well.Active = code.Node.Active = true;
        if (CodeCover.Node.Active)
        {
            CodeCover.ScaleHideEffect(false);
        }
        if (!hasDucked && !IsJapanese)
        {
            hasDucked = true;
            Game.Tweens.MoveBy(pelham, new(0, -Ducks, 0), 0.2f);
            says.Picture = Game.Layouts.PictureOf("Inheritance/nothing_seen");
        }
    }

    public void ClientNewBindingCode() => KZ_MessageDialogClass.Show(ST.sys(AsksForAnother), () => StartTask(coNewBindingCode()));

    public void InheritanceButton() => KZ_MessageDialogClass.Show(ST.sys(AsksForNumbers), () => StartTask(SendClientCreateInheritanceCode()));

    /// <summary>Opens the page about moving to another device.</summary>
    public void LinkButton() => KZ_MessageDialogClass.Show(ST.sys(AsksForPage), static () => Game.Current.OpenPage(ST.sys(Page)));

    /// <summary>The password isn't kept anywhere else.</summary>
    public void NumbersCloseClick()
    {
        Game.Stage.ShrinkOut(numbers.Node);
        numbers.Node.Active = false;
        number.Words = password.Words = "";
    }

    protected override void Enter()
    {
        (Binding.Active, alone.Active) = (!IsJapanese, IsJapanese);
        Des.Words = ST.sys(Describes);
        well.Active = code.Node.Active = false;
        if (IsJapanese)
        {
            says.Picture = Game.Layouts.PictureOf("Inheritance/moving");
        }
        if (Data.bindingCode.Length == 0)
        {
            StartTask(coNewBindingCode());
        }
        else
        {
            code.Words = InPieces(Data.bindingCode);
        }
        base.Enter();
    }

    private static string InPieces(string code) => string.Join(' ', code.Chunk(Piece).Select(static piece => new string(piece)));

    private IEnumerator coNewBindingCode()
    {
        var ask = new Ask<KZ_ClientNewBindingCode>(static request => request.Execute())
        {
            IsStep = true,
            // The old code may already be invalid, even if the reply was lost, so it must disappear.
            Cancelled = () => Data.bindingCode = code.Words = "",
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            code.Words = InPieces(Data.bindingCode);
            RevealCode();
        }
    }

    /// <summary>Each attempt has a new password, as the last one may have arrived.</summary>
    private IEnumerator SendClientCreateInheritanceCode()
    {
        int drawn = 0;
        var ask = new Ask<KZ_ClientCreateInheritanceCode>(request => request.Execute(drawn = KZ_ClientCreateInheritanceCode.NewPassword(), "", ""));
        yield return ask.Run();
        if (ask.Reply is { } reply)
        {
            (number.Words, password.Words) = (InPieces($"{reply.code}"), InPieces($"{drawn}"));
            numbers.Node.Active = true;
            numbers.ScaleEffect(0.2f, false);
            Opens();
        }
    }
}
