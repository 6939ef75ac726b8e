/*
 * Turns mouse and keyboard input into changes to a Poster and paints the result. Update compares
 * this frame's mouse with the last one's, and passes presses, drags, the wheel and the other
 * buttons to handles, which write straight into the poster's arrangement. Clicks on buttons and
 * the Enter key go through Try, so that a PosterException ends up as a note in the window. Nothing
 * paints at once: input sets isOld or isStale, and the next Draw calls Repaint, which copies a
 * freshly painted picture of the window into a texture.
 */
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Posters;
using Lanterns.Desktop;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;
using static Lanterns.Content.Painting.Shapes;
using Picture = Lanterns.Content.Painting.Picture;
using Vector2 = System.Numerics.Vector2;

namespace Lanterns.Posters;

/// <summary>Shows the poster as it will be saved, and beside it everything that can be changed.</summary>
internal sealed class PosterWindow : Game
{
    private const int WindowWidth = 1180, WindowHeight = 900;
    private const float Top = 28, PosterLeft = 40, PosterHeight = 800, PanelLeft = 690, PanelWidth = 450, SliderTop = 596;

    private readonly GraphicsDeviceManager device;
    private readonly Poster poster;
    /// <summary>
    /// Window pixels per poster unit, chosen so that the poster's height fills PosterHeight.
    /// </summary>
    private readonly float scale;
    private readonly List<(Box Place, string Word, Action Do)> buttons = [];
    /// <summary>
    /// Under looks up whatever it hits here without a check, so a cube must enter and leave this
    /// dictionary together with Arrangement.Stones.
    /// </summary>
    private readonly Dictionary<Placed, mouseoverxy> items = [];
    private readonly mouseover across;
    private readonly mouseovery along;
    private readonly mouseoverchangesize size;

    private SpriteBatch batch = null!;
    private Texture2D? shown;
    private SKImage? picture;
    private MouseState before;
    private Vector2 last;
    private Handle? held;
    /// <summary>
    /// isOld: the poster itself has changed and must be drawn again. isStale: only what surrounds
    /// it has, such as the typed number. Both start true, so the first Draw creates the texture.
    /// </summary>
    private bool isOld = true, isStale = true;
    /// <summary>
    /// The id is what has been typed so far; the poster follows only when Enter is pressed.
    /// </summary>
    private string id, note = "";

    public PosterWindow(Poster poster, string folder)
    {
        (this.poster, scale, id) = (poster, PosterHeight / poster.Height, $"{poster.Card.tid}");
        device = new(this) { PreferredBackBufferWidth = WindowWidth, PreferredBackBufferHeight = WindowHeight };
        Window.Title = "Posters";
        IsMouseVisible = true;

        Placed person = poster.Arrangement.Person;
        // The poster's centre in the window. Placed things count from there, so the knobs subtract
        // it and divide by the scale: at a scale of 0.5, a knob 50 pixels right of it sets X to
        // 100.
        Vector2 middle = new(PosterLeft + (poster.Width * scale / 2), Top + (PosterHeight / 2));
        across = new(new(middle.X, Top + PosterHeight + 26), x => person.X = (x - middle.X) / scale);
        along = new(new(PosterLeft + (poster.Width * scale) + 26, middle.Y), y => person.Y = (y - middle.Y) / scale);
        // Unlike the other two knobs, this one counts X from PanelLeft, which has to be added for
        // painting and subtracted from the pointer.
        size = new(SliderTop, poster.Arrangement.Logo);
        items[person] = new(person, remove: null);

        float y = 190;
        void Add(string word, Action action)
        {
            // Each button is 62 high and the next starts 76 lower, which leaves a gap of 14. Four
            // of them end at 480, above the slider.
            buttons.Add((new(PanelLeft, y, PanelWidth, 62), word, action));
            y += 76;
        }
        Add("中文 / English", poster.ToggleLanguage);
        if (poster.IsBanner)
        {
            Add("Other fruit", poster.Refresh);
        }
        Add("Mirror", () => person.IsMirrored = !person.IsMirrored);
        Add("Add a cube", AddCube);
        // Try empties the note before it runs this, so the path set here stays visible until the
        // next action.
        buttons.Add((new(PanelLeft, 680, PanelWidth, 80), "Save", () => note = Path.GetRelativePath(".", poster.Save(folder))));
    }

