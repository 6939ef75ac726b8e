namespace Lanterns.Content.Sound;

/// <summary>A row of numbers, connected by straight lines.</summary>
internal sealed class Curve(List<Step> steps, double usual)
{
    public double At(double bar)
    {
        int next = steps.FindIndex(step => step.Start > bar);
        if (steps.Count == 0 || next == 0)
        {
            return usual;
        }
        var last = steps[next < 0 ? ^1 : next - 1];
        if (next < 0)
        {
            return Value(last);
        }
        double part = (bar - last.Start) / (steps[next].Start - last.Start);
        return Value(last) + (Value(steps[next]) - Value(last)) * part;
    }

    private double Value(Step step) => step.Word == "." ? usual : double.Parse(step.Word);
}
