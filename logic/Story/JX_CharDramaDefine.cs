namespace Lanterns.Logic;

/// <summary>A character's episodes.</summary>
public sealed class JX_CharDramaDefine
{
    public List<JX_CharDramaCondition> drama { get; } = [];
}
