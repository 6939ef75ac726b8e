namespace Lanterns.Logic;

/// <summary>A request that ends a quest. Its reply tells how much stamina is left, and what became of a raid boss.</summary>
public abstract class QuestEndClient(string verb) : KZ_Client(verb)
{
    public string errorMsg = "";

    private float? stamina;
    private float? energy;

    protected override bool NeedsDecoding => true;

    protected static IEnumerable<(string Name, Action<T, Json> Set)> SharedByEnds<T>()
        where T : QuestEndClient =>
    [
        .. Shared<T>(),
        ("errorMsg", static (client, value) => client.errorMsg = value.Word),
        ("serverTS", static (_, value) => Data.UpdateServerTime((uint)value.Long, false)),
        ("stamina", static (client, value) => client.stamina = value.Float),
        ("energy", static (client, value) => client.energy = value.Float),
        ("raidQuestComplete", static (_, value) => Data.raidQuestComplete = value.Int),
        ("ownerBP", static (_, value) => Data.raidOwnerBP = value.Int),
        ("joinBP", static (_, value) => Data.raidJoinBP = value.Int),
        ("raidQuest", static (_, value) =>
        {
            if (value.IsObject)
            {
                Data.raidQuestInfo.Reset();
                Data.raidQuestInfo.ParseJSONObject(value);
            }
        }),
    ];

    protected override void ParseReply(Json reply)
    {
        (stamina, energy) = (null, null);
        ReadFields(reply);
        // After the new limits, wherever they stand in the reply.
        Data.playerData.stamina = stamina ?? Data.playerData.stamina;
        Data.playerData.energy = energy ?? Data.playerData.energy;
    }

    protected abstract void ReadFields(Json reply);
}
