/*
 * Turns a posted form into a Request, passes it to the realm and sends the answer as text behind a
 * mark that differs for encrypted and plain replies. Answer takes the verb's next trick first,
 * Reply then reads, handles and logs the request, and only afterwards is the trick played on the
 * finished body. So a dropped, garbled or delayed reply belongs to a request that was already
 * handled, while a refused one never reaches the realm.
 */
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Receives the clients' requests: decrypts each one, lets the realm answer it, and encodes the reply.
/// </summary>
internal sealed class Api(Realm realm, Cipher cipher, RequestLog log, Tricks tricks)
{
    private const string PlainMark = "KZ_SERVER_RESPOND:";
    private const string SealedMark = "_REPLY1_:";

    public async Task Answer(HttpContext context, string verb)
    {
        Trick? trick = tricks.Next(verb);
        string reply = await Reply(context, verb, trick);
        string body = realm.IsSealed(verb) ? SealedMark + cipher.Encrypt(reply) : PlainMark + reply;
        if (await tricks.Play(context, trick))
        {
            return;
        }
        if (trick?.Kind == TrickKind.Garble)
        {
            // The mark counts too: a body of 101 characters is cut to 50.
            body = body[..(body.Length / 2)];
        }
        context.Response.ContentType = "text/plain; charset=utf-8";
        await context.Response.WriteAsync(body, context.RequestAborted);
    }

    private async Task<string> Reply(HttpContext context, string verb, Trick? trick)
    {
        try
        {
            Request request = await Read(context, verb);
            (string reply, string result) = trick?.Kind == TrickKind.Refuse
                ? (Refusal(trick), "refused on purpose")
                : realm.Answer(request);
            log.Write(request, trick?.Kind is TrickKind.Drop or TrickKind.Garble ? $"{result}, then lost" : result);
            return reply;
        }
        catch (UnreadableException e)
        {
            log.Write(verb, $"unreadable: {e.Message}");
            return new JsonObject { ["result"] = 0, ["serverParseError"] = 1 }.ToJsonString();
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            // The text has to start with "failed", as this makes the log call its complain
            // callback as well. No reply is built; the exception goes on to the host.
            log.Write(verb, $"failed: {e}");
            throw;
        }
    }

    private async Task<Request> Read(HttpContext context, string verb)
    {
        if (!context.Request.HasFormContentType)
        {
            throw new UnreadableException("no form");
        }
        try
        {
            IFormCollection form = await context.Request.ReadFormAsync(context.RequestAborted);
            // When Decrypt gives null, nothing is parsed and the realm isn't asked.
            return cipher.Decrypt(form["data1"].ToString()) is { } text
                ? Request.Parse(verb, text)
                : throw new UnreadableException("not encrypted with our key");
        }
        catch (Exception error) when (error is IOException or OperationCanceledException)
        {
            // Cancellation is converted too, so a client that leaves during the upload is still
            // logged, which Reply's last handler wouldn't do.
            throw new UnreadableException("the line broke off");
        }
        catch (Exception error) when (error is InvalidDataException or NotSupportedException)
        {
            throw new UnreadableException("a malformed form");
        }
    }

    private static string Refusal(Trick trick)
    {
        JsonObject reply = Realm.Refusal(trick.Text);
        foreach ((string name, object value) in trick.Extra ?? [])
        {
            // Extras are set last, so one named "result" replaces the 0 from the realm's refusal.
            reply[name] = JsonValue.Create(value);
        }
        return reply.ToJsonString(Json.Compact);
    }
}
