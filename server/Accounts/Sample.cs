using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <summary>
/// Reads an account from a file, for looking at a screen without having played that far. The file has the members of
/// <see cref="Account"/> and two of its own: "clearedUpTo" names the last story quest that was won, and "fillsShip"
/// repeats the characters until the ship is full.
/// </summary>
internal static class Sample
{
    private static readonly JsonSerializerOptions Strict = new(Json.Tables)
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <exception cref="IOException">It can't be read, or has a member that no account has.</exception>
    public static Account Read(string file, Tables tables, DateTimeOffset now)
    {
        int lastQuest;
        bool fillsShip;
        Account account;
        try
        {
            JsonObject text = JsonNode.Parse(File.ReadAllText(file), documentOptions: Json.Written)!.AsObject();
            (lastQuest, fillsShip) = (Take<int>(text, "clearedUpTo"), Take<bool>(text, "fillsShip"));
            account = text.Deserialize<Account>(Strict)!;
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            throw new IOException($"{file}: {error.Message}", error);
        }

        // Parties that the file leaves out are empty.
        account.Parties.AddRange(new Account().Parties.Skip(account.Parties.Count));
        account.QuestClear.UnionWith(tables.StoryQuests.Where(quest => quest <= lastQuest));
        account.Exp = Math.Max(account.Exp, tables.Rank(account.Rank).Exp);
        account.Stamina.Set(tables.Rank(account.Rank).Stamina, now);
        account.Energy.Set(Account.MaxEnergy, now);
        AddCharacters(account, fillsShip, now);
        account.Characters.ForEach(character => character.Exp = tables.ExpOf(character));
        return account;
    }

    /// <summary>Characters get their UIDs by their order in the file. Its parties and locks refer to these.</summary>
    private static void AddCharacters(Account account, bool fillsShip, DateTimeOffset now)
    {
        List<Character> listed = account.Characters;
        account.Characters = [];
        listed.ForEach(character => account.AddChar(character, now));
        for (int i = 0; fillsShip && account.Characters.Count < account.CharLimit; i++)
        {
            Character like = listed[i % listed.Count];
            account.AddChar(like.Id, now, 1 + i % like.Level);
        }
    }

    private static T? Take<T>(JsonObject from, string name) =>
        from.Remove(name, out JsonNode? value) && value != null ? value.GetValue<T>() : default;
}
