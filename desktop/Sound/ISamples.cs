namespace Lanterns.Desktop.Sound;

/// <summary>An unpacked sound, piece by piece.</summary>
internal interface ISamples : IDisposable
{
    int Rate { get; }

    int Channels { get; }

    /// <summary>Nothing more will come.</summary>
    bool IsOver { get; }

    /// <summary>The next piece, or null while it is still being unpacked.</summary>
    byte[]? Next();
}
