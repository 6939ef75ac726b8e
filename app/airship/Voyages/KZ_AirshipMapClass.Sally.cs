namespace Lanterns.App;

/// <content>The course of a voyage.</content>
public sealed partial class KZ_AirshipMapClass
{
    /// <summary>Seconds: to take off, between the blinks of a warning, at each stop, and at the end of the voyage.</summary>
    private const float Start = 1.5f, Blink = 0.4f, Rest = 0.5f, Farewell = 1, LastLook = 2;

    private const int Blinks = 3, FirstClear = 903;

    private const float Landing = 0.3f;

    /// <summary>How long the clouds cover a fight, and the speed at which they leave.</summary>
    private const float CloudsStay = 0.45f, CloudsLeave = 1200;

    private const string FightMusic = "BGM/FireElement";

    /// <summary>How far the ship rises before it leaves, and when it flies home.</summary>
    private static readonly Vector3 Aloft = new(0, 70, 0), Homeward = new(0, 1000, 0);

    [Child("Warning")] private readonly Node EffectWarning = null!;
    [Child("Cover")] private readonly UIFadeInOut FullScreenFadeInOutLayer = null!;

    private readonly List<int> SelectPointList = [];

    private Vector3 berth;
    private bool isWin;

    /// <summary>The element of the last enemy; 0 if unknown.</summary>
    private int met;

    private static int Miles => Data.GetExGachaTicketData(KZ_AirShipDefine.Instance.flightMiles).count;

    /// <summary>Where the cloud that covers the screen starts. It is larger in wide windows.</summary>
    private float CoverFrom => Math.Max(1500, 1.3f * Game.Screen.Width / Game.Screen.Scale);

    public void ClientCompleteAirshipQuest() => StartTask(SendClientCompleteAirshipQuest());

    /// <summary>Flies from station to station until the last one, or until a fight is lost.</summary>
    private IEnumerator Sally()
    {
        // The ship is in the air by the time it leaves.
        Game.Tweens.MoveBy(AirshipBody, Aloft, Start).With(Ease.SineInOut);
        yield return Start;
        while (true)
        {
            left = StationList.GetValueOrDefault(Step);
            List<int> nextPoint = VoyageStop.Next(QuestDefine, Step);
            if (nextPoint.Count == 0)
            {
                break;
            }
            yield return Choose(nextPoint);
            yield return Fly(StationList[Step]);
            VoyageStop stop = VoyageStop.At(QuestDefine, StationList[Step].PointDef, Data.airshipData);
            if (stop.Enemy > 0)
            {
                yield return Meet(stop);
                if (!isWin)
                {
                    ClientCompleteAirshipQuest();
                    yield break;
                }
                StationList[Step].Calm();
            }
            log.Leave(Step, Data.airshipData.AirshipHP);
            yield return TakeFinds(stop);
            yield return Rest;
        }
        Step = -1;
        yield return Rest;
        JX_BGMClass.instance?.Play(false);
        yield return Farewell;
        isWin = true;
        ClientCompleteAirshipQuest();
    }

    /// <summary>The server is only told about real choices.</summary>
    private IEnumerator Choose(List<int> nextPoint)
    {
        if (nextPoint.Count == 1)
        {
            Step = nextPoint[0];
            yield break;
        }
        if (nextPoint.Contains(log.Station))
        {
            // The fight there has already begun.
            Step = log.Station;
        }
        else if (Auto.IsOn)
        {
            Step = nextPoint[Game.Random.Whole(0, nextPoint.Count)];
        }
        else
        {
            Step = -1;
            whichWay.Active = true;
            nextPoint.ForEach(id => StationList[id].SelectEnable(true));
            yield return new Func<bool>(() => Step >= 0);
        }
        SelectPointList.Add(Step);
    }

    private IEnumerator Fly(KZ_AirshipMapPointClass station)
    {
        StartPos = AirshipIcon.Position;
        TargetPos = station.Node.Position with { Z = StartPos.Z };
        (TimeCount, isReach, isGoTarget) = (0, false, true);
        // The ship is drawn facing right.
        AirshipBody.Scale = new(StartPos.X < TargetPos.X ? 1 : -1, 1, 1);
        yield return new Func<bool>(() => isReach);
        Game.Tweens.Move(AirshipBody, berth, Landing);
        SoundPlayer.Play("light");
        station.Reach();
    }

