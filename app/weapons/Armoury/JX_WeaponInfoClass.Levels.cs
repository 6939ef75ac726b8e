namespace Lanterns.App;

/// <content>Upgrading it, by several levels at once if the player wants.</content>
public sealed partial class JX_WeaponInfoClass
{
    /// <summary>When the new values appear in the animation, and how much later the message does.</summary>
    private const float Rubbed = 1.05f, Told = 0.25f;

    [Child] private readonly IClips clips = null!;
    [Child("Dialog/Stone")] private readonly JX_SlotIconClass stone = null!;
    [Child("Dialog/Upgrade")] private readonly Node UpgradeLayer = null!;
    [Child("Dialog/Upgrade/Level")] private readonly Stepper level = null!;
    [Child("Dialog/Upgrade/Level/Count")] private readonly Node current = null!;
    [Child("Dialog/Upgrade/Ahead")] private readonly Node ahead = null!;
    [Child("Dialog/Upgrade/Ahead/From")] private readonly Text from = null!;
    [Child("Dialog/Upgrade/Ahead/To")] private readonly Text to = null!;
    [Child("Dialog/Upgrade/Pay")] private readonly Node pay = null!;
    [Child("Dialog/Upgrade/Pay/Money")] private readonly Price UpgradePrice = null!;
    [Child("Dialog/Upgrade/Pay/Item")] private readonly JX_SlotIconClass UpgradeItem = null!;
    [Child("Dialog/Upgrade/Pay/ItemName")] private readonly Text UpgradeItemName = null!;
    [Child("Dialog/Upgrade/Pay/UpgradeButton")] private readonly Button UpgradeButton = null!;
    [Child("Dialog/Upgrade/CanUpgrade")] private readonly Text CanUpgrade = null!;
    [Child("Dialog/Upgrade/SmeltingLevel")] private readonly Node SmeltingLevel = null!;
    [Child("Dialog/Upgrade/SmeltingLevel/Text")] private readonly Text practice = null!;
    [Child("Dialog/LevelFull")] private readonly Node LevelFull = null!;
    [Child("Dialog/LevelFull/Text")] private readonly Text best = null!;

    private bool isBusy;

    /// <summary>The level that the player has chosen.</summary>
    public int TargetLevel { get; private set; }

    private int Steps => WeaponLevelDefine?.priceList.Count ?? 0;

    public void NextLevelButtonClick() => SetStatByLevel(Reachable(Math.Min(TargetLevel + 1, Steps)));

    public void BackLevelButtonClick() => SetStatByLevel(Math.Max(TargetLevel - 1, Weapon?.level ?? 0));

    public void UpgreadeButtonClick() => Once(LevelUp());

    protected override void OnCreated()
    {
        base.OnCreated();
        level.Changed = wish => SetStatByLevel(Reachable(wish));
    }

    public void SetStatByLevel(int target)
    {
        if (Weapon is not { } weapon || WeaponDefine == null)
        {
            UpgradeLayer.Active = LevelFull.Active = false;
            return;
        }
        TargetLevel = target;
        Write(target);
        bool isFull = Steps == 0 || (target == weapon.level && target >= Steps);
        bool isTooHard = !isFull && Data.playerData.smeltingLevel + 1 < target;
        bool isAhead = !isFull && target > weapon.level;
        (UpgradeLayer.Active, LevelFull.Active) = (!isFull, isFull);
        (pay.Active, SmeltingLevel.Active, CanUpgrade.Node.Active) = (isAhead && !isTooHard, isTooHard, !isAhead && !isTooHard);
        (best.Words, practice.Words, CanUpgrade.Words) =
            (ST.s(texts.GetStartID() + AtItsBest), ST.s(texts.GetStartID() + Practice), ST.s(texts.GetStartID() + Improve));

        string words = ST.s(texts.GetStartID() + LevelWord);
        level.Around = words + (target < 1 ? "-" : "{0}");
        level.Show(weapon.level, Steps, target);
        (current.Active, ahead.Active) = (!isAhead, isAhead);
        from.Words = words + (weapon.level < 1 ? "-" : $"{weapon.level}");
        to.Write($"{target}");
        if (pay.Active)
        {
            ShowCost(weapon);
        }
    }

