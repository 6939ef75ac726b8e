using System.Text.RegularExpressions;

namespace Lanterns.Logic;

/// <summary>A reply that may bring a notice for everybody, such as one about repairs.</summary>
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

    /// <summary>A text that isn't escaped as it should be stays as it is.</summary>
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
