namespace Lanterns.Logic;

public sealed class KZ_Mail
{
    private static readonly JsonFields<KZ_Mail> Fields = new()
    {
        { "mailUID", static (mail, value) => mail.mailUID = value.Int },
        { "fromUID", static (mail, value) => mail.fromPlayerUID = value.Int },
        { "fromName", static (mail, value) => mail.fromPlayerName = value.Typed },
        { "time", static (mail, value) => mail.time = (uint)value.Long },
        { "subject", static (mail, value) => mail.subject = value.Typed },
        { "content", static (mail, value) => mail.content = value.Typed },
    };

    public int mailUID;
    public int fromPlayerUID;
    public string fromPlayerName = "";

    /// <summary>Seconds since 1970.</summary>
    public uint time;
    public string subject = "";
    public string content = "";
    public bool newFlag;

    public KZ_Mail ParseJSONObject(Json json) => Fields.Read(json, this);
}