    private void ShowCost(JX_WeaponData weapon)
    {
        (int money, int item, int count) = CostTo(weapon);
        int owned = item > 0 ? Data.GetExGachaTicketData(item).count : 0;
        UpgradePrice.Show(money, Data.playerData.playerMoney);
        UpgradeItem.SetTicketIcon(item);
        UpgradeItemName.Words = item == 0 ? "" : $"{ST.s(ST.EXTICKET + item)} x{count} ({owned})";
        UpgradeItemName.Color = owned < count ? Missing : Color.White;
        UpgradeButton.Enabled = money <= Data.playerData.playerMoney && owned >= count;
        UpgradeButton.Graphic!.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(UpgradeButton.Enabled ? "button-gold" : "button-disabled");
    }

    /// <summary>The price of all levels up to the chosen one. They need only one kind of material: see <see cref="Reachable"/>.</summary>
    private (int Money, int Item, int Count) CostTo(JX_WeaponData weapon)
    {
        int levels = TargetLevel - weapon.level;
        JX_IDCount[] things = [.. WeaponLevelDefine!.itemList.Skip(weapon.level).Take(levels).Where(static step => step.id != 0)];
        return (WeaponLevelDefine.priceList.Skip(weapon.level).Take(levels).Sum(), things.LastOrDefault()?.id ?? 0, things.Sum(static step => step.count));
    }

    /// <summary>Stops before a level that needs another kind of material.</summary>
    private int Reachable(int target)
    {
        int first = 0;
        for (int step = Weapon?.level ?? 0; step < Math.Min(target, Steps); step++)
        {
            int item = WeaponLevelDefine!.itemList[step].id;
            first = first == 0 ? item : first;
            if (item != 0 && item != first)
            {
                return step;
            }
        }
        return target;
    }

    /// <summary>The material polishes the weapon.</summary>
    private IEnumerator LevelUp()
    {
        if (Weapon is not { } weapon || WeaponDefine == null || TargetLevel <= weapon.level)
        {
            yield break;
        }
        (int uid, int before, int target) = (weapon.UID, weapon.level, TargetLevel);
        (_, int item, _) = CostTo(weapon);
        var ask = new Ask<JX_ClientWeaponLevelUp>(request => request.Execute(uid, target)) { Unless = HasChanged };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            if (HasChanged())
            {
                ShowChange(uid);
            }
            yield break;
        }
        KZ_Log.Log("JX_ClientWeaponLevelUp OK");
        // The player may close the window during the animation.
        RefreshCallback?.Invoke(uid);
        stone.SetTicketIcon(item);
        pay.Active = false;
        clips.Play("Better");
        yield return Rubbed;
        ShowHands(weapon);
        SetStatByLevel(weapon.level);
        yield return Told;
        KZ_MessageClass.Show(ST.s(texts.GetStartID() + IsBetter));

        bool HasChanged() => Data.GetWeaponData(uid)?.level != before;
    }

    /// <summary>Something that the player had given up was carried out after all: it was sold, or is better already.</summary>
    private void ShowChange(int uid)
    {
        RefreshCallback?.Invoke(uid);
        if (Data.GetWeaponData(uid) == null)
        {
            DestroyUI();
        }
        else
        {
            SetInfo(uid);
        }
    }

    /// <summary>Ignores further taps until the action is finished.</summary>
    private void Once(IEnumerator action)
    {
        if (!isBusy)
        {
            StartTask(Alone(action));
        }
    }

    private IEnumerator Alone(IEnumerator action)
    {
        isBusy = true;
        yield return action;
        isBusy = false;
    }
}
