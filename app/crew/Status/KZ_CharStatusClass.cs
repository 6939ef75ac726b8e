namespace Lanterns.App;

/// <summary>
/// Everything about one character, in a window that any screen can open. It has several pages, each with a class of its own.
/// </summary>
public sealed partial class KZ_CharStatusClass : Window<KZ_CharStatusClass>, IWindow
{
    [Child] private readonly UIFadeInOut fade = null!;
    [Child] private readonly Episode episode = null!;
    [Child("CharBG/Sky")] private readonly PlaceView sky = null!;
    [Child("CharPos")] private readonly CharacterPicture picture = null!;
    [Child("Header")] private readonly StatusHeader header = null!;
    [Child("Skill")] private readonly SkillPaper skills = null!;
    [Child("Status")] private readonly StatusPage status = null!;
    [Child("DesSync")] private readonly KZ_CharStatusSyncClass DesSync = null!;
    [Child("DesSync2")] private readonly KZ_CharStatusSyncClass DesSync2 = null!;
    [Child("Story1")] private readonly StoryPage story = null!;
    [Child("DesType")] private readonly TypeWindow desType = null!;
    [Child("DesTerrain")] private readonly AreaSkillWindow desTerrain = null!;
    [Child("DesAbility")] private readonly AbilityWindow desAbility = null!;

    private KZ_LockCharCallback? LockCharCallBack;
    private Node? effect;

    public static string Layout => "CharStatusLayer";

    /// <summary>0 for a character whom the player doesn't own.</summary>
    public int charUID { get; private set; }

    public int charID { get; private set; }

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Shows a member of the crew; nothing if they have left it meanwhile.</summary>
    /// <param name="callback">runs when the player has locked or unlocked the character</param>
    public static void Show(int UID, KZ_LockCharCallback? callback)
    {
        if (Data.FindCharByUID(UID) is { } character)
        {
            Open(character, UID, callback);
        }
        else
        {
            KZ_Log.Log("no find Char UID" + UID);
        }
    }

    /// <summary>Shows a character who belongs to nobody, such as one from the album.</summary>
    public static void Show(KZ_CharData CharData) => Open(CharData, 0, null);

    /// <summary>Shows a character at level 1.</summary>
    public static void Introduce(int charID) => Show(new KZ_CharData { ID = charID, level = 1, skillLevel = 1 });

    /// <summary>Explains a reward.</summary>
    public static void Explain(KZ_LoginGiftInfo reward)
    {
        switch (reward.type)
        {
            case KZ_LoginGiftType.CHARACTER:
                Introduce(reward.number);
                break;
            case KZ_LoginGiftType.ITEM:
                ThingCell.Explain(reward.number);
                break;
            default:
                KZ_MessageClass.Show(KZ_PresentDialogClass.NameOf(reward));
                break;
        }
    }

    /// <summary>Shows another player's character.</summary>
    public static void ShowOtherPlayer(KZ_CharData CharData) => Open(CharData, 0, null);

    public void DesTypeButton() => Explain(desType);

    public void DesTerrianButton() => Explain(desTerrain);

    public void DesAbilityButton() => Explain(desAbility);

    public void LockButton()
    {
        if (Data.GetLockChar(charUID))
        {
            Data.UnLockChar(charUID);
        }
        else
        {
            Data.LockChar(charUID);
        }
        Data.Save();
        status.ShowLock(charUID);
        LockCharCallBack?.Invoke(charUID);
    }

    /// <summary>Plays the character's next episode, and closes this window.</summary>
    public void ShowDrama() => episode.Play(KZ_CharacterTable.Instance.GetCharDefine(charID), begins: DestroyUI);

    /// <summary>Closes an open explanation, or else the whole window.</summary>
    public void BackButton()
    {
        if (KZ_ConnectingMsgClass.IsConnection())
        {
            return;
        }
        if (KZ_CharHeartItemClass.instance is { Node.Active: true } presents)
        {
            presents.CloseButton();
            return;
        }
        Component[] windows = [desType, desTerrain, desAbility];
        if (Array.Find(windows, static window => window.Node.Active) is { Node: var open })
        {
            Game.Stage.ShrinkOut(open);
            open.Active = false;
            return;
        }
        DestroyUI();
    }

    private static void Open(KZ_CharData character, int uid, KZ_LockCharCallback? callback)
    {
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(character.ID);
        if (design.ID == 0)
        {
            KZ_Log.Log("no find Char Define " + character.ID);
        }
        else if (CreateUI() is { } screen)
        {
            (screen.charUID, screen.charID, screen.LockCharCallBack) = (uid, design.ID, callback);
            screen.Node.Active = true;
            screen.Fill(character, design);
            screen.fade.ScaleEffect(0.01f, true);
            if (uid > 0 && design.syncGroup > 0)
            {
                KZ_TutorialClass.Heart(1);
            }
        }
    }

    private void Explain(Component window)
    {
        window.Node.Active = true;
        window.Get<UIFadeInOut>()!.ScaleEffect(0.1f, 1.15f, 5);
        Opens();
    }

    private void Fill(KZ_CharData character, KZ_CharacterDefine design)
    {
        KZ_SyncRateDefine growth = KZ_SyncRateTable.Instance.Find(design.ID);
        var area = new AreaSkill(character.terrainSkillID, character.terrainSkillLevel);
        header.Show(design, character.terrainSkillID > 0 ? area : null, desAbility.Fill(design.abilityList));
        desTerrain.Fill(area, charUID);
        desType.Fill(design.type1);
        skills.Fill(character, design, growth);
        status.Fill(character, design, growth);
        status.ShowLock(charUID);
        ValiHeart(Data.HeartOf(design.ID));
        story.Fill(design);
        ShowSky((int)design.element1, design.spCard);
        picture.Show(design);
        foreach (ICharacterPart part in Node.GetAll<ICharacterPart>())
        {
            part.Fill(character, charUID);
        }
        LayOut(Data.syncRateUIEnabled ? GrowthPage(character, design, growth) : null);
    }

    private void ShowSky(int element, int card)
    {
        sky.Place = Game.Assets.Place(ElementSky.PathOf(element));
        effect?.Destroy();
        effect = ElementSky.MakeEffect(element, sky.Node, card);
    }

    /// <summary>Characters who can grow in two ways have a longer page.</summary>
    private KZ_CharStatusSyncClass GrowthPage(KZ_CharData character, KZ_CharacterDefine design, KZ_SyncRateDefine growth)
    {
        bool isLong = Data.syncRateUI2Enabled &&
            (growth.maxAddHp2 > 0 || growth.maxAddAtk2 > 0 || growth.maxAddDef2 > 0 || growth.maxAddHel2 > 0);
        KZ_CharStatusSyncClass page = isLong ? DesSync2 : DesSync;
        page.SetInfo(character, design, growth);
        return page;
    }
}
