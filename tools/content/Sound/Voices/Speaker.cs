namespace Lanterns.Content.Sound;

/// <summary>What makes a voice somebody's own.</summary>
/// <param name="Hz">the pitch of calm speech</param>
/// <param name="Throat">size of the mouth's tones: above 1 a small head, below 1 a big one</param>
/// <param name="Pace">above 1 speaks faster</param>
/// <param name="Breath">air beside the tone</param>
/// <param name="Growl">roughness of the tone</param>
/// <param name="Wobble">how far the pitch swings, in semitones, and how often a second</param>
/// <param name="Room">how much echo follows it</param>
/// <param name="IsMechanical">speaks in whole tones and hums</param>
internal sealed record Speaker(
    double Hz, double Throat, double Pace = 1, double Breath = .05, double Growl = 0,
    (double Depth, double Rate) Wobble = default, double Room = .08, bool IsMechanical = false);
