namespace Lanterns.App;

/// <summary>
/// For one of home's shortcuts or a button of the lower bar's panels: it is there only while this switch of the server's is on,
/// and the others close up. <c>&lt;ShownBy Switch="airshipEnabled" /&gt;</c>
/// </summary>
public class ShownBy : Component
{
    public string Switch { get; set; } = "";

    /// <summary>A room may have more to say than its switch.</summary>
    public virtual bool IsShown => KZ_GlobalData.Instance.IsOn(Switch);

    /// <summary>Buttons that nobody switches are always there.</summary>
    public static bool Allows(Node button) => button.Get<ShownBy>()?.IsShown ?? true;
}
