using System.Text;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>
/// Damages replies of the server and lets requests read them. A request may only succeed if its reply was still valid; otherwise
/// the player must be offered another try.
/// </summary>
internal static class Replies
{
    private static readonly Dictionary<string, Func<KZ_Client>> Requests = new()
    {
        ["enter_game"] = static () => new KZ_ClientEnterGame(),
        ["get_all_char"] = static () => new KZ_ClientGetAllChar(),
        ["get_all_friend"] = static () => new KZ_ClientGetAllFriend(),
        ["get_event_info"] = static () => new KZ_ClientGetAllEventInfo(),
        ["new_player"] = static () => new KZ_ClientNewPlayer(),
    };

    public static int Run(int count)
    {
        string root = Directory.CreateTempSubdirectory("lanterns-replies").FullName;
        var place = new Place(root);
        place.WriteSettings();
        KZ_GlobalData data = place.Start();
        int unreadable = 0, failures = 0;
        foreach ((string verb, Func<KZ_Client> make) in Requests)
        {
            byte[] good = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "replies", verb + ".json"));
            for (int i = 0; i < count / Requests.Count; i++)
            {
                // The first reply is undamaged.
                string reply = Encoding.UTF8.GetString(i == 0 ? good : Mutations.Damage(good, new Random(i)));
                KZ_Client request = make();
                request.Read(KZ_Client.KZ_REPLY_1_TAG + KZ_Protect.Encrypt(reply, data.e1, data.e2));
                bool isUnreadable = request.ParseError();
                unreadable += isUnreadable ? 1 : 0;
                if (request.result && (isUnreadable || !Json.Parse(reply).IsObject) || (i == 0 && !request.result))
                {
                    failures++;
                    Console.WriteLine($"{verb} {i}: done is {request.result}: {reply}\n{string.Join('\n', data.Game.Log.Lines.TakeLast(2))}");
                }
            }
        }
        data.Game.Dispose();
        Directory.Delete(root, recursive: true);
        Console.WriteLine($"{count} damaged replies, {unreadable} unreadable, {failures} failures");
        return failures == 0 ? 0 : 1;
    }
}
