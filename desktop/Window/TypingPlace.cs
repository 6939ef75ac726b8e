namespace Lanterns.Desktop;

/// <summary>
/// Lets the system put Chinese and Japanese words together while a field of the game takes text, and shows it where that is.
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
            // What was begun in one field doesn't go on in the next.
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
