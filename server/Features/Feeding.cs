namespace Lanterns.Server;

/// <summary>
/// Feeds characters to another one, which gains experience and boosts, and may exceed its limits. Sometimes there is a bonus.
/// </summary>
internal sealed class Feeding : Feature
{
    private const int MostMaterials = 10;

    /// <summary>The chance of a bonus, and the factor for its experience.</summary>
    private const double BonusChance = 0.12, BonusFactor = 1.5;

    private static readonly Text NothingToGain = new(
        "已經沒有可以成長的地方了。", "これ以上、伸びるところがありません。", "已经没有可以成长的地方了。", "There is nothing left to gain by that.");

    private static readonly Text NotUsable = new(
        "上岸的夥伴得先回船才能吃飯。", "上陸中の仲間は、船に戻ってから食べます。", "上岸的伙伴得先回船才能吃饭。",
        "Friends who are ashore have to come back before they can eat.");

    public override void AddTo(Verbs verbs) => verbs.Act("char_composite", Feed);

    /// <summary>
    /// The characters that a request wants to use up. Refuses any who aren't the player's, are still needed or named
    /// twice, and the one who eats.
    /// </summary>
    public static Character[] Food(Call call, Character self, int places)
    {
        int[] uids = [.. Enumerable.Range(0, places).Select(static i => $"food{i}").TakeWhile(call.Request.Has)
            .Select(call.Request.Int).Where(static uid => uid != 0)];
        if (uids.Length == 0 || uids.Distinct().Count() < uids.Length || uids.Contains(self.Uid))
        {
            throw new UnreadableException("nobody to use up, or somebody twice");
        }
        Character[] food = [.. uids.Select(uid => call.Player.FindChar(uid) ?? throw new RefusedException(Texts.NotYours))];
        return uids.Any(call.Player.Needs) ? throw new RefusedException(Texts.StillNeeded) : food;
    }

    /// <summary>The character that a request is about.</summary>
    public static Character Self(Call call) =>
        call.Player.FindChar(call.Request.Int("charUID")) ?? throw new RefusedException(Texts.NotYours);

    /// <summary>Removes the eaten characters, and adds to the reply what has changed.</summary>
    public static void Tell(Call call, Character self, Character[] food)
    {
        int[] gone = [.. food.Select(static one => one.Uid)];
        call.Player.RemoveChars(gone, call.Now);
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["serverTS"] = call.Seconds;
        call.Reply["newChar"] = self.ToJson();
        call.Reply["deletedCharUID"] = Json.Numbers(gone);
        Balance.Tell(call);
        call.Reply["charDataTS"] = call.Player.CharStamp;
    }

    private static void Feed(Call call)
    {
        Character self = Self(call);
        if (call.Player.Travelling.Contains(self.Uid))
        {
            throw new RefusedException(NotUsable);
        }
        Character[] food = Food(call, self, MostMaterials);
        CharacterRow row = call.Tables.Characters.GetValueOrDefault(self.Id) ?? new();
        string before = self.ToJson().ToJsonString();

        call.Player.PayMoney(call.Tables.FoodPrice(self, food));
        bool isFeast = call.Chance() < BonusChance;
        int exp = food.Sum(one => call.Tables.FoodExp(one, self));
        Learn(call.Tables, self, (int)(exp * (isFeast ? BonusFactor : 1)));
        int skill = self.SkillLevel;
        foreach (Character one in food)
        {
            Gain(self, row, one, call.Tables);
        }
        if (self.ToJson().ToJsonString() == before)
        {
            throw new RefusedException(NothingToGain);
        }
        Deeds.Count(call, AchievementKind.Meals, food.Length);
        Tell(call, self, food);
        call.Reply["totalSkillUp"] = self.SkillLevel - skill;
        call.Reply["bigSuccess"] = isFeast ? 1 : 0;
    }

    /// <summary>Adds experience, up to the start of the highest level.</summary>
    private static void Learn(Tables tables, Character self, int exp)
    {
        int most = tables.ExpAt(self.Id, (tables.Characters.GetValueOrDefault(self.Id) ?? new()).MaxLevel);
        int have = tables.ExpOf(self);
        self.Exp = Math.Max(have, Math.Min(Account.Sum(have, exp), most));
        self.Level = tables.LevelFor(self.Id, self.Exp, self.Level);
    }

    private static void Gain(Character self, CharacterRow row, Character food, Tables tables)
    {
        CharacterRow other = tables.Characters.GetValueOrDefault(food.Id) ?? new();
        SyncRow most = tables.Syncs.GetValueOrDefault(self.Id) ?? new();
        bool isKin = self.Id == food.Id || (row.SyncGroup != 0 && row.SyncGroup == other.SyncGroup);
        bool isForAll = other.SyncGroup == CharacterRow.Everybody;
        bool handsOn = isKin || isForAll || other.KeepFoodAdd == 1;
        bool teaches = self.Id == food.Id || other.SkillUpGroup == CharacterRow.Everybody || (row.SkillUpGroup != 0 && row.SkillUpGroup == other.SkillUpGroup);
        if (teaches)
        {
            self.SkillLevel = Math.Max(self.SkillLevel, Math.Min(self.SkillLevel + 1, row.MaxSkillLevel));
        }
        int breaks = isKin ? food.BreakMaxSync + 1 : isForAll ? 1 : 0;
        self.BreakMaxSync = Math.Max(self.BreakMaxSync, Math.Min(self.BreakMaxSync + breaks, most.BreakLimit));
        self.Add = Boosted(self.Add, handsOn ? food.Add : new int[4],
            [other.FoodAddHp, other.FoodAddAtk, other.FoodAddDef, other.FoodAddHel], most.MostAdd);
        self.Add2 = Boosted(self.Add2, handsOn ? food.Add2 : new int[4],
            [other.FoodAddHp2, other.FoodAddAtk2, other.FoodAddDef2, other.FoodAddHel2], most.MostAdd2);
    }

    private static int[] Boosted(int[] have, int[] handed, int[] given, int[] most) =>
        [.. have.Select((value, i) => Math.Max(value, Math.Min(value + handed[i] + given[i], most[i])))];
}
