using System.Collections;
using System.Reflection;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>An undamaged file in its folder, and how the game reads it.</summary>
internal sealed class Sample(Folder folder, string file, Func<bool, Game> read)
{
    public string File => file;

    public byte[] Bytes { get; } = folder.Read(file)!;

    /// <summary>The data files of the game, each with the table that reads it.</summary>
    public static IEnumerable<Sample> Tables(Place place)
    {
        string samples = Path.Combine(AppContext.BaseDirectory, "samples");
        foreach (string file in Directory.EnumerateFiles(samples).Order(StringComparer.Ordinal))
        {
            place.Folders.Shipped.Write(Path.GetFileName(file), System.IO.File.ReadAllBytes(file));
        }
        MethodInfo read = typeof(Sample).GetMethod(nameof(ReadTable), BindingFlags.NonPublic | BindingFlags.Static)!;
        foreach (Type type in typeof(KZ_CharacterTable).Assembly.GetTypes().Where(static type => !type.IsAbstract && IsTable(type)))
        {
            string name = (string)type.GetProperty("NAME")!.GetValue(Activator.CreateInstance(type))!;
            string? file = Directory.EnumerateFiles(samples, name.Replace("{0}", "") + "*.json").Min();
            if (file == null)
            {
                Console.WriteLine($"There is no sample of {name}.");
                continue;
            }
            var method = read.MakeGenericMethod(type).CreateDelegate<Func<Place, bool, Game>>();
            yield return new(
                place.Folders.Shipped,
                Path.GetFileName(file),
                isWhole => method(place, isWhole));
        }
    }

    /// <summary>The files that the game writes on the device, both encrypted and decrypted.</summary>
    public static IEnumerable<Sample> Account(Place place)
    {
        KZ_GlobalData data = place.Start();
        Place.Fill(data);
        data.Save();
        data.Game.Dispose();
        foreach (string file in new[] { KZ_GlobalData.FILENAME, KZ_GlobalData.BASE_DATA_FILENAME })
        {
            yield return new(place.Folders.Saved, file, _ => ReadAccount(place));
        }
        data = place.Start();
        foreach ((string file, string key) in new[] { (KZ_GlobalData.FILENAME, "s"), (KZ_GlobalData.BASE_DATA_FILENAME, "b") })
        {
            string secret = place.Folders.Saved.ReadText(file)!;
            place.Folders.Saved.Write(file, KZ_Protect.Decrypt(secret, new(key[0], 32), new(key[0], 16)));
            yield return new(place.Folders.Saved, file, _ => ReadAccount(place));
        }
        yield return new(place.Folders.Shipped, "settings.json", _ => ReadAccount(place));
    }

    /// <summary>Lets the game read these bytes instead. Returns what went wrong, or null.</summary>
    public string? Try(byte[] bytes)
    {
        string path = folder.PathOf(file)!;
        System.IO.File.WriteAllBytes(path, bytes);
        try
        {
            using Game game = read(Json.Parse(bytes).IsObject);
            return game.Log.Lines.FirstOrDefault(Crash.IsIn);
        }
        catch (Exception error)
        {
            return error.ToString();
        }
        finally
        {
            System.IO.File.WriteAllBytes(path, Bytes);
        }
    }

    private static Game ReadTable<T>(Place place, bool isWhole)
        where T : MasterTable<T>, new()
    {
        var game = new Game(new(place.Folders));
        T table = MasterTable<T>.Instance;
        table.LoadData();
        for (int i = 0; i < 5; i++)
        {
            game.Step(0.1f);
        }
        if (!table.loaded)
        {
            throw new InvalidDataException("The table is not loaded.");
        }
        if (!isWhole && typeof(T).GetProperties().Select(field => field.GetValue(table)).Any(IsFilled))
        {
            throw new InvalidDataException("The table took something from a text that isn't whole.");
        }
        if (!isWhole && !game.Log.Lines.Any(line => line.Contains(table.NAME.Replace("{0}", ""), StringComparison.Ordinal)))
        {
            throw new InvalidDataException("The log doesn't name the file.");
        }
        return game;
    }

    private static bool IsFilled(object? value) => value is (IDictionary or IList) and not Array and ICollection { Count: > 0 };

    /// <summary>Whatever the game has read, it must keep running and have a usable account.</summary>
    private static Game ReadAccount(Place place)
    {
        KZ_GlobalData data = place.Start();
        data.Game.Step(0.1f);
        data.PartyVali();
        data.PartyValiTeam();
        _ = data.playerData.stamina;
        data.IsClientDayChanged();
        if (data.partyData.Count == 0 || !data.started)
        {
            throw new InvalidDataException("The account is not usable.");
        }
        return data.Game;
    }

    private static bool IsTable(Type? type) => type != null &&
        ((type.IsGenericType && type.GetGenericTypeDefinition() == typeof(MasterTable<>)) || IsTable(type.BaseType));
}
