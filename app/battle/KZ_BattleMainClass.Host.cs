namespace Lanterns.App;

/// <content>Passes what the rules want to show to the part that shows it.</content>
public sealed partial class KZ_BattleMainClass
{
    /// <summary>The attacker of the last hit, for its damage number, which is shown in the next call.</summary>
    private KZ_BattleCharacterClass? striker;

    protected override float SummonDistance => view.Outside;

    public override void EnablePlayerButton(int iSlot, bool isEnable) => deck.EnablePlayerButton(iSlot, isEnable);

    public override void EnablePlayerButtonSkill(int iSlot, bool isEnable) => deck[iSlot]?.EnableSkill(isEnable);

    public override void EnablePlayerButtonMove(int iSlot, bool isEnable) => deck[iSlot]?.moveEnabled = isEnable;

    public override void EnablePlayerButtonPressure(int iSlot, bool isEnable) => deck[iSlot]?.EnablePressureState(isEnable);

    public override void SetButtonSPFull(int iSlot) => deck[iSlot]?.showSPFull = true;

    public override void ShakeButton(int iSlot) => deck[iSlot]?.Shake();

    public override void SetAllyHP(int slot, int HP, int MaxHP, int barrier)
    {
        base.SetAllyHP(slot, HP, MaxHP, barrier);
        deck[slot]?.SetHP(HP, MaxHP, barrier);
    }

    public override void SetAllySP(int slot, int SP, int MaxSP)
    {
        base.SetAllySP(slot, SP, MaxSP);
        deck[slot]?.SetSP(SP, MaxSP);
    }

    public override void SetTargetHPBar(
        KZ_BattleCharacterClass battleChar, int targetSlot, int lastHP, int HP, int maxHP, int barrier, KZ_Element element,
        int lastOverkill, int curOverkill, int maxOverkill)
    {
        base.SetTargetHPBar(
            battleChar, targetSlot, lastHP, HP, maxHP, barrier, element, lastOverkill, curOverkill, maxOverkill);
        if (isInit && (targetSelected < 0 || targetSelected == targetSlot))
        {
            targetBar.SetTargetHPBar(battleChar, lastHP, maxHP, lastOverkill, maxOverkill);
        }
    }

    public override void UpdateBuffIcon(KZ_BattleCharacterClass battleChar)
    {
        base.UpdateBuffIcon(battleChar);
        (battleChar.look as FighterLook)?.SetState(battleChar.buffState);
        if (battleChar.selfSide == KZ_Side.PLAYER_SIDE)
        {
            deck[battleChar.selfSlotID]?.ShowHeld();
        }
    }

    public override void DoAttack(
        Node fromObject, KZ_ActionDefine action, int _skillID, int _terrainStateID, KZ_EnemySpawn? enemySpawn, Node targetObject)
    {
        base.DoAttack(fromObject, action, _skillID, _terrainStateID, enemySpawn, targetObject);
        // The party's skills are announced by a picture instead.
        if (action.actionID > 1 && fromObject.Get<KZ_BattleCharacterClass>() is { selfSide: KZ_Side.ENEMY_SIDE } enemy)
        {
            numbers.ShowSkill(_skillID > 0 ? _skillID : enemy.action2SkillID, enemy.Node.WorldPosition);
            if (enemy.IsDue && enemy.look is FighterLook { IsLarge: true })
            {
                blows.Gather(enemy);
            }
        }
    }

    public override void ShowHit(KZ_BattleCharacterClass by, KZ_BattleCharacterClass struck, Vector3 place, bool isCritical)
    {
        striker = by;
        blows.Show(by, struck, place, isCritical);
    }

    public override void ShowBrokenBarrier(KZ_BattleCharacterClass one) => blows.BreakBarrier(one);

    public override void PlayOverkillEffect()
    {
        sounds.PlaySound("Mic_Ice01");
        loot.OpenChest();
    }

    public override Node? SpawnHitText(KZ_HitTextType _type, float x, float y, float z, bool isRandomPos)
    {
        base.SpawnHitText(_type, x, y, z, isRandomPos);
        return numbers.ShowWord(_type, new(x, y, z));
    }

    public override Node? SpawnHitNum(int number, float x, float y, float z, bool isCritical)
    {
        KZ_BattleCharacterClass? by = striker;
        striker = null;
        return numbers.ShowHit(number, new(x, y, z), isCritical, by);
    }

    public override Node? SpawnReflectHitNum(int number, float x, float y, float z) => numbers.ShowReflectHit(number, new(x, y, z));

    public override Node? SpawnHealNum(int number, float x, float y, float z)
    {
        sounds.PlaySound("se098");
        return numbers.ShowHeal(number, new(x, y, z));
    }

    public override Node? SpawnPoisonNum(int number, float x, float y, float z, float size)
    {
        sounds.PlaySound("se_poison_dam");
        return numbers.ShowPoison(number, new(x, y, z), size);
    }

    public override Node? SpawnBleedNum(int number, float x, float y, float z, float size)
    {
        sounds.PlaySound("SFX_010_bleed");
        return numbers.ShowBleed(number, new(x, y, z), size);
    }

