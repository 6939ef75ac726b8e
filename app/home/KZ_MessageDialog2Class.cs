namespace Lanterns.App;

/// <summary>Says that there is no room for more characters, and offers the ways to make some.</summary>
public sealed class KZ_MessageDialog2Class : Window<KZ_MessageDialog2Class>, IWindow
{
    [Child] private readonly UIFadeInOut DlgFadeInOut = null!;

    public static string Layout => "MessageDialog2";

    protected override bool KeepsBackKey => true;

    /// <summary>Opens it if there are more characters than fit, or would be with those who are coming.</summary>
    /// <returns>whether the player has to make room first</returns>
    public static bool Stops(int coming = 0)
    {
        KZ_GlobalData data = KZ_GlobalData.Instance;
        bool isTooFull = data.charData.Count + coming > data.playerData.characterListLimit;
        if (isTooFull)
        {
            CreateUI()?.Show();
        }
        return isTooFull;
    }

    public void Show()
    {
        Node.Active = true;
        DlgFadeInOut.ScaleEffect(0.2f, false);
    }

    public void UpgradeClick() => Leave(KZ_MainButtonBarClass.ToUpgrade);

    public void EvolveClick() => Leave(KZ_MainButtonBarClass.ToEvolve);

    public void SellClick() => Leave(KZ_MainButtonBarClass.ToSell);

    public void ShopClick() => Leave(KZ_MainButtonBarClass.ToShop);

    public void CloseButtonClick() => DestroyUI();

    private static void Leave(Action way)
    {
        way();
        DestroyUI();
    }
}
