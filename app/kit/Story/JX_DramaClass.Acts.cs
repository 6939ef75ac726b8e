/*
 * Carries out the acts of one section of a scene. Enter sorts them by TurnOf and hands each to Do,
 * which picks a handler by the act's kind and value type: Move for figures, Tell for texts, Set
 * for switches, Place for grid positions. Acts that take time or need the player are noted in
 * running. CONTENT and MINI_DRAMA_CONTENT share one line, so code that empties it must also take
 * CONTENT out of running.
 */
namespace Lanterns.App;

/// <content>What each act of a section does.</content>
public sealed partial class JX_DramaClass
{
    /// <summary>
    /// The Y steps are negative because rows count downwards while Y grows upwards: with MiniStep,
    /// number 1 lies at (-450, 275), 5 at (0, 0) and 6 at (450, 0). Numbers outside 1 to 9 leave
    /// the grid.
    /// </summary>
    private static readonly Vector2 MiniStep = new(450, -275), SystemStep = new(300, -250);

    private readonly DramaLine line = new();
    private readonly List<Said> said = [];
    /// <summary>
    /// The talker stays from section to section until a NAME act replaces it or a frame closes; the
    /// voice starts empty in each section.
    /// </summary>
    private string talker = "", voice = "";
    private bool BGEffect = true;
    private bool isChooseButtonEnable;

    /// <summary>The scene waits until the player presses a certain button.</summary>
    private bool IsAsking => isChooseButtonEnable || pointer.IsPending;

    public void ChooseButtonClick()
    {
        // A second press finds the flag down and does nothing, so one choice advances the scene
        // once. The flag and running are cleared before NextDrama, so this choice no longer counts
        // as asked when it runs.
        if (isChooseButtonEnable)
        {
            isChooseButtonEnable = false;
            running.Remove(DramaActType.CHOOSE);
            Game.Stage.FadeOut(ChooseLayer);
            ChooseLayer.Active = false;
            NextDrama();
        }
    }

    private static bool IsClear(string name) => Is(name, "clear");

    /// <summary>A place in a grid of three by three, numbered from the top left, row by row.</summary>
    private static Vector3 Place(int number, Vector2 step) =>
        new(((number - 1) % 3 - 1) * step.X, ((number - 1) / 3 - 1) * step.Y, 0);

    private void Enter(JX_DramaSection section)
    {
        voice = "";
        int lines = said.Count;
        // Whether clips repeat has to be known before one begins, and a figure has to exist before it moves.
        foreach (JX_DramaActBase act in section.table.OrderBy(static act => TurnOf(act.type)))
        {
            Do(act);
        }
        // Runs once after all acts, when the section has said everything about its figures.
        figures.Act();
        if (said.Count > lines)
        {
            // NAME and VOICE may stand after the text in the table, so the entry gets its speaker
            // and voice only now. If a section has several texts, only the last entry is
            // completed.
            said[^1] = said[^1] with { Name = MiniDramaLayer.Active ? MiniTalkName.Words : talker, Voice = voice };
        }
        Refresh();
    }

    /// <summary>
    /// Lower turns go first, and OrderBy keeps the table's order within a turn. BG_EFFECT has turn
    /// 1 and BG turn 2, so the switch applies to a picture of the same section wherever it stands.
    /// Likewise NPC_CLEAR removes the old figures before NPC1 to NPC5 bring new ones.
    /// </summary>
    private static int TurnOf(DramaActType act) => act switch
    {
        >= DramaActType.NPC1_ANI_LOOP and <= DramaActType.NPC5_ANI_LOOP => 0,
        DramaActType.BG or DramaActType.NPC_TALK => 2,
        >= DramaActType.NPC1 and <= DramaActType.NPC5 => 2,
        >= DramaActType.NPC1_FLIP and <= DramaActType.NPC5_SCALE_TO => 2,
        _ => 1,
    };

