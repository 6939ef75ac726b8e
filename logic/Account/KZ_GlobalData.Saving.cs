namespace Lanterns.Logic;

/// <content>When and how the account is kept on the device.</content>
public sealed partial class KZ_GlobalData
{
    public const string FILENAME = "/KZ_SaveData.dat";
    public const string BACKUP_FILENAME = "/KZ_SaveDataBackup.dat";

    /// <summary>Who the account is. It outlives a damaged save.</summary>
    public const string BASE_DATA_FILENAME = "/KZ_BaseData.dat";

    /// <summary>The same two as people can read them.</summary>
    public const string DEBUG_SAVE_FILENAME = "/debugSaveData.dat";
    public const string DEBUG_BASE_FILENAME = "/debugBaseData.dat";

    private static Folder Saved => Game.Current.Folders.Saved;

    private (string Key, string Vector) BaseKey => (debug1, debug2);

    private (string Key, string Vector) SaveKey => (debug3, debug4);

    public void Save() => InternalSaveFile();

    /// <param name="isDecode">into the files that people can read; the real save stays as it is</param>
    public void InternalSaveFile(bool isDecode = false)
    {
        if (playerData.UID == 0)
        {
            KZ_Log.Error("ERROR: InternalSaveFile: playerData UID == 0. Do not save BaseData");
        }
        else if (!baseLoaded || !Saved.Has(BASE_DATA_FILENAME))
        {
            SaveBaseData(BASE_DATA_FILENAME);
        }
        if (!loaded)
        {
            KZ_Log.Error("The GlobalData is not loaded. So do not save now");
            return;
        }
        string path = isDecode ? DEBUG_SAVE_FILENAME : FILENAME;
        SecretFile.Write(path, JsonWriter.Write(WriteSave, forPeople: true), isDecode ? null : SaveKey);
        if (isDecode)
        {
            SaveBaseData(DEBUG_BASE_FILENAME, isDecode);
        }
    }

    public string GetBaseDataPath() => BASE_DATA_FILENAME;

    public void SaveBaseData(string savePath, bool isDecode = false)
    {
        if (playerData.UID == 0)
        {
            KZ_Log.Error("ERROR: SaveBaseData: playerData UID == 0");
            return;
        }
        string text = JsonWriter.Write(
            writer => writer.Add("UID", playerData.UID).Add("creationTime", playerData.creationTime)
                .Add("checksum", playerData.checksum),
            forPeople: true);
        baseLoaded |= SecretFile.Write(savePath, text, isDecode ? null : BaseKey);
    }

    /// <summary>Keeps the last save beside the next one. One that can't be read never takes the place of a good backup.</summary>
    public void BackupSave()
    {
        if (SecretFile.Read(Saved, FILENAME, SaveKey).IsObject)
        {
            SecretFile.Write(BACKUP_FILENAME, Saved.ReadText(FILENAME)!, key: null);
        }
        else
        {
            KZ_Log.Error("BackupSave Exception: there is no save that can be read");
        }
    }

    public bool Load() => ProcLoad();

    /// <summary>Reads the save, or its backup when it can't be read, then who the account is.</summary>
    public bool ProcLoad()
    {
        loaded = baseLoaded = false;
        if (!(Saved.Has(FILENAME) && LoadJSONFile(FILENAME)) && Saved.Has(BACKUP_FILENAME))
        {
            LoadJSONFile(BACKUP_FILENAME);
        }
        if (Saved.Has(BASE_DATA_FILENAME))
        {
            LoadBaseFile(BASE_DATA_FILENAME);
        }
        if (loaded && !baseLoaded && playerData.UID != 0)
        {
            // Whoever has lost only that file is still who the save says they are, and gets a new one: the save may be lost next.
            SaveBaseData(BASE_DATA_FILENAME);
            baseLoaded = true;
        }
        isDirty = true;
        return loaded;
    }

    /// <summary>Takes the account over that a reply describes.</summary>
    public static void ParseInheritanceObject(Json json) => Instance.ChangeAccount(json);

    /// <summary>
    /// Another account begins here. All is saved at once, the backup too: after a crash the last account's save would be taken
    /// for this one's.
    /// </summary>
    /// <param name="takeOver">what the server tells of it</param>
    public void ChangeAccount(Json takeOver = default)
    {
        ForgetPeople();
        // A battle of the account that was here before is nobody's any more.
        BattleField.DeleteSnapshot();
        // This account's stamps were never shown here, even if both have the same number.
        monthLoginCount = welcomeBackDayCount = eventLoginCount = 0;
        // Every account numbers its characters from 1: the last one's locks would hold this one's people.
        (charLockData, charLockDirty, charUnlockDirty) = ([], [], []);
        // The characters here may still be the last account's, and its stamp the same.
        charDataTS = 0;
        // A beginner would hear that they have lost the quest to which the last player went.
        (curParty, partyChanges, SelectQuest, LastQuest, curAssist) = (0, 0, 0, 0, null);
        (UIHimts, dramaRead, hintsFollowed) = ([], [], []);
        ResetFeatures();
        Inheritance.Read(takeOver, this);
        // If the disk is full, the last account's file would stay, and the next start would believe it.
        Saved.Discard(BASE_DATA_FILENAME);
        SaveBaseData(BASE_DATA_FILENAME);
        baseLoaded = loaded = isDirty = true;
        Save();
        BackupSave();
    }

    /// <summary>The player's UID in the files of another folder, or 0.</summary>
    public int FindAndroidInternalPathSaveDataUID(string dir) => WholeNumber(ReadFrom(dir, BASE_DATA_FILENAME, BaseKey, "UID"));

    public string FindAndroidInternalPathSaveDataPlayerName(string dir) => ReadFrom(dir, FILENAME, SaveKey, "name").Word;

    /// <summary>One value from a file of the game in another folder; missing when there is none.</summary>
    private static Json ReadFrom(string dir, string file, (string Key, string Vector) key, string name)
    {
        if (dir.Length == 0)
        {
            return default;
        }
        var folder = new Folder(dir);
        Json json = SecretFile.Read(folder, file, key);
        if (!json.IsObject && folder.Has(file))
        {
            KZ_Log.Error("ERROR: Fail to load base data file: " + dir);
        }
        return json.AllOf(name).FirstOrDefault();
    }

    private bool LoadJSONFile(string path)
    {
        KZ_Log.Warning("Load save data file:" + path);
        Json json = SecretFile.Read(Saved, path, SaveKey);
        if (!json.IsObject)
        {
            KZ_Log.Error("ERROR: Fail to load save file: " + path);
            return false;
        }
        ParseSaveJSONObject(json);
        loaded = true;
        if (resetLogFile)
        {
            KZ_Log.DeleteLogFile();
        }
        KZ_Log.Warning("====== KZ_GlobalData Loaded ======");
        return true;
    }

    private static int WholeNumber(Json value) => int.TryParse(value.Text, out int number) ? number : value.Int;

    private void LoadBaseFile(string path)
    {
        Json json = SecretFile.Read(Saved, path, BaseKey);
        if (!json.IsObject)
        {
            KZ_Log.Error("ERROR: Fail to load base data file: " + path);
            return;
        }
        BaseFields.Read(json, playerData);
        baseLoaded = true;
    }
}
