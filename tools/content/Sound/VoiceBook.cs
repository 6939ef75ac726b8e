using System.Text.Json;

namespace Lanterns.Content.Sound;

/// <summary>Every voice clip that the character table names, and a cry for each speaker's hit and defeat.</summary>
internal sealed class VoiceBook : SoundBook
{
    // Clips of battle figures play these. They are looked up among the effects, not the voices.
    private static readonly string[] Cries = ["Hit1", "Die1"];

    /// <summary>From this size on, figures have a deep, huge voice.</summary>
    private const int Huge = 4;

    public override IReadOnlyList<string> Sources => [Machinery, "content/art/sound/voices"];

    public override IEnumerable<Piece> Pieces(Larder larder)
    {
        JsonElement table = larder.Json("data/KZ_CharacterDefine.json");
        JsonElement[] characters = [.. table.GetProperty("character").EnumerateArray()];
        // All forms of a person have the same voice: the clip's number is the id of the first form.
        Dictionary<int, JsonElement> byId = characters.ToDictionary(character => Number(character, "id"));
        var clips = characters.SelectMany(Clips).Distinct().ToList();
        var speakers = clips.Select(clip => clip.Split('_')[0]).Distinct();
        return
        [
            .. clips.Select(clip => Spoken("Voice", clip)),
            .. speakers.SelectMany(speaker => Cries.Select(cry => Spoken("Sound", $"{speaker}_{cry}"))),
        ];

        Piece Spoken(string folder, string clip)
        {
            JsonElement speaker = int.TryParse(clip.Split('_')[0], out int id) ? byId.GetValueOrDefault(id) : default;
            int race = Number(speaker, "race"), sex = Number(speaker, "sex"), size = Number(speaker, "size");
            return new(
                $"{folder}/{clip}", $"{race} {sex} {size}", () => Voice.Record(clip, (Race)race, isMan: sex == 1, isHuge: size >= Huge));
        }
    }

    private static IEnumerable<string> Clips(JsonElement character) =>
        character.TryGetProperty("Voice", out JsonElement lists)
            ? lists.EnumerateObject().SelectMany(list => list.Value.EnumerateArray()).Select(clip => clip.GetString()!)
            : [];

    private static int Number(JsonElement character, string name) =>
        character.ValueKind == JsonValueKind.Object && character.TryGetProperty(name, out JsonElement value)
            ? value.GetInt32()
            : 0;
}
