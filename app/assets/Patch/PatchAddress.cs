namespace Lanterns.App;

/// <summary>The addresses of files on the resource server.</summary>
internal static class PatchAddress
{
    /// <param name="name">"BGM/Wind Element.kzb"</param>
    public static string Of(string name) =>
        $"{KZ_GlobalData.Instance.patchPath}/{string.Join('/', name.Split('/').Select(Uri.EscapeDataString))}?t={Fresh()}";

    /// <summary>Keeps caches from returning an older file.</summary>
    private static string Fresh() => Guid.NewGuid().ToString("N");
}
