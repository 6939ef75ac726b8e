namespace Lanterns.App;

/// <content>Collecting one present, or all of a kind.</content>
public sealed partial class KZ_PresentClass
{
    private const int NothingThere = 969, NoBunk = 970, NoRoom = 977;

    /// <summary>The longest animation for collecting many presents, in seconds.</summary>
    private const float Longest = 4;

    [Child("FilterMenu")] private readonly UIFadeInOut FilterMenu = null!;
    [Child("FilterMenu/AllButton/ButtonGraphic/Dot")] private readonly Node allDot = null!;
    [Child("FilterMenu/ItemButton/ButtonGraphic/Dot")] private readonly Node itemDot = null!;
    [Child("FilterMenu/CharButton/ButtonGraphic/Dot")] private readonly Node charDot = null!;
    [Child("FilterMenu/OtherButton/ButtonGraphic/Dot")] private readonly Node otherDot = null!;

    private PresentKind filter = PresentKind.All;

    public void FilterButton()
    {
        Choose(filter);
        FilterMenu.Node.Active = true;
        FilterMenu.ScaleEffect(0.2f, false);
        Opens();
    }

    public void CheckBoxAll() => Choose(PresentKind.All);

    public void CheckBoxItem() => Choose(PresentKind.Item);

    public void CheckBoxChar() => Choose(PresentKind.Character);

    public void CheckBoxOther() => Choose(PresentKind.Other);

    public void CloseFilter()
    {
        Game.Stage.ShrinkOut(FilterMenu.Node);
        FilterMenu.Node.Active = false;
    }

    public void ReceiveAllPresent()
    {
        CloseFilter();
        var choice = new PresentChoice(filter);
        if (choice.Gifts.Count > 0)
        {
            // From the top of the list.
            choice.Gifts.Reverse();
            StartTask(ReceiveAll(choice.Gifts, choice.LacksRoom));
        }
        else if (choice.LacksRoom)
        {
            TellWhyTheyStay();
        }
        else
        {
            KZ_MessageClass.ShowSys(NothingThere);
        }
    }

    private void TellWhyTheyStay() => KZ_MessageClass.ShowSys(
        filter != PresentKind.Item && Data.giftList.Exists(static gift => gift.charID > 0) ? NoBunk : NoRoom);

    private void Choose(PresentKind kind)
    {
        filter = kind;
        (allDot.Active, itemDot.Active) = (kind == PresentKind.All, kind == PresentKind.Item);
        (charDot.Active, otherDot.Active) = (kind == PresentKind.Character, kind == PresentKind.Other);
    }

    private void ReceiveButtonClick(KZ_Gift gift)
    {
        if (gift.charID <= 0 || !KZ_MessageDialog2Class.Stops(gift.charCount))
        {
            StartTask(ReceivePresent(gift));
        }
    }

    private IEnumerator ReceivePresent(KZ_Gift gift)
    {
        Wrapped? wrapped = RowOf(gift)?.Wrapped;
        Tween? opened = wrapped?.Open();
        var taking = new TakePresents([gift]);
        yield return taking.Run();
        if (taking.Received.Count == 0)
        {
            wrapped?.Tie();
            yield return taking.IsRefused ? GetAllPresent() : null;
            yield break;
        }
        using (Game.Input.Lock(this))
        {
            yield return opened;
        }
        if (gift.charID > 0)
        {
            Data.AddHimts(KZ_Define.UI_HIMTS_CHAR);
        }
        Vector3? place = wrapped?.Thing.Node.WorldPosition;
        RemoveReceived();
        KZ_PresentDialogClass.Show(gift);
        if (place is { } from)
        {
            KZ_PresentDialogClass.FlyFrom(from);
        }
        yield return ShowLetters([gift]);
    }

    /// <summary>Shows the letters that came with the presents.</summary>
    private static IEnumerator ShowLetters(IEnumerable<KZ_Gift> taken)
    {
        foreach (KZ_Gift gift in taken.Where(static gift => gift.content.Length > 0))
        {
            yield return KZ_PresentDialogClass.IsGone;
            yield return KZ_MailDialogClass.IsGone;
            DetailButtonClick(gift);
        }
    }

    /// <summary>Shows what was received, then what couldn't be collected.</summary>
    /// <param name="lacksRoom">some presents have to stay, for lack of space</param>
    private IEnumerator ReceiveAll(List<KZ_Gift> gifts, bool lacksRoom)
    {
        const float Pause = 0.45f;
        Game.Stage.FadeOut(getAllButton);
        getAllButton.Active = false;
        var taking = new TakePresents(gifts)
        {
            Pause = Math.Min(0.16f, Longest / gifts.Count),
            Taken = gift =>
            {
                TextMeshCount.Write($"{Data.giftList.Count}");
                RowOf(gift)?.FallInto(countSign);
            },
        };
        yield return taking.Run();
        if (taking.Received.Count > 0)
        {
            using (Game.Input.Lock(this))
            {
                yield return Pause;
            }
            KZ_PresentDialogClass.Show(taking.Received);
        }
        RemoveReceived();
        yield return ShowLetters(taking.Received);
        if (taking.IsRefused)
        {
            yield return GetAllPresent();
        }
        if (lacksRoom)
        {
            yield return KZ_PresentDialogClass.IsGone;
            yield return KZ_MailDialogClass.IsGone;
            TellWhyTheyStay();
        }
    }
}
