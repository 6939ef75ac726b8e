namespace Lanterns.Tests.App;

public class RouteTests
{
    [Fact]
    public void Places_that_were_done_since_the_last_look_are_stamped_once()
    {
        using Port port = Port.At(HomeTarget.Volume, "charted");
        KZ_TicTacToaClass board = Open(port);
        port.Until(() => board.Effect);
        double start = port.Game.Clock.Time;
        board.NextPageClick();
        port.Game.Input.Post(new(InputKind.KeyDown, Text: "Escape"));
        port.Step();
        port.Game.Input.Post(new(InputKind.KeyUp, Text: "Escape"));
        port.Until(() => !board.Effect);
        Assert.Equal(2.2, port.Game.Clock.Time - start, 0.25);
        Assert.Equal(board, KZ_TicTacToaClass.instance);
        port.Wait(0.2);
        Assert.Equal([3, 7, 8], Covered(board));
        Assert.Equal((8, 2), Prizes(board));

        board.NextPageClick();
        Assert.Equal(16, Places(board).Length);
        Assert.Equal((10, 0), Prizes(board));
        board.CloseButton();
        port.Step();

        // The third route has a new place too: home shows a dot, and the board opens there.
        Assert.True(KZ_TicTacToaClass.HasNews);
        board = Open(port);
        port.Until(() => board.Effect);
        Assert.True(board.Node.Find("BackButton")!.Active);
        port.Until(() => !board.Effect);
        Assert.False(KZ_TicTacToaClass.HasNews);
        board.CloseButton();
        port.Step();

        board = Open(port);
        port.Until(() => Places(board).Length > 0);
        Assert.Equal([3, 7, 8], Covered(board));
        port.Step();
        Assert.False(board.Effect);
        Assert.False(board.Node.Find("BackButton")!.Active);
    }

    private static KZ_TicTacToaClass Open(Port port)
    {
        KZ_TicTacToaClass board = KZ_TicTacToaClass.CreateUI()!;
        board.Show();
        port.Step();
        return board;
    }

    private static KZ_TicTacToaButtonClass[] Places(KZ_TicTacToaClass board) =>
        [.. board.Node.GetAll<KZ_TicTacToaButtonClass>().Where(static place => place.Node.Active)];

    /// <summary>How many lines have a prize, and how many of these are still to be collected.</summary>
    private static (int All, int Waiting) Prizes(KZ_TicTacToaClass board)
    {
        Node[] prizes = [.. board.Node.Find("Prizes")!.Children.Where(static prize => prize.Active)];
        return (prizes.Length, prizes.Count(static prize => prize.Find("Waits")!.Active));
    }

    private static int[] Covered(KZ_TicTacToaClass board) =>
        [.. Places(board).Select(static (place, i) => place.IsCovered ? i + 1 : 0).Where(static number => number > 0)];
}
