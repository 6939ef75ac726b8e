using System.Numerics;
using Lanterns.Desktop;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>The game's own window. It taps around until something answers, and closes.</summary>
internal sealed class TappedWindow(Start start) : GameWindow(start, (540, 960))
{
    protected override void Update(Microsoft.Xna.Framework.GameTime time)
    {
        base.Update(time);
        if (Game.Finger.Area != null)
        {
            Exit();
            return;
        }
        if (Game.Stage.TouchAreas.Select(static shown => Picker.MiddleOf(shown.Area)).FirstOrDefault(static place => place != null) is { } place)
        {
            Game.Input.Post(new(InputKind.Up, place));
            Game.Input.Post(new(InputKind.Down, place));
        }
    }
}
