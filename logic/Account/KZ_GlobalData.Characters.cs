namespace Lanterns.Logic;

/// <content>The player's characters.</content>
public sealed partial class KZ_GlobalData
{
    public enum CharUpgradeBonusState
    {
        NONE = 0,
        ALL_CHAR = 1,
        SINGLE_ELEMENT = 2,
    }

    /// <summary>In the order in which they were last sorted.</summary>
    public List<KZ_CharData> charData = [];

    /// <summary>The designs of which the player ever had one.</summary>
    public Dictionary<int, bool> charGain = [];
    public int charGainUploaded;

    /// <summary>See <see cref="KZ_Define.SORT_DEFAULT"/> and its neighbours.</summary>
    public int charSortType = KZ_Define.SORT_DEFAULT;
    public bool[] charFilterType = Enumerable.Repeat(true, 7).ToArray();
    public bool[] charFilterElement = Enumerable.Repeat(true, 6).ToArray();
    public bool[] charFilterRace = Enumerable.Repeat(true, 26).ToArray();

    /// <summary>The locked characters, by their UIDs, and the changes that the server doesn't know yet.</summary>
    public List<int> charLockData = [];
    public List<int> charLockDirty = [];
    public List<int> charUnlockDirty = [];
    public int charLockUploaded;

    /// <summary>The server's stamp on the list.</summary>
    public long charDataTS;

    /// <summary>What is chosen on a growth screen.</summary>
    public int CharUIDSelect;
    public int[] CharUIDsSelect = new int[KZ_Define.MAX_SELECT];

    /// <summary>How fond each character is of the player.</summary>
    public Dictionary<int, int> charHeartList = [];
    public CharUpgradeBonusState charUpgradeBonus;
    public int rateUpElement;

    /// <summary>The characters that are out exploring, by their UIDs.</summary>
    public Dictionary<int, bool> exploreCharUID = [];

    /// <summary>The only characters that may be used at a live event.</summary>
    public List<int> validCharList = [];

    /// <summary>How often somebody has come aboard or evolved since the game was started. Their art may be missing on this device.</summary>
    public int Boardings { get; private set; }

    public KZ_CharData? FindCharByUID(int uid) => charData.Find(character => character.UID == uid);

    public KZ_CharData? FindCharByID(int id) => charData.Find(character => character.ID == id);

    public List<KZ_CharData> FindCharAllByID(int id) => charData.FindAll(character => character.ID == id);

    public List<KZ_CharData> FindCharAllBySynGroup(int group) =>
        charData.FindAll(character => KZ_CharacterTable.Instance.GetCharDefine(character.ID).syncGroup == group);

    /// <summary>One who is there already stays one: a reply may be heard twice.</summary>
    public bool StoreNewCharacter(KZ_CharData character)
    {
        if (!UpdateCharacter(character))
        {
            charData.Add(character);
            Boardings++;
        }
        return true;
    }

    /// <summary>Copies it onto the one with the same UID. False when there is none.</summary>
    public bool UpdateCharacter(KZ_CharData character)
    {
        KZ_CharData? own = FindCharByUID(character.UID);
        Boardings += own != null && own.ID != character.ID ? 1 : 0;
        own?.Assign(character);
        return own != null;
    }

    /// <summary>Whoever leaves the ship leaves their weapons.</summary>
    public bool DeleteCharacter(int uid)
    {
        foreach (JX_WeaponData weapon in weaponData.Where(weapon => weapon.equipCharUID == uid))
        {
            weapon.equipCharUID = 0;
        }
        return FindCharByUID(uid) is { } character && charData.Remove(character);
    }

    public void DeleteAllCharacter() => charData.Clear();

    public void AddCharGain(int id) => charGain[id] = true;

    public bool FindCharGain(int id) => charGain.ContainsKey(id);

    public int CharGainTotal() => charGain.Count;

    public bool GetLockChar(int uid) => charLockData.Contains(uid);

    public void LockChar(int uid)
    {
        AddOnce(charLockDirty, uid);
        charUnlockDirty.Remove(uid);
        AddOnce(charLockData, uid);
    }

    public void UnLockChar(int uid)
    {
        AddOnce(charUnlockDirty, uid);
        charLockDirty.Remove(uid);
        charLockData.Remove(uid);
    }

    public void AddExploreCharUID(int uid) => exploreCharUID[uid] = true;

    /// <summary>Replaces all who are out exploring by the server's list.</summary>
    public void ReadExploring(Json uids)
    {
        exploreCharUID.Clear();
        foreach (int uid in uids.Numbers)
        {
            AddExploreCharUID(uid);
        }
    }

    public bool CheckExploreCharUID(int uid) => exploreCharUID.ContainsKey(uid);

    public void ParseCharUpgradeRateUpInfo(Json json)
    {
        switch (json["RateUpStatus"].Text)
        {
            case "none":
                charUpgradeBonus = CharUpgradeBonusState.NONE;
                break;
            case "all":
                charUpgradeBonus = CharUpgradeBonusState.ALL_CHAR;
                break;
            case "single":
                charUpgradeBonus = CharUpgradeBonusState.SINGLE_ELEMENT;
                rateUpElement = KZ_Define.ParseElement(json["RateUpElement"].Word);
                break;
        }
    }

    public KZ_CharData ParseCharDataJSONObject(Json json, KZ_CharData character) => character.ParseJSONObject(json);

    private static void AddOnce(List<int> list, int id)
    {
        if (!list.Contains(id))
        {
            list.Add(id);
        }
    }

    /// <summary>Locks stay: the server is told of them later.</summary>
    private void ResetCharacters()
    {
        charSortType = KZ_Define.SORT_DEFAULT;
        charData.Clear();
        charGain.Clear();
        charHeartList.Clear();
        exploreCharUID.Clear();
        validCharList.Clear();
        charDataTS = 0;
        ShowAllChars();
    }
}
