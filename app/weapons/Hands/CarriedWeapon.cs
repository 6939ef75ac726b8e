namespace Lanterns.App;

/// <summary>A character's hand: a weapon, a plus, or a lock if the second hand isn't open yet.</summary>
public sealed class CarriedWeapon : Component
{
    /// <summary>How many values fit, and the position of the name above them, or above the trust bar.</summary>
    private const int MostFigures = 3, WithFigures = 52, WithBar = 28;

    [Child("ButtonGraphic/Cell")] private readonly JX_WeaponButtonClass cell = null!;
    [Child("ButtonGraphic/Empty")] private readonly Node empty = null!;
    [Child("ButtonGraphic/Empty/AddIcon")] private readonly Node AddIcon = null!;
    [Child("ButtonGraphic/Empty/NonActive")] private readonly Node NonActive = null!;
    [Child("ButtonGraphic/Name", Optional = true)] private readonly Text? Name = null;
    [Child("ButtonGraphic/Gives", Optional = true)] private readonly Text? gives = null;
    [Child("ButtonGraphic/Trust", Optional = true)] private readonly Node? trust = null;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The second hand opens with the first level of affection.</summary>
    public static bool IsOpen(KZ_CharData character, int slot) =>
        slot == 0 || JX_CharHeartSettingTable.Instance.GetHeartLevel(Data.HeartOf(character.ID)) >= 1;

    /// <summary>The progress towards the second hand, in percent.</summary>
    public static int TrustOf(KZ_CharData character)
    {
        JX_CharHeartSettingTable table = JX_CharHeartSettingTable.Instance;
        int need = table.GetExp(1) - table.GetExp(0);
        return need <= 0 ? 1 : (Data.HeartOf(character.ID) - table.GetExp(0)) * 100 / need;
    }

    /// <param name="texts">the first of the screen's texts; 0 if there is no space for them</param>
    public void Show(KZ_CharData character, int slot, int texts = 0)
    {
        const int FreeHand = 80, Trust = 91;
        JX_WeaponData? weapon = Data.GetWeaponData(character.weaponSlot[slot]);
        bool isOpen = IsOpen(character, slot);
        (cell.Node.Active, empty.Active) = (weapon != null, weapon == null);
        (AddIcon.Active, NonActive.Active) = (isOpen, !isOpen);
        if (weapon != null)
        {
            cell.SetInfo(weapon);
            cell.HideOwner();
        }
        Name?.Node.Y = weapon != null ? WithFigures : isOpen ? 0 : WithBar;
        Name?.Words = weapon != null ? ST.s(ST.WEAPON + weapon.ID) : ST.s(texts + (isOpen ? FreeHand + slot : Trust));
        gives?.Words = weapon == null ? "" : Tell(weapon.GetFinishStat(character));
        trust?.Active = weapon == null && !isOpen;
        trust?.Find<Gauge>("Bar")!.Value = TrustOf(character) / 100f;
    }

    protected override void OnCreated() => cell.Get<Button>()!.Enabled = false;

    private static string Tell(KZ_LevelStat stat) => string.Join(
        '\n', FigureNames.Of(stat).Where(static one => one.Value != 0).Take(MostFigures).Select(static one => $"{one.Name} +{one.Value}"));
}
