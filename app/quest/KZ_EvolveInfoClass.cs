namespace Lanterns.App;

/// <summary>
/// Information about a quest: its conditions, who is good at it, who can be found there, and how those help to evolve others.
/// </summary>
public sealed class KZ_EvolveInfoClass : Window<KZ_EvolveInfoClass>, IWindow
{
    private const int Conditions = 320, TotalCost = 321, MaxRare = 322, NoItems = 323, Elements = 325, Races = 326, Types = 327;
    private const int OneOfEach = 328, OnlyThese = 329, NotThese = 330, NoHelp = 331;

    /// <summary>The height of the paper without its list, the height of the banner, and the greatest height of the paper.</summary>
    private const float Around = 284, BannerRoom = 220, Highest = 1500;

    private static readonly IReadOnlyList<string> ElementSigns = ["", "fire", "water", "wood", "light", "dark"];

    [Child] private readonly UIFadeInOut fadeInOut = null!;
    [Child("Panel")] private readonly Sprite panel = null!;
    [Child("Head")] private readonly Node head = null!;
    [Child("Foot")] private readonly Node foot = null!;
    [Child("List")] private readonly InfoColumn list = null!;
    [Child("List")] private readonly ScrollArea area = null!;
    [Child("Head/Banner")] private readonly Node Banner = null!;
    [Child("Head/Banner/Picture")] private readonly TextureQuad picture = null!;

    private float high;

    /// <summary>Its room is kept while it loads, or the list would jump when it comes.</summary>
    private bool hasBanner;

    public static string Layout => "EvolveInfoLayer";

    protected override bool KeepsBackKey => true;

    /// <param name="banner">the file of the quest's banner on the event server</param>
    public static void Show(KZ_QuestCondition? condition, List<int>? dropChar, List<int>? recommendChar, string? banner) =>
        CreateUI()?.SetInfo(condition, Known(dropChar), Known(recommendChar), banner ?? "");

    public void CloseButton() => DestroyUI();

    public void GachaButton()
    {
        DestroyUI();
        KZ_MainButtonBarClass.ToGacha();
    }

    /// <summary>Opens the running raid, if there is one.</summary>
    public void BannerButton()
    {
        if (KZ_RaidEventTableClass.Instance is { IsRunning: true, EventBanner: { Type: not KZ_BannerDefine.BANNER_TYPE.NONE } banner })
        {
            DestroyUI();
            KZ_BannerCommandClass.Cmd(banner.Type, banner.value, banner.valueStr);
        }
    }

    /// <summary>Makes the paper as high as its contents, within the window.</summary>
    protected override void OnLateFrame()
    {
        float banner = hasBanner ? BannerRoom : 0;
        float most = Highest + ScreenCmd.HightUI() - Platform.Screen.UsualHeight;
        float now = MathF.Min(most, Around + banner + list.Length);
        float top = now / 2 - 80 - banner;
        if (now != high || top != list.Node.Y)
        {
            high = now;
            panel.Size = panel.Size with { Y = high };
            (head.Y, foot.Y, list.Node.Y) = (high / 2, -high / 2, top);
            area.VisibleLength = (high - Around - banner) / 1000;
        }
    }

    private static int[] Known(List<int>? people) =>
        [.. (people ?? []).Where(static id => KZ_CharacterTable.Instance.GetCharacterTable().ContainsKey(id))];

    private void SetInfo(KZ_QuestCondition? condition, int[] dropChar, int[] recommendChar, string banner)
    {
        Node.Active = true;
        fadeInOut.ScaleEffect(0.2f, false);
        list.Clear();
        AddConditions(condition ?? new());
        AddPeople("text_questrecommend", recommendChar);
        AddPeople("text_questdetail1", dropChar);
        AddRecipes(dropChar);
        Banner.Active = false;
        hasBanner = banner.Length > 0;
        StartTask(LoadBanner(banner));
    }

    private void AddConditions(KZ_QuestCondition asked)
    {
        string[] lines =
        [
            asked.totalCost > 0 ? string.Format(ST.sys(TotalCost), asked.totalCost) : "",
            asked.maxRare > 0 ? string.Format(ST.sys(MaxRare), asked.maxRare) : "",
            asked.noItem ? ST.sys(NoItems) : "",
            asked.noFrdSupport ? ST.sys(NoHelp) : "",
            asked.raceOnly is { Count: > 0 } races
                ? $"{ST.sys(Races)} {string.Join(", ", races.Select(static race => ST.s(ST.RACE + race)))}" : "",
        ];
        (int Text, IEnumerable<string> Signs)[] signs =
        [
            (Elements, asked.elementOnly?.Select(static element => ElementSigns.ElementAtOrDefault(element) ?? "") ?? []),
            (Types, asked.typeOnly?.Select(static type => $"Icon_Type{type}s") ?? []),
        ];
        bool hasGroups = asked.charInList is { Count: > 0 };
        (int Text, int[] People)[] people =
        [
            (OneOfEach, Known(asked.charInList?.Select(static group => group.FirstOrDefault()).ToList())),
            (OnlyThese, hasGroups ? [] : Known(asked.charNeed)),
            (NotThese, Known(asked.charBan)),
        ];

        lines = [.. lines.Where(static line => line.Length > 0)];
        signs = [.. signs.Where(static row => row.Signs.Any())];
        people = [.. people.Where(static row => row.People.Length > 0)];
        if (lines.Length + signs.Length + people.Length > 0)
        {
            list.AddHeading(ST.sys(Conditions));
        }
        Array.ForEach(lines, list.AddLine);
        Array.ForEach(signs, row => list.AddSigns(ST.sys(row.Text), row.Signs));
        Array.ForEach(people, row =>
        {
            list.AddLine(ST.sys(row.Text));
            list.AddFaces(row.People);
        });
    }

    private void AddPeople(string label, int[] people)
    {
        if (people.Length > 0)
        {
            list.AddHeading(Words(label));
            list.AddFaces(people);
        }
    }

    /// <summary>Lists what the characters found there can evolve into, and for whom they are needed.</summary>
    private void AddRecipes(int[] dropChar)
    {
        KZ_EvolveTable table = KZ_EvolveTable.Instance;
        KZ_EvolveDefine[] recipes =
        [
            .. dropChar.SelectMany(table.FindByStuff).Distinct(),
            .. dropChar.Where(table.Exist).Select(id => table.Find(id, 1)).Where(static recipe => recipe.id != 0),
        ];
        if (recipes.Length > 0)
        {
            list.AddHeading(Words("text_questdetail2"));
            Array.ForEach(recipes, list.AddRecipe);
        }
    }

    private string Words(string label) => Game.Texts.Labels["EvolveInfo/" + label]!.In(Game.Texts.Language);

    private IEnumerator LoadBanner(string name)
    {
        var image = new KZ_ImageLoader();
        yield return image.Load(name);
        picture.Texture = image.texture;
        Banner.Active = hasBanner = image.texture != null;
    }
}
