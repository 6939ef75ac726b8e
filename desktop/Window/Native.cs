using System.Runtime.InteropServices;

namespace Lanterns.Desktop;

/// <summary>What MonoGame doesn't tell about its window is asked of the library below it.</summary>
internal static unsafe class Native
{
    private const uint Minimised = 0x40;

    private static readonly string[] Names = ["libSDL2-2.0.so.0", "SDL2.dll", "libSDL2-2.0.0.dylib", "libSDL2.dylib"];

    private static readonly delegate* unmanaged[Cdecl]<nint, uint> GetWindowFlags =
        (delegate* unmanaged[Cdecl]<nint, uint>)Find("SDL_GetWindowFlags");

    public static bool IsMinimised(nint window) => GetWindowFlags != null && (GetWindowFlags(window) & Minimised) != 0;

    private static nint Find(string function)
    {
        foreach (string name in Names)
        {
            if (NativeLibrary.TryLoad(name, typeof(Xna.Game).Assembly, null, out nint library) &&
                NativeLibrary.TryGetExport(library, function, out nint address))
            {
                return address;
            }
        }
        return 0;
    }
}
