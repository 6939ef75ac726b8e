namespace Lanterns.App;

/// <summary>A body that effects can be attached to. They follow what is drawn, which may be away from its object.</summary>
public interface IWrapped
{
    /// <summary>From its object to where it is drawn.</summary>
    Vector3 Away { get; }

    /// <summary>1 for a person.</summary>
    float Size { get; }
}