    protected override void LoadContent()
    {
        batch = new(GraphicsDevice);
        Window.TextInput += (_, typed) => Type(typed.Character, typed.Key);
    }

    protected override void Update(GameTime gameTime)
    {
        // The wheel and the buttons come from this state, the position from Native.GetPointer.
        MouseState now = Mouse.GetState();
        (int x, int y) = Native.GetPointer();
        Vector2 at = new(x, y);
        // While the window is inactive its input is ignored, but before and last are still updated
        // below. A button pressed elsewhere and still down therefore doesn't count as a new press
        // later.
        if (IsActive)
        {
            if (now.LeftButton == ButtonState.Pressed && before.LeftButton == ButtonState.Released)
            {
                Press(at);
            }
            else if (now.LeftButton == ButtonState.Pressed && held != null && at != last)
            {
                // Each handle needs the coordinates it was pressed with, because its grab offset
                // was measured in them: poster units for people and cubes, pixels from PanelLeft
                // for the slider, window pixels for the two knobs.
                held.Drag(held is mouseoverxy ? OnPoster(at) : held == size ? at - new Vector2(PanelLeft, 0) : at);
                isOld = true;
            }
            if (Under(at) is { } item)
            {
                Work(item, now);
            }
        }
        held = now.LeftButton == ButtonState.Pressed ? held : null;
        (before, last) = (now, at);
    }

    protected override void Draw(GameTime gameTime)
    {
        if (isOld || isStale)
        {
            Repaint();
        }
        // Without it, some drivers cut the picture off until the first click.
        GraphicsDevice.Clear(Color.Black);
        batch.Begin();
        batch.Draw(shown, Vector2.Zero, Color.White);
        batch.End();
    }

    protected override void UnloadContent()
    {
        shown?.Dispose();
        picture?.Dispose();
        device.Dispose();
    }

    /// <summary>
    /// Converts window pixels to poster units counted from the poster's centre, the reverse of how
    /// the poster is shown. At a scale of 0.5, 100 pixels right of the centre become 200 units.
    /// </summary>
    private Vector2 OnPoster(Vector2 at) =>
        (at - new Vector2(PosterLeft + (poster.Width * scale / 2), Top + (PosterHeight / 2))) / scale;

    private void AddCube()
    {
        var stone = new Placed { Scale = 0.3f };
        poster.Arrangement.Stones.Add(stone);
        // Removal has to clear both collections, or Under could find a cube that has no handle.
        items[stone] = new(stone, () =>
        {
            poster.Arrangement.Stones.Remove(stone);
            items.Remove(stone);
        });
    }

    /// <summary>
    /// Buttons come first, then the three knobs, then what lies on the poster. If nothing is hit,
    /// held becomes null and dragging does nothing.
    /// </summary>
    private void Press(Vector2 at)
    {
        // The reach of 26 pixels is wider than the painted knob, whose radius is 15. The left
        // argument shifts a position that counts from the panel into the window.
        bool Near(Handle handle, float left = 0) =>
            Vector2.Distance(handle.Position + new Vector2(left, 0), at) < 26;
        // When no button matches, Find returns a default tuple whose Do is null, so the pattern
        // fails and the search goes on.
        if (buttons.Find(button => Holds(button.Place, at)) is { Do: { } action })
        {
            Try(action);
            return;
        }
        (held, Vector2 from) = Near(across) ? (across, at) : Near(along) ? (along, at)
            : Near(size, PanelLeft) ? (size, at - new Vector2(PanelLeft, 0)) : ((Handle?)Under(at), OnPoster(at));
        held?.Press(from);
    }

    /// <summary>The topmost cube under the pointer, or else the person on the poster.</summary>
    private mouseoverxy? Under(Vector2 at)
    {
        Vector2 place = OnPoster(at);
        if (Math.Abs(place.X) > poster.Width / 2 || Math.Abs(place.Y) > poster.Height / 2)
        {
            return null;
        }
        // Cubes are hit as circles whose diameter is StoneSize times their scale. FindLast prefers
        // the one added last; any other spot on the poster, even bare background, means the
        // person.
        Placed? stone = poster.Arrangement.Stones.FindLast(one =>
            Vector2.Distance(new(one.X, one.Y), place) < Arrangement.StoneSize * one.Scale / 2);
        return items[stone ?? poster.Arrangement.Person];
    }

