namespace Lanterns.App;

/// <summary>
/// What another feature adds to the page about a character, by a layout for the place "Character" (on the first page's paper) or
/// "Charms" (what can be done, to the right).
/// </summary>
public interface ICharacterPart
{
    /// <param name="uid">0 for somebody whom the player doesn't own</param>
    void Fill(KZ_CharData character, int uid);
}
