using System.Globalization;
using System.Text.Json;
using Lanterns.Content;

namespace Lanterns.FightTool;

/// <summary>Who is worth taking along: how crews with somebody end, beside all crews in the same quests.</summary>
internal static class Worth
{
    public static void Print(Larder larder, List<Tally[]> rounds)
    {
        float[] usual = [.. Enumerable.Range(0, rounds[0].Length).Select(i => rounds.Average(round => Result(round[i])))];
        ILookup<int, float> gains = rounds
            .SelectMany(round => round.SelectMany((one, i) => one.Party.Select(id => (id, Gain: Result(one) - usual[i]))))
            .ToLookup(static found => found.id, static found => found.Gain);
        Console.WriteLine("stars  more life left   fights");
        foreach (JsonElement person in larder.Json("data/KZ_CharacterDefine.json").GetProperty("character").EnumerateArray()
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

    /// <summary>The life left, none after a defeat.</summary>
    private static float Result(Tally fight) => fight.IsWon ? fight.Life : 0;
}
