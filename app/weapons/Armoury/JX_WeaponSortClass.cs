namespace Lanterns.App;

/// <summary>Chooses how weapons are sorted, in all lists.</summary>
public sealed class JX_WeaponSortClass : Component
{
    private static readonly IReadOnlyList<(int Type, string Label)> Orders =
    [
        (KZ_Define.SORT_DEFAULT, "Filter_GetOrder"), (KZ_Define.SORT_LV, "Filter_Level"), (KZ_Define.SORT_GRADE, "Filter_Rare"),
        (KZ_Define.SORT_HP, "Filter_HP"), (KZ_Define.SORT_ATK, "Filter_Atk"), (KZ_Define.SORT_DEF, "Filter_Def"),
        (KZ_Define.SORT_HEL, "Filter_Hea"),
    ];

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Order{0}")] private readonly Button[] orders = null!;

    private Action? CallBack;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The label of a sort order.</summary>
    public static string LabelOf(int sortType) => "CharSort/" + Orders.FirstOrDefault(order => order.Type == sortType, Orders[0]).Label;

    /// <param name="callback">called when the player chooses another order</param>
    public void Show(Action callback)
    {
        CallBack = callback;
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        for (int i = 0; i < orders.Length; i++)
        {
            bool isCurrent = Orders[i].Type == Data.weaponSortType;
            orders[i].Graphic!.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(isCurrent ? "button-indigo" : "button-brown");
            orders[i].Graphic!.Find<Sprite>("Text")!.Picture = Game.Layouts.PictureOf("CharSort/" + Orders[i].Label);
        }
    }

    public void Choose(int order)
    {
        Data.WeaponSorting(Orders[order].Type);
        OnBackButtonClick();
        CallBack?.Invoke();
    }

    public void OnBackButtonClick()
    {
        Game.Stage.ShrinkOut(Node);
        Node.Active = false;
    }
}