    private void Do(JX_DramaActBase act)
    {
        // The figure case must stay first, because its acts have the same value types as those
        // below and would be taken for texts or switches. An act that fits no case is ignored.
        switch (act)
        {
            case { type: >= DramaActType.NPC1 and <= DramaActType.NPC5_SCALE_TO }:
                // Relies on kinds that lie in blocks of five, one value for each figure. A type 12
                // after NPC1 gives group 10, so the figure with index 2 and the kind NPC1 + 10,
                // and Move needs cases for the first figure only.
                int group = (act.type - DramaActType.NPC1) / 5 * 5;
                Move(figures[act.type - DramaActType.NPC1 - group], DramaActType.NPC1 + group, act);
                break;
            case JX_DramaActStr { str: var words }:
                Tell(act.type, words);
                break;
            case JX_DramaActBool { b: var on }:
                Set(act.type, on);
                break;
            case JX_DramaActInt { v: var number }:
                Place(act.type, number);
                break;
            case JX_DramaActFloat { type: DramaActType.CONTINUE, v: var seconds }:
                ContinueTimeCount = seconds;
                break;
            case JX_DramaActFloat { type: DramaActType.WAIT, v: var seconds }:
                // A wait of 0 still leaves a count above zero when WAIT joins running.
                WaitTimeCount = Math.Max(seconds, 0.001f);
                running.Add(DramaActType.WAIT);
                break;
        }
    }

    /// <param name="kind">the act's kind for the first figure</param>
    private void Move(SceneFigure figure, DramaActType kind, JX_DramaActBase act)
    {
        // Kind and value type must both match, or nothing happens. A jump also needs true.
        switch (kind, act)
        {
            case (DramaActType.NPC1, JX_DramaActStr { str: var name }):
                figure.Show(name, SkinID, CharGrade);
                break;
            case (DramaActType.NPC1_ANI, JX_DramaActStr { str: var clip }):
                figure.Animate(clip);
                break;
            case (DramaActType.NPC1_ANI_LOOP, JX_DramaActBool { b: var repeats }):
                figure.Repeats = repeats;
                break;
            case (DramaActType.NPC1_FLIP, JX_DramaActBool { b: var flip }):
                figure.Flip(flip);
                break;
            case (DramaActType.NPC1_OFFSET, JX_DramaActVec3 { v: var offset }):
                figure.Offset(offset);
                break;
            case (DramaActType.NPC1_SCALE, JX_DramaActFloat { v: var scale }):
                figure.Scale(scale);
                break;
            case (DramaActType.NPC1_MOVEX, JX_DramaActVec3 { v: var way }):
                figure.MoveX(way);
                break;
            case (DramaActType.NPC1_MOVEY, JX_DramaActVec3 { v: var way }):
                figure.MoveY(way);
                break;
            case (DramaActType.NPC1_SCALE_TO, JX_DramaActVec3 { v: var way }):
                figure.ScaleTo(way);
                break;
            case (DramaActType.NPC1_SHAKE, JX_DramaActBool { b: var shakes }):
                figure.Shake(shakes);
                break;
            case (DramaActType.NPC1_JUMP, JX_DramaActBool { b: true }):
                figure.Jump();
                break;
        }
    }

    private void Tell(DramaActType kind, string words)
    {
        switch (kind)
        {
            case DramaActType.TITLE:
                title.Show(words);
                break;
            case DramaActType.NAME:
                talker = NameOf(words);
                break;
            case DramaActType.CONTENT or DramaActType.MINI_DRAMA_CONTENT:
                Say(words);
                break;
            case DramaActType.CONTENT_SRW:
                scroll.Show(StringCommand.Unescape(words));
                break;
            case DramaActType.AREA_BUTTON or DramaActType.AREA_BUTTON_L or DramaActType.AREA_BUTTON_R:
                pointer.Show(words, kind);
                break;
            case DramaActType.AREA_BUTTON_CLICK:
                pointer.ClickNow(words);
                break;
            case DramaActType.MINI_DRAMA_ICON:
                MiniIcon.SetIcon(Game.Assets.Texture(words));
                break;
            case DramaActType.MINI_DRAMA_NAME:
                MiniTalkName.Words = words;
                break;
            case DramaActType.SYSTEM_DRAMA_CONTENT:
                // The system text is set whole, so a line that is still appearing is emptied and
                // no longer counts as running.
                line.Begin("");
                running.Remove(DramaActType.CONTENT);
                SystemContent.Words = StringCommand.Unescape(words);
                break;
            case DramaActType.BG:
                ShowBackground(words);
                break;
            case DramaActType.BGM:
                JX_BGMClass.instance?.Play(words);
                break;
            // While isFast is set, effects and voices match no case, and the log entry gets no
            // voice either.
            case DramaActType.SE when !isFast:
                PlayEffect(words);
                break;
            case DramaActType.VOICE when !isFast:
                voice = words;
                voices.Speak(words);
                break;
            case DramaActType.CLEAR or DramaActType.CLEAR_WITHOUT:
                Game.Assets.ReleaseUnused();
                break;
            case DramaActType.CHOOSE:
                isChooseButtonEnable = true;
                running.Add(DramaActType.CHOOSE);
                ChooseText.Words = words;
                ChooseLayer.Active = true;
                break;
        }
    }

