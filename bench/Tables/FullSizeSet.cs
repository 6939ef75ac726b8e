using System.Globalization;
using System.Text;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// Data files as large as those of a game that has run for years: 3,000 characters with 99 levels and 20 actions each,
/// and 20,000 texts.
/// </summary>
internal sealed class FullSizeSet : IDisposable
{
    private const int Characters = 3000;
    private const int Levels = 99;
    private const int Actions = 20;
    private const int Texts = 20000;

    private readonly string root = Directory.CreateTempSubdirectory("lanterns-bench").FullName;

    public FullSizeSet()
    {
        Write("KZ_CharacterDefine", text => Wrap(text, "character", Characters, WriteCharacter));
        Write("KZ_AllCharLevel", text => Each(text, Characters, id => List(text, Levels, level => WriteLevel(text, id, level))));
        Write("KZ_AllActionDefine", text => Each(text, Characters, id =>
        {
            text.Append("""{"action":""");
            List(text, Actions, action => WriteAction(text, id, action));
            text.Append('}');
        }));
        Write("KZ_StringTableTC", text =>
        {
            text.Append("""{"texts":""");
            Each(text, Texts, id => text.Append($"\"第{id}位船員在浮燈航路上點亮紙燈籠，守望著風與星。\""));
            text.Append('}');
        });
    }

    public Folders Folders => Folders.Below(root);

    public IEnumerable<byte[]> Files =>
        Directory.EnumerateFiles(Folders.Shipped.Root).Select(File.ReadAllBytes);

    /// <summary>Makes a game that has loaded all of it.</summary>
    public Game Load()
    {
        var game = new Game(new(Folders));
        _ = KZ_CharacterTable.Instance;
        _ = KZ_StringTable.Instance;
        _ = KZ_LevelTable.Instance;
        KZ_ActionTable.Instance.LoadData();
        while (!KZ_ActionTable.Instance.loaded)
        {
            game.Step(0.02f);
        }
        if (KZ_ActionTable.Instance.actionMap.Count != Characters * Actions || ST.s(Texts).Length == 0)
        {
            throw new InvalidDataException("The tables are not complete.");
        }
        return game;
    }

    public void Dispose() => Directory.Delete(root, recursive: true);

    private static void WriteCharacter(StringBuilder text, int id) => text.Append(CultureInfo.InvariantCulture, $$$"""
        {"id":{{{id}}},"name":"Keeper {{{id}}}","rare":{{{id % 6 + 1}}},"type":{{{id % 6 + 1}}},"race":{{{id % 12 + 1}}},"element":"water",
        "cost":{{{id % 20 + 5}}},"maxLevel":99,"leaderSkill":{{{id}}},"skill":{{{id}}},"sp":20,"maxSkillLevel":10,"expTable":"C",
        "syncGroup":{{{id / 3}}},"ability":[{{{id}}},{{{id + 1}}}],"foodAddHp":10,"foodAddAtk":5,"effectFile1":"Effect{{{id % 50}}}",
        "Voice":{"Atk":["atk{{{id % 40}}}"],"W":["win{{{id % 40}}}"]}}
        """);

    private static void WriteLevel(StringBuilder text, int id, int level) => text
        .Append($$"""{"level":{{level}},"hp":{{900 + (level * 37) + id}},"atk":{{200 + (level * 11)}},""")
        .Append($$""" "def":{{150 + (level * 9)}},"hel":{{80 + (level * 5)}}}""");

    private static void WriteAction(StringBuilder text, int id, int action)
    {
        text.Append($$"""{"name":"Attack {{action}}","charID":{{id}},"actionID":{{action}},"position":1,""")
            .Append($$""" "aniName":"Attack{{action}}","moveFrame":12,"power":100,"actionType":1,"actionArea":1,"hit":""");
        List(text, 2, hit => text
            .Append($$"""{"type":1,"frame":{{hit * 12}},"effectFileID":{{action}},"effect":{{hit}},""")
            .Append($$""" "soundName":"hit{{action}}","posY":0.5,"range":0.25,"ratio":50}"""));
        text.Append('}');
    }

    private static void Wrap(StringBuilder text, string name, int count, Action<StringBuilder, int> write)
    {
        text.Append($"{{\"{name}\":");
        List(text, count, i => write(text, i));
        text.Append('}');
    }

    private static void List(StringBuilder text, int count, Action<int> write)
    {
        text.Append('[');
        for (int i = 1; i <= count; i++)
        {
            text.Append(i > 1 ? "," : "");
            write(i);
        }
        text.Append(']');
    }

    private static void Each(StringBuilder text, int count, Action<int> write)
    {
        text.Append('{');
        for (int i = 1; i <= count; i++)
        {
            text.Append(i > 1 ? "," : "").Append($"\"{i}\":");
            write(i);
        }
        text.Append('}');
    }

    private void Write(string name, Action<StringBuilder> fill)
    {
        var text = new StringBuilder();
        fill(text);
        Folders.Shipped.Write($"{name}.json", text.ToString());
    }
}
