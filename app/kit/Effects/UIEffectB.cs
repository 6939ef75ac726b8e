namespace Lanterns.App;

/// <summary>A breathing object that starts by growing.</summary>
public sealed class UIEffectB() : Breathing(0, 0, 3);
