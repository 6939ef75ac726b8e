namespace Lanterns.Logic;

/// <summary>Files of JSON on the device that only the game reads.</summary>
public static class SecretFile
{
    /// <summary>A missing value when the file isn't there or says nothing. A file of plain JSON is read as well.</summary>
    public static Json Read(Folder folder, string name, (string Key, string Vector) key)
    {
        if (folder.ReadText(name) is not { } text)
        {
            if (folder.Has(name))
            {
                KZ_Log.Error("ERROR: Load file Fail:" + name);
                DebugConsole.Log("ERROR: Load file Fail:" + name);
            }
            return default;
        }
        Json json = text.StartsWith('{') ? default : Json.Parse(KZ_Protect.Decrypt(text, key.Key, key.Vector));
        return json.IsObject ? json : Json.Parse(text);
    }

    /// <summary>A failure leaves the last file as it is, and a line in the log.</summary>
    /// <param name="key">left out, people can read the file too</param>
    public static bool Write(string name, string text, (string Key, string Vector)? key)
    {
        string content = key is { } secret ? KZ_Protect.Encrypt(text, secret.Key, secret.Vector) : text;
        if (content.Length == 0)
        {
            return false;
        }
        try
        {
            Game.Current.Folders.Saved.Write(name, content);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error($"ERROR: Fail to write {name}: {error.Message}");
            return false;
        }
    }
}
