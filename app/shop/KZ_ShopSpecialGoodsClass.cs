namespace Lanterns.App;

/// <summary>Asks the player to confirm the purchase of a special offer, and shows what it contains and costs.</summary>
public sealed class KZ_ShopSpecialGoodsClass : Window<KZ_ShopSpecialGoodsClass>, IWindow
{
    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Banner")] private readonly TextureQuad banner = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;
    [Child("Price")] private readonly Text price = null!;

    private Action? Callback;

    public static string Layout => "ShopSpecialGoods";

    protected override bool KeepsBackKey => true;

    /// <param name="des">the contents of the offer</param>
    /// <param name="callback">runs when the player confirms</param>
    public static void Show(Texture texture, string des, string price, Action callback)
    {
        DestroyUI();
        CreateUI()?.Fill(texture, des, price, callback);
    }

    public void OKButton()
    {
        DestroyUI();
        Callback?.Invoke();
    }

    public void CloseButton() => DestroyUI();

    private static void Write(Cell cell, string words)
    {
        cell.Write("Text", words);
        cell.Length = cell.Part<Text>("Text").Extent.Y;
    }

    private void Fill(Texture texture, string des, string cost, Action callback)
    {
        Callback = callback;
        (banner.Texture, price.Words, Node.Active) = (texture, cost, true);
        banner.Size = banner.Size with { Y = banner.Size.X * texture.Height / texture.Width };
        list.Show([des], Write);
        fade.ScaleEffect(0.2f, false);
    }
}
