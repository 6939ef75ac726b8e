using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Makes an account with four characters: the chosen starter and three companions.</summary>
internal sealed class NewPlayer : Feature
{
    private const int WidestName = 20;

    /// <summary>A dewdrop who heals comes with every starter.</summary>
    private const int Healer = 22;

    /// <summary>
    /// The characters for each card that can be chosen, the leader first. Clients expect four, with the UIDs 1 to 4.
    /// </summary>
    private static readonly int[][] Crews = [[3, 5, 9, Healer], [7, 1, 9, Healer], [11, 1, 5, Healer]];

    public override void AddTo(Verbs verbs) => verbs.ActAsGuest("new_player", Open, isSealed: true);

    private static void Open(Call call)
    {
        int card = call.Request.Int("firstSelected");
        if (card is < 1 or > 3)
        {
            throw new UnreadableException("no such starter");
        }
        Account player = call.Transaction.Create();
        player.Created = player.Seen = call.Seconds;
        player.Name = CheckName(call.Request.Text("playerName", 100));
        player.FreeMagicStone = 10;
        player.Money = 5000;
        player.Stamina.Set(call.Tables.Rank(1).Stamina, call.Now);
        player.Energy.Set(Account.MaxEnergy, call.Now);
        foreach (int id in Crews[card - 1])
        {
            player.AddChar(id, call.Now);
        }
        player.HasGuide = true;
        player.QuestClear.Clear();
        player.Parties[0].CharUid = [1, 0, 2, 0, 3, 0, 4, 0, 0]; // Clients use the same places.

        call.Reply["UID"] = player.Uid;
        call.Reply["checksum"] = player.Checksum;
        call.Reply["creationTime"] = player.Created;
        call.Reply["player"] = Login.Profile(call, player);
        call.Reply["character"] = Roster.ToJson(player.Characters);
    }

    /// <summary>A random secret. Never 0, which clients send before they have an account.</summary>
    public static uint NewChecksum() => Math.Max(1, BitConverter.ToUInt32(RandomNumberGenerator.GetBytes(4)));

    public static string CheckName(string name)
    {
        string trimmed = name.Trim();
        return WidthOf(trimmed) <= WidestName && trimmed.EnumerateRunes().Any(IsSeen) && trimmed.EnumerateRunes().All(IsUsual)
            ? trimmed
            : throw new RefusedException(Texts.BadName);
    }

    /// <summary>The width as clients measure it: a Latin letter counts 1, a Chinese character 2.</summary>
    public static int WidthOf(string words) => words.Sum(static unit => unit < 255 ? 1 : 2);

    /// <summary>Whether a character is visible. Some count as letters, but show nothing.</summary>
    private static bool IsSeen(Rune rune) => !"\u115F\u1160\u2800\u3164\uFFA0".Contains(rune.ToString())
        && Rune.GetUnicodeCategory(rune) is not (UnicodeCategory.SpaceSeparator or UnicodeCategory.NonSpacingMark
            or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark) && IsUsual(rune);

    /// <summary>
    /// Excludes control characters, and those that hide others or change the direction of the text. The exception is
    /// the one that joins emoji.
    /// </summary>
    private static bool IsUsual(Rune rune) => rune.Value == '\u200D' || (rune != Rune.ReplacementChar
        && Rune.GetUnicodeCategory(rune) is not (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.PrivateUse
            or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator or UnicodeCategory.OtherNotAssigned));
}
