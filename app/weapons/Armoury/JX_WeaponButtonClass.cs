namespace Lanterns.App;

/// <summary>Called with a weapon's UID.</summary>
public delegate void JX_WeaponInfoDelegate(int weaponUID);

/// <summary>A weapon in a list: its grade and level, its owner, and the value by which the list is sorted.</summary>
public sealed class JX_WeaponButtonClass : Component
{
    /// <summary>How far the text moves aside for the owner's face.</summary>
    private const float Aside = -24;

    [Child("ButtonGraphic/BG")] private readonly Sprite BG = null!;
    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass Icon = null!;
    [Child("ButtonGraphic/Foot")] private readonly Node foot = null!;
    [Child("ButtonGraphic/Foot/Info")] private readonly Text info = null!;
    [Child("ButtonGraphic/Foot/Star")] private readonly Sprite star = null!;
    [Child("ButtonGraphic/Level")] private readonly Node levelSign = null!;
    [Child("ButtonGraphic/Level/Text")] private readonly Text Level = null!;
    [Child("ButtonGraphic/Equip")] private readonly Node Equip = null!;
    [Child("ButtonGraphic/Equip/CharIcon")] private readonly JX_SlotIconClass CharIcon = null!;
    [Child("ButtonGraphic/Equip/Frame")] private readonly Sprite frame = null!;
    [Child("ButtonGraphic/Chosen")] private readonly Node chosen = null!;
    [Child("ButtonGraphic/Veil")] private readonly Node veil = null!;

    public JX_WeaponData? WeaponData { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void SetInfo(JX_WeaponData weapon)
    {
        WeaponData = weapon;
        weapon.weaponDefine ??= JX_WeaponTable.Instance.Find(weapon.ID);
        int picture = weapon.weaponDefine?.icon ?? 0;
        Icon.SetTicketIcon(picture == 0 ? weapon.ID : picture);
        BG.Color = JX_WeaponColorClass.Of(weapon.weaponDefine);
        levelSign.Active = weapon.level > 0;
        Level.Write($"+{weapon.level}");
        KZ_CharData? holder = weapon.equipCharUID > 0 ? Data.FindCharByUID(weapon.equipCharUID) : null;
        Equip.Active = holder != null;
        foot.X = holder == null ? 0 : Aside;
        if (holder != null)
        {
            KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(holder.ID);
            CharIcon.SetIcon(holder.ID);
            frame.Picture = Game.Layouts.PictureOf(KZ_Define.ParseElement((int)design.element1, design.spCard));
        }
        ShowStatus(KZ_Define.SORT_GRADE);
    }

    /// <param name="isChosen">has a gold frame</param>
    /// <param name="isOfUse">unusable weapons are behind a lock</param>
    public void Mark(bool isChosen, bool isOfUse) => (chosen.Active, veil.Active) = (isChosen, !isOfUse);

    /// <summary>Hides the owner where they are already visible.</summary>
    public void HideOwner() => (Equip.Active, foot.X) = (false, 0);

    /// <summary>Shows the value that the list is sorted by.</summary>
    public void ShowStatus(int sortKey)
    {
        if (WeaponData is not { } weapon)
        {
            return;
        }
        KZ_LevelStat worth = weapon.statForSort;
        int? figure = sortKey switch
        {
            KZ_Define.SORT_HP => worth.HP,
            KZ_Define.SORT_ATK => worth.ATK,
            KZ_Define.SORT_DEF => worth.DEF,
            KZ_Define.SORT_HEL => worth.HEL,
            KZ_Define.SORT_LV => weapon.level,
            _ => null,
        };
        int grade = weapon.weaponDefine?.grade ?? 0;
        info.Write($"{figure ?? grade}");
        star.Node.Active = figure == null;
        star.Picture = Game.Layouts.PictureOf(JX_WeaponColorClass.StarOf(grade));
        info.Node.X = figure == null ? 18 : 0;
    }
}
