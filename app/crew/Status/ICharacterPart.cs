namespace Lanterns.App;

/// <summary>
/// A part that another feature adds to the page about a character. Its layout is for the place "Character", on the first page's
/// paper, or "Charms", among the buttons on the right.
/// </summary>
public interface ICharacterPart
{
    /// <param name="uid">0 for a character whom the player doesn't own</param>
    void Fill(KZ_CharData character, int uid);
}
