namespace Lanterns.App;

/// <summary>What opens when a character's cell is held, wherever it is. As long as nobody tells more of them, nothing does.</summary>
public sealed class CharacterDetails
{
    /// <summary>Gets somebody of the crew, or a copy at level 1 of one who isn't; and whom to tell when they are locked.</summary>
    public Action<KZ_CharData, KZ_LockCharCallback?>? Show { get; set; }
}
