namespace Lanterns.App;

/// <summary>
/// Lets Japanese players write to the support: they choose a subject, and their mail program opens with the rest.
/// </summary>
public sealed class KZ_ReportDialog2Class : Window<KZ_ReportDialog2Class>, IWindow
{
    /// <summary>The text "Please choose", followed by the subjects.</summary>
    private const int Types = 1303910;

    private const int Address = 549, Subject = 9021, System = 9022, Name = 9023, Version = 9024, ID = 9025, Model = 9027, About = 9028, Please = 9029;

    private const string Rule = "\n--------------------\n";

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("EditLayer")] private readonly Node EditLayer = null!;
    [Child("EditLayer/OKButton")] private readonly Node next = null!;
    [Child("EditLayer/OK2Button")] private readonly Node notYet = null!;
    [Child("EditLayer/Edit04/ButtonGraphic/Text")] private readonly Text ContentType = null!;
    [Child("DropDownLayer")] private readonly Node DropDownLayer = null!;
    [Child("ConfirmLayer")] private readonly Node ConfirmLayer = null!;
    [Child("ConfirmLayer/ScrollableArea")] private readonly ListView terms = null!;

    public static string Layout => "ReportDialog2Layer";

    protected override bool KeepsBackKey => true;

    public void Show()
    {
        Node.Active = true;
        ContentType.Words = ST.s(Types);
        fade.ScaleEffect(0.2f, true);
    }

    public void DropDownButton() => DropDownLayer.Active = true;

    public void TypeSelect(int type)
    {
        (next.Active, notYet.Active) = (true, false);
        ContentType.Words = ST.s(Types + type);
        DropDownLayer.Active = false;
    }

    public void EditOkButton()
    {
        (EditLayer.Active, ConfirmLayer.Active) = (false, true);
        KZ_RegulationClass.ShowContact(terms);
    }

    /// <summary>Opens the mail, which the player finishes and sends.</summary>
    public void RegulationButton()
    {
        KZ_GlobalData data = KZ_GlobalData.Instance;
        Game.WriteMail(
            ST.sys(Address),
            ST.sys(Subject),
            $"{ST.sys(Name)}{data.playerData.playerName}\n{ST.sys(ID)}{data.playerData.UID}{Rule}"
            + $"{ST.sys(System)}{Game.Device.System}\n{ST.sys(Version)}{KZ_Define.CLIENT_VERSION_JP}\n"
            + $"{ST.sys(Model)}{Game.Device.Name}\n{ST.sys(About)}{ContentType.Words}{Rule}"
            + ST.sys(Please));
        DestroyUI();
    }

    /// <summary>Goes back one step.</summary>
    public void Hide()
    {
        if (DropDownLayer.Active)
        {
            DropDownLayer.Active = false;
        }
        else if (ConfirmLayer.Active)
        {
            (EditLayer.Active, ConfirmLayer.Active) = (true, false);
        }
        else
        {
            DestroyUI();
        }
    }
}
