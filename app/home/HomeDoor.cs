namespace Lanterns.App;

/// <summary>The screen at which home opens next: home itself, but for those who go the short way to another.</summary>
internal sealed class HomeDoor
{
    public HomeTarget LeadsTo { get; set; }

    public void Open()
    {
        HomeTarget target = LeadsTo;
        LeadsTo = HomeTarget.Home;
        KZ_MainButtonBarClass.To(target);
    }
}
