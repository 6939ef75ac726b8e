namespace Lanterns.Content.Sound;

/// <summary>The features of somebody's voice.</summary>
/// <param name="Hz">the pitch of calm speech</param>
/// <param name="Throat">factor for the formants: above 1 for a small head, below 1 for a big one</param>
/// <param name="Pace">above 1 speaks faster</param>
/// <param name="Breath">how much air is heard besides the tone</param>
/// <param name="Growl">roughness of the tone</param>
/// <param name="Wobble">how far the pitch wobbles, in semitones, and how often per second</param>
/// <param name="Reverb">how much echo it gets</param>
/// <param name="IsMechanical">speaks in whole tones and hums</param>
internal sealed record Speaker(
    double Hz, double Throat, double Pace = 1, double Breath = .05, double Growl = 0,
    (double Depth, double Rate) Wobble = default, double Reverb = .08, bool IsMechanical = false);
