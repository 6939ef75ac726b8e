namespace Lanterns.Logic;

/// <content>For who looks into a fault: nothing in the game calls it.</content>
public sealed partial class KZ_GlobalData
{
    /// <summary>Also writes who the account is, which <see cref="Save"/> does only once.</summary>
    public void DebugSave()
    {
        KZ_Log.Log("# save");
        InternalSaveFile();
        SaveBaseData(BASE_DATA_FILENAME);
    }

    public void DebugLoad()
    {
        KZ_Log.Log("# load");
        ProcLoad();
    }

    /// <summary>Writes both files so that people can read and change them; the next two take them back.</summary>
    public void SaveDecodeFile() => InternalSaveFile(isDecode: true);

    public void LoadDecodeFile()
    {
        if (Saved.Has(DEBUG_SAVE_FILENAME))
        {
            LoadJSONFile(DEBUG_SAVE_FILENAME);
        }
    }

    public void LoadDecodeBaseFile()
    {
        if (Saved.Has(DEBUG_BASE_FILENAME))
        {
            LoadBaseFile(DEBUG_BASE_FILENAME);
        }
    }

    /// <summary>Makes this device that of another account.</summary>
    public void DebugSavePlayerUID(int uid)
    {
        playerData.UID = uid;
        SaveBaseData(BASE_DATA_FILENAME);
    }
}
