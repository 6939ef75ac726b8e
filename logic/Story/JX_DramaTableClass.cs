using System.Globalization;

namespace Lanterns.Logic;

/// <summary>Holds the script of the current scene.</summary>
public sealed class JX_DramaTableClass : Lasting<JX_DramaTableClass>
{
    public const string FILENAME = "KZ_Drama";

    private const string Folder = "Drama/", VoiceFolder = "Voice/", Skin = "{0";

    /// <summary>The last load has ended, successfully or not.</summary>
    public bool loaded { get; private set; }

    /// <summary>There is nothing to play.</summary>
    public bool notExist { get; private set; }

    public int dramaID { get; private set; }

    public string dramaName { get; private set; } = "";

    public List<JX_DramaSection> table { get; } = [];

    public void Reset()
    {
        (loaded, notExist, dramaID, dramaName) = (false, false, 0, "");
        table.Clear();
    }

    public void LoadDrama(int id) => LoadDrama(FILENAME + id.ToString(CultureInfo.InvariantCulture));

    /// <summary>Loads a script from the device.</summary>
    public void LoadDrama(string name)
    {
        Reset();
        dramaName = name;
        if (Game.Assets.Text(Folder + name) is { } text)
        {
            LoadFromString(text);
        }
        else
        {
            notExist = true;
            KZ_Log.Error("ERROR: File not exist:" + Folder + name);
        }
        loaded = true;
    }

    /// <summary>Reads a script. A mistake in it ends the reading, and the log says where it is.</summary>
    public void LoadFromString(string text)
    {
        Json script = Json.Parse(text);
        if (!script.IsObject)
        {
            notExist = true;
            KZ_Log.Error("ERROR: Fail to parse JSON file:" + dramaName);
            return;
        }
        try
        {
            foreach ((string name, Json value) in script.Members)
            {
                if (name.Equals("id", StringComparison.OrdinalIgnoreCase))
                {
                    dramaID = value.Int;
                }
                else if (name.Equals("drama", StringComparison.OrdinalIgnoreCase))
                {
                    notExist |= !value.IsArray;
                    ReadSections(value);
                }
            }
        }
        catch (FormatException error)
        {
            notExist = true;
            KZ_Log.Error($"ERROR: Data parsing error. File:{dramaName}, section {table.Count + 1}");
            KZ_Log.Error("Exception:" + error.Message);
        }
    }

    /// <summary>The pictures, figures, voices and sounds that the script names.</summary>
    /// <param name="skinID">replaces "{0}" in the names of figures; with 0 those are left out</param>
    public List<string> GetPatchList(int skinID = 0) =>
        [.. table.SelectMany(static section => section.table).OfType<JX_DramaActStr>()
            .Select(act => FileOf(act, skinID)).OfType<string>()];

    private static string? FileOf(JX_DramaActStr act, int skinID)
    {
        bool isClear = act.str.Contains("clear", StringComparison.OrdinalIgnoreCase);
        return act.type switch
        {
            DramaActType.MINI_DRAMA_ICON or DramaActType.SE => act.str,
            DramaActType.BG => isClear ? null : act.str,
            DramaActType.VOICE => act.str.Contains(VoiceFolder, StringComparison.Ordinal) ? act.str : VoiceFolder + act.str,
            >= DramaActType.NPC1 and <= DramaActType.NPC5 when act.str.Contains(Skin, StringComparison.Ordinal) =>
                skinID < 1 ? null : act.str.Replace("{0}", skinID.ToString(CultureInfo.InvariantCulture)),
            >= DramaActType.NPC1 and <= DramaActType.NPC5 => isClear ? null : act.str,
            _ => null,
        };
    }

    private void ReadSections(Json sections)
    {
        string language = KZ_Define.GetLocalizationPath();
        foreach (Json section in sections.Items)
        {
            table.Add(new DramaReader(language).Read(section));
        }
    }
}
