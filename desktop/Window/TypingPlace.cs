namespace Lanterns.Desktop;

/// <summary>
/// Switches the system's input method on while a text field has the focus, as for Chinese and Japanese, and tells it
/// where the caret is.
/// </summary>
internal sealed class TypingPlace
{
    private TextField? field;
    private Vector4? place;

    /// <summary>To be called in each frame.</summary>
    public void Follow(TextField? field)
    {
        if (this.field != field)
        {
            // Switched off first, so that half a word from one field doesn't continue in the next.
            Native.TakeText(false);
            if (field != null)
            {
                Native.TakeText(true);
            }
            (this.field, place) = (field, null);
        }
        if (field?.CaretPixels is { } caret && caret != place)
        {
            place = caret;
            Native.SetTextPlace((int)caret.X, (int)caret.Y, 1, (int)(caret.W - caret.Y));
        }
    }
}
