namespace Lanterns.App;

/// <summary>The armoury: buttons to everything about weapons, and how much upgrade material the player has.</summary>
public sealed class KZ_WeaponMenuClass : FeatureScreen<KZ_WeaponMenuClass>, IWindow
{
    private const float Apart = 0.065f, RowHigh = 80, Around = 34;

    [Child("Doors/Door{0}")] private readonly UIFadeInOut[] ButtonList = null!;
    [Child("Stock")] private readonly UIFadeInOut stock = null!;
    [Child("Stock/ItemBG")] private readonly Sprite ItemBG = null!;
    [Child("Stock/Heading")] private readonly Node heading = null!;
    [Child("Stock/Row{0}")] private readonly Node[] rows = null!;
    [Child("Furnace/Face")] private readonly FurnaceFace furnace = null!;

    public static string Layout => "WeaponMenuLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>All materials that upgrades need.</summary>
    private static IEnumerable<int> Stock => JX_WeaponLevelTable.Instance.dataMap.Values
        .SelectMany(static grade => grade.itemList).Select(static step => step.id).Where(static id => id > 0).Distinct();

    public override void Show()
    {
        base.Show();
        furnace.Rest(isHungry: false);
        furnace.Show(FurnaceHeat.Level + 1, "?");
        furnace.ReadPlate();
        furnace.LookAt(new(0, 1));
        BuildItemList();
        KZ_TutorialClass.Weapons(0);
    }

    protected override void Enter()
    {
        foreach (UIFadeInOut part in ButtonList.Append(stock))
        {
            part.Node.X = Away;
        }
        StartTask(ComeIn());
    }

    protected override IEnumerator Leave()
    {
        StopTask(nameof(ComeIn));
        foreach (UIFadeInOut part in ButtonList.Append(stock))
        {
            part.MoveEffect(part.Node.X, -Away, UIFadeInOut.DefSpeed, false);
        }
        yield return new Func<bool>(stock.IsMoveEnd);
    }

    private IEnumerator ComeIn()
    {
        Chime.Play("Tab");
        foreach (UIFadeInOut part in ButtonList.Append(stock))
        {
            part.MoveEffect(Away, 0, UIFadeInOut.DefSpeed, true);
            yield return Apart;
        }
    }

    private void BuildItemList()
    {
        int[] things = [.. Stock];
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].Active = i < things.Length;
            if (i < things.Length)
            {
                rows[i].Find<JX_SlotIconClass>("Icon")!.SetTicketIcon(things[i]);
                rows[i].Find<Text>("Name")!.Words = ST.s(ST.EXTICKET + things[i]);
                rows[i].Find<Text>("IconCount")!.Write($"{Data.GetExGachaTicketData(things[i]).count:#,0}");
            }
        }
        ItemBG.Node.Active = heading.Active = things.Length > 0;
        ItemBG.Size = ItemBG.Size with { Y = (RowHigh * things.Length) + Around };
        ItemBG.Node.Y = -ItemBG.Size.Y / 2;
    }
}
