namespace Lanterns.App;

/// <summary>Sends all parties to the server. It has an object of its own, so it goes on when the party screen closes.</summary>
public sealed class KZ_PartyChangeClass : Component
{
    public static void SendSetParty() =>
        new Node("ClientSendPartyChange", Game.Current.World.SceneRoot).Add<KZ_PartyChangeClass>();

    protected override void OnStart() => StartTask(SendClientSetParty());

    private IEnumerator SendClientSetParty()
    {
        var upload = new Ask<KZ_ClientSetParty>(static request => request.Execute()) { IsStep = true, StartsQuietly = true };
        yield return upload.Run();
        Node.Destroy();
    }
}
