namespace Lanterns.Desktop.Services;

/// <summary>The browser that the player's system uses.</summary>
internal sealed class SystemBrowser : IBrowser
{
    public void Open(string address)
    {
        if (OperatingSystem.IsWindows())
        {
            SystemProgram.Run("rundll32", ["url.dll,FileProtocolHandler", address]);
        }
        else
        {
            SystemProgram.Run(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [address]);
        }
    }
}
