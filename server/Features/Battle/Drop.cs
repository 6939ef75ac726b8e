namespace Lanterns.Server;

/// <summary>An item or a character that an enemy leaves behind.</summary>
internal sealed record Drop(int Item, int ItemCount, int Char, int Level);
