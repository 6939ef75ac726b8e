namespace Lanterns.App;

/// <content>Equipping and selling it.</content>
public sealed partial class JX_WeaponInfoClass
{
    /// <summary>How many changes are side by side.</summary>
    private const int InALine = 2;

    private const int NotForThem = 93;

    /// <summary>How much more space the description has if the weapon isn't offered to anybody.</summary>
    private const float WithoutGain = 114;

    private const string Up = "<color=#3E8F3A>+", Down = "<color=#C23A2E>", End = "</color>";

    [Child("Dialog/EquipButton")] private readonly Node EquipButton = null!;
    [Child("Dialog/UnEquipButton")] private readonly Node UnEquipButton = null!;
    [Child("Dialog/SellButton")] private readonly Node SellButton = null!;
    [Child("Dialog/Gain")] private readonly Node gain = null!;
    [Child("Dialog/Gain/Face")] private readonly CharacterFace face = null!;
    [Child("Dialog/Gain/Text")] private readonly Text changes = null!;

    /// <summary>Gives the weapon to the character, or takes it from its owner.</summary>
    public void EquipButtonClick()
    {
        if (Weapon is { equipCharUID: 0 } && CharData is { } self && self.weaponSlot.Where((_, hand) => hand != Slot).Any(uid => Data.GetWeaponData(uid)?.ID == Weapon.ID))
        {
            KZ_MessageClass.Show(ST.s(texts.GetStartID() + OneIsEnough));
            return;
        }
        Once(SetWeapon());
    }

    public void SellButtonClick()
    {
        if (Weapon is not { } weapon || WeaponDefine is not { } define)
        {
            return;
        }
        TradeDialog? dialog = TradeDialog.Ask(
            string.Format(ST.s(texts.GetStartID() + SellIt), ST.s(ST.WEAPON + weapon.ID)), "Weapons/Sell", () => Once(Sell()));
        if (dialog == null)
        {
            return;
        }
        dialog.Node.Z = Math.Min(dialog.Node.Z, Node.Z - Nearer);
        dialog.About(weapon);
        if (define.grade >= FurnaceFire.Famed)
        {
            dialog.Warns();
        }
        if (define.sellItemID > 0)
        {
            dialog.Note(string.Format(ST.s(texts.GetStartID() + And), ST.s(ST.EXTICKET + define.sellItemID), define.sellItemCount));
        }
        if (define.sellPrice > 0)
        {
            dialog.Brings(define.sellPrice);
        }
    }

    private void ShowHands(JX_WeaponData weapon)
    {
        bool isCarried = weapon.equipCharUID > 0, isOffered = CharUID > 0 && CharData != null && !isCarried;
        bool isOfUse = WeaponDefine != null && CharData != null && WeaponDefine.condition.isActive(CharData);
        EquipButton.Active = isOffered && isOfUse;
        UnEquipButton.Active = isCarried;
        SellButton.Active = CharUID == 0 && !isCarried;
        gain.Active = isOffered;
        MakeRoom(isOffered ? 0 : WithoutGain);
        if (isOffered)
        {
            face.Show(CharData!.ID);
            changes.Words = isOfUse ? ChangesFor(CharData, weapon)
                : string.Format(ST.s(texts.GetStartID() + NotForThem), ST.s(ST.CHAR_NAME + CharData.ID));
        }
    }

    /// <summary>The difference to the weapon in the same hand.</summary>
    private string ChangesFor(KZ_CharData self, JX_WeaponData weapon)
    {
        KZ_LevelStat now = weapon.GetFinishStat(self), before = Data.GetWeaponData(self.weaponSlot[Slot])?.GetFinishStat(self) ?? default;
        KZ_LevelStat change = new() { HP = now.HP - before.HP, ATK = now.ATK - before.ATK, DEF = now.DEF - before.DEF, HEL = now.HEL - before.HEL };
        return string.Join('\n', FigureNames.Of(change).Where(static one => one.Value != 0)
            .Select(static one => $"{one.Name} {(one.Value > 0 ? Up : Down)}{one.Value}{End}")
            .Chunk(InALine).Select(static line => string.Join("   ", line)));
    }

    private IEnumerator SetWeapon()
    {
        if (Weapon is not { } weapon)
        {
            yield break;
        }
        (int uid, int holder, int replaced) = (weapon.UID, weapon.equipCharUID, 0);
        (int who, int slot, int given) = (CharUID, Slot, uid);
        if (holder != 0)
        {
            (who, slot, given) = (holder, Math.Max(0, Array.IndexOf(Data.FindCharByUID(holder)?.weaponSlot ?? [], uid)), 0);
        }
        else
        {
            replaced = CharData?.weaponSlot[Slot] ?? 0;
        }
        var ask = new Ask<JX_ClientCharSetWeapon>(request => request.Execute(who, slot, given));
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        Chime.Play("se_pickup");
        RefreshCallback?.Invoke(uid);
        if (replaced > 0)
        {
            RefreshCallback?.Invoke(replaced);
        }
        SetInfo(CharUID, Slot, uid, RefreshCallback);
    }

    private IEnumerator Sell()
    {
        if (Weapon is not { } weapon)
        {
            yield break;
        }
        int uid = weapon.UID;
        var ask = new Ask<JX_ClientSellWeapon>(request => request.Execute(uid));
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        RefreshCallback?.Invoke(uid);
        if (WeaponDefine is { } define)
        {
            KZ_PresentDialogClass.Show(new KZ_Gift
            {
                money = define.sellPrice,
                exTicketID = Math.Max(0, define.sellItemID),
                exTicketCount = define.sellItemID > 0 ? define.sellItemCount : 0,
            });
            KZ_PresentDialogClass.instance?.Node.Z = Math.Min(KZ_PresentDialogClass.instance.Node.Z, Node.Z - Nearer);
        }
        DestroyUI();
    }
}
