using Lanterns.Platform;

namespace Lanterns.Content.Figures;

/// <summary>Records where a clip moves the parts, frame by frame, mirrored: looking to the right.</summary>
public sealed class FigureTracks(Puppet puppet, IReadOnlyList<Part> parts, float size, int frameRate)
{
    public FigureClip Of(Clip clip)
    {
        int last = (int)MathF.Round(clip.Seconds * frameRate);
        Stance[] stances = [.. Enumerable.Range(0, last + 1)
            .Select(frame => clip.Sample(Math.Min(clip.Seconds, frame / (float)frameRate)))];
        int[] front = [.. Enumerable.Range(0, parts.Count).Where(i => clip.Front.Contains(parts[i].Name))];
        return new(
            clip.Name, clip.Seconds, clip.Loops, [.. stances.Select(stance => (int)stance.Mood)],
            front.Length > 0 ? front : null, clip.FrontTime.From, clip.FrontTime.To,
            [.. parts.Select(part => Track(part, stances))]);
    }

    private float[][] Track(Part part, Stance[] stances)
    {
        float turn = 0;
        var frames = new List<float[]>();
        foreach (Stance stance in stances)
        {
            SKMatrix place = puppet.Place(part, stance);
            Vector2 pivot = place.MapPoint(part.Pivot);
            Vector2 across = new(place.ScaleX, place.SkewY), down = new(place.SkewX, place.ScaleY);
            // Beyond half a turn the angle keeps growing, or the part would spin back between two frames.
            turn = Angle.Of(across) + MathF.Round((turn - Angle.Of(across)) / 360) * 360;
            down = down.Turned(-turn);
            float lean = Angle.Of(new(down.Y, down.X));
            frames.Add([-pivot.X * size, pivot.Y * size, -turn, -lean, across.Length(), down.Y, puppet.Alpha(part, stance)]);
        }
        return [.. Enumerable.Range(0, frames[0].Length)
            .Select(number => Still([.. frames.Select(frame => Round(frame[number]))]))];
    }

    private static float[] Still(float[] values) => values.All(value => value == values[0]) ? [values[0]] : values;

    /// <summary>Adding 0 turns "-0" into "0" in the file.</summary>
    private static float Round(float number) => MathF.Round(number, 2) + 0f;
}
