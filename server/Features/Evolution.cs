namespace Lanterns.Server;

/// <summary>Evolves characters. Others are used up as materials.</summary>
internal sealed class Evolution : Feature
{
    /// <summary>How many characters can be used up for one.</summary>
    private const int Places = 5;

    private static readonly Text NotReady = new(
        "還不能進化。", "まだ進化できません。", "还不能进化。", "This character can't evolve yet.");

    private static readonly Text WrongHelp = new(
        "素材不符。", "素材が合いません。", "素材不符。", "These aren't the materials that it takes.");

    public override void AddTo(Verbs verbs) => verbs.Act("char_evo", Evolve);

    private static void Evolve(Call call)
    {
        Tables tables = call.Tables;
        Character self = Feeding.Self(call);
        CharacterRow row = tables.Characters.GetValueOrDefault(self.Id) ?? new();
        if (tables.Recipe(self.Id, call.Request.Int("path")) is not { } recipe || self.Level < row.MaxLevel)
        {
            throw new RefusedException(NotReady);
        }
        Character[] help = Feeding.Food(call, self, Places);
        if (!help.Select(static one => one.Id).Order().SequenceEqual(recipe.Input.Where(static id => id != 0).Order()))
        {
            throw new RefusedException(WrongHelp);
        }
        call.Player.PayMoney((row.Curve * 1000 + 2000) * row.Rare);
        Become(self, recipe, tables);
        call.Player.Gained.Add(self.Id);
        Deeds.Count(call, AchievementKind.Evolutions);
        Feeding.Tell(call, self, help);
    }

    /// <summary>What was gained by feeding is kept, and so is the area skill.</summary>
    private static void Become(Character self, RecipeRow recipe, Tables tables)
    {
        CharacterRow next = tables.Characters.GetValueOrDefault(recipe.Output) ?? new();
        bool isGrown = recipe.KeepLevel.ValueKind == System.Text.Json.JsonValueKind.True
            || (recipe.KeepLevel.ValueKind == System.Text.Json.JsonValueKind.Number && recipe.KeepLevel.GetInt32() != 0);
        self.Id = recipe.Output;
        self.Level = isGrown ? next.MaxLevel : 1;
        self.Exp = tables.ExpAt(self.Id, self.Level);
    }
}
