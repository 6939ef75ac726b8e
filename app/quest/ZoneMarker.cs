namespace Lanterns.App;

/// <summary>The marker of an island on a chapter's map. It shows whether the zone is open, new or cleared.</summary>
public sealed class ZoneMarker : Component
{
    [Child("Lock")] private readonly Node padlock = null!;
    [Child("Button")] private readonly Node button = null!;
    [Child("Button/ButtonGraphic/Plate/Text")] private readonly Text name = null!;
    [Child("Button/ButtonGraphic/IconClear")] private readonly Node clearMark = null!;
    [Child("Button/ButtonGraphic/IconOpen")] private readonly Node openMark = null!;
    [Child("Button/ButtonGraphic/IconOpen/Glow")] private readonly Beckons glow = null!;
    [Child("Button/ButtonGraphic/IconNew")] private readonly Node newMark = null!;
    [Child("Button/ButtonGraphic/IconPlaque")] private readonly BonusTag plaque = null!;
    [Child("Button/ButtonGraphic/QuestIcon")] private readonly Node picture = null!;
    [Child("Button/ButtonGraphic/QuestIcon/Icon")] private readonly QuestIcon icon = null!;
    [Child("Button/ButtonGraphic/Time")] private readonly Node time = null!;
    [Child("Button/ButtonGraphic/Time/Left")] private readonly Countdown timeLeft = null!;

    public bool IsOpen => Node.Active && button.Active;

    /// <summary>Lets its light pulse, as the story continues here.</summary>
    public bool Calls
    {
        get => glow.Enabled;
        set => glow.Enabled = value;
    }

    /// <summary>Shows that the zone will open later.</summary>
    public void ShowLock() => (Node.Active, padlock.Active, button.Active) = (true, true, false);

    public void Show(string words, bool isClear, bool isNew)
    {
        (Node.Active, padlock.Active, button.Active) = (true, false, true);
        name.Words = words;
        (clearMark.Active, openMark.Active, newMark.Active) = (isClear, !isClear, !isClear && isNew);
    }

    /// <param name="seconds">until the zone closes; 0 if it stays open</param>
    public void ShowTime(double seconds)
    {
        time.Active = seconds > 0;
        timeLeft.Ended = () => Node.Active = false;
        timeLeft.For(seconds);
    }

    public void ShowIcon(int quest)
    {
        picture.Active = true;
        icon.Show(quest);
    }

    public void ShowBonus(KZ_QuestInfo quest) => plaque.Show(true, BonusTag.WordsFor(quest).FirstOrDefault());
}
