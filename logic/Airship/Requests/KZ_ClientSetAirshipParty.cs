namespace Lanterns.Logic;

/// <summary>Says who works at one of the ship's devices. Nobody is an answer, too.</summary>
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
