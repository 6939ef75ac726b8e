namespace Lanterns.App;

/// <summary>A character in a list. Only visible entries have a cell.</summary>
public sealed class CharacterEntry(KZ_CharData character)
{
    public KZ_CharData Character { get; } = character;

    /// <summary>Looked up when it is first needed, since most of thousands of entries are never visible.</summary>
    public KZ_CharacterDefine Design => field ??= KZ_CharacterTable.Instance.GetCharDefine(Character.ID);

    public int UID => Character.UID;

    public PartyMark Party { get; set; }

    public bool CanSelect { get; set; } = true;

    /// <summary>The text of a tag at the cell's upper edge, such as where the character is.</summary>
    public string? Note { get; set; }

    /// <summary>The tag's sprite.</summary>
    public string Tag { get; set; } = "tag-indigo";

    /// <summary>The player has locked the character, who can't be chosen here. The cell is dark, but can still be held.</summary>
    public bool IsKept { get; set; }
}
