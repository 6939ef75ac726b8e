namespace Lanterns.Tests.App;

public class PresentTests
{
    private static KZ_PresentClass Box => KZ_PresentClass.instance!;

    [Fact]
    public void A_present_comes_once_when_the_player_cancels_and_tries_again()
    {
        using Port port = Port.At(HomeTarget.Present);
        KZ_Gift gift = port.Data.giftList.First(static gift => gift.itemID > 0);
        int items = port.Data.GetTotalItemCount(), all = port.Data.giftList.Count;
        port.Server.Mischief.Drop("receive_gift");
        Take(port, gift);
        port.GiveUp();
        port.Wait(0.5);
        Assert.Equal((items, all), (port.Data.GetTotalItemCount(), port.Data.giftList.Count));

        Take(port, gift);
        port.Until(() => KZ_PresentDialogClass.instance != null);
        Assert.Equal((items + gift.itemCount, all - 1), (port.Data.GetTotalItemCount(), port.Data.giftList.Count));
        Assert.Equal($"{all - 1}", Box.Node.Find<Text>("Foot/CountBox/TextCount")!.Words);
    }

    /// <summary>The server has already handed the present over, but the game doesn't know yet who was in it.</summary>
    [Fact]
    public void A_present_whose_answer_was_lost_is_out_of_the_box_when_it_opens_again()
    {
        using Port port = Port.At(HomeTarget.Present);
        KZ_Gift person = port.Data.giftList.Single(static gift => gift.charID > 0);
        (int crew, int presents) = (port.Data.charData.Count, port.Data.giftList.Count);
        port.Server.Mischief.Drop("receive_gift");
        Take(port, person);
        port.GiveUp();
        KZ_MainButtonBarClass.ToHome();
        port.Until(static () => KZ_PresentClass.instance == null);
        port.Server.Mischief.Drop("get_gift_after_id");
        KZ_MainButtonBarClass.To(HomeTarget.Present);
        port.GiveUp();
        port.Until(static () => KZ_PresentClass.instance == null);
        KZ_MainButtonBarClass.To(HomeTarget.Present);
        port.Wait(1);

        Assert.Equal((crew + 1, presents - 1), (port.Data.charData.Count, port.Data.giftList.Count));
    }

    /// <summary>The first of the others brings the lost answer, too.</summary>
    [Fact]
    public void A_present_whose_answer_was_lost_doesnt_keep_the_others_in_the_box()
    {
        using Port port = Port.At(HomeTarget.Present);
        port.Server.Mischief.Drop("receive_gift");
        Take(port, port.Data.giftList.First(static gift => gift.itemID > 0));
        port.GiveUp();
        port.Wait(0.5);
        TakeAll(port);
        port.Until(static () => KZ_PresentDialogClass.instance != null);

        Assert.Empty(port.Data.giftList);
    }

    [Fact]
    public void A_full_ship_leaves_people_in_the_box_and_says_why()
    {
        using Port port = Port.At(HomeTarget.Present);
        KZ_Gift person = port.Data.giftList.Single(static gift => gift.charID > 0);
        port.Data.playerData.characterListLimit = port.Data.charData.Count;
        Take(port, person);
        Assert.NotNull(KZ_MessageDialog2Class.instance);
        KZ_MessageDialog2Class.DestroyUI();

        TakeAll(port);
        port.Until(() => KZ_PresentDialogClass.instance != null);
        Assert.Equal([person.giftUID], port.Data.giftList.Select(static gift => gift.giftUID));
        KZ_PresentDialogClass.DestroyUI();
        // The letters come first: the note would lie on top of them.
        port.Until(static () => KZ_MailDialogClass.instance != null);
        port.Wait(0.1);
        Assert.False(KZ_MessageClass.instance!.Node.Active);
        KZ_MailDialogClass.DestroyUI();
        port.Wait(0.1);
        Assert.Equal(ST.sys(970), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);
        Assert.DoesNotContain(port.Requests, static line => line.Contains("receive_gift") && line.Contains("refused"));
    }

    [Fact]
    public void An_expired_present_is_removed_and_earlier_ones_are_shown()
    {
        using Port port = Port.At(HomeTarget.Present);
        int all = port.Data.giftList.Count;
        bool isFirst = true;
        TakeAll(port);
        port.Until(() =>
        {
            if (isFirst && port.Data.giftList.Count == all - 1)
            {
                isFirst = false;
                port.Server.Mischief.Refuse("receive_gift", "It is over.");
            }
            return KZ_PresentDialogClass.instance != null;
        });
        port.Wait(1);
        Assert.Equal(all - 1, port.Data.giftList.Count);
        Assert.Equal($"{all - 1}", Box.Node.Find<Text>("Foot/CountBox/TextCount")!.Words);
    }

    private static void TakeAll(Port port)
    {
        port.Tap(Box.Node.Find<TouchArea>("Foot/GetAllButton")!);
        port.Wait(0.6);
        port.Tap(Box.Node.Find<TouchArea>("FilterMenu/GetAllButton")!);
    }

    private static void Take(Port port, KZ_Gift gift)
    {
        int row = port.Data.giftList.Count - 1 - port.Data.giftList.FindIndex(other => other.giftUID == gift.giftUID);
        port.Tap(Box.Node.Find<ListView>("ScrollableArea")!.Cells.Single(cell => cell.Index == row).Part<TouchArea>("Take"));
    }
}
