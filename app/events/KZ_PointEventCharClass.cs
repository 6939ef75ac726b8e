using System.Globalization;

namespace Lanterns.App;

/// <summary>The characters with a bonus in an event.</summary>
public sealed class KZ_PointEventCharClass : EventPage
{
    [Child("Paper")] private readonly UIFadeInOut popIn = null!;
    [Child("Paper/List")] private readonly ListView list = null!;

    /// <param name="data">the bonuses by character</param>
    /// <param name="pointEvent">bonuses are fractions, not percentages</param>
    public void Show(IReadOnlyDictionary<int, float> data, bool pointEvent, Action callback)
    {
        Open(callback);
        popIn.ScaleEffect(0.2f, false);
        int[] people = [.. data.Keys];
        list.Show(people, (cell, id) =>
        {
            cell.Part<CharacterFace>("Face").Show(id);
            cell.Write("Buf", pointEvent
                ? string.Create(CultureInfo.InvariantCulture, $"+{data[id] * 100:0.#}%")
                : string.Create(CultureInfo.InvariantCulture, $"+{(int)data[id]}%"));
        });
        list.Tapped = i => KZ_CharStatusClass.Introduce(people[i]);
    }
}
