namespace Lanterns.Logic;

/// <summary>A receipt of the store, and whether the game's server has answered it.</summary>
public sealed class KZ_PurchaseLog
{
    private static readonly JsonFields<KZ_PurchaseLog> Fields = new()
    {
        { "id", static (log, value) => log.id = value.Word },
        { "timstamp", static (log, value) => log.timstamp = value.Long },
        { "isIAP", static (log, value) => log.isIAP = value.Flag },
        { "receipt", static (log, value) => log.receipt = value.IsObject ? value.ToString() : log.receipt },
        { "receiptStr", static (log, value) => log.receipt = value.Word },
        { "received", static (log, value) => log.received = value.Int },
        { "error", static (log, value) => log.error = value.Int },
    };

    public string id = "";

    /// <summary>Seconds since 1970.</summary>
    public long timstamp;
    public string receipt = "";

    /// <summary>1: the server has answered, whether it took the receipt or not.</summary>
    public int received;

    /// <summary>1: the server refused it.</summary>
    public int error;

    /// <summary>It came from the platform's purchase service.</summary>
    public bool isIAP;

    public void Reset()
    {
        id = receipt = "";
        timstamp = received = error = 0;
        isIAP = false;
    }

    public KZ_PurchaseLog ParseJSONObject(Json json) => Fields.Read(json, this);

    /// <summary>The receipt stays a text, since receipts are compared letter by letter.</summary>
    public void Write(JsonWriter writer) => writer
        .Add("id", id)
        .Add("timstamp", timstamp)
        .Add("isIAP", isIAP)
        .Add("receiptStr", receipt)
        .Add("received", received)
        .Add("error", error);
}
