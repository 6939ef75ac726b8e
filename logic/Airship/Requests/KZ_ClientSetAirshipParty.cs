namespace Lanterns.Logic;

/// <summary>Assigns characters to one of the ship's devices. An empty list frees it.</summary>
public sealed class KZ_ClientSetAirshipParty() : KZ_Client("set_airship_party")
{
    private static readonly JsonFields<KZ_ClientSetAirshipParty> Fields = new(Shared<KZ_ClientSetAirshipParty>())
    {
        { "party", static (client, value) => Data.airshipData.party[client.Slot] = [.. value.Ints().Where(static uid => uid > 0)] },
    };

    public int Slot { get; private set; }

    public void Execute(int slot, IReadOnlyList<int> charUIDList)
    {
        Slot = slot;
        SendRequest(body =>
        {
            body.Add("slot", slot);
            for (int i = 0; i < charUIDList.Count; i++)
            {
                if (charUIDList[i] > 0)
                {
                    body.Add($"charUID{i}", charUIDList[i]);
                }
            }
        });
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
