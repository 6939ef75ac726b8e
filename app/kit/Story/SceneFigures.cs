/*
 * Owns the five places and passes time and commands on to them. Talk chooses the speaker, and Step
 * enlarges that figure slightly while the others get light 0, which SceneFigure takes as
 * listening.
 */
namespace Lanterns.App;

/// <summary>The five figures on a scene's stage. The speaker steps forward.</summary>
internal sealed class SceneFigures(Node stage, HashSet<DramaActType> running)
{
    /// <summary>
    /// Growing from 1 to 1.03 takes about 0.017 seconds.
    /// </summary>
    private const float Largest = 1.03f, Growth = 1.75f;

    private readonly SceneFigure[] figures =
        [.. Enumerable.Range(0, 5).Select(i => new SceneFigure(new Node($"Npc{i + 1}", stage), i, running))];

    private int curTalk = -1;
    private float light = 1;

    /// <summary>
    /// Counts from 0 to 4, unlike Talk, which counts from 1.
    /// </summary>
    public SceneFigure this[int place] => figures[place];

    public void Clear() => Array.ForEach(figures, static figure => figure.Clear());

    public void Act() => Array.ForEach(figures, static figure => figure.Act());

    /// <param name="figure">1 to 5; 0 for nobody</param>
    public void Talk(int figure)
    {
        // The same speaker again doesn't restart the growth, and numbers out of range change
        // nothing.
        if (figure is < 0 or > 5 || figure - 1 == curTalk)
        {
            return;
        }
        (curTalk, light) = (figure - 1, 1);
        if (curTalk >= 0)
        {
            running.Add(DramaActType.NPC_TALK);
        }
        else
        {
            running.Remove(DramaActType.NPC_TALK);
        }
    }

    public void Step(float seconds)
    {
        if (curTalk >= 0 && light < Largest)
        {
            light = Math.Min(Largest, light + seconds * Growth);
            if (light == Largest)
            {
                running.Remove(DramaActType.NPC_TALK);
            }
        }
        for (int i = 0; i < figures.Length; i++)
        {
            figures[i].Step(seconds, i == curTalk ? light : 0);
        }
    }
}
