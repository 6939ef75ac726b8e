namespace Lanterns.Logic;

/// <summary>The names of a character's voice clips, by occasion.</summary>
public sealed class KZ_CharacterVoiceDefine
{
    private static readonly JsonFields<KZ_CharacterVoiceDefine> Fields = new()
    {
        { "Apr", (voice, value) => Fill(voice.Appear, value) },
        { "Atk", (voice, value) => Fill(voice.Attack, value) },
        { "Sk", (voice, value) => Fill(voice.Skill, value) },
        { "W", (voice, value) => Fill(voice.Win, value) },
    };

    public List<string> Appear { get; } = [];

    public List<string> Attack { get; } = [];

    public List<string> Skill { get; } = [];

    public List<string> Win { get; } = [];

    public void Clear()
    {
        Appear.Clear();
        Attack.Clear();
        Skill.Clear();
        Win.Clear();
    }

    public void ParseJSONObject(Json json) => Fields.Read(json, this);

    private static void Fill(List<string> clips, Json names)
    {
        if (names.IsArray)
        {
            clips.Clear();
            clips.AddRange(names.Items.Select(static name => name.Word));
        }
    }
}
