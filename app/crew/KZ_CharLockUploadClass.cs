namespace Lanterns.App;

/// <summary>Tells the server in the background whom the player has locked and unlocked. What fails waits for the next arrival at home.</summary>
public sealed class KZ_CharLockUploadClass : Component
{
    private const int MostRetries = 3;

    private int retryCount;

    /// <summary>It lives on its own, wherever the player goes.</summary>
    public static void UpdateLoad() => new Node("CharLockUpload", Game.Current.World.SceneRoot).Add<KZ_CharLockUploadClass>();

    public void ClientUpdateLoad() => StartTask(coClientUpdateLoad());

    protected override void OnStart() => ClientUpdateLoad();

    private IEnumerator coClientUpdateLoad()
    {
        var upload = new Ask<KZ_ClientUpdateCharLockList>(static request => request.Execute()) { IsQuiet = true, IsStep = true };
        while (!upload.IsAnswered && retryCount <= MostRetries)
        {
            yield return upload.Run();
            retryCount++;
        }
        Node.Destroy();
    }
}