    private IEnumerator Meet(VoyageStop stop)
    {
        bool goesOn = log.Station == Step;
        if (goesOn && log.IsDecided)
        {
            isWin = log.IsWon;
            yield break;
        }
        for (int i = 0; i < Blinks; i++)
        {
            EffectWarning.Active = true;
            yield return Blink;
            SoundPlayer.Play("Se_bakapon06");
            EffectWarning.Active = false;
            yield return Blink;
        }
        FullScreenFadeInOutLayer.Node.Active = true;
        FullScreenFadeInOutLayer.MoveEffect(CoverFrom, 0, false);
        yield return new Func<bool>(FullScreenFadeInOutLayer.IsMoveEnd);
        yield return Rest;

        KZ_AirshipBattleClass battle = KZ_AirshipBattleClass.CreateUI()!;
        if (!battle.Show(stop.Enemy, stop.Rates, Sky))
        {
            // The enemy doesn't exist: skip the fight.
            KZ_AirshipBattleClass.DestroyUI();
            FullScreenFadeInOutLayer.Node.Active = false;
            isWin = true;
            yield break;
        }
        if (goesOn)
        {
            battle.Fight.GoOn(log);
        }
        PlayBGM(stop.Music, FightMusic);
        StartTask(PartClouds());
        while (!battle.isFinish)
        {
            float left = battle.GetAirshipHpPercent();
            ShowHP(left, FormattableString.Invariant($"HP {left * 100:0.#}%"));
            if (battle.isStart)
            {
                log.Note(Step, battle.Fight);
            }
            yield return null;
        }
        (isWin, met) = (battle.isWin, battle.Fight.Enemy.Element);
        Game.Stage.FadeOutScreen();
        KZ_AirshipBattleClass.DestroyUI();
        FullScreenFadeInOutLayer.Node.Active = false;
        ship.Play(isWin ? "Win" : "GetHit");
        yield return Start;
        ship.Play("Stand");
        if (isWin)
        {
            PlayBGM(QuestDefine.BGM, Music);
        }
    }

    /// <summary>The clouds stay until the ships come out of them.</summary>
    private IEnumerator PartClouds()
    {
        yield return CloudsStay;
        FullScreenFadeInOutLayer.MoveEffect(0, -1.1f * CoverFrom, CloudsLeave, false);
    }

    private IEnumerator SendClientCompleteAirshipQuest()
    {
        var ask = new Ask<KZ_ClientCompleteAirshipQuest>(request => request.Execute(QuestDefine.id, isWin ? 1 : 0, SelectPointList))
        {
            // The player can continue from the hangar.
            Cancelled = ToAirshipMain,
            Refused = static reply =>
            {
                KZ_Log.Error("ClientCompleteAirshipQuest Fail " + reply.promptMsg);
                if (reply.promptMsg.Length > 0)
                {
                    KZ_MessageDialogClass.Show(reply.promptMsg, null, ToAirshipMain, closeOK: true);
                }
            },
        };
        int miles = Miles;
        yield return ask.Run();
        if (ask.Reply is not { } reply)
        {
            yield break;
        }
        VoyageLog.Discard();
        // The player can't leave before seeing the result.
        using (Game.Input.Lock(this))
        {
            yield return Rest;
            yield return new Func<bool>(() => onTheWay == 0);
        }
        Game.Stage.FadeOutScreen();
        KZ_AirshipBattleResultClass.CreateUI()!.Show(QuestDefine, isWin, reply.oldExp, reply.newExp, CountMoney, CountExp, reply.reward);
        KZ_AirshipBattleResultClass.instance!.Advise(Advice.After(met, milesBack: Miles - miles));
        yield return KZ_AirshipBattleResultClass.IsGone;
        if (reply.firstReward is { } first)
        {
            KZ_PresentDialogClass.Show(first);
            KZ_PresentDialogClass.SetMsg(ST.sys(FirstClear));
            yield return KZ_PresentDialogClass.IsGone;
        }
        Game.Tweens.MoveBy(AirshipBody, Homeward, LastLook).With(Ease.SineIn);
        yield return LastLook;
        ToAirshipMain();
    }
}
