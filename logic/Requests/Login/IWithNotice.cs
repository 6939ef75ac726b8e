using System.Text.RegularExpressions;

namespace Lanterns.Logic;

/// <summary>A reply that may hold a notice for everybody, such as one about maintenance.</summary>
public interface IWithNotice
{
    /// <summary>The notice is shown instead of the server's short message.</summary>
    bool showNotice { get; set; }

    KZ_Notice? notice { get; set; }

    internal static IEnumerable<(string Name, Action<T, Json> Set)> Fields<T>()
        where T : IWithNotice =>
    [
        ("showNotice", static (client, value) => client.showNotice = value.Flag),
        ("notice", static (client, value) =>
        {
            if (value.IsObject)
            {
                client.notice = KZ_Notice.Parse(value);
                client.notice.valueStr = Unescape(client.notice.valueStr);
            }
        }),
    ];

    /// <summary>Leaves a text unchanged if its escape signs make no sense.</summary>
    private static string Unescape(string text)
    {
        try
        {
            return Regex.Unescape(text);
        }
        catch (ArgumentException)
        {
            return text;
        }
    }
}
