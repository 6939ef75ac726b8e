/*
 * Describes one planned misbehaviour, which Mischief queues and the request handlers act on.
 */
namespace Lanterns.Server;

internal enum TrickKind
{
    Drop,
    Refuse,
    Garble,
    Delay,
}

internal sealed record Trick(
    TrickKind Kind, double Seconds = 0, string Text = "", IReadOnlyList<(string Name, object Value)>? Extra = null);
