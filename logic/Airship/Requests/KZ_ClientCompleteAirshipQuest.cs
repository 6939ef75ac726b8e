namespace Lanterns.Logic;

/// <summary>Reports the end of a voyage. The reply contains its rewards.</summary>
public sealed class KZ_ClientCompleteAirshipQuest() : AirshipSpoilsClient("complete_airship_quest")
{
    private static readonly JsonFields<KZ_ClientCompleteAirshipQuest> Fields = new(Spoils<KZ_ClientCompleteAirshipQuest>())
    {
        {
            "reward", static (client, value) => IfArray(value, gifts =>
            {
                client.reward.Clear();
                client.reward.AddRange(gifts.Items.Select(static gift => new KZ_Gift().ParseJSONObject(gift)));
            })
        },
        { "firstReward", static (client, value) => IfObject(value, gift => client.firstReward = new KZ_Gift().ParseJSONObject(gift)) },
        { "deviceExp", static (client, value) => client.Learn(value) },
        { "device", static (client, value) => client.Learn(value) },
    };

    public int airshipQuestID { get; private set; }

    public int isWin { get; private set; }

    /// <summary>The ship's experience before and after the voyage.</summary>
    public int oldExp { get; private set; }

    public int newExp { get; private set; }

    public List<KZ_Gift> reward { get; } = [];

    /// <summary>The extra reward for completing a voyage for the first time; null afterwards.</summary>
    public KZ_Gift? firstReward { get; private set; }

    /// <param name="selectPoint">the stations that were chosen at forks, in order</param>
    public void Execute(int questID, int win, IEnumerable<int>? selectPoint)
    {
        (airshipQuestID, isWin) = (questID, win);
        SendRequest(body => body.Add("questID", questID).Add("win", win).Array("selectPoint", selectPoint ?? []));
    }

    protected override void ReadFields(Json reply)
    {
        oldExp = newExp = Data.airshipData.shipDeviceExp.GetValueOrDefault(AirshipStrength.Ship);
        Fields.Read(reply, this);
        if (result)
        {
            Data.airshipData.ComeHome(airshipQuestID, isWin != 0);
            // If this answer was late, the ship may be on another voyage.
            IfObject(reply["quest"], Data.airshipData.ParseQuestJsonReply);
        }
    }

    private void Learn(Json exp)
    {
        if (exp.IsNumber)
        {
            Data.airshipData.shipDeviceExp[AirshipStrength.Ship] = newExp = exp.Int;
        }
    }
}
