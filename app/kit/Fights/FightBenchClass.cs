namespace Lanterns.App;

/// <summary>The workbench's page for the parts that all fights share.</summary>
public sealed class FightBenchClass : Component
{
    private const int Most = 1000, Blow = 170, Answer = 60, Barrier = 200, Warning = 400;

    [Child("Ours")] private readonly LifeBar ours = null!;
    [Child("Theirs")] private readonly LifeBar theirs = null!;
    [Child("Foe")] private readonly Node foe = null!;
    [Child("Effects")] private readonly EffectPool effects = null!;
    [Child("Boss")] private readonly KZ_BossPanel boss = null!;
    [Child("Clear")] private readonly KZ_ClearPanel clear = null!;
    [Child("Fail")] private readonly KZ_FailPanel fail = null!;

    private int our, their;

    protected override void OnCreated() => Begin();

    /// <summary>Our bar starts with more life than fits, theirs with a barrier.</summary>
    private void Begin()
    {
        (our, their) = (Most + (Most / 4), Most);
        ours.SetHP(our, Most);
        theirs.SetHP(their, Most, Barrier);
    }

    private void Strike()
    {
        if (our <= 0 || their <= 0)
        {
            Begin();
            return;
        }
        int before = their;
        their -= Blow;
        our -= Answer;
        ours.SetHP(our, Most);
        theirs.SetHP(their, Most);
        effects.Show("Blow", KZ_Element.ELE_FIRE, foe.WorldPosition - Vector3.UnitZ, power: 2);
        if (their <= 0)
        {
            clear.Show();
        }
        else if (our <= 0)
        {
            fail.Show();
        }
        else if (before >= Warning && their < Warning)
        {
            boss.Show();
        }
    }
}
