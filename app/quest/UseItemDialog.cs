namespace Lanterns.App;

/// <summary>Offers fresh stamina for a fruit or a magic stone, and asks once more before one is used.</summary>
public sealed class UseItemDialog : Window<UseItemDialog>, IWindow
{
    private const int TooTired = 1300194, NoFruit = 926, UseFruit = 925, NoStone = 602, UseStone = 608, MostShown = 99;

    [Child] private readonly UIFadeInOut fadeInOut = null!;
    [Child("Text2")] private readonly Text why = null!;
    [Child("ItemButton/ButtonGraphic/Count")] private readonly Text fruits = null!;
    [Child("MagicStoneButton/ButtonGraphic/Count")] private readonly Text stones = null!;

    public static string Layout => "UseItemDialog";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="reason">a text that says why it opens</param>
    public void Show(int reason = TooTired)
    {
        Node.Active = true;
        why.Id = reason;
        fadeInOut.ScaleEffect(0.2f, false);
        fruits.Words = Written(Data.systemItem.staminaTicket);
        stones.Words = Written(Data.playerData.totalMagicStone);
    }

    public void StaminaUseItem() => Use(Data.systemItem.staminaTicket, NoFruit, UseFruit, useTicket: true);

    public void StaminaUseMagicStone() => Use(Data.playerData.totalMagicStone, NoStone, UseStone, useTicket: false);

    public void StaminaCancel() => DestroyUI();

    private static string Written(int count) => count > MostShown ? $"({MostShown}+)" : $"({count})";

    private static void Use(int count, int none, int question, bool useTicket)
    {
        if (count < 1)
        {
            KZ_MessageClass.ShowSys(none);
            return;
        }
        DestroyUI();
        KZ_MessageDialogClass.Show(
            ST.sys(question), () => KZ_BattleListStageClass.instance?.ClientRecoverStamina(useTicket));
    }
}
