namespace Lanterns.Logic;

/// <summary>Texts by number. The file holds groups; a group's "offset" is added to the numbers after it.</summary>
public abstract class TextTable<TSelf> : MasterTable<TSelf>
    where TSelf : TextTable<TSelf>, new()
{
    public Dictionary<int, string> stringMap { get; } = [];

    /// <summary>The language that the player chose, or the build's.</summary>
    protected static KZ_Localization Language =>
        (KZ_Localization)Game.Current.Preferences.Get("Localization", (int)KZ_ProjectSetting.Instance.localization);

    protected override void Clear() => stringMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((_, Json group) in document.Members)
        {
            int offset = 0;
            foreach ((string name, Json value) in group.Members)
            {
                if (name.Equals("offset", StringComparison.OrdinalIgnoreCase))
                {
                    offset = value.Int;
                }
                else if (!stringMap.TryAdd(offset + Number(name), value.Word))
                {
                    KZ_Log.Error($"ERROR: Data parsing error. File:{NAME}: String id {offset} + {name} is there twice");
                }
            }
        }
    }
}
