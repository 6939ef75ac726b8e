namespace Lanterns.Logic;

/// <summary>The acts between two taps.</summary>
public sealed class JX_DramaSection
{
    /// <summary>In the order of the script.</summary>
    public List<JX_DramaActBase> table { get; } = [];
}
