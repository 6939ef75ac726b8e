namespace Lanterns.App;

/// <content>
/// The player posts a picture of the screen with some words on the phone's social network. Elsewhere they keep both, to send them
/// along.
/// </content>
public sealed partial class KZ_CharStatusClass
{
    private const int Question = 527, Posted = 528, WordsCopied = 3501, NotSaved = 3502, Saved = 3503;

    [Child("Header/ButtonBack")] private readonly Node backButton = null!;
    [Child("Status/Charms/ShareButton")] private readonly Node shareButton = null!;
    [Child("FBCaption")] private readonly Node FBCaption = null!;
    [Child("FBCaption/CaptionText")] private readonly TextField CaptionText = null!;

    private bool bFBOK, bFBCancel;

    public void ShareToFB() => KZ_MessageDialogClass.Show(ST.sys(Question), () =>
    {
        if (Game.SocialNetwork == null)
        {
            StartTask(screenShotFB(null));
        }
        else
        {
            SocialLogin.Then(network => StartTask(screenShotFB(network)));
        }
    });

    public void FBOKButton() => bFBOK = true;

    public void FBCancelButton() => bFBCancel = true;

    private IEnumerator screenShotFB(ISocialNetwork? network)
    {
        (shareButton.Active, backButton.Active) = (false, false);
        byte[]? png;
        using (Game.Input.Lock(this))
        {
            // The question has gone by then.
            yield return 1f;
            png = Game.Stage.Photograph();
        }
        (bFBOK, bFBCancel, CaptionText.Words) = (false, false, "");
        FBCaption.Active = true;
        FBCaption.Get<UIFadeInOut>()!.ScaleEffect(0.1f, 1.15f, 5);
        Opens();
        yield return new Func<bool>(() => bFBOK || bFBCancel);

        Game.Stage.ShrinkOut(FBCaption);
        FBCaption.Active = false;
        (shareButton.Active, backButton.Active) = (true, true);
        if (bFBOK && png == null)
        {
            KZ_MessageDialogClass.Show(ST.sys(NotSaved));
        }
        else if (bFBOK)
        {
            string name = $"{Data.playerData.UID}_{Game.Clock.Now.Ticks}.png";
            yield return network == null ? Save(name, png!) : Post(network, name, png!);
        }
    }

    private IEnumerator Post(ISocialNetwork network, string name, byte[] png)
    {
        SocialAnswer? answer = null;
        network.PostPhoto(name, png, CaptionText.Words, reply => answer = reply);
        using (KZ_ConnectingMsgClass.Show(this))
        {
            yield return new Func<bool>(() => answer != null);
        }
        if (answer!.IsError)
        {
            KZ_Log.Error(answer.Text);
            yield break;
        }
        KZ_Log.Log("Photoid: " + Json.Parse(answer.Text)["id"].Word);
        yield return ClienFbShareChar(ST.sys(Posted));
    }

    private IEnumerator Save(string name, byte[] png)
    {
        if (Game.Pictures.Share(name, png) is not { } place)
        {
            KZ_MessageDialogClass.Show(ST.sys(NotSaved));
            yield break;
        }
        string told = ST.sys(Saved).Replace("{0}", Path.GetDirectoryName(place));
        if (CaptionText.Words.Length > 0)
        {
            Game.Clipboard.Copy(CaptionText.Words);
            told += "\n" + ST.sys(WordsCopied);
        }
        yield return ClienFbShareChar(told);
    }

    /// <summary>Tells the server that the player has shared a picture.</summary>
    private IEnumerator ClienFbShareChar(string told)
    {
        KZ_MessageDialogClass.Show(told, closeOK: true);
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "sharesend");
        yield return new Ask<KZ_ClientFbShareChar>(request => request.Execute(charUID, charID))
        {
            StartsQuietly = true,
            Refused = static _ => { },
        }.Run();
    }
}
