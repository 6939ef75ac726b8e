/*
 * Checks what a used-up character passes on and which characters are picked as material for an
 * evolution. Both tests share a small design table, shipped before the device starts. The first
 * builds a feast from two characters alone; the second needs the player's crew, locks, explorers
 * and parties in the global data.
 */
namespace Lanterns.Tests.Logic;

/// <summary>Characters that are used up to strengthen others.</summary>
public sealed class HelperTests : IDisposable
{
    private readonly Device device = new();
    private readonly KZ_GlobalData data;

    public HelperTests()
    {
        device.Folders.Shipped.Write("KZ_CharacterDefine.json", """
            {"character":[{"id":1,"syncGroup":7},{"id":2,"syncGroup":7},{"id":3,"syncGroup":999999},{"id":4,"syncGroup":8,"keepFoodAdd":1},
              {"id":5,"syncGroup":8},{"id":6},{"id":9,"syncGroup":9,"foodAddHel2":5}]}
            """);
        data = device.Start();
    }

    public void Dispose() => device.Dispose();

    /// <summary>All have two breaks and 10 more attack.</summary>
    [Theory]
    [InlineData(1, 2, 3, 10, 0)]
    [InlineData(1, 3, 1, 10, 0)]
    [InlineData(1, 4, 0, 10, 0)]
    [InlineData(1, 5, 0, 0, 0)]
    [InlineData(1, 9, 0, 0, 5)]
    [InlineData(6, 6, 3, 10, 0)]
    [InlineData(6, 1, 0, 0, 0)]
    public void Kin_breaks_limits_and_hands_on_what_it_has_gained(int self, int food, int breaks, int attack, int healing)
    {
        var feast = new Feast(new() { ID = self }, [new() { ID = food, breakMaxSync = 2, addAtk = 10 }]);
        Assert.Equal((breaks, attack, healing), (feast.Breaks, feast.Boosts[1], feast.Boosts[7]));
    }

    /// <summary>1 is locked, 4 explores, 6 evolves and 7 is in a party.</summary>
    [Fact]
    public void The_first_who_fit_and_are_free_help_with_an_evolution()
    {
        int[] crew = [12, 12, 12, 15, 15, 12, 15];
        data.charData = [.. crew.Select(static (id, i) => new KZ_CharData { UID = i + 1, ID = id })];
        data.LockChar(1);
        data.AddExploreCharUID(4);
        // UID 7 has the wanted ID 15, so being in a party is what keeps it out.
        data.partyData[0].charUID[2] = 7;
        var recipe = new KZ_EvolveDefine { stuff = [12, 12, 15, 0, 0] };
        int[] places = new int[5];
        Assert.True(recipe.Fill(places, 6));
        Assert.Equal([2, 3, 5, 0, 0], places);
        // The places are full already, so the second call adds nothing and says so.
        Assert.False(recipe.Fill(places, 6));

        places = [0, 0, 0, 0, 0];
        recipe.stuff[3] = 15;
        data.UnLockChar(1);
        // Now 1 is free and 2 is the one evolving. The second 15 finds nobody, since 4 explores
        // and 7 is in a party, and its place stays 0.
        recipe.Fill(places, 2);
        Assert.Equal([1, 3, 5, 0, 0], places);
    }
}
