namespace Lanterns.App;

/// <summary>Chooses the material for the furnace.</summary>
public sealed class JX_SmeltingItemListClass : Window<JX_SmeltingItemListClass>, IWindow
{
    private const int TooFew = 2307095;

    private const float FootBelow = -500;

    [Child] private readonly UIFadeInOut rise = null!;
    [Child("Paper/Edge/List")] private readonly ListView list = null!;
    [Child("Foot/ConfirmLayer")] private readonly UIFadeInOut ConfirmLayer = null!;
    [Child("Foot/ConfirmLayer/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Foot/ConfirmLayer/TextDes")] private readonly Text TextDes = null!;
    [Child("Foot/ConfirmLayer/Count")] private readonly Text count = null!;
    [Child("Foot/ConfirmLayer/OKButton")] private readonly Button ConfirmButton = null!;

    private KZ_ItemData[] food = [];
    private JX_SmeltingClass? MainObject;

    public static string Layout => "SmeltingItemListLayer";

    /// <summary>The screen only gets this when the player confirms.</summary>
    public List<int> InputItem { get; } = [];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Show(IEnumerable<int> inputItem, JX_SmeltingClass mainObject)
    {
        MainObject = mainObject;
        InputItem.AddRange(inputItem);
        Node.Active = true;
        rise.MoveEffectV(-1300, 0, UIFadeInOut.DefSpeed * 1.4f, false);
        ConfirmLayer.Node.Active = false;
        food = [.. Data.exGachaTicket.AsEnumerable().Reverse()
            .Where(static item => item.count > 0 && JX_SmeltingItemTable.Instance.itemList.GetValueOrDefault(item.itemID)?.smeltGrade > 0)];
        list.Show(food, Fill);
        if (InputItem.Count > 0)
        {
            SelectItem();
            ShowInfo(InputItem[^1]);
        }
    }

    public void OkButtonClick()
    {
        MainObject?.SetItemSlot(InputItem);
        MainObject?.OnBackButtonClick();
    }

    /// <summary>Called when the disabled button is tapped.</summary>
    public void SayTooFew() => KZ_MessageClass.Show(string.Format(ST.s(TooFew), InputItem.Count));

    /// <summary>Adds one. If there are no more, or no free slots, removes all of this kind.</summary>
    public void Toggle(int item)
    {
        if (InputItem.Count(id => id == item) < Data.GetExGachaTicketData(item).count && InputItem.Count < JX_SmeltingClass.MAX_INPUT)
        {
            InputItem.Add(item);
        }
        else
        {
            InputItem.RemoveAll(id => id == item);
        }
        SelectItem();
        ShowInfo(item);
        list.Refresh();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        list.Tapped = i =>
        {
            Toggle(food[i].itemID);
            MainObject?.Watch(list.Cells.First(cell => cell.Index == i).Node);
        };
    }

    private void Fill(Cell cell, KZ_ItemData item)
    {
        JX_SmeltingItemDefine design = JX_SmeltingItemTable.Instance.itemList[item.itemID];
        cell.Part<JX_SlotIconClass>("SlotIcon").SetTicketIcon(item.itemID);
        cell.Draw("Frame", $"item-{Math.Clamp(design.grade, 0, 4)}");
        cell.Write("Grade", $"+{design.smeltGrade}");
        cell.Write("Count", $"x{item.count}");
        cell.Mark(InputItem.Count(id => id == item.itemID));
    }

    private void SelectItem()
    {
        if (!ConfirmLayer.Node.Active)
        {
            ConfirmLayer.Node.Active = true;
            ConfirmLayer.MoveEffectV(FootBelow, 0, UIFadeInOut.DefSpeed, false);
        }
        bool isEnough = InputItem.Count == JX_SmeltingClass.MAX_INPUT;
        count.Words = $"{InputItem.Count} / {JX_SmeltingClass.MAX_INPUT}";
        ConfirmButton.Enabled = isEnough;
        ConfirmButton.Graphic!.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(isEnough ? "button-teal" : "button-disabled");
    }

    private void ShowInfo(int item)
    {
        icon.SetTicketIcon(item);
        TextDes.Words = $"[ {ST.s(ST.EXTICKET + item)} ] : {ST.s(ST.EXTICKET_DESC + item)}";
    }
}
