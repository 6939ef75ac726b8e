namespace Lanterns.App;

/// <summary>
/// Takes presents out of the box, one after another. If the server refuses or the player gives up, the rest stay in the box.
/// </summary>
/// <param name="gifts"><see cref="PresentChoice"/> selects those that there is room for</param>
public sealed class TakePresents(IReadOnlyList<KZ_Gift> gifts)
{
    /// <summary>Runs for each present received.</summary>
    public Action<KZ_Gift>? Taken { get; init; }

    /// <summary>The least number of seconds between two presents.</summary>
    public float Pause { get; init; }

    /// <summary>The presents received so far.</summary>
    public List<KZ_Gift> Received { get; } = [];

    /// <summary>The server has refused, and its reason was shown.</summary>
    public bool IsRefused { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public IEnumerator Run()
    {
        foreach (KZ_Gift gift in gifts)
        {
            var ask = new Ask<KZ_ClientReceiveGift>(request => request.Execute(gift.giftUID))
            {
                Unless = () => !Data.giftList.Contains(gift),
                Refused = static request => KZ_MessageClass.Show(request.promptMsg),
            };
            yield return ask.Run();
            // It may have come with an earlier answer, which the player had given up.
            if (ask.Reply == null && Data.giftList.Contains(gift))
            {
                IsRefused = ask.IsAnswered;
                yield break;
            }
            if (gift.charID > 0)
            {
                Data.AddCharGain(gift.charID);
            }
            Received.Add(gift);
            Taken?.Invoke(gift);
            using (Game.Current.Input.Lock(Game.Current.Tasks.Current!))
            {
                yield return Pause;
            }
        }
    }
}
