namespace Lanterns.App;

/// <summary>Equips characters: choose the character, the hand, then the weapon.</summary>
public sealed class JX_CharEquipClass : FeatureScreen<JX_CharEquipClass>, IWindow
{
    /// <summary>The delay between the hands' animations, and how long the values take to count up.</summary>
    private const float Apart = 0.05f, RunSeconds = 0.5f;

    [Child] private readonly UITextMeshClass texts = null!;
    [Child("Self")] private readonly Node self = null!;
    [Child("Self/Sky")] private readonly PlaceView sky = null!;
    [Child("Self/Info")] private readonly UIFadeInOut CharInfoLayer = null!;
    [Child("Self/Info")] private readonly GrowthCard card = null!;
    [Child("Self/Info/Heart")] private readonly Node HeartHeartLayer = null!;
    [Child("Self/Info/Heart/Text")] private readonly Text TextMeshHeart = null!;
    [Child("Self/Info/Stat{0}/Value")] private readonly Text[] stats = null!;
    [Child("Self/Info/Stat{0}/More")] private readonly Text[] more = null!;
    [Child("Self/Hands/Slot{0}")] private readonly UIFadeInOut[] hands = null!;
    [Child("Self/Hands/Slot{0}")] private readonly CarriedWeapon[] SlotButton = null!;
    [Child("Self/Picture")] private readonly FullPicture picture = null!;
    [Child("WeaponMain")] private readonly JX_WeaponListClass WeaponMain = null!;

    private int[] given = new int[4];
    private float[] homes = [];
    private Node? bits;
    private KZ_CharData? CharData;

    public static string Layout => "CharEquipLayer";

    protected override Action? Back => KZ_MainButtonBarClass.ToWeaponMenu;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void RefreshWeaponButton(int weaponUID)
    {
        if (CharData != null)
        {
            SetInfo(CharData);
        }
        if (WeaponMain.Node.Active)
        {
            WeaponMain.RefreshButton(weaponUID);
        }
    }

    public void SlotButtonClick(int index)
    {
        if (CharData is not { } character)
        {
            return;
        }
        if (character.weaponSlot[index] > 0)
        {
            JX_WeaponInfoClass.Open(character.UID, index, character.weaponSlot[index], RefreshWeaponButton);
        }
        else if (!CarriedWeapon.IsOpen(character, index))
        {
            JX_CharStatusEquipClass.AskForTrust(character);
        }
        else
        {
            self.Active = false;
            KZ_BackBarClass.Show(WeaponListCallback, TitleLayer!);
            WeaponMain.Show(character.UID, index);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        homes = [.. hands.Select(static hand => hand.Node.X)];
    }

    protected override void Enter()
    {
        self.Active = WeaponMain.Node.Active = false;
        AskWho();
    }

    protected override IEnumerator Leave()
    {
        if (KZ_CharacterListWeaponClass.instance is { Node.Active: true } list)
        {
            yield return list.FlyOut();
        }
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        KZ_CharacterListWeaponClass.DestroyUI();
    }

    private void AskWho()
    {
        self.Active = false;
        KZ_BackBarClass.Show(KZ_MainButtonBarClass.ToWeaponMenu, TitleLayer!);
        KZ_CharacterListWeaponClass.CreateUI()!.Mode(SelectCharCallback);
    }

    private void SelectCharCallback()
    {
        Data.CharUIDSelect = KZ_CharacterListWeaponClass.instance!.charUIDSelected;
        if (Data.FindCharByUID(Data.CharUIDSelect) is not { } chosen)
        {
            KZ_MainButtonBarClass.ToWeaponMenu();
            return;
        }
        given = Sum(chosen);
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(chosen.ID);
        sky.Place = Game.Assets.Place(ElementSky.PathOf((int)design.element1));
        bits?.Destroy();
        bits = ElementSky.MakeEffect((int)design.element1, sky.Node);
        card.Show(design, chosen.level);
        StartTask(Meet(chosen.ID));
        ShowSelf(chosen);
    }

    /// <summary>Called when the list of weapons closes.</summary>
    private void WeaponListCallback()
    {
        WeaponMain.Node.Active = false;
        ShowSelf(CharData!);
    }

    private void ShowSelf(KZ_CharData character)
    {
        self.Active = true;
        SetInfo(character);
        KZ_BackBarClass.Show(AskWho, TitleLayer!);
        CharInfoLayer.MoveEffect(-Away, 0, UIFadeInOut.DefSpeed, true);
        Array.ForEach(hands, hand => hand.Node.X = Away);
        StopTask(nameof(HandsComeIn));
        StartTask(HandsComeIn());
    }

    private IEnumerator HandsComeIn()
    {
        for (int i = 0; i < hands.Length; i++)
        {
            hands[i].MoveEffect(Away, homes[i], UIFadeInOut.DefSpeed, false);
            yield return Apart;
        }
    }

    private IEnumerator Meet(int charID)
    {
        yield return picture.Load(charID);
        picture.Picture.Enabled = true;
        picture.Picture.Get<UIEffectColor>()?.FadeIn(0.2f);
    }

    private void SetInfo(KZ_CharData character)
    {
        CharData = character;
        SlotButton[1].Node.Active = HeartHeartLayer.Active = Data.charHeartEnabled;
        for (int i = 0; i < SlotButton.Length; i++)
        {
            SlotButton[i].Show(character, i, texts.GetStartID());
        }
        KZ_CharacterExpTable.ExpInfo heart = JX_CharHeartSettingTable.Instance.GetExpInfo(Data.HeartOf(character.ID));
        TextMeshHeart.Words = heart.StartOfNextLevel == 0 ? "MAX" : $"{(int)(heart.LevelProgress * 100)}%";
        KZ_LevelStat stat = KZ_LevelTable.Instance.GetLevelTable(character.ID).stat[Math.Clamp(character.level, 0, KZ_Define.MAX_LEVEL)];
        int[] own = [stat.HP, stat.ATK, stat.DEF, stat.HEL], from = given, to = Sum(character);
        for (int i = 0; i < stats.Length; i++)
        {
            stats[i].Words = $"{own[i]:#,0}";
        }
        given = to;
        Game.Tweens.Stop(this);
        Game.Tweens.Add(this, RunSeconds, done =>
        {
            for (int i = 0; i < more.Length; i++)
            {
                int now = (int)float.Lerp(from[i], to[i], done);
                more[i].Words = Written.Gain(now);
            }
        });
    }

    /// <summary>The sum of what a character's weapons add.</summary>
    private static int[] Sum(KZ_CharData character)
    {
        KZ_LevelStat[] all = [.. character.weaponSlot.Select(Data.GetWeaponData).OfType<JX_WeaponData>().Select(weapon => weapon.GetFinishStat(character))];
        return [all.Sum(static one => one.HP), all.Sum(static one => one.ATK), all.Sum(static one => one.DEF), all.Sum(static one => one.HEL)];
    }
}
