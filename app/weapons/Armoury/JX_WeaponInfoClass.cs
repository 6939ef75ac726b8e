namespace Lanterns.App;

/// <summary>Everything about a weapon, with buttons to equip, upgrade and sell it.</summary>
public sealed partial class JX_WeaponInfoClass : Window<JX_WeaponInfoClass>, IWindow
{
    /// <summary>The numbers of this window's texts, counted from its first.</summary>
    private const int LevelWord = 78, Improve = 89, Practice = 90, AtItsBest = 91, And = 94, OneIsEnough = 97, IsBetter = 98, SellIt = 99;

    /// <summary>Sparks show how good a weapon's random values are; each stands for this many percent.</summary>
    private const int SparksWorth = 20;

    private const float AroundName = 200, LeastRibbon = 520, BelowText = 12, Nearer = 40, Thousand = 1000;

    private static readonly Color Dull = Color.Parse("8A7AA055"), Missing = Color.Parse("FF9A86");

    [Child] private readonly UITextMeshClass texts = null!;
    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Dialog/Scroll")] private readonly ScrollArea scrollArea = null!;
    [Child("Dialog/Scroll/Content/Info")] private readonly Text DummyText = null!;
    [Child("Dialog/Picture/BG")] private readonly Sprite BG = null!;
    [Child("Dialog/Picture/Big")] private readonly TextureQuad picture = null!;
    [Child("Dialog/Picture/Star")] private readonly Sprite star = null!;
    [Child("Dialog/Picture/Grade")] private readonly Text grade = null!;
    [Child("Dialog/Picture/Casting/Spark{0}")] private readonly Sprite[] sparks = null!;
    [Child("Dialog/Ribbon")] private readonly Sprite ribbon = null!;
    [Child("Dialog/WeaponName")] private readonly Text WeaponName = null!;

    /// <summary>The character and hand that the weapon is offered to; 0 if the player is only looking.</summary>
    private int CharUID, Slot;
    private KZ_CharData? CharData;
    private JX_WeaponInfoDelegate? RefreshCallback;
    private JX_WeaponData? Weapon;
    private JX_WeaponDefine? WeaponDefine;
    private JX_WeaponLevelDefine? WeaponLevelDefine;

    public static string Layout => "WeaponInfoLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="changed">called for each weapon that changes</param>
    public static void Open(int charUID, int slot, int weaponUID, JX_WeaponInfoDelegate? changed) =>
        CreateUI()?.Show(charUID, slot, weaponUID, changed);

    public static void Open(int weaponUID, JX_WeaponInfoDelegate? changed) => CreateUI()?.Show(weaponUID, changed);

    public void Show(int weaponUID, JX_WeaponInfoDelegate? callback) => Show(0, 0, weaponUID, callback);

    public void Show(int charUID, int slot, int weaponUID, JX_WeaponInfoDelegate? callback)
    {
        Node.Active = true;
        fade.ScaleEffect(0.5f, false);
        SetInfo(charUID, slot, weaponUID, callback);
    }

    public void SetInfo(int charUID, int slot, int weaponUID, JX_WeaponInfoDelegate? callback)
    {
        (CharUID, Slot, RefreshCallback) = (charUID, slot, callback);
        SetInfo(weaponUID);
    }

    /// <summary>Moves the window in front of a page that covers most dialogs.</summary>
    public void ComeBefore(Component page) => Node.Z = Math.Min(Node.Z, page.Node.WorldPosition.Z - Nearer);

    public void OnBackButtonClick() => DestroyUI();

    private void SetInfo(int weaponUID)
    {
        if (Data.GetWeaponData(weaponUID) is not { } weapon)
        {
            return;
        }
        CharData = CharUID > 0 ? Data.FindCharByUID(CharUID) : null;
        Weapon = weapon;
        WeaponDefine = weapon.weaponDefine = JX_WeaponTable.Instance.Find(weapon.ID);
        WeaponLevelDefine = WeaponDefine == null ? null : JX_WeaponLevelTable.Instance.Find(WeaponDefine.grade);
        WeaponName.Words = ST.s(ST.WEAPON + weapon.ID);
        ribbon.Size = ribbon.Size with { X = Math.Max(LeastRibbon, WeaponName.Extent.X + AroundName) };
        ShowPicture(weapon);
        ShowHands(weapon);
        SetStatByLevel(weapon.level);
        scrollArea.Value = 0;
    }

    private void ShowPicture(JX_WeaponData weapon)
    {
        int graded = WeaponDefine?.grade ?? 0;
        BG.Color = JX_WeaponColorClass.Of(WeaponDefine);
        picture.Texture = WeaponDefine == null ? null : Game.Assets.Texture($"Weapon/Full{WeaponDefine.icon}");
        star.Picture = Game.Layouts.PictureOf(JX_WeaponColorClass.StarOf(graded));
        grade.Write($"{graded}");
        for (int i = 0; i < sparks.Length; i++)
        {
            sparks[i].Color = i <= weapon.Luck / SparksWorth ? Color.White : Dull;
        }
    }

    private void MakeRoom(float more)
    {
        const float Words = 430, Upgrade = -290, Full = -380;
        scrollArea.VisibleLength = (Words + more) / Thousand;
        (UpgradeLayer.Y, LevelFull.Y) = (Upgrade - more, Full - more);
    }

    private void Write(int atLevel)
    {
        DummyText.Words = WeaponDefine == null ? "" : new WeaponWords(texts.GetStartID(), CharData).About(Weapon!, WeaponDefine, atLevel);
        scrollArea.ContentLength = (DummyText.Extent.Y + BelowText) / Thousand;
    }
}
