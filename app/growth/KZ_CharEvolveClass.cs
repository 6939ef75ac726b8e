namespace Lanterns.App;

/// <summary>
/// Evolution: a character at the highest level turns into another one and uses up helpers. There are up to four recipes to choose from.
/// Suitable helpers who are free are chosen in advance.
/// </summary>
public sealed partial class KZ_CharEvolveClass : GrowthScreen<KZ_CharEvolveClass, KZ_CharacterListEvolveClass>, IWindow
{
    private const int TooPoor = 301, NoWay = 402, WrongOne = 404, Twice = 405, TooYoung = 409, SomebodyMissing = 410;

    private const int Ways = 4;

    [Child("Panels/Info")] private readonly UIFadeInOut InfoFadeInOut = null!;
    [Child("Panels/Info2")] private readonly UIFadeInOut InfoFade2InOut = null!;
    [Child("Panels/Slot")] private readonly UIFadeInOut SlotInOut = null!;
    [Child("Panels/Pay")] private readonly UIFadeInOut PayInOut = null!;
    [Child("Panels/Path")] private readonly Node path = null!;
    [Child("Panels/Path/Text")] private readonly Text textPath = null!;

    private KZ_EvolveDefine? formula;
    private int[] PathList = [];
    private int curPath, SelectSlot;
    private bool isTurning;

    public int TotalExpense { get; private set; }

    public static string Layout => "CharEvolveLayer";

    protected override (UIFadeInOut[] Left, UIFadeInOut[] Right) Sides => ([InfoFadeInOut, SlotInOut], [InfoFade2InOut, PayInOut]);

    private static KZ_CharData? Self => Data.FindCharByUID(Data.CharUIDSelect);

    public void BackPathButtonClick() => Turn(-1);

    public void NextPathButtonClick() => Turn(1);

    /// <summary>Lets the player choose another helper for this place.</summary>
    public void StuffButtonClick(int index)
    {
        if (formula is { } recipe && recipe.stuff[index] != 0 && KZ_CharStatusClass.instance == null)
        {
            SelectSlot = index;
            KZ_CharacterListEvolveClass list = KZ_CharacterListEvolveClass.CreateUI()!;
            HidePanels(list.ButtonBack);
            list.Mode(true, recipe.path, index, UIDSelectStuffCallBack);
        }
    }

    /// <summary>Opens the page of the helper in this place, or of the one who is missing.</summary>
    public void StuffButtonHold(int index)
    {
        if (Data.CharUIDsSelect[index] is > 0 and int uid)
        {
            KZ_CharStatusClass.Show(uid, _ => CheckLockStuff());
        }
        else if (formula?.stuff[index] is > 0 and int id)
        {
            KZ_CharStatusClass.Introduce(id);
        }
    }

    public void EvolveStartClick()
    {
        if (Problem() is > 0 and int problem)
        {
            KZ_MessageClass.ShowSys(problem);
        }
        else if (KZ_TutorialClass.Evolve())
        {
            KZ_TutorialClass.EvolveEnd(EvolveStartClick);
        }
        else
        {
            StartTask(SendClientCharEvolve());
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Data.CharUIDsSelect = new int[KZ_Define.MAX_SELECT];
    }

    protected override void AskWho()
    {
        ShowPupils(KZ_TutorialClass.Evolve());
        KZ_CharacterListEvolveClass.CreateUI()!.Mode(false, 1, 0, UIDSelectCallBack);
        KZ_TutorialClass.Evolve(0);
    }

    /// <summary>The number of the text that says why the evolution can't start; 0 if it can.</summary>
    private int Problem()
    {
        if (Self is not { } self || formula is not { } recipe)
        {
            return NoWay;
        }
        if (self.level < KZ_CharacterTable.Instance.GetCharDefine(self.ID).maxLevel)
        {
            return TooYoung;
        }
        int[] chosen = Data.CharUIDsSelect;
        for (int i = 0; i < chosen.Length; i++)
        {
            if (recipe.stuff[i] > 0 && Data.FindCharByUID(chosen[i])?.ID != recipe.stuff[i])
            {
                return chosen[i] == 0 ? SomebodyMissing : WrongOne;
            }
        }
        int[] filled = [.. chosen.Where(static uid => uid != 0)];
        return filled.Distinct().Count() < filled.Length ? Twice
            : TotalExpense > Data.playerData.playerMoney ? TooPoor
            : 0;
    }

    private void UIDSelectCallBack()
    {
        KZ_CharacterListEvolveClass list = KZ_CharacterListEvolveClass.instance!;
        if (list.CancelSelect || Data.FindCharByUID(list.charUIDSelected) is not { } self)
        {
            KZ_MainButtonBarClass.ToHome();
            return;
        }
        Data.CharUIDSelect = self.UID;
        PathList = [.. Enumerable.Range(1, Ways)
            .Where(way => KZ_EvolveTable.Instance.dataList.ContainsKey(KZ_EvolveTable.GetKey(self.ID, way)))];
        path.Active = PathList.Length > 1;
        ShowWay(0);
        ShowPanels();
        KZ_TutorialClass.Evolve(1);
    }

    private void UIDSelectStuffCallBack()
    {
        KZ_CharacterListEvolveClass list = KZ_CharacterListEvolveClass.instance!;
        if (!list.CancelSelect && Data.FindCharByUID(list.charUIDSelected)?.ID == formula?.stuff[SelectSlot])
        {
            Data.CharUIDsSelect[SelectSlot] = list.charUIDSelected;
        }
        CheckLockStuff();
        ShowPanels();
    }

    /// <summary>Replaces helpers whom the player has locked in the meantime.</summary>
    private void CheckLockStuff()
    {
        int[] places = Data.CharUIDsSelect;
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = Data.IsNeeded(places[i]) ? 0 : places[i];
        }
        formula?.Fill(places, Data.CharUIDSelect);
        LoadStuff();
    }

    private void Turn(int by)
    {
        if (!isTurning && !WaitFadeOut)
        {
            StartTask(coNextPath(by));
        }
    }

    /// <summary>Slides the panels out, and in again with the next recipe.</summary>
    private IEnumerator coNextPath(int by)
    {
        isTurning = true;
        SlideOut(-by);
        // A list that was opened meanwhile would return to another recipe.
        using (Game.Input.Lock(this))
        {
            yield return new Func<bool>(InfoFadeInOut.IsMoveEnd);
        }
        ShowWay((curPath + by + PathList.Length) % PathList.Length);
        ShowPanels();
        isTurning = false;
    }

    private IEnumerator SendClientCharEvolve()
    {
        int before = Self!.ID, way = formula!.path, output = formula.output;
        int[] help = [.. Data.CharUIDsSelect.Select(static uid => Data.FindCharByUID(uid)?.ID ?? 0)];
        var ask = new Ask<KZ_ClientCharEvo>(request => request.Execute(Data.CharUIDSelect, way, Data.CharUIDsSelect))
        {
            Unless = BeginsAnew,
            Refused = Refuse,
        };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        yield return Node.GetOrAdd<KZ_GachaDownloadClass>().DownloadPatch([output], cutIn: true, battle: true);
        Data.AddCharGain(output);
        HidePanels();
        KZ_CharEffectEvolveClass.ShowEvolveEff(before, help, output, EffectCallBack);
    }

    private void EffectCallBack()
    {
        BackButton();
        if (!KZ_TutorialClass.GoesFirst())
        {
            StartTask(SetEvolveAchievement());
        }
    }

    private static IEnumerator SetEvolveAchievement()
    {
        var state = new KZ_AchievementState();
        yield return state.Report(static group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.EVOLVE));
        state.Show();
    }
}
