using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.FightTool;

/// <summary>Chooses a party as players had it when they reached a quest, including a friend's character.</summary>
internal static class Crews
{
    /// <summary>A character with the right element replaces a stronger one if their strength is at least this share.</summary>
    private const float Fitting = 0.9f;

    /// <summary>If one character gets most of the food, the others only reach this share of their usual level.</summary>
    private const float Neglected = 0.9f;

    private const int MostStars = 6;

    private static readonly float[] Rarity = [0, 0.7f, 0.85f, 1, 1.2f, 1.45f, 1.9f];

    /// <summary>Chooses the party, and gives the player the items and weapons for it.</summary>
    /// <param name="hasGuest">replaces one member by a random character</param>
    /// <param name="isRare">the leader is one of the rarest characters, and got most of the food</param>
    public static Formation For(QuestPlan quest, Habits habits, bool hasGuest = false, bool isRare = false)
    {
        RandomSource random = Game.Current.Random;
        KnownCrew known = quest.Crews[random.Whole(0, quest.Crews.Length)];
        Prepare(known.Bag);
        List<KZ_CharData> party = [.. known.Crew.Select(Come)];
        if (isRare)
        {
            int food = party.Sum(Eaten), stars = Math.Min(MostStars, quest.MaxRare);
            KZ_CharData rarest = party.Find(one => Design(one).rare >= stars)
                ?? Anybody(one => one.rare >= stars && !party.Exists(member => member.ID == one.ID), 1);
            if (!party.Remove(rarest))
            {
                KZ_CharData aside = party.FindLast(static one => !Heals(one)) ?? party[^1];
                party.Remove(aside);
                InPlaceOf(aside, rarest);
            }
            party.ForEach(static one => one.level = Math.Max(1, (int)(one.level * Neglected)));
            // The total amount of food stays the same.
            rarest.level = Math.Min(Design(rarest).maxLevel,
                KZ_CharacterExpTable.Instance.FindNextLevel(Design(rarest).expTableID, 1, food - party.Sum(Eaten)));
            party.Insert(0, rarest);
        }
        if (habits.HasFlag(Habits.Elements))
        {
            known.Bench.Select(Come).Where(IsStrongThere).ToList().ForEach(one => TakeAlong(one, party));
        }
        if (hasGuest)
        {
            int place = random.Whole(0, party.Count);
            KZ_CharData aside = party[place];
            party[place] = InPlaceOf(aside, Anybody(
                one => one.maxLevel >= aside.level * 0.85 && !party.Exists(member => member.ID == one.ID), aside.level));
        }
        bool isAlone = quest.IsAlone || known.Helper is [];
        if (!isAlone)
        {
            // There are enough friends to choose from, so one of them fits.
            KZ_CharData friend = Come(known.Helper);
            bool isChosen = habits.HasFlag(Habits.Elements) && quest.WeakTo is not [];
            party.Add(InPlaceOf(friend, Anybody(
                one => one.rare == Math.Min(Design(friend).rare, quest.MaxRare) && (!isChosen || IsStrong(one)), friend.level)));
        }
        return Formation.Of(party, isAlone, habits.HasFlag(Habits.Places), random);

        KZ_CharData Come(int[][] known)
        {
            KZ_CharData one = KnownPerson.Come(known);
            one.level = Math.Clamp(one.level + quest.Ahead, 1, Design(one).maxLevel);
            return one;
        }

        // An element doesn't matter for healers, who don't attack.
        bool IsStrong(KZ_CharacterDefine one) => one.type1 != KZ_UnitType.HEALER && quest.WeakTo.Contains(one.element1);

        bool IsStrongThere(KZ_CharData one) => quest.Admits(Design(one)) && IsStrong(Design(one));

        // Replaces the last member without the right element who isn't much stronger. The weapons stay in the party.
        void TakeAlong(KZ_CharData one, List<KZ_CharData> party)
        {
            int place = party.FindLastIndex(other =>
            {
                // Both are compared with the same weapons.
                one.weaponSlot = other.weaponSlot;
                return other != party[0] && !IsStrongThere(other) && !Heals(other) && Design(other).cost >= Design(one).cost
                    && Might.Of(other) * Fitting < Might.Of(one);
            });
            if (place >= 0)
            {
                party[place] = one;
            }
        }

        KZ_CharData Anybody(Func<KZ_CharacterDefine, bool> isFit, int level)
        {
            KZ_CharacterDefine[] there = [.. KZ_CharacterTable.Instance.characterTable.Values
                .Where(one => one is { leaderSkill: > 0, spCard: 0 } && quest.Admits(one) && isFit(one))];
            KZ_CharacterDefine anybody = there[random.Whole(0, there.Length)];
            return new() { ID = anybody.ID, level = Math.Clamp(level, 1, anybody.maxLevel), skillLevel = 1 };
        }
    }

    public static float Strength(KZ_CharData one) => Rarity[Design(one).rare] * (1 + (0.045f * (one.level - 1)));

    private static bool Heals(KZ_CharData one) => Design(one).type1 == KZ_UnitType.HEALER;

    private static int Eaten(KZ_CharData one) => KZ_CharacterExpTable.Instance.GetExp(Design(one).expTableID, one.level);

    private static KZ_CharacterDefine Design(KZ_CharData one) => KZ_CharacterTable.Instance.characterTable[one.ID];

    /// <summary>Gives a character the upgrades and weapons of the one they replace.</summary>
    private static KZ_CharData InPlaceOf(KZ_CharData other, KZ_CharData one)
    {
        (int id, int level) = (one.ID, one.level);
        one.Assign(other);
        (one.ID, one.level) = (id, level);
        one.skillLevel = Math.Min(one.skillLevel, Design(one).maxSkillLevel);
        one.breakMaxSync = Math.Min(one.breakMaxSync, KZ_SyncRateTable.Instance.Find(id).breakLimit);
        return one;
    }

    /// <summary>Gives the player these items, and unlocks the features that affect fights.</summary>
    private static void Prepare(int[][] bag)
    {
        KZ_GlobalData player = KZ_GlobalData.Instance;
        (player.syncRateUI2Enabled, player.charWeaponEnabled) = (true, true);
        player.weaponData.Clear();
        Array.Clear(player.itemCarryID);
        foreach ((int place, int[] item) in bag.Index())
        {
            player.itemCarryID[place] = item[0];
            player.UpdateItemCount(item[0], item[1]);
        }
    }
}
