namespace Lanterns.App;

/// <summary>
/// A voyage on its chart. The ship flies from station to station; the player chooses where the route forks, fights enemies, and collects
/// rewards.
/// </summary>
public sealed partial class KZ_AirshipMapClass : FeatureScreen<KZ_AirshipMapClass>, IWindow
{
    private const float LegsASecond = 1.2f;

    /// <summary>How quickly the chart follows the ship: slowly if it is farther than this from the centre.</summary>
    private const float Slow = 1.5f, Fast = 7.5f, Near = 20;

    /// <summary>Half the height of the chart, and the height of the hold at the bottom.</summary>
    private const float HalfChart = 1880, Hold = 232;

    private const string Music = "BGM/Memory";

    [Child] private readonly KZ_SoundPlayer SoundPlayer = null!;
    [Child("Loading")] private readonly Node LoadingLayer = null!;
    [Child("Loading/Bar")] private readonly Gauge loaded = null!;
    [Child("TopBar/Name")] private readonly Text QuestNameText = null!;
    [Child("TopBar/HP")] private readonly Gauge AirshipHPCover = null!;
    [Child("TopBar/HPText")] private readonly Text AirshipHPText = null!;
    [Child("TopBar/AutoButton/ButtonGraphic")] private readonly Sprite AutoButton = null!;
    [Child("BottomBar/StartButton")] private readonly Node StartButton = null!;
    [Child("BottomBar/WhichWay")] private readonly Node whichWay = null!;
    [Child("Sight/Map")] private readonly Node Map = null!;
    [Child("Sight/Map/MapBG")] private readonly TextureQuad MapBG = null!;
    [Child("Sight/Map/DummyPoint")] private readonly Node DummyPoint = null!;
    [Child("Sight")] private readonly ChartWeather weather = null!;
    [Child("Sight/Map/AirshipIcon")] private readonly Node AirshipIcon = null!;
    [Child("Sight/Map/AirshipIcon/AirshipBody")] private readonly Node AirshipBody = null!;
    [Child("Sight/Map/AirshipIcon/AirshipBody/Ship")] private readonly ShipAbroad ship = null!;

    private readonly Dictionary<int, KZ_AirshipMapPointClass> StationList = [];

    private KZ_AirShipQuestDefine QuestDefine = null!;
    private VoyageLog log = null!;
    private int Step;

    private bool isGoTarget, isReach;
    private Vector3 StartPos, TargetPos;
    private float TimeCount;
    private KZ_AirshipMapPointClass? left;

    public static string Layout => "AirshipMapLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The ship chooses its route itself, until the game is closed.</summary>
    private static AutoPilot Auto => Game.Own<AutoPilot>();

    public override void Show() => Show(0);

    /// <param name="step">the station where the ship is, unless an interrupted voyage is continued</param>
    public void Show(int step)
    {
        base.Show();
        KZ_TopBarClass.instance?.Hide();
        KZ_MainButtonBarClass.instance?.Hide();
        Game.StaysAwake.Set(this, true);
        Step = step;
        // The ship starts with full life.
        Data.airshipData.AirshipHP = 0;
        if (KZ_AirshipQuestTable.Instance.Find(Data.SelectQuest) is not { } quest)
        {
            KZ_MessageDialogClass.Show("Quest data error, exit ", null, ToAirshipMain, closeOK: true);
            return;
        }
        QuestDefine = quest;
        log = VoyageLog.Of(Data.airshipData, quest);
        if (log.StationsPassed.Count > 0)
        {
            Step = log.StationsPassed[^1];
        }
        if (log.Life > 0)
        {
            Data.airshipData.AirshipHP = log.Life;
        }
        StartTask(LoadingSchedul());
    }

    public void StartButtonClick()
    {
        Game.Stage.FadeOut(StartButton);
        StartButton.Active = false;
        StartTask(Sally());
    }

    public void AutoButtonClick()
    {
        Auto.IsOn = !Auto.IsOn;
        ShowAuto();
    }

    /// <summary>Called when the player chooses a station.</summary>
    public void SelectPoint(int id)
    {
        Step = id;
        whichWay.Active = false;
        foreach (KZ_AirshipMapPointClass station in StationList.Values)
        {
            station.SelectEnable(false);
        }
    }

    /// <summary>The voyage can be continued from the hangar.</summary>
    public void BackToAirship() => ToAirshipMain();

    protected override void OnCreated()
    {
        base.OnCreated();
        berth = AirshipBody.Position;
        ShowAuto();
    }

    /// <summary>The chart has an animation of its own.</summary>
    protected override void Enter()
    {
    }

    protected override IEnumerator Leave()
    {
        KZ_TopBarClass.instance?.Show();
        KZ_MainButtonBarClass.instance?.ShowfromHide();
        yield break;
    }

