namespace Lanterns.App;

/// <summary>Tells the server in the background whom the player has locked and unlocked. What fails waits for the next arrival at home.</summary>
public sealed class KZ_CharLockUploadClass : Component
{
    private const int MostRetries = 3;

    /// <summary>It lives on its own, wherever the player goes.</summary>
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
