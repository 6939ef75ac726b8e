using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lanterns.Desktop;

/// <summary>What MonoGame doesn't tell about its window is asked of the library below it.</summary>
internal static unsafe class Native
{
    private const uint Minimised = 0x40;

    private static readonly string[] WindowLibrary = ["libSDL2-2.0.so.0", "SDL2.dll", "libSDL2-2.0.0.dylib", "libSDL2.dylib"];

    private static readonly delegate* unmanaged[Cdecl]<nint, uint> GetWindowFlags =
        (delegate* unmanaged[Cdecl]<nint, uint>)Find("SDL_GetWindowFlags", WindowLibrary);

    public static bool IsMinimised(nint window) => GetWindowFlags != null && (GetWindowFlags(window) & Minimised) != 0;

    /// <summary>
    /// Linux's sound library writes a page of complaints where there is no sound device. The game says so itself, in a line.
    /// </summary>
    public static void HushSoundLibrary()
    {
        var setHandler = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)
            Find("snd_lib_error_set_handler", ["libasound.so.2"]);
        if (setHandler != null)
        {
            setHandler(&SayNothing);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void SayNothing()
    {
    }

    private static nint Find(string function, string[] libraries)
    {
        foreach (string name in libraries)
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
