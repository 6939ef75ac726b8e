namespace Lanterns.Logic;

/// <summary>Turns a section of a script into acts. A text in the player's language replaces those of its kind before it.</summary>
internal sealed class DramaReader(string language)
{
    private static readonly Dictionary<string, DramaActType> Texts = new(StringComparer.OrdinalIgnoreCase)
    {
        ["title"] = DramaActType.TITLE,
        ["name"] = DramaActType.NAME,
        ["content"] = DramaActType.CONTENT,
        ["contentSRW"] = DramaActType.CONTENT_SRW,
        ["miniDramaName"] = DramaActType.MINI_DRAMA_NAME,
        ["miniDramaContent"] = DramaActType.MINI_DRAMA_CONTENT,
        ["systemDramaContent"] = DramaActType.SYSTEM_DRAMA_CONTENT,
        ["choose"] = DramaActType.CHOOSE,
    };

    private static readonly Dictionary<string, (DramaActType Kind, Func<DramaActType, Json, JX_DramaActBase> Read)> Plain =
        new(StringComparer.OrdinalIgnoreCase)
        {
            ["menu"] = (DramaActType.MENU, Bool),
            ["areaButton"] = (DramaActType.AREA_BUTTON, Str),
            ["areaButtonL"] = (DramaActType.AREA_BUTTON_L, Str),
            ["areaButtonR"] = (DramaActType.AREA_BUTTON_R, Str),
            ["areaButtonClick"] = (DramaActType.AREA_BUTTON_CLICK, Str),
            ["miniDrama"] = (DramaActType.MINI_DRAMA, Bool),
            ["miniDramaPos"] = (DramaActType.MINI_DRAMA_POS, Int),
            ["miniDramaIcon"] = (DramaActType.MINI_DRAMA_ICON, Str),
            ["systemDrama"] = (DramaActType.SYSTEM_DRAMA, Bool),
            ["systemDramaPos"] = (DramaActType.SYSTEM_DRAMA_POS, Int),
            ["voice"] = (DramaActType.VOICE, Str),
            ["npcTalk"] = (DramaActType.NPC_TALK, Int),
            ["npcClearAll"] = (DramaActType.NPC_CLEAR, static (kind, _) => new JX_DramaActBool(kind, true)),
            ["bg"] = (DramaActType.BG, Str),
            ["bgEffect"] = (DramaActType.BG_EFFECT, Bool),
            ["bgm"] = (DramaActType.BGM, Str),
            ["bgmPlay"] = (DramaActType.BGM_PLAY, Bool),
            ["fadeIn"] = (DramaActType.FADE_IN, Str),
            ["fadeOut"] = (DramaActType.FADE_OUT, Str),
            ["frame"] = (DramaActType.POPUP_FRAME, Bool),
            ["frame2"] = (DramaActType.POPUP_FRAME2, Bool),
            ["shakeCam"] = (DramaActType.SHAKE_CAM, Bool),
            ["se"] = (DramaActType.SE, Str),
            ["chapter"] = (DramaActType.CHAPTER, Str),
            ["continue"] = (DramaActType.CONTINUE, Float),
            ["wait"] = (DramaActType.WAIT, Float),
            ["clear"] = (DramaActType.CLEAR, Str),
            ["clearWithout"] = (DramaActType.CLEAR_WITHOUT, Str),
        };

    /// <summary>The names in a figure's object, with the act kinds of the first figure.</summary>
    private static readonly Dictionary<string, (DramaActType Kind, Func<DramaActType, Json, JX_DramaActBase> Read)> Figure =
        new(StringComparer.OrdinalIgnoreCase)
        {
            ["name"] = (DramaActType.NPC1, Str),
            ["flip"] = (DramaActType.NPC1_FLIP, Bool),
            ["ani"] = (DramaActType.NPC1_ANI, Str),
            ["aniLoop"] = (DramaActType.NPC1_ANI_LOOP, Bool),
            ["offset"] = (DramaActType.NPC1_OFFSET, static (kind, value) => Vector(kind, value, "offset", 0)),
            ["scale"] = (DramaActType.NPC1_SCALE, Float),
            ["moveX"] = (DramaActType.NPC1_MOVEX, static (kind, value) => Vector(kind, value, "moveX", 0)),
            ["moveY"] = (DramaActType.NPC1_MOVEY, static (kind, value) => Vector(kind, value, "moveY", 0)),
            ["shake"] = (DramaActType.NPC1_SHAKE, Bool),
            ["emotion"] = (DramaActType.NPC1_EMOTION, Int),
            ["jump"] = (DramaActType.NPC1_JUMP, Bool),
            ["scaleTo"] = (DramaActType.NPC1_SCALE_TO, static (kind, value) => Vector(kind, value, "'scaleTo'", 1)),
        };

    private readonly JX_DramaSection section = new();

    private List<JX_DramaActBase> Acts => section.table;

    /// <exception cref="FormatException">It is no section.</exception>
    public JX_DramaSection Read(Json from)
    {
        foreach ((string name, Json value) in from.AsObject().Members)
        {
            if (Texts.TryGetValue(name, out DramaActType text))
            {
                Acts.Add(Str(text, value));
            }
            else if (Plain.TryGetValue(name, out var plain))
            {
                Acts.Add(plain.Read(plain.Kind, value));
            }
            else if (InLanguage(name) is { } key && Texts.TryGetValue(key, out text))
            {
                Acts.RemoveAll(act => act.type == text);
                Acts.Add(Str(text, value));
            }
            else if (name.Length == 4 && name.StartsWith("npc", StringComparison.OrdinalIgnoreCase) && name[3] is >= '1' and <= '5')
            {
                ReadFigure(name[3] - '1', value);
            }
        }
        return section;
    }

    private void ReadFigure(int slot, Json from)
    {
        foreach ((string name, Json value) in from.Members)
        {
            if (Figure.TryGetValue(name, out var plain))
            {
                Acts.Add(plain.Read(plain.Kind + slot, value));
            }
            else if ("name".Equals(InLanguage(name), StringComparison.OrdinalIgnoreCase))
            {
                Acts.RemoveAll(act => act is JX_DramaActStr { str: var str } && act.type == DramaActType.NPC1 + slot
                    && !str.Equals("clear", StringComparison.OrdinalIgnoreCase));
                Acts.Add(Str(DramaActType.NPC1 + slot, value));
            }
        }
    }

    /// <summary>Removes the player's language from the end of a name; null if the name has another end.</summary>
    private string? InLanguage(string name) =>
        language.Length > 0 && name.EndsWith(language, StringComparison.OrdinalIgnoreCase) ? name[..^language.Length] : null;

    private static JX_DramaActBool Bool(DramaActType kind, Json value) => new(kind, value.Number != 0);

    private static JX_DramaActInt Int(DramaActType kind, Json value) => new(kind, value.Int);

    private static JX_DramaActFloat Float(DramaActType kind, Json value) => new(kind, value.Float);

    private static JX_DramaActStr Str(DramaActType kind, Json value) => new(kind, value.Word);

    /// <param name="third">the third number of a list with only two</param>
    private static JX_DramaActVec3 Vector(DramaActType kind, Json value, string name, float third)
    {
        if (value.Count < 2)
        {
            throw new FormatException($"{name} needs three numbers, not {value}");
        }
        if (value.Count == 2)
        {
            KZ_Log.Error($"#Error Drama {name} Array size 2");
        }
        return new(kind, new(value[0].Float, value[1].Float, value.Count == 2 ? third : value[2].Float));
    }
}
