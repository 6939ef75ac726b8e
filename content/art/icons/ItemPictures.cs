namespace Lanterns.Content.Icons;

/// <summary>
/// Pictures that the game requests by number. A record in the tables can name its icon in the member "look"; otherwise it gets
/// the next one from the list for its kind.
/// </summary>
internal static class ItemPictures
{
    /// <summary>The number that stands in for any picture that is missing.</summary>
    public const int AnyItem = 1, AnyTicket = 1002, AnyQuest = 0;

    private static readonly string[] Items = [.. ItemIcons.Set.Icons.Select(icon => icon.Name)];
    private static readonly string[] Weapons = [.. WeaponIcons.Set.Icons.Select(icon => icon.Name)];

    /// <summary>Tickets start at 1001. Other things in the same number range have their own pictures.</summary>
    private static readonly string[] Tickets =
        ["ticket-light", "ticket", "ticket-quest", "ticket-friend", "ticket-raid", "ticket-airship"];

    /// <summary>What a quest is about, from 0.</summary>
    public static readonly string[] Quests =
    [
        "quest", "fire", "water", "wood", "light", "dark", "money", "soul-bright", "feather-blue", "key", "ore-star",
        "bell-gold", "scroll-skill", "egg", "skull", "raid", "comet", "gacha", "airship", "exploration", "chest", "crown",
        "flowers", "cake",
    ];

    public static string Item(int number) => Items[Math.Max(0, number - 1) % Items.Length];

    public static string Ticket(int number) =>
        number is > 1000 and < 2000 ? Tickets[(number - 1001) % Tickets.Length] : Weapons[number % Weapons.Length];

    public static string Quest(int number) => Quests[Math.Max(0, number) % Quests.Length];
}
