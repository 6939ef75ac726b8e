namespace Lanterns.Logic;

/// <summary>The episodes of all characters.</summary>
public sealed class JX_CharDramaTable : MasterTable<JX_CharDramaTable>
{
    private readonly JX_CharDramaDefine dummy = new();

    public override string NAME => "KZ_CharDrama";

    public Dictionary<int, JX_CharDramaDefine> Table { get; } = [];

    /// <summary>Returns an empty record for characters without episodes.</summary>
    public JX_CharDramaDefine Find(int charID) => Table.GetValueOrDefault(charID, dummy);

    /// <summary>Whether any character's first episode has this id or group.</summary>
    public bool isInGroup(int charID) => Table.Values.Any(character =>
        character.drama is [var first, ..] && (first.id == charID || first.group == charID));

    protected override void Clear() => Table.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string id, Json episodes) in document.Members)
        {
            var character = new JX_CharDramaDefine();
            foreach (Json episode in episodes.Objects)
            {
                var condition = new JX_CharDramaCondition();
                condition.ParseCondition(episode);
                character.drama.Add(condition);
            }
            AddOnce(Table, Number(id), character);
        }
    }
}
