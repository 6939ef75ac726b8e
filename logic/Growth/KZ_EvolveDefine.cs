namespace Lanterns.Logic;

/// <summary>A recipe by which one character evolves into another.</summary>
public sealed class KZ_EvolveDefine
{
    public const int MaxStuff = 5;

    public int id;

    /// <summary>The number of the recipe: a character may have up to 4.</summary>
    public int path = 1;
    public int output;

    /// <summary>The new character starts at its highest level instead of level 1.</summary>
    public bool keepLevel;

    /// <summary>The designs of the helpers, who are used up; 0 for an empty place.</summary>
    public int[] stuff = new int[MaxStuff];

    /// <summary>The price of an evolution.</summary>
    /// <param name="self">the character before</param>
    public static int Price(KZ_CharacterDefine self) => (self.expTableID * 1000 + 2000) * self.rare;

    /// <summary>Whether the player has all helpers, and they are free.</summary>
    public bool HasAll(int selfUID)
    {
        int[] places = new int[MaxStuff];
        Fill(places, selfUID);
        return stuff.Zip(places).All(static pair => pair.First == 0 || pair.Second != 0);
    }

    /// <summary>
    /// Fills empty places with suitable characters who aren't needed elsewhere: not the one who evolves, and nobody who is locked,
    /// exploring or in a party.
    /// </summary>
    /// <param name="places">the helpers' UIDs; 0 for an empty place</param>
    /// <returns>whether any place was filled</returns>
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
