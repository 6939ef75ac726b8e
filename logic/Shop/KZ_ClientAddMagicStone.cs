namespace Lanterns.Logic;

/// <summary>For a receipt in the log that didn't come through the platform's purchase service.</summary>
public sealed class KZ_ClientAddMagicStone() : PurchaseClient("add_magic_stone")
{
    /// <summary>Sends <see cref="PurchaseClient.receipt"/>.</summary>
    public void Execute() => SendRequest(body => (Settings.Current.Phone == Settings.Apple
        ? body.Add("receiptIOS", receipt)
        : body.Add("receipt", Json.Parse(receipt))).Add("method", Settings.Current.Phone));
}
