namespace Lanterns.Platform;

/// <content>
/// For games that run faster than real time: before each frame they wait for all answers of the server. Otherwise each
/// answer would seem to take minutes.
/// </content>
public sealed partial class Web
{
    /// <summary>
    /// After this many milliseconds of rest without an answer, the server is expected never to send one. On a busy machine
    /// they take longer, like answers, so its speed decides nothing.
    /// </summary>
    private const int Patience = 60_000;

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
    /// Waits in real time until all answers have come. If a server never answers, this gives up, and the game's clock
    /// goes on until the transfer times out.
    /// </summary>
    /// <param name="held">how many answers the server delays until the game's clock has moved on</param>
    public void WaitForAnswers(Func<int> held)
    {
        EndLate(held);
        bool IsBusy() => Awaited != held();
        while (!isGivenUp && IsBusy())
        {
            // Many files can take long together, so each one that arrives starts the waiting time again.
            int before = answers;
            isGivenUp = !IsPatientUntil(() => !IsBusy() || answers != before);
        }
        isGivenUp = isGivenUp && IsBusy();
    }

    private bool IsPatientUntil(Func<bool> holds)
    {
        for (int rests = 0; !holds() && rests < Patience; rests++)
        {
            Rest();
        }
        return holds();
    }

    /// <summary>For a millisecond, or until the next answer: a thread that only sleeps would notice each of them late.</summary>
    private void Rest()
    {
        Task[] work;
        lock (open)
        {
            Forget(); // Finished ones would end each rest at once.
            work = [.. open.Select(static transfer => transfer.Work)];
        }
        if (work.Length == 0)
        {
            Thread.Sleep(1);
        }
        else
        {
            Task.WaitAny(work, millisecondsTimeout: 1);
        }
    }

    /// <summary>
    /// Cancels transfers that have timed out, and waits until the server has noticed. Otherwise it would still count
    /// their answers as delayed.
    /// </summary>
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
            IsPatientUntil(() => held() <= Math.Max(0, before - late));
        }
    }
}
