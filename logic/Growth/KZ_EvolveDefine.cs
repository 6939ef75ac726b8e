namespace Lanterns.Logic;

/// <summary>How one character turns into another.</summary>
public sealed class KZ_EvolveDefine
{
    public const int MaxStuff = 5;

    public int id;

    /// <summary>1 to 4: a character may have several ways.</summary>
    public int path = 1;
    public int output;

    /// <summary>The new character starts at its highest level in place of level 1.</summary>
    public bool keepLevel;

    /// <summary>The characters that are used up; 0 is an empty place.</summary>
    public int[] stuff = new int[MaxStuff];

    /// <summary>What it costs somebody of this design.</summary>
    public static int Price(KZ_CharacterDefine self) => (self.expTableID * 1000 + 2000) * self.rare;

    /// <summary>Everybody whom it takes is aboard, and free.</summary>
    public bool HasAll(int selfUID)
    {
        int[] places = new int[MaxStuff];
        Fill(places, selfUID);
        return stuff.Zip(places).All(static pair => pair.First == 0 || pair.Second != 0);
    }

    /// <summary>
    /// Empty places take the first of the crew who fit and aren't needed elsewhere: neither the one who evolves nor anybody
    /// locked, on the way or in a party.
    /// </summary>
    /// <param name="places">who stands there, by UID; 0 for nobody</param>
    /// <returns>somebody was found</returns>
    public bool Fill(int[] places, int selfUID)
    {
        KZ_GlobalData data = KZ_GlobalData.Instance;
        bool isChanged = false;
        foreach (KZ_CharData one in data.charData)
        {
            int place = Enumerable.Range(0, stuff.Length).FirstOrDefault(i => stuff[i] != 0 && stuff[i] == one.ID && places[i] == 0, -1);
            if (place >= 0 && one.UID != selfUID && !places.Contains(one.UID) && !data.IsNeeded(one.UID))
            {
                places[place] = one.UID;
                isChanged = true;
            }
        }
        return isChanged;
    }
}