    public override Node? SpawnEffect(KZ_Side side, string fileName, int effectID, bool isLoop) =>
        effects.SpawnClip(side, fileName, effectID, isLoop);

    public override Node? SpawnParticle(string fileName, bool isLoop) => effects.Spawn(fileName, isLoop);

    public override Node? SpawnBodyEffect(KZ_Side side, string fileName, int effectID) =>
        effects.SpawnClip(side, fileName, effectID, isLoop: true);

    public override Node? SpawnBodyParticle(string fileName) => effects.Spawn(fileName, lasts: true);

    public override void StartParticle(Node newObject, bool isLoop) => effects.Start(newObject, isLoop);

    public override void StartParticle(Node newObject, bool isLoop, bool isScaleUpStart) => effects.Start(newObject, isLoop);

    public override void StopBodyEffectObject(Node effectObject) => effects.Stop(effectObject);

    public override void StopEffectObject(Node effectObject) => effects.Stop(effectObject);

    public override SoundClip? LoadSound(string resName) => sounds.LoadSound(resName);

    public override void EditorRestartBGM() => sounds.PlayQuestMusic();

    public override void PlaySound(string resName) => sounds.PlaySound(resName);

    public override void PlayVoice(int CharID, KZ_VoiceType type) => sounds.PlayVoice(CharID, type);

    public override void ShakeCamera(int shakeID) => view.Shake(shakeID * 0.1f);

    public override void InitEnemyCharacter()
    {
        // The enemies are placed in their slots first, and then moved out of sight together.
        view.GroupOf(KZ_Side.ENEMY_SIDE).X = 0;
        base.InitEnemyCharacter();
        view.GroupOf(KZ_Side.ENEMY_SIDE).X = view.Outside;
        targetBar.SetHPBarDirectly(null);
    }

    protected override Node? NewBody(KZ_Side side, int charID)
    {
        Node body = Game.Layouts.Make("Battle/Fighter", view.GroupOf(side))!;
        Node? figure = FigureOf(charID);
        if (figure == null)
        {
            int alias = KZ_CharacterTable.Instance.ResolveBattleCharAlias(charID);
            KZ_Log.Error($"Char Prefab not exist. charID:{charID} BattleChar ID: {alias}");
        }
        body.Get<FighterLook>()!.Wear(figure);
        return body;
    }

    protected override void Dress(KZ_BattleCharacterClass made)
    {
        FighterLook look = made.Get<FighterLook>()!;
        look.Follow(made);
        look.Touched = () => PickEnemy(made);
    }

    protected override void ShowTarget(KZ_BattleCharacterClass enemy) => targetBar.SetHPBarDirectly(enemy);

    protected override void NormalAttack(KZ_BattleCharacterClass one, Node target) => deck[one.selfSlotID]?.NormalActtack();

    protected override void RefershBattleButton()
    {
        foreach (KZ_BattleButtonClass card in deck.All)
        {
            card.UpdateHPSP();
        }
    }

    protected override void ShowLoot(Loot loot, Vector3 from) => this.loot.ShowLoot(loot, from);

    protected override void ShowTaking(Loot loot, float delay) => this.loot.ShowTaking(loot, delay);

    protected override void ShowTaken(Loot loot)
    {
        this.loot.ShowTaken(loot);
        switch (loot.Type)
        {
            case KZ_DropType.MONEY:
                topBar.Money.Raise(battleReward[0]);
                sounds.PlaySound("coindrop");
                sounds.PlaySound("se_cashier");
                break;
            case KZ_DropType.SOUL:
                deck.Soul.Raise(battleReward[1]);
                break;
            case KZ_DropType.EXP:
                deck.Exp.Raise(battleReward[2]);
                break;
            case >= KZ_DropType.EGG_1 and <= KZ_DropType.EGG_5:
                topBar.Egg.Raise(eggGet);
                sounds.PlaySound("eggdrop");
                break;
        }
    }

    protected override void ShowSpeech(KZ_BattleCharacterClass battleChar, KZ_BattleSpeech speech, string? page)
    {
        bool isFirst = page != null && !speechBubble.Node.Active;
        if (speech.aniName.Length > 0 && (isFirst || page == null))
        {
            battleChar.PlayAnime(isFirst ? speech.aniName : Stand);
        }
        if (speech.particleName.Length > 0 && isFirst)
        {
            battleChar.SpawnParticleEffect(speech.particleName, speech.particleOffset);
        }
        speechBubble.Say(HeightOf(battleChar, 1), speech.bubbleType == 1, page);
        targetBar.ShrinksWhenPressed = speechBubble.IsOverBars;
    }

    protected override void ShowCutIn(KZ_BattleCharacterClass user)
    {
        cutIns.Join(user);
        sounds.CallSkill(user.charID);
    }

    protected override void HideCutIns() => cutIns.Hide();

    private void ShowGains()
    {
        topBar.Money.Set(battleReward[0]);
        topBar.Egg.Set(eggGet);
        deck.Soul.Set(battleReward[1]);
        deck.Exp.Set(battleReward[2]);
    }
}
