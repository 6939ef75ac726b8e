using System.Numerics;

namespace Lanterns.Tests.App;

/// <summary>The controls that all fights share work in any layout, without a battle.</summary>
public class FightKitTests
{
    [Fact]
    public void Effects_take_the_size_the_side_and_the_layer_of_where_they_are_shown()
    {
        using var hall = new BattleHall();
        var place = new Node("Sky", hall.Game.World.SceneRoot) { Layer = 5 };
        EffectPool effects = place.Add<EffectPool>();
        effects.UnitsPerMetre = 29;
        effects.Striking = static () => KZ_Side.ENEMY_SIDE;
        KZ_BattleEffectParticle blow = effects.Show("Blow", KZ_Element.ELE_FIRE, new(200, 100, 0));
        Node look = blow.Node.Find("Look")!;
        Assert.Equal((new Vector3(200, 100, 0), -1, 0.5f, 0), (blow.Node.WorldPosition, blow.Node.Scale.X, look.Scale.X, blow.Node.Angles.X));
        Assert.All(blow.Node.GetAll<Visual>(), static part => Assert.Equal(5, part.Node.Layer));
        hall.Wait(0.7f);
        Assert.False(blow.isActive);
    }

    [Fact]
    public void A_life_bar_slides_at_its_own_pace_shows_what_was_lost_and_can_be_more_than_full()
    {
        using var hall = new BattleHall();
        Node bar = hall.Game.Layouts.Make("Fights/Life", hall.Game.World.SceneRoot)!;
        LifeBar life = bar.Get<LifeBar>()!;
        (life.Length, life.Seconds, life.Waits) = (100, 1, 1);
        life.SetHP(1500, 1000);
        life.Arrive();
        Assert.Equal((100, 50, 0, 0), Shown());

        life.SetHP(500, 1000);
        hall.Wait(0.5f);
        Assert.InRange(Long("HP color"), 70, 80);
        Assert.Equal(100, Long("HP lost"));
        hall.Wait(2);
        Assert.Equal((50, 0, 0, 0), Shown());

        // However little life is left, some of the bar shows; a barrier takes its share of the total.
        life.SetHP(1, 1000, barrier: 1999);
        hall.Wait(3);
        Assert.Equal((8, 0, 0, 100), Shown());
        life.SetHP(0, 1000);
        life.ShowMore(0.2f, 0.6f);
        hall.Wait(3);
        Assert.Equal((0, 60, 0, 0), Shown());
        Assert.False(life.IsSeen);

        (float, float, float, float) Shown() => (Long("HP color"), Long("More"), Long("HP lost"), Long("HP color barrier"));
        float Long(string part) => bar.Find<Sprite>(part) is { Enabled: true } sprite ? MathF.Round(sprite.Size.X) : 0;
    }
}
