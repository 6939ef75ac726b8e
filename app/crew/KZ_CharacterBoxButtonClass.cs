namespace Lanterns.App;

public delegate void KZ_LockCharCallback(int UID);

/// <summary>
/// A character in a list or a result: the face in the frame of their element, a line about them, marks. Tapped, it tells its
/// owner; held, it shows all about them.
/// </summary>
public sealed partial class KZ_CharacterBoxButtonClass : Component
{
    [Child("ButtonGraphic")] private readonly Node ButtonGraphic = null!;
    [Child("ButtonGraphic/Chosen")] private readonly Node chosen = null!;
    [Child("ButtonGraphic/Veil")] private readonly Node veil = null!;
    [Child("ButtonGraphic/Element")] private readonly Sprite SpriteElement = null!;
    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass IconObject = null!;

    /// <summary>The copy that the player owns; 0 when it is only about the design.</summary>
    public int charUID { get; private set; }

    /// <summary>The design; 0 for nobody.</summary>
    public int charID { get; private set; }

    public KZ_CharacterDefine? CharDataDefine { get; private set; }

    /// <summary>An entry of the album's episodes.</summary>
    public bool isDrama { get; private set; }

    public int Level { get; private set; }

    public int LevelMax { get; private set; }

    public KZ_LevelStat Stat { get; private set; }

    public int HeartLevel { get; private set; }

    /// <summary>Percent of the way to the next level of affection; -1 at the last one.</summary>
    public int HeartPresent { get; private set; }

    public bool CanSelect { get; private set; } = true;

    public bool LockChar { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Somebody whom the player owns.</summary>
    /// <param name="callback">hears when the player has locked or unlocked them; with it the cell shows the lock</param>
    public void SetInfo(KZ_CharData data, Node mainObj, KZ_LockCharCallback? callback)
    {
        Reset(data.UID, data.ID, mainObj, callback);
        LockIcon(callback != null && Data.GetLockChar(data.UID));
        Level = data.level;
        Stat = KZ_LevelTable.Instance.GetLevelTable(data.ID).stat[Math.Clamp(data.level, 0, KZ_Define.MAX_LEVEL)];
        ShowFace();
        ShowStatus(Data.charSortType);
        if (Data.charHeartEnabled)
        {
            ValiHeart(CharDataDefine?.syncGroup ?? 0);
            ShowHeartIcon();
        }
    }

    /// <summary>Somebody of another player's crew: how fond they are of this one, nobody can tell.</summary>
    public void SetInfoOfOther(KZ_CharData data, Node mainObj)
    {
        SetInfo(data, mainObj, null);
        Show(INFO.HEART, false);
        MakeRoom();
    }

    /// <summary>A design, and the copy of it if there is one: what a quest or a shop gives.</summary>
    public void SetInfo(int UID, int ID, Node mainObj)
    {
        Reset(UID, ID, mainObj, null);
        ShowFace();
        HideAllStatus();
    }

    /// <summary>An entry of the album. Whoever was never aboard stays unknown.</summary>
    public void SetInfo(int ID, Node mainObj)
    {
        bool isKnown = Data.FindCharGain(ID);
        Reset(0, isKnown ? ID : 0, mainObj, null);
        if (isKnown)
        {
            ShowFace();
            ShowNumber();
        }
        else
        {
            HideAllStatus();
            IconObject.SetIcon(0);
            SpriteElement.Enabled = false;
            Show(INFO.NON, true);
            Get<TouchArea>()!.Enabled = false;
        }
    }

    /// <summary>An entry of the album's episodes; grey while nobody of that kind is aboard.</summary>
    public void SetInfoWithDrama(KZ_CharacterDefine def, Node mainObj)
    {
        Reset(0, def.ID, mainObj, null);
        isDrama = true;
        ShowFace();
        HideAllStatus();
        if (Data.charHeartEnabled)
        {
            ValiHeart(def.syncGroup);
            ShowHeart();
        }
        Show(INFO.UNREAD, Episode.IsNew(def));
        IconObject.SetColor(Data.FindCharAllBySynGroup(def.syncGroup).Count > 0 ? Color.White : new(0.5f, 0.5f, 0.5f));
    }

    /// <summary>A closed lantern: somebody will come out. It can't be touched.</summary>
    public void SetClayDoll(int type, Node mainObj)
    {
        Reset(0, 0, mainObj, null);
        HideAllStatus();
        IconObject.SetIcon(Game.Assets.Texture($"CharBox/Box_ClayDoll{type:00}"));
        SpriteElement.Enabled = false;
        Get<TouchArea>()!.Enabled = false;
    }

    private void Reset(int uid, int id, Node mainObj, KZ_LockCharCallback? callback)
    {
        (charUID, charID, MainObject, MainLockCallBack, isDrama) = (uid, id, mainObj, callback, false);
        CharDataDefine = id > 0 ? KZ_CharacterTable.Instance.GetCharDefine(id) : null;
        (Level, LevelMax, Stat, LockChar) = (0, CharDataDefine?.maxLevel ?? 0, default, false);
        Get<TouchArea>()!.Enabled = true;
        IconObject.SetColor(Color.White);
        SelectMarkEnable(false, 0);
        PartyNSelMarkEnable(false);
        LockIcon(false);
        Show(INFO.NON, false);
        Show(INFO.HEART, false);
        Show(INFO.UNREAD, false);
        ShowTag(null);
        CanSelectEnable(true);
    }

    private void ShowFace()
    {
        IconObject.SetIcon(charID);
        if (CharDataDefine is { } design)
        {
            SpriteElement.Enabled = true;
            SpriteElement.Picture =
                Game.Layouts.PictureOf(KZ_Define.ParseElement((int)design.element1, design.spCard));
        }
        EventBuf();
    }
}
