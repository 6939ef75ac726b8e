namespace Lanterns.App;

/// <summary>
/// Shows a shortcut of home, or a button in the lower bar's panels, only while a switch of the server's is on. The others
/// close the gap. <c>&lt;ShownBy Switch="airshipEnabled" /&gt;</c>
/// </summary>
public class ShownBy : Component
{
    public string Switch { get; set; } = "";

    /// <summary>Features may override this with conditions of their own.</summary>
    public virtual bool IsShown => KZ_GlobalData.Instance.IsOn(Switch);

    /// <summary>Buttons without a switch are always shown.</summary>
    public static bool Allows(Node button) => button.Get<ShownBy>()?.IsShown ?? true;
}