    private void Set(DramaActType kind, bool on)
    {
        switch (kind)
        {
            case DramaActType.MENU:
                MenuLayout.Active = on;
                break;
            case DramaActType.MINI_DRAMA or DramaActType.SYSTEM_DRAMA:
                // Both frames go whether the window is switched on or off. Each layer is set from
                // the same act, so at most one stays: MINI_DRAMA with true closes the system
                // window, and either kind with false closes both.
                frame.Hide();
                frame2.Hide();
                MiniDramaLayer.Active = on && kind == DramaActType.MINI_DRAMA;
                SystemDramaLayer.Active = on && kind == DramaActType.SYSTEM_DRAMA;
                break;
            case DramaActType.POPUP_FRAME:
                Unfold(frame, frame2, on);
                break;
            case DramaActType.POPUP_FRAME2:
                Unfold(frame2, frame, on);
                break;
            case DramaActType.BG_EFFECT:
                BGEffect = on;
                break;
            case DramaActType.BGM_PLAY:
                JX_BGMClass.instance?.Play(on);
                break;
            case DramaActType.SHAKE_CAM:
                shakesStage = on;
                break;
            case DramaActType.NPC_CLEAR:
                figures.Clear();
                break;
        }
    }

    private void Place(DramaActType kind, int number)
    {
        switch (kind)
        {
            case DramaActType.MINI_DRAMA_POS:
                MiniDramaLayer.Position = Place(number, MiniStep);
                break;
            case DramaActType.SYSTEM_DRAMA_POS:
                SystemDramaLayer.Position = Place(number, SystemStep);
                break;
            case DramaActType.NPC_TALK:
                figures.Talk(number);
                break;
        }
    }

    private void Unfold(Unfolding paper, Unfolding other, bool open)
    {
        // The counterpart of Set, which hides the frames for a small window: here the small
        // windows go, even if the frame is only closing.
        MiniDramaLayer.Active = SystemDramaLayer.Active = false;
        other.Hide();
        paper.Start(open);
        if (!open)
        {
            // Closing drops the speaker and the text. It has the same turn as NAME and CONTENT, so
            // a section that closes a frame and brings a new text needs the closing first in its
            // table.
            talker = "";
            line.Begin("");
            running.Remove(DramaActType.CONTENT);
        }
    }

    private void Say(string words)
    {
        words = LineOf(words);
        line.Begin(words);
        // A text without visible letters, empty or only color tags, is whole from the start, so
        // there is nothing to wait for and no entry in the log.
        if (line.IsWhole)
        {
            running.Remove(DramaActType.CONTENT);
            return;
        }
        running.Add(DramaActType.CONTENT);
        said.Add(new("", words, ""));
    }

    private void ShowBackground(string name)
    {
        // A name for which no texture is found leaves the old background as it is.
        if (IsClear(name))
        {
            BGLoader.ClearBG();
        }
        else if (Game.Assets.Texture(name) is { } texture)
        {
            BGLoader.SetBG(name, texture, BGEffect);
        }
    }

    private void PlayEffect(string name)
    {
        if (name.Contains('/'))
        {
            sounds.PlayWithPath(name);
        }
        else
        {
            sounds.Play(name);
        }
    }

    /// <summary>A line of the back-log.</summary>
    private sealed record Said(string Name, string Words, string Voice);
}
