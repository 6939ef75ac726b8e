using Lanterns.Content.Figures;
using Lanterns.Content.Painting;

namespace Lanterns.Content.Events;

/// <summary>The art of feasts and hunts: backgrounds, and pictures that change during the event.</summary>
internal sealed class EventsArt() : FeatureArt("events")
{
    public override IEnumerable<PlaceRecipe> Places =>
    [
        new("Event/FinaleStage", "great firework", FeastStage.Make), new("Event/WhaleNight", "sleeping whale", DreamSky.Make),
    ];

    public override IEnumerable<FlatPicture> Pictures =>
    [
        .. Enumerable.Range(1, Fireworks.Rings).Select(static ring =>
            new FlatPicture($"Event/Firework{ring}", Fireworks.Size, Fireworks.Size, p => Fireworks.Draw(p, ring))),
        .. Enumerable.Range(0, Notes.Kinds).Select(static kind => new FlatPicture($"Event/Note{kind + 1}", Notes.Size, Notes.Size, p => Notes.Hanging(p, kind), 1.5f)),
        .. Enum.GetValues<SleepyWhale.Sleep>().SelectMany(static sleep => new[]
        {
            new FlatPicture($"Event/Whale{(int)sleep + 1}", SleepyWhale.Width, SleepyWhale.Height, p => SleepyWhale.Draw(p, sleep)),
            new FlatPicture($"Event/WhaleFace{(int)sleep + 1}", 192, 192, p => SleepyWhale.Face(p, sleep), 2),
        }),
    ];
}
