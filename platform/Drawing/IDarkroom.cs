namespace Lanterns.Platform;

/// <summary>Draws into a picture instead of the window.</summary>
public interface IDarkroom
{
    /// <returns>a PNG file</returns>
    byte[] Develop(DrawList list, int width, int height);
}
