namespace Lanterns.App;

/// <summary>
/// Takes presents out of the box, one after the other: each under a number of its own, so that it comes once however often the
/// server is asked for it. When the server says no or the player gives up, the others stay.
/// </summary>
/// <param name="gifts">for all of a kind that there is room for, see <see cref="PresentChoice"/></param>
public sealed class TakePresents(IReadOnlyList<KZ_Gift> gifts)
{
    /// <summary>Hears of each one that has come.</summary>
    public Action<KZ_Gift>? Taken { get; init; }

    /// <summary>Seconds from one to the next, however quick the server is.</summary>
    public float Pause { get; init; }

    /// <summary>Those that have come.</summary>
    public List<KZ_Gift> Received { get; } = [];

    /// <summary>The server has said no, and why.</summary>
    public bool IsRefused { get; private set; }

    /// <summary>It was taken, but nobody knows whether it came.</summary>
    public static bool IsUnanswered(KZ_Gift gift) => Game.Own<Unanswered>().Numbers.ContainsKey(NameOf(gift));

    public IEnumerator Run()
    {
        foreach (KZ_Gift gift in gifts)
        {
            var ask = new Ask<KZ_ClientReceiveGift>(request => request.Execute(gift.giftUID))
            {
                Once = NameOf(gift),
                Refused = static request => KZ_MessageClass.Show(request.promptMsg),
            };
            yield return ask.Run();
            if (ask.Reply == null)
            {
                IsRefused = ask.IsAnswered;
                yield break;
            }
            if (gift.charID > 0)
            {
                KZ_GlobalData.Instance.AddCharGain(gift.charID);
            }
            Received.Add(gift);
            Taken?.Invoke(gift);
            using (Game.Current.Input.Lock(Game.Current.Tasks.Current!))
            {
                yield return Pause;
            }
        }
    }

    private static string NameOf(KZ_Gift gift) => $"present {gift.giftUID}";
}
