using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>One data file, with the name by which the game loads it.</summary>
public sealed record Document(string Name, string Text)
{
    private static readonly JsonSerializerOptions Readable = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>Also shipped with the program as bundles: they are the largest, and every battle needs them.</summary>
    private static readonly HashSet<string> BuiltIn =
        ["KZ_AllCharLevel", "KZ_AllActionDefine", "KZ_AllEnemyDefine", "KZ_AllBodyEffect"];

    /// <summary>Only for the server: what happens in quests, and which ones are coming.</summary>
    private static readonly HashSet<string> Secret = ["KZ_QuestContent", "KZ_EventQuest", "KZ_RaidQuest"];

    public Document(string name, JsonNode content)
        : this(name, content.ToJsonString(Readable))
    {
    }

    public bool IsBuiltIn => BuiltIn.Contains(Name);

    public bool IsSecret => Secret.Contains(Name);
}
