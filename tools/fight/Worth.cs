using System.Globalization;
using System.Text.Json;
using Lanterns.Content;

namespace Lanterns.FightTool;

/// <summary>
/// Shows how much each character helps: how crews that include them do, compared with all crews in the same quests.
/// </summary>
internal static class Worth
{
    public static void Print(Larder larder, List<Tally[]> rounds)
    {
        float[] usual = [.. rounds[0].Select((_, quest) => rounds.Average(round => round[quest].Result))];
        ILookup<int, float> gains = rounds
            .SelectMany(round => round.SelectMany((one, quest) =>
                one.Party.Select(id => (id, Gain: one.Result - usual[quest]))))
            .ToLookup(static found => found.id, static found => found.Gain);
        Console.WriteLine("stars  more life left   fights");
        JsonElement people = larder.Json("data/KZ_CharacterDefine.json").GetProperty("character");
        foreach (JsonElement person in people.EnumerateArray()
            .Where(person => gains.Contains(person.GetProperty("id").GetInt32()))
            .OrderBy(static person => person.GetProperty("rare").GetInt32())
            .ThenByDescending(person => gains[person.GetProperty("id").GetInt32()].Average()))
        {
            int id = person.GetProperty("id").GetInt32();
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{person.GetProperty("rare").GetInt32(),5}{gains[id].Average() * 100,14:+0.0;-0.0} %" +
                $"{gains[id].Count(),9}   {id,2} {person.GetProperty("name").GetString()}"));
        }
    }
}