    private void Work(mouseoverxy item, MouseState now)
    {
        // The wheel's value adds up over time, so only the difference counts. One notch is 120 and
        // reaches the item as 1.
        int wheel = now.ScrollWheelValue - before.ScrollWheelValue;
        if (wheel != 0)
        {
            item.Scroll(wheel / 120f);
            isOld = true;
        }
        if (now.RightButton == ButtonState.Pressed && before.RightButton == ButtonState.Released)
        {
            item.RightClick();
            isOld = true;
        }
        if (now.MiddleButton == ButtonState.Pressed && before.MiddleButton == ButtonState.Released)
        {
            item.MiddleClick();
            isOld = true;
        }
    }

    private void Type(char letter, Keys key)
    {
        if (key == Keys.Enter)
        {
            Try(() => poster.Show(id));
        }
        else
        {
            // Backspace on an empty id removes zero characters instead of failing. Only ASCII
            // digits are added, up to six; other keys leave the id alone.
            id = key == Keys.Back ? id[..^Math.Min(1, id.Length)] : char.IsAsciiDigit(letter) && id.Length < 6 ? id + letter : id;
            isStale = true;
        }
    }

    /// <summary>Shows what went wrong, and leaves the poster as it was.</summary>
    private void Try(Action action)
    {
        try
        {
            note = "";
            action();
        }
        catch (PosterException error)
        {
            note = error.Message;
        }
        // Set after a failure, too, since the new note must be painted.
        isOld = true;
    }

    private void Repaint()
    {
        // Typing only sets isStale, so the poster's last picture is used again and just the window
        // around it is repainted.
        if (isOld)
        {
            picture?.Dispose();
            picture = poster.Draw(scale);
        }
        (isOld, isStale) = (false, false);
        using SKImage window = Picture.Draw(WindowWidth, WindowHeight, Paint);
        using SKPixmap pixels = window.PeekPixels();
        // Created once and then overwritten; its size must equal that of the painted picture,
        // because SetData fills all of it.
        shown ??= new(GraphicsDevice, WindowWidth, WindowHeight);
        shown.SetData(pixels.GetPixelSpan<byte>().ToArray());
    }

    private void Paint(Painter p)
    {
        p.Fill(Block(0, 0, WindowWidth, WindowHeight), Palette.DeepNight);
        // The picture was already drawn at the window's scale, so it is placed without resizing.
        p.Canvas.DrawImage(picture, PosterLeft, Top, SKSamplingOptions.Default);
        p.Text("Character", PanelLeft, 60, Letters.OnGlass, Align.Left);
        p.Solid(Block(PanelLeft, 88, PanelWidth, 72, 16), Palette.Cream, 3, 2);
        p.Text(id + "_", PanelLeft + 24, 124, new Lettering(40, Palette.Ink), Align.Left);
        p.Text("Enter", PanelLeft + PanelWidth - 24, 124, Letters.Note, Align.Right);
        foreach ((Box place, string word, _) in buttons)
        {
            SKColor face = word == "Save" ? Palette.Gold : Palette.Indigo;
            p.Solid(Block(place.X, place.Y, place.Width, place.Height, 18), face, 3, 3);
            p.Text(word, place.MidX, place.MidY, Letters.Button(face) with { Size = 30 });
        }
        p.Text("Size of the game's name", PanelLeft, SliderTop - 44, Letters.GlassNote, Align.Left);
        // The track spans exactly the knob's range, from 75 to 420 pixels right of PanelLeft.
        p.Fill(Block(PanelLeft + mouseoverchangesize.Least, SliderTop - 3, mouseoverchangesize.Most - mouseoverchangesize.Least, 6, 3), Palette.PaleBlue);
        Knob(p, size.Position.X + PanelLeft, size.Position.Y);
        Knob(p, across.Position.X, across.Position.Y);
        Knob(p, along.Position.X, along.Position.Y);
        p.Lines(
            note.Length > 0 ? note : "Drag people and cubes. Wheel: size. Right button: turn. Middle button: remove a cube.",
            PanelLeft, 800, PanelWidth, 30, Letters.GlassNote with { Size = 23 });
    }

    private static void Knob(Painter p, float x, float y) => p.Solid(Circle(x, y, 15), Palette.Gold, 3, 2);

    private static bool Holds(Box place, Vector2 at) =>
        at.X >= place.X && at.X <= place.Right && at.Y >= place.Y && at.Y <= place.Bottom;
}
