namespace Lanterns.Logic;

/// <summary>For what was bought in the platform's store.</summary>
public sealed class KZ_ClientInAppPurchase() : PurchaseClient("in_app_purchase")
{
    /// <param name="receipt">a JSON object as text; the server gets the object</param>
    public void Execute(string receipt)
    {
        this.receipt = receipt;
        SendRequest(body => body.Add("receipt", Json.Parse(receipt)).Add("method", Settings.Current.Phone));
    }
}
