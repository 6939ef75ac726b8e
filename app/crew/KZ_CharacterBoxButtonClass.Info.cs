namespace Lanterns.App;

/// <content>What a cell shows beside the face. Each part is a layout that is made when it is first needed.</content>
public sealed partial class KZ_CharacterBoxButtonClass
{
    public enum INFO
    {
        SELECT,
        PARTY,
        USE,
        NON,
        LOCK,
        NUMBER,
        LEVEL,
        COST,
        RARE,
        ATK,
        DEF,
        HP,
        HEL,
        TYPE,
        RACE,
        HEART,
        MAX,
        UNREAD,
        TAG,
    }

    private static readonly IReadOnlyList<string> Pieces =
    [
        "Select", "PartyMark", "UseMark", "Non", "Lock", "Number", "Level", "Cost", "Rare", "Atk", "Def", "HP", "Hel", "TYPE",
        "Race", "Heart", "Buf", "Unread", "Tag",
    ];

    private readonly Node?[] InfoLayer = new Node?[Pieces.Count];

    /// <summary>Shows the value by which the list is sorted.</summary>
    public void ShowStatus(int sortType)
    {
        switch (sortType)
        {
            case KZ_Define.SORT_HP:
                ShowHp();
                break;
            case KZ_Define.SORT_ATK:
                ShowAtk();
                break;
            case KZ_Define.SORT_DEF:
                ShowDef();
                break;
            case KZ_Define.SORT_HEL:
                ShowHel();
                break;
            case KZ_Define.SORT_COST:
                ShowCost();
                break;
            case KZ_Define.SORT_RARE:
                ShowRare();
                break;
            case KZ_Define.SORT_RACE:
                ShowRace();
                break;
            default:
                ShowLevel();
                break;
        }
    }

    public void ShowLevel()
    {
        bool isFull = Level >= LevelMax;
        Text line = Line(INFO.LEVEL);
        if (isFull)
        {
            line.Words = "MAX";
        }
        else
        {
            line.Write($"Lv {Level}");
        }
        line.Color = isFull ? CharacterFace.FullLevel : Color.White;
    }

    public void ShowHp() => Tell(INFO.HP, Stat.HP);

    public void ShowAtk() => Tell(INFO.ATK, Stat.ATK);

    public void ShowDef() => Tell(INFO.DEF, Stat.DEF);

    public void ShowHel() => Tell(INFO.HEL, Stat.HEL);

    public void ShowCost() => Tell(INFO.COST, CharDataDefine?.cost ?? 0);

    public void ShowRare()
    {
        int rare = CharDataDefine?.rare ?? 0;
        Tell(INFO.RARE, rare);
        Line(INFO.RARE).Node.Find<Sprite>("Star")!.Picture = CharacterFace.StarOf(rare);
    }

    public void ShowType()
    {
        int type = (int)(CharDataDefine?.type1 ?? KZ_UnitType.NONE);
        Only(INFO.TYPE)!.Get<Sprite>()!.Picture = type == 0 ? null : Game.Layouts.PictureOf($"Icon_Type{type}s");
    }

    public void ShowRace() => Line(INFO.RACE).Words = ST.s(ST.RACE + (CharDataDefine?.race ?? 0));

    /// <summary>Fades the line with the value.</summary>
    public void FadeStatus(float alpha)
    {
        for (INFO line = INFO.NUMBER; line <= INFO.RACE; line++)
        {
            if (InfoLayer[(int)line] is { Active: true } shown)
            {
                foreach (Visual part in shown.GetAll<Visual>())
                {
                    part.Color = part.Color with { A = alpha };
                }
            }
        }
    }

    /// <summary>Shows the character's number, for the album.</summary>
    public void ShowNumber() => Line(INFO.NUMBER).Write($"{charID:000}");

    /// <summary>Updates the character's affection.</summary>
    public void ValiHeart(int syncGroup)
    {
        KZ_CharacterExpTable.ExpInfo heart =
            JX_CharHeartSettingTable.Instance.GetExpInfo(Data.charHeartList.GetValueOrDefault(syncGroup));
        HeartLevel = heart.CurrentLevel;
        HeartPresent = heart.StartOfNextLevel == 0 ? -1 : (int)(heart.LevelProgress * 100);
    }

    /// <summary>Shows affection in place of the value.</summary>
    public void ShowHeart()
    {
        HideAllStatus();
        ShowHeartIcon();
    }

    /// <summary>Shows affection beside the value, which moves aside.</summary>
    public void ShowHeartIcon()
    {
        Show(INFO.HEART, true);
        InfoLayer[(int)INFO.HEART]!.Get<Text>()!.Words =
            HeartPresent < 0 ? "MAX" : $"{HeartPresent}%";
        MakeRoom();
    }

    public void HideAllStatus() => Only(null);

    /// <summary>Shows the character's bonus in a running event.</summary>
    public void EventBuf()
    {
        KZ_PointEventTableClass points = KZ_PointEventTableClass.Instance;
        KZ_RaidEventTableClass raid = KZ_RaidEventTableClass.Instance;
        string? bonus = points.IsOpen && points.CharList.TryGetValue(charID, out float part) ? $"+{part * 100:0.#}%"
            : raid.IsOpen && raid.CharList.TryGetValue(charID, out float percent) ? $"+{(int)percent}%"
            : null;
        Show(INFO.MAX, bonus != null);
        if (bonus != null)
        {
            InfoLayer[(int)INFO.MAX]!.Find<Text>("Text")!.Words = bonus;
        }
    }

    private void Tell(INFO type, int number) => Line(type).Write($"{number}");

    private Text Line(INFO type) => Only(type)!.Get<Text>()!;

    /// <summary>Shows one of the lines from the number to the race, and hides the others.</summary>
    private Node? Only(INFO? type)
    {
        for (INFO line = INFO.NUMBER; line <= INFO.RACE; line++)
        {
            Show(line, line == type);
        }
        MakeRoom();
        return type == null ? null : InfoLayer[(int)type];
    }

    private void MakeRoom()
    {
        float x = InfoLayer[(int)INFO.HEART] is { Active: true } ? -42 : 0;
        for (INFO line = INFO.NUMBER; line <= INFO.RACE; line++)
        {
            if (InfoLayer[(int)line] is { Active: true } shown && shown.X != x)
            {
                shown.X = x;
            }
        }
    }

    private void Show(INFO type, bool isShown)
    {
        ref Node? layer = ref InfoLayer[(int)type];
        if (isShown)
        {
            layer ??= Game.Layouts.Make("CharBox/Info_" + Pieces[(int)type], ButtonGraphic);
        }
        layer?.Active = isShown;
    }
}
