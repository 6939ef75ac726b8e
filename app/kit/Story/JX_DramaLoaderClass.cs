namespace Lanterns.App;

/// <summary>Fetches a script and all files that it names, and loads it into <see cref="JX_DramaTableClass"/>.</summary>
public sealed class JX_DramaLoaderClass : Component
{
    private const string Tick = "Sound/KZ_se_Count_digit";

    public bool Loaded { get; private set; }

    public void LoadDrama(int drama, int skinID = 0) => LoadDrama($"{JX_DramaTableClass.FILENAME}{drama}", skinID);

    /// <param name="skinID">replaces "{0}" in the names of figures; 0 for none</param>
    public void LoadDrama(string name, int skinID = 0)
    {
        KZ_Log.Log("#LoadDrama " + name);
        Loaded = false;
        StopTasks();
        StartTask(Load(name, skinID));
    }

    private IEnumerator Load(string name, int skinID)
    {
        using (Game.Input.Lock(this))
        using (KZ_ConnectingMsgClass.Show(this))
        {
            // Also replaces files that have changed on the server. If that fails, the scene uses the files on the device.
            JX_DownLoadPatchClass engine = Node.GetOrAdd<JX_DownLoadPatchClass>();
            engine.IsQuiet = true;
            yield return engine.DownLoad(["Drama/" + name]);
            JX_DramaTableClass table = JX_DramaTableClass.Instance;
            table.LoadDrama(name);
            if (!table.notExist)
            {
                yield return engine.DownLoad(table.GetPatchList(skinID).Append(Tick));
            }
        }
        Loaded = true;
    }
}
