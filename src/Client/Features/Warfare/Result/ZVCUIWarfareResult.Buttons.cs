/*
 * Wires the result screen's buttons, chooses which of them show, and carries out the ways off the
 * screen. A click that leaves goes through Leave, which pauses the screen, calls Init on the
 * repeat operation and tells of a level-up before the actual step runs. ShowButtons has to run
 * again whenever the repeat state changes, because repeating replaces the buttons with the badge.
 */
using System.Collections;

namespace Veltrane.Client;

public sealed partial class ZVCUIWarfareResult
{
    public ZVCUIComStateButton m_btn_ZVM_UI_WARFARE_RESULT_BTN_MAIN = null!;
    public ZVCUIComStateButton m_btn_ZVM_UI_WARFARE_RESULT_BTN_LIST = null!;
    public ZVCUIComStateButton m_btn_ZVM_UI_WARFARE_RESULT_BTN_RESTART = null!;
    public ZVCUIComStateButton m_btn_ZVM_UI_WARFARE_RESULT_BTN_CONFIRM = null!;
    public ZVCUIComStateButton m_btn_ZVM_UI_WARFARE_RESULT_BTN_NEXTMISSION = null!;

    /// <summary>Takes the place of all buttons while an operation repeats itself.</summary>
    public RepeatBadge m_Repeat = null!;

    public void CloseToOK() => CloseTo(static run => run.PrepareExit());

    /// <summary>
    /// PrepareExit is not called on this way, so no stage is set to return to.
    /// </summary>
    public void CloseToHome() => CloseTo(static _ => ZVM_SCEN_ID.NSI_HOME);

    /// <summary>Starts the same warfare once more.</summary>
    public static void Retry()
    {
        // Does nothing outside the warfare scene. A repeating run calls this directly and not
        // through Leave, so Init is not called on its operation.
        if (Operations.Manager is { } manager && manager.GetNowScenID() == ZVM_SCEN_ID.NSI_WARFARE_GAME)
        {
            // Set before the scene is entered again, so that it is already there when the scene
            // starts.
            manager.Get_ZVC_SCEN_WARFARE_GAME()!.m_bRetry = true;
            Operations.GoTo(ZVM_SCEN_ID.NSI_WARFARE_GAME);
        }
    }

    void InitButtons()
    {
        ZVCUtil.SetBindFunction(m_btn_ZVM_UI_WARFARE_RESULT_BTN_MAIN, CloseToHome);
        ZVCUtil.SetBindFunction(m_btn_ZVM_UI_WARFARE_RESULT_BTN_LIST, CloseToOK);
        ZVCUtil.SetBindFunction(m_btn_ZVM_UI_WARFARE_RESULT_BTN_RESTART, OnClickRetry);
        ZVCUtil.SetBindFunction(m_btn_ZVM_UI_WARFARE_RESULT_BTN_CONFIRM, CloseToOK);
        ZVCUtil.SetBindFunction(m_btn_ZVM_UI_WARFARE_RESULT_BTN_NEXTMISSION, PlayNextOperation);
        ZVCUtil.SetBindFunction(m_Repeat.m_Button, OnClickRepeatOperation);
        ZVCUtil.SetHotkey(m_btn_ZVM_UI_WARFARE_RESULT_BTN_CONFIRM, HotkeyEventType.Confirm);
        // Shares its hotkey with the confirm button; ShowButtons never shows the two together.
        ZVCUtil.SetHotkey(m_btn_ZVM_UI_WARFARE_RESULT_BTN_NEXTMISSION, HotkeyEventType.Confirm);
    }

    void ShowButtons()
    {
        m_Repeat.Refresh();
        // Without a result only the main and confirm buttons remain. With a stage and a next
        // operation, the next button takes the place of confirm; while repeating, all five are
        // hidden.
        var (isFree, hasStage, hasNext) = (!ZVCRepeatOperaion.IsRunning, run is { BelongsToStage: true }, run?.NextOperation is not null);
        m_btn_ZVM_UI_WARFARE_RESULT_BTN_MAIN.Object.SetActive(isFree);
        m_btn_ZVM_UI_WARFARE_RESULT_BTN_LIST.Object.SetActive(isFree && hasStage);
        m_btn_ZVM_UI_WARFARE_RESULT_BTN_RESTART.Object.SetActive(isFree && hasStage);
        m_btn_ZVM_UI_WARFARE_RESULT_BTN_CONFIRM.Object.SetActive(isFree && !hasNext);
        m_btn_ZVM_UI_WARFARE_RESULT_BTN_NEXTMISSION.Object.SetActive(isFree && hasNext);
    }

    void CloseTo(Func<RunResult, ZVM_SCEN_ID> choose)
    {
        if (run is { } result)
        {
            Leave(() =>
            {
                // Chosen only after the level-up has been told, so the exit is not prepared early;
                // it has to be known before Close.
                m_NextScenID = choose(result);
                Close();
            });
        }
    }

    void PlayNextOperation()
    {
        if (run?.NextOperation is { } stage)
        {
            Leave(() =>
            {
                // Episode, act and popup are all set before the scene change, so the scene opens
                // on the next stage.
                Operations.EpisodeScene.SetEpisodeID(stage.EpisodeId);
                Operations.EpisodeScene.SetReservedActID(stage.ActId);
                ZVC_SCEN_EPISODE.SetReservedDungeonPopup(stage.m_StageBattleStrID);
                Operations.GoTo(ZVM_SCEN_ID.NSI_EPISODE);
            });
        }
    }

    /// <summary>Whoever is quick has not heard of a new level yet, and would only hear of it after the next battle.</summary>
    void Leave(Action leave)
    {
        m_bPause = true;
        ZVCRepeatOperaion.Current?.Init();
        StartRoutine(TellAndLeave());

        IEnumerator TellAndLeave()
        {
            // The leaving step waits until this has finished.
            yield return TellLevelUp();
            leave();
        }
    }

    void OnClickRetry()
    {
        // Checked before Leave, so a refusal neither pauses the screen nor touches the repeat
        // operation. Results of other modes do not match and go straight on.
        if (run is WarfareRunResult { HasEntries: false })
        {
            Prompts.Tell("SI_DP_ENTER_LIMIT_OVER");
            return;
        }

        Leave(Retry);
    }

    void OnClickRepeatOperation()
    {
        m_bPause = true;
        // The screen stays paused while the popup is open. Its callback lifts the pause and
        // chooses the buttons again, as repeating may have been switched on or off.
        ZVCPopupRepeatOperation.Instance?.Open(() =>
        {
            m_bPause = false;
            ShowButtons();
        });
    }
}
