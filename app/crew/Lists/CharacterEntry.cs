namespace Lanterns.App;

/// <summary>What a list knows of one of its characters. Only those in sight have a cell.</summary>
public sealed class CharacterEntry(KZ_CharData character)
{
    public KZ_CharData Character { get; } = character;

    /// <summary>Looked up when it is first needed: of thousands only some are seen.</summary>
    public KZ_CharacterDefine Design => field ??= KZ_CharacterTable.Instance.GetCharDefine(Character.ID);

    public int UID => Character.UID;

    public PartyMark Party { get; set; }

    public bool CanSelect { get; set; } = true;

    /// <summary>What stands on a tag at the cell's upper edge: where they are.</summary>
    public string? Note { get; set; }

    /// <summary>The tag's part of the kit.</summary>
    public string Tag { get; set; } = "tag-indigo";

    /// <summary>Dark because the player has locked them: they only take holds.</summary>
    public bool IsKept { get; set; }
}
