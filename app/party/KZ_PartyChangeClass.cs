namespace Lanterns.App;

/// <summary>Tells the server how all parties are made up, and outlives the screen that has changed them.</summary>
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
