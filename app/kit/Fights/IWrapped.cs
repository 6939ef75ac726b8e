namespace Lanterns.App;

/// <summary>A body that effects hang on: they go along wherever it is seen.</summary>
public interface IWrapped
{
    /// <summary>How far it is seen from where its object stands.</summary>
    Vector3 Away { get; }

    /// <summary>Against a person's.</summary>
    float Size { get; }
}
