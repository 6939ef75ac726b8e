/*
 * Samples keyframes at a given time; the keys must not be empty and must be sorted by time.
 */
namespace Lanterns.Content.Figures;

public static class Keys
{
    public static T At<T>(this IReadOnlyList<Key<T>> keys, float time) where T : IMixable<T>
    {
        int next = 0;
        while (next < keys.Count - 1 && keys[next].Time <= time)
        {
            next++;
        }
        // Before the first key and from the last one on, the value stands still.
        if (next == 0 || time >= keys[next].Time)
        {
            return keys[next].Value;
        }
        Key<T> from = keys[next - 1], to = keys[next];
        float way = (time - from.Time) / (to.Time - from.Time);
        // The ease belongs to the key being approached. Halfway there, Quick has covered .875,
        // Heavy .25 and Soft .5.
        return T.Mix(from.Value, to.Value, to.Ease switch
        {
            Ease.Quick => 1 - MathF.Pow(1 - way, 3),
            Ease.Heavy => way * way,
            _ => way * way * (3 - 2 * way),
        });
    }

    /// <summary>
    /// Moods switch without blending. Last throws if the time lies before the first key.
    /// </summary>
    public static Mood MoodAt<T>(this IReadOnlyList<Key<T>> keys, float time) where T : IMixable<T> =>
        keys.Last(key => key.Time <= time).Mood;
}
