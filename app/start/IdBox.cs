using System.Diagnostics;
using System.Reflection;

namespace Lanterns.App;

/// <summary>For developers, and only in debug builds: a field for the ID of the account to play with.</summary>
public sealed class IdBox : Component
{
    [Child("id")] private readonly TextField id = null!;

    private static bool IsDevelopment =>
        typeof(IdBox).Assembly.GetCustomAttribute<DebuggableAttribute>() is { IsJITOptimizerDisabled: true };

    protected override void OnCreated() => Node.Active = IsDevelopment;

    private void sicbox()
    {
        if (id.Words.Length > 0)
        {
            KZ_GlobalData.Instance.playerData.UID = int.TryParse(id.Words, out int uid) ? uid : 0;
            Node.GetAbove<KZ_TitleClass>()?.RefreshPlayerUID();
        }
    }
}
