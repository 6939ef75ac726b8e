namespace Lanterns.Desktop.Services;

internal sealed class SystemClipboard : IClipboard
{
    public void Copy(string text) => Native.SetClipboard(text);
}
