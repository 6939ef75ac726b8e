using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Lanterns.Desktop;

/// <summary>
/// Passes mouse, finger and text events on to the game. MonoGame itself only gives the state in each frame, which would
/// lose a quick click, and it splits typed words.
/// </summary>
internal sealed unsafe class WindowEvents : IDisposable
{
    private const uint Editing = 0x302, Text = 0x303, LongEditing = 0x305, Motion = 0x400, ButtonDown = 0x401, ButtonUp = 0x402, Wheel = 0x403;
    private const byte LeftButton = 1;

    private readonly Input input;
    private readonly GCHandle self;

    public WindowEvents(Input input)
    {
        this.input = input;
        self = GCHandle.Alloc(this);
        Native.AddEventWatch(&Happened, GCHandle.ToIntPtr(self));
    }

    public void Dispose()
    {
        Native.RemoveEventWatch(&Happened, GCHandle.ToIntPtr(self));
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Happened(nint owner, byte* data)
    {
        ((WindowEvents)GCHandle.FromIntPtr(owner).Target!).Take(data);
        return 0;
    }

    /// <param name="data">an SDL_Event, which begins with its type</param>
    private void Take(byte* data)
    {
        switch (*(uint*)data)
        {
            case Motion:
                input.Post(new(InputKind.Move, Place(data)));
                break;
            case ButtonDown when data[16] == LeftButton:
                input.Post(new(InputKind.Down, Place(data)));
                break;
            case ButtonUp when data[16] == LeftButton:
                input.Post(new(InputKind.Up, Place(data)));
                break;
            case Wheel:
                input.Post(new(InputKind.Wheel, new(*(int*)(data + 16), *(int*)(data + 20))));
                break;
            case Editing:
                Compose((nint)(data + 12), *(int*)(data + 44), *(int*)(data + 48));
                break;
            case LongEditing:
                nint words = *(nint*)(data + 16);
                Compose(words, *(int*)(data + 24), *(int*)(data + 28));
                // This kind of event leaves it to its receiver to free the text.
                Native.Free(words);
                break;
            case Text:
                input.Post(new(InputKind.Text, Text: Marshal.PtrToStringUTF8((nint)(data + 12)) ?? ""));
                break;
        }
    }

    /// <param name="start">the letter at which the caret is, or the first selected one</param>
    /// <param name="length">how many letters are selected</param>
    private void Compose(nint words, int start, int length) =>
        input.Post(new(InputKind.Composition, new(start + Math.Max(0, length), 0), Marshal.PtrToStringUTF8(words) ?? ""));

    private static Vector2 Place(byte* data) => new(*(int*)(data + 20), *(int*)(data + 24));
}
