namespace Lanterns.App;

/// <summary>
/// Everything about one character, over whatever is open: this is the way there for all who show characters. The screen itself
/// isn't built yet, and until it is, nothing opens.
/// </summary>
public static class KZ_CharStatusClass
{
    /// <summary>Somebody of the crew.</summary>
    /// <param name="callback">hears when the player has locked or unlocked them there</param>
    public static void Show(int UID, KZ_LockCharCallback? callback)
    {
        if (KZ_GlobalData.Instance.FindCharByUID(UID) is { } character)
        {
            Game.Own<CharacterDetails>().Show?.Invoke(character, callback);
        }
    }

    /// <summary>Somebody who is no one's yet, such as one from the album.</summary>
    public static void Show(KZ_CharData CharData) => Game.Own<CharacterDetails>().Show?.Invoke(CharData, null);
}
