using System.Numerics;

namespace Lanterns.Tests.App;

/// <summary>What every fight shows stands in any layout, without a battle.</summary>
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
}
