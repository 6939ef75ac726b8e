namespace Lanterns.Server;

/// <summary>
/// Area skills. Some characters can teach one, and leave for it. The player then decides whether to keep the old or the
/// new one.
/// </summary>
internal sealed class AreaSkillLessons : Feature
{
    private const int HighestLevel = 5;

    private static readonly Text CantTeach = new(
        "這名角色無法傳授區域技能。", "このキャラクターはエリアスキルを教えられません。", "这名角色无法传授区域技能。",
        "This character can't teach area skills.");

    public override IEnumerable<string> Switches => ["exchangeTerrainSkillUIEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Act("char_exchange_terrain_skill", Offer);
        verbs.Act("char_confirm_terrain_skill", Decide);
    }

    /// <summary>
    /// If the game was closed during the choice, the character's next lesson is the same offer again. Nobody leaves for that, and it is free.
    /// </summary>
    private static void Offer(Call call)
    {
        Account player = call.Player;
        Character self = Feeding.Self(call);
        Character[] teacher = [];
        if (player.Lesson is not { IsOver: false } open || open.Uid != self.Uid)
        {
            teacher = Feeding.Food(call, self, 1);
            Begin(call, self, teacher);
        }
        Feeding.Tell(call, self, teacher);
        call.Reply.Remove("newChar");
        call.Reply["charUID"] = self.Uid;
        call.Reply["deletedCharUID"] = teacher.FirstOrDefault()?.Uid ?? 0;
        call.Reply["timestamp"] = player.Lesson!.Stamp;
        call.Reply["oldTerrainSkillID"] = self.TerrainSkillId;
        call.Reply["oldTerrainSkillLevel"] = self.TerrainSkillLevel;
        call.Reply["newTerrainSkillID"] = player.Lesson.Skill;
    }

    private static void Begin(Call call, Character self, Character[] teacher)
    {
        Account player = call.Player;
        int pool = (call.Tables.Characters.GetValueOrDefault(teacher[0].Id) ?? new()).TerrainSkillPool;
        AreaSkillRow[] skills = call.Tables.AreaSkills(pool);
        if (!call.Tables.Teaches(teacher[0].Id) || skills.Length == 0)
        {
            throw new RefusedException(CantTeach);
        }
        player.PayMoney(call.Tables.FoodPrice(self, teacher));
        int skill = skills[(int)(call.Chance() * skills.Length)].Id;
        // Two offers never have the same stamp, however quickly they follow one another.
        player.Lesson = new(self.Uid, skill, Math.Max((int)call.Seconds, (player.Lesson?.Stamp ?? 0) + 1));
        Deeds.Count(call, AchievementKind.AreaSkills);
    }

    /// <summary>
    /// Learning the same skill again raises it by a level. If the player chooses the old one, it stays as it is.
    /// </summary>
    private static void Decide(Call call)
    {
        Account player = call.Player;
        Character self = Feeding.Self(call);
        int wish = call.Request.Int("newTerrainSkillID");
        if (player.Lesson is not { IsOver: false } lesson || lesson.Uid != self.Uid
            || lesson.Stamp != call.Request.Int("timestamp") || (wish != lesson.Skill && wish != self.TerrainSkillId))
        {
            throw new RefusedException(Texts.NotYours);
        }
        if (wish == lesson.Skill)
        {
            self.TerrainSkillLevel = wish == self.TerrainSkillId ? Math.Min(self.TerrainSkillLevel + 1, HighestLevel) : 0;
            self.TerrainSkillId = wish;
        }
        player.Lesson = lesson with { IsOver = true };
        player.StampChars(call.Now);
        call.Reply["UID"] = player.Uid;
        call.Reply["serverTS"] = call.Seconds;
        call.Reply["newChar"] = self.ToJson();
        call.Reply["charDataTS"] = player.CharStamp;
    }
}

/// <summary>The last area skill that was offered.</summary>
/// <param name="Uid">the character who can learn it</param>
/// <param name="IsOver">the player has decided</param>
internal sealed record Lesson(int Uid, int Skill, int Stamp, bool IsOver = false);

internal sealed partial class Account
{
    public Lesson? Lesson { get; set; }
}
