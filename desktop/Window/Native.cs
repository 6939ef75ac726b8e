using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lanterns.Desktop;

/// <summary>
/// Calls SDL, the library below MonoGame, for what MonoGame doesn't offer. Some functions call other native libraries.
/// </summary>
internal static unsafe class Native
{
    private const uint Minimised = 0x40;

    private static readonly nint Window = Load("libSDL2-2.0.so.0", "SDL2.dll", "libSDL2-2.0.0.dylib", "libSDL2.dylib");

    public static bool IsMinimised(nint window) =>
        (((delegate* unmanaged[Cdecl]<nint, uint>)Function("SDL_GetWindowFlags"))(window) & Minimised) != 0;

    /// <summary>
    /// Where the mouse is in the window, according to its events. MonoGame asks for the place on the whole screen, which stands still
    /// on some systems while a button is held.
    /// </summary>
    public static (int X, int Y) GetPointer()
    {
        int x, y;
        ((delegate* unmanaged[Cdecl]<int*, int*, uint>)Function("SDL_GetMouseState"))(&x, &y);
        return (x, y);
    }

    /// <param name="pixels">a square with premultiplied colours</param>
    public static void SetIcon(nint window, ReadOnlySpan<uint> pixels, int width)
    {
        fixed (uint* data = pixels)
        {
            nint picture = ((delegate* unmanaged[Cdecl]<uint*, int, int, int, int, uint, uint, uint, uint, nint>)
                Function("SDL_CreateRGBSurfaceFrom"))(data, width, pixels.Length / width, 32, width * 4, 0xFF, 0xFF00, 0xFF0000, 0xFF000000);
            ((delegate* unmanaged[Cdecl]<nint, nint, void>)Function("SDL_SetWindowIcon"))(window, picture);
            ((delegate* unmanaged[Cdecl]<nint, void>)Function("SDL_FreeSurface"))(picture);
        }
    }

    /// <summary>Whether the system may switch the screen off when nobody has touched anything for a while.</summary>
    public static void LetScreenSleep(bool sleeps) =>
        ((delegate* unmanaged[Cdecl]<void>)Function(sleeps ? "SDL_EnableScreenSaver" : "SDL_DisableScreenSaver"))();

    public static void SetClipboard(string text)
    {
        fixed (byte* words = System.Text.Encoding.UTF8.GetBytes(text + '\0'))
        {
            ((delegate* unmanaged[Cdecl]<byte*, int>)Function("SDL_SetClipboardText"))(words);
        }
    }

    public static string GetClipboard()
    {
        nint words = ((delegate* unmanaged[Cdecl]<nint>)Function("SDL_GetClipboardText"))();
        string text = Marshal.PtrToStringUTF8(words) ?? "";
        Free(words);
        return text;
    }

    /// <summary>Frees memory that SDL has allocated.</summary>
    public static void Free(nint memory) => ((delegate* unmanaged[Cdecl]<nint, void>)Function("SDL_free"))(memory);

    /// <summary>Whether keys also produce text. If not, the system's input method stays out of the way.</summary>
    public static void TakeText(bool takes) =>
        ((delegate* unmanaged[Cdecl]<void>)Function(takes ? "SDL_StartTextInput" : "SDL_StopTextInput"))();

    /// <summary>
    /// Tells the system where the player is typing, in pixels: it shows its list of characters there.
    /// </summary>
    public static void SetTextPlace(int left, int top, int width, int height)
    {
        int* box = stackalloc int[] { left, top, width, height };
        ((delegate* unmanaged[Cdecl]<int*, void>)Function("SDL_SetTextInputRect"))(box);
    }

    /// <summary>
    /// Lets the system show its list of characters while Chinese or Japanese is typed. To be called before the window
    /// is made.
    /// </summary>
    public static void ShowCharacterLists()
    {
        fixed (byte* list = "SDL_IME_SHOW_UI\0"u8, whole = "SDL_IME_SUPPORT_EXTENDED_TEXT\0"u8, yes = "1\0"u8)
        {
            var hint = (delegate* unmanaged[Cdecl]<byte*, byte*, int>)Function("SDL_SetHint");
            hint(list, yes);
            hint(whole, yes);
        }
    }

    /// <summary>
    /// Shows a message box, for players who didn't start the game from a terminal. Waits until it is closed.
    /// </summary>
    public static void ShowMessage(string text)
    {
        const uint Error = 0x10;
        fixed (byte* title = "Lanterns Aloft\0"u8, words = System.Text.Encoding.UTF8.GetBytes(text + '\0'))
        {
            ((delegate* unmanaged[Cdecl]<uint, byte*, byte*, nint, int>)Function("SDL_ShowSimpleMessageBox"))(Error, title, words, 0);
        }
    }

    public static void AddEventWatch(delegate* unmanaged[Cdecl]<nint, byte*, int> watch, nint owner) =>
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, byte*, int>, nint, void>)
            Function("SDL_AddEventWatch"))(watch, owner);

    public static void RemoveEventWatch(delegate* unmanaged[Cdecl]<nint, byte*, int> watch, nint owner) =>
        ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, byte*, int>, nint, void>)
            Function("SDL_DelEventWatch"))(watch, owner);

    /// <summary>
    /// Without a sound device, Linux's sound library writes a page of error messages. The game logs that itself, in one
    /// line.
    /// </summary>
    public static void HushSoundLibrary()
    {
        nint sound = OperatingSystem.IsLinux() ? Load("libasound.so.2") : 0;
        if (sound != 0 && NativeLibrary.TryGetExport(sound, "snd_lib_error_set_handler", out nint setHandler))
        {
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&SayNothing);
        }
    }

    /// <summary>
    /// Linux's C library keeps the memory of large pictures after they are freed: a hundred megabytes after an evening.
    /// This limits how much it keeps.
    /// </summary>
    public static void KeepLittleMemory()
    {
        const int TrimThreshold = -1, Megabyte = 1 << 20;
        nint library = OperatingSystem.IsLinux() ? Load("libc.so.6") : 0;
        if (library != 0 && NativeLibrary.TryGetExport(library, "mallopt", out nint set))
        {
            ((delegate* unmanaged[Cdecl]<int, int, int>)set)(TrimThreshold, Megabyte);
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void SayNothing()
    {
    }

    private static nint Function(string name) => NativeLibrary.GetExport(Window, name);

    private static nint Load(params ReadOnlySpan<string> names)
    {
        foreach (string name in names)
        {
            if (NativeLibrary.TryLoad(name, typeof(Xna.Game).Assembly, null, out nint library))
            {
                return library;
            }
        }
        return 0;
    }
}
