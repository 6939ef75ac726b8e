/*
 * Translates the knob's distance from the panel's left edge into a scale, 1200 pixels being 1: 300
 * gives 0.25.
 */
using System.Numerics;
using Lanterns.Content.Posters;

namespace Lanterns.Posters;

/// <summary>The slider that sets the size of the game's name.</summary>
internal sealed class mouseoverchangesize : Handle
{
    public const float Least = 75, Most = 420;

    private readonly Placed newtexture;

    public mouseoverchangesize(float y, Placed newtexture) =>
        (this.newtexture, Position) = (newtexture, new(newtexture.Scale * 1200, y));

    protected override void Move(Vector2 to)
    {
        Position = Position with { X = Math.Clamp(to.X, Least, Most) };
        // Below 120 the knob still moves, but the scale stays at 0.1.
        newtexture.Scale = Math.Clamp(Position.X / 1200, 0.1f, 0.35f);
    }
}
