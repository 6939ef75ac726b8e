namespace Lanterns.App;

/// <summary>The head of a ship fight: names, life, active skills, the time, and the enemy's charge.</summary>
public sealed class ShipFightHead : Component
{
    /// <summary>The names of the ships; the player's is the first.</summary>
    private const int Names = 4300000, GreatSkills = 4300100;

    /// <summary>Below these, life and time are shown in red.</summary>
    private const float Low = 0.3f, LastSeconds = 15;

    private static readonly Color Calm = Color.White, Alarm = Color.Parse("#FF9A86");

    [Child("Name")] private readonly Text name = null!;
    [Child("EnemyName")] private readonly Text enemyName = null!;
    [Child("Element")] private readonly Sprite element = null!;
    [Child("AirshipHP")] private readonly LifeBar AirshipHP = null!;
    [Child("AirshipHP/HP color")] private readonly Sprite AirshipHPFill = null!;
    [Child("EnemyHP")] private readonly LifeBar EnemyHP = null!;
    [Child("AirshipHPText")] private readonly Text AirshipHPText = null!;
    [Child("TimeCountText")] private readonly Text TimeCountText = null!;
    [Child("AirshipBuffIcon{0}")] private readonly Sprite[] ShipBuffList = null!;
    [Child("EnemyBuffIcon{0}")] private readonly Sprite[] EnemyBuffList = null!;
    [Child("Charge")] private readonly Node charge = null!;
    [Child("Charge/Glass/Fill")] private readonly Sprite chargeFill = null!;
    [Child("Charge/Skill")] private readonly Text chargeSkill = null!;

    private readonly List<string> signs = [];
    private AirshipFight? fight;
    private Picture? usual, danger;

    public static string GreatSkillOf(int enemy) => ST.s(GreatSkills + enemy);

    public void Show(AirshipFight fight, int enemy)
    {
        this.fight = fight;
        (usual, danger) = (AirshipHPFill.Picture, Game.Layouts.PictureOf("fill-danger"));
        (name.Words, enemyName.Words) = (ST.s(Names), ST.s(Names + enemy));
        chargeSkill.Words = GreatSkillOf(enemy);
        element.Node.Active = fight.Enemy.Element > 0;
        element.Picture = Game.Layouts.PictureOf(KZ_Define.ElementSpriteName[fight.Enemy.Element]);
        // Both bars fill up while the ships fly in.
        AirshipHP.SetHP(0, fight.Airship.StatFinal.HP);
        EnemyHP.SetHP(0, fight.Enemy.StatFinal.HP);
        AirshipHP.Arrive();
        EnemyHP.Arrive();
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (fight == null)
        {
            return;
        }
        (int hp, int most) = (fight.Airship.curHP, fight.Airship.StatFinal.HP);
        AirshipHP.SetHP(hp, most);
        EnemyHP.SetHP(fight.Enemy.curHP, fight.Enemy.StatFinal.HP);
        bool isLow = hp < Low * most;
        AirshipHPFill.Picture = isLow ? danger : usual;
        AirshipHPText.Color = isLow ? Alarm : Calm;
        AirshipHPText.Write($"{hp:#,0}/{most:#,0}");
        int seconds = (int)fight.TimeCount;
        TimeCountText.Write($"{seconds / 60}:{seconds % 60:00}");
        TimeCountText.Color = fight.TimeCount < LastSeconds ? Alarm : Calm;
        ShowSigns(fight.Airship, ShipBuffList);
        ShowSigns(fight.Enemy, EnemyBuffList);
        charge.Active = fight.IsOn && FightingShip.Gathered(fight.Enemy) != null;
        if (charge.Active && FightingShip.Gathered(fight.Enemy) is { define.time: > 0 } gathered)
        {
            chargeFill.Node.X = 392 * gathered.time / gathered.define.time;
        }
    }

    private void ShowSigns(KZ_AirshipBattleAIClass ship, Sprite[] places)
    {
        signs.Clear();
        ship.GetButIcon(signs);
        for (int i = 0; i < places.Length; i++)
        {
            places[i].Node.Active = i < signs.Count;
            if (i < signs.Count && places[i].Picture?.Name != signs[i])
            {
                places[i].Picture = Game.Layouts.PictureOf(signs[i]);
            }
        }
    }
}
