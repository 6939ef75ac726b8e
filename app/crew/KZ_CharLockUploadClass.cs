namespace Lanterns.App;

/// <summary>
/// Tells the server in the background which characters were locked and unlocked. If that fails, the next arrival at home tries
/// again.
/// </summary>
public sealed class KZ_CharLockUploadClass : Component
{
    private const int MostRetries = 3;

    /// <summary>Starts it on an object of its own, so that it goes on when the player changes screens.</summary>
    public static void UpdateLoad() => new Node("CharLockUpload", Game.Current.World.SceneRoot).Add<KZ_CharLockUploadClass>();

    protected override void OnStart() => StartTask(coClientUpdateLoad());

    private IEnumerator coClientUpdateLoad()
    {
        var upload = new Ask<KZ_ClientUpdateCharLockList>(static request => request.Execute()) { IsQuiet = true, IsStep = true };
        for (int retryCount = 0; retryCount <= MostRetries && !upload.IsAnswered; retryCount++)
        {
            yield return upload.Run();
        }
        Node.Destroy();
    }
}
