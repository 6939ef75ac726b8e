namespace Lanterns.Platform;

/// <content>
/// For games that run faster than real time: before each frame they wait for all answers of the server. Otherwise each
/// answer would seem to take minutes.
/// </content>
public sealed partial class Web
{
    /// <summary>A server that hasn't answered for this long counts as one that never will.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    private int answers;
    private bool isGivenUp;

    /// <summary>How many answers are on their way.</summary>
    private int Awaited
    {
        get
        {
            lock (open)
            {
                Forget();
                return open.Count(static transfer => !transfer.IsPart) + downloads.Sum(static download => download.Awaited);
            }
        }
    }

    /// <summary>
    /// Waits for real until nothing is on its way any more. When a server never answers, the game's clock goes on and gives it up.
    /// </summary>
    /// <param name="held">how many answers the server holds back until the game's clock has gone on</param>
    public void WaitForAnswers(Func<int> held)
    {
        EndLate(held);
        bool IsBusy() => Awaited != held();
        while (!isGivenUp && IsBusy())
        {
            // However long many files take together: each that comes is a sign of life.
            int before = answers;
            isGivenUp = !SpinWait.SpinUntil(() => !IsBusy() || answers != before, Patience);
        }
        isGivenUp = isGivenUp && IsBusy();
    }

    /// <summary>Ends what would come too late. The server knows it before the next frame, or it would seem to hold other answers.</summary>
    private void EndLate(Func<int> held)
    {
        int before = held(), late;
        lock (open)
        {
            Forget();
            late = open.RemoveAll(static transfer =>
            {
                if (transfer.IsTooLate)
                {
                    transfer.Dispose();
                }
                return transfer.IsTooLate;
            });
        }
        if (late > 0)
        {
            SpinWait.SpinUntil(() => held() <= Math.Max(0, before - late), Patience);
        }
    }
}