    protected override void OnFrame()
    {
        if (isGoTarget)
        {
            TimeCount += Delta * LegsASecond;
            AirshipIcon.Position = Vector3.Lerp(StartPos, TargetPos, Math.Min(1, TimeCount));
            left?.LightWay(Step, TimeCount);
            (isGoTarget, isReach) = TimeCount < 1 ? (true, false) : (false, true);
        }
        Vector3 home = Home, ship = AirshipIcon.Position;
        bool isFar = Math.Abs(ship.X) > Near || Math.Abs(ship.Y) > Near;
        Map.Position = Vector3.Lerp(Map.Position, home, Math.Clamp(Delta * (isFar ? Slow : Fast), 0, 1));
    }

    /// <summary>The sky of this chart: 1 is clear, 2 rain, 3 snow.</summary>
    private int Sky => Math.Clamp(QuestDefine.BG.Length > 0 ? QuestDefine.BG[^1] - '0' : 1, 1, 3);

    /// <summary>Centres the ship, but never shows what is beyond the chart's edge.</summary>
    private Vector3 Home
    {
        get
        {
            float middle = Game.Screen.UnitsHigh / 2, hangs = Map.Parent!.Y;
            float lowest = middle - hangs - HalfChart, highest = HalfChart - middle + Hold - hangs;
            return new(-AirshipIcon.X, Math.Clamp(-AirshipIcon.Y, Math.Min(lowest, highest), highest), Map.Position.Z);
        }
    }

    private static void ToAirshipMain()
    {
        JX_BGMClass.instance?.PlayDefaultHome();
        KZ_MainButtonBarClass.To(HomeTarget.Airship);
    }

    private static void PlayBGM(string bgm, string usual)
    {
        JX_BGMClass.instance?.Play(false);
        JX_BGMClass.instance?.Play(bgm.Length > 0 ? bgm : usual, true);
    }

    private void ShowAuto() => AutoButton.Picture = Game.Layouts.PictureOf(Auto.IsOn ? "round-gold" : "round-indigo");

    private IEnumerator LoadingSchedul()
    {
        JX_BGMClass.instance?.SaveOldBG();
        JX_BGMClass.instance?.Play(false);
        LoadingLayer.Active = true;
        JX_DownLoadPatchClass patch = Node.GetOrAdd<JX_DownLoadPatchClass>();
        GameTask download = patch.DownLoad(VoyageFiles.Of(QuestDefine));
        while (!download.IsDone)
        {
            loaded.Value = patch.isBuildList ? patch.downLoadCount / (float)Math.Max(1, patch.downLoadTotal) : 0;
            yield return null;
        }
        loaded.Value = 1;
        PlayBGM(QuestDefine.BGM, Music);
        LoadData();
        yield return null;
        Game.Stage.FadeOut(LoadingLayer);
        LoadingLayer.Active = false;
    }

    private void LoadData()
    {
        QuestNameText.Words = ST.s(KZ_AirshipQuestListClass.QuestNames + QuestDefine.nameID);
        MapBG.Texture = Game.Assets.Texture(VoyageFiles.Chart(QuestDefine));
        float whole = (AirshipStrength.OfDevices + AirshipStrength.OfCrews).HP;
        float life = log.Life > 0 ? Math.Min(1, log.Life / whole) : 1;
        ShowHP(life, FormattableString.Invariant($"HP {life * 100:0.0}%"));
        ship.Show(3);
        foreach (KZ_AirShipQuestPointDefine point in QuestDefine.pointList.Values)
        {
            Node station = DummyPoint.Copy(Map);
            station.Name = $"Point{point.id}";
            station.Position = point.pos with { Z = DummyPoint.Position.Z };
            station.Active = true;
            StationList[point.id] = station.Get<KZ_AirshipMapPointClass>()!;
            StationList[point.id].SetInfo(point, this);
        }
        foreach (KZ_AirShipQuestPointDefine point in QuestDefine.pointList.Values)
        {
            foreach (int next in point.nextPoint.Where(QuestDefine.pointList.ContainsKey))
            {
                StationList[point.id].LeadTo(QuestDefine.pointList[next]);
            }
        }
        weather.Show(Sky, QuestDefine.pointList.Values);
        RecallWay();
        if (StationList.TryGetValue(Step, out KZ_AirshipMapPointClass? here))
        {
            AirshipIcon.Position = here.Node.Position with { Z = AirshipIcon.Position.Z };
            here.Reach(isQuiet: true);
        }
        Map.Position = Home;
        StartButton.Active = Step == 0;
        if (Step > 0)
        {
            StartTask(Sally());
        }
    }

    /// <summary>Restores the route of an interrupted voyage.</summary>
    private void RecallWay()
    {
        int from = 0;
        foreach (int id in log.StationsPassed)
        {
            StationList[from].Reach(isQuiet: true);
            StationList[from].LightWay(id, 1);
            StationList[id].Calm();
            if (VoyageStop.Next(QuestDefine, from).Count > 1)
            {
                SelectPointList.Add(id);
            }
            Remember(VoyageStop.At(QuestDefine, QuestDefine.pointList[id], Data.airshipData));
            from = id;
        }
        ShowHold();
    }

    private void ShowHP(float share, string words) => (AirshipHPCover.Value, AirshipHPText.Words) = (share, words);

    private sealed class AutoPilot
    {
        public bool IsOn { get; set; }
    }
}
