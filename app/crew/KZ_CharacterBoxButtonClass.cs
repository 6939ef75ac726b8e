namespace Lanterns.App;

public delegate void KZ_LockCharCallback(int UID);

/// <summary>
/// A character's cell in a list: the face in the frame of their element, a line with a value, and marks. A tap goes to the owner of
/// the cell; holding it opens the page about the character.
/// </summary>
public sealed partial class KZ_CharacterBoxButtonClass : Component
{
    [Child("ButtonGraphic")] private readonly Node ButtonGraphic = null!;
    [Child("ButtonGraphic/Chosen")] private readonly Node chosen = null!;
    [Child("ButtonGraphic/Veil")] private readonly Node veil = null!;
    [Child("ButtonGraphic/Element")] private readonly Sprite SpriteElement = null!;
    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass IconObject = null!;

    /// <summary>The player's own character; 0 if the cell only shows a design.</summary>
    public int charUID { get; private set; }

    /// <summary>The number of the design; 0 for an empty cell.</summary>
    public int charID { get; private set; }

    public KZ_CharacterDefine? CharDataDefine { get; private set; }

    /// <summary>The cell is an entry of the album's episodes.</summary>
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

    /// <summary>Shows one of the player's characters.</summary>
    /// <param name="callback">runs when the player has locked or unlocked the character; if null, the cell shows no lock</param>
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

    /// <summary>Shows another player's character, whose affection isn't known.</summary>
    public void SetInfoOfOther(KZ_CharData data, Node mainObj)
    {
        SetInfo(data, mainObj, null);
        Show(INFO.HEART, false);
        MakeRoom();
    }

    /// <summary>
    /// Shows a character from a quest or a shop: a design, and the player's own character if there is one already.
    /// </summary>
    public void SetInfo(int UID, int ID, Node mainObj)
    {
        Reset(UID, ID, mainObj, null);
        ShowFace();
        HideAllStatus();
    }

    /// <summary>Shows an entry of the album. Characters whom the player never had stay unknown.</summary>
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

    /// <summary>Shows an entry of the album's episodes; grey if the player has no such character now.</summary>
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

    /// <summary>Shows a closed lantern, which can't be touched.</summary>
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
            SpriteElement.Picture = CharacterFace.FrameOf(design);
        }
        EventBuf();
    }
}
