namespace Lanterns.Logic;

/// <content>When and how the account is kept on the device.</content>
public sealed partial class KZ_GlobalData
{
    public const string FILENAME = "/KZ_SaveData.dat";
    public const string BACKUP_FILENAME = "/KZ_SaveDataBackup.dat";

    /// <summary>Who the account is. It outlives a damaged save.</summary>
    public const string BASE_DATA_FILENAME = "/KZ_BaseData.dat";

    private static Folder Saved => Game.Current.Folders.Saved;

    public void Save() => InternalSaveFile();

    public void InternalSaveFile()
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
        WriteFile(FILENAME, JsonWriter.Write(WriteSave, forPeople: true), debug3, debug4);
    }

    public string GetBaseDataPath() => BASE_DATA_FILENAME;

    public void SaveBaseData(string savePath)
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
        baseLoaded |= WriteFile(savePath, text, debug1, debug2);
    }

    /// <summary>Keeps the last save beside the next one. One that can't be read never takes the place of a good backup.</summary>
    public void BackupSave()
    {
        if (ReadFile(Saved, FILENAME, debug3, debug4).IsObject)
        {
            TryWrite(BACKUP_FILENAME, Saved.ReadText(FILENAME)!);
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
        if (Saved.Has(FILENAME) && !LoadJSONFile(FILENAME))
        {
            LoadJSONFile(BACKUP_FILENAME);
        }
        if (Saved.Has(BASE_DATA_FILENAME))
        {
            LoadBaseFile(BASE_DATA_FILENAME);
        }
        isDirty = true;
        return loaded;
    }

    /// <summary>Takes the account over that a reply describes.</summary>
    public static void ParseInheritanceObject(Json json)
    {
        KZ_GlobalData data = Instance;
        Inheritance.Read(json, data);
        data.mailList.Clear();
        data.giftList.Clear();
        data.giftCount = data.newMailCount = data.friendRequest = data.bindingTime = data.bindingExpiryTime = 0;
        data.bindingCode = "";
        data.SaveBaseData(BASE_DATA_FILENAME);
        data.baseLoaded = data.loaded = data.isDirty = true;
    }

    /// <summary>The player's UID in the files of another folder, or 0.</summary>
    public int FindAndroidInternalPathSaveDataUID(string dir) =>
        dir.Length > 0 ? WholeNumber(ReadFile(new(dir), BASE_DATA_FILENAME, debug1, debug2).AllOf("UID").FirstOrDefault()) : 0;

    public string FindAndroidInternalPathSaveDataPlayerName(string dir) =>
        dir.Length > 0 ? ReadFile(new(dir), FILENAME, debug3, debug4).AllOf("name").FirstOrDefault().Text ?? "" : "";

    private static int WholeNumber(Json value) => int.TryParse(value.Text, out int number) ? number : value.Int;

    /// <summary>A missing value when the file isn't there or says nothing. A file of plain JSON is read as well.</summary>
    private static Json ReadFile(Folder folder, string name, string key, string vector)
    {
        if (folder.ReadText(name) is not { } text)
        {
            return default;
        }
        Json json = text.StartsWith('{') ? default : Json.Parse(KZ_Protect.Decrypt(text, key, vector));
        return json.IsObject ? json : Json.Parse(text);
    }

    private static bool WriteFile(string name, string text, string key, string vector)
    {
        string secret = KZ_Protect.Encrypt(text, key, vector);
        return secret.Length > 0 && TryWrite(name, secret);
    }

    /// <summary>A failure leaves the last file as it is.</summary>
    private static bool TryWrite(string name, string text)
    {
        try
        {
            Saved.Write(name, text);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error($"ERROR: Fail to write {name}: {error.Message}");
            return false;
        }
    }

    private bool LoadJSONFile(string path)
    {
        Json json = ReadFile(Saved, path, debug3, debug4);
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
        return true;
    }

    private void LoadBaseFile(string path)
    {
        Json json = ReadFile(Saved, path, debug1, debug2);
        if (!json.IsObject)
        {
            KZ_Log.Error("ERROR: Fail to load base data file: " + path);
            return;
        }
        BaseFields.Read(json, playerData);
        baseLoaded = true;
    }
}
