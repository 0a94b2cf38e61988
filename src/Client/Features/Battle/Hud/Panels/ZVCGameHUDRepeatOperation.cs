/*
 * Shows one of two buttons for the state of the repeat operation, and on a click asks the game to
 * pause with the repeat popup to follow. SetUI decides whether the battle offers repeating at all,
 * while OnClick checks whether the popup may open now. The running state is held by
 * ZVCRepeatOperaion, so ResetBtnOnOffUI has to be called after it changes.
 */
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

/// <summary>Shows whether the operation repeats itself, and leads to its settings.</summary>
public sealed class ZVCGameHUDRepeatOperation : Component
{
    public ZVCUIComStateButton m_csbtnOn = null!;
    public ZVCUIComStateButton m_csbtnOff = null!;

    public void InitUI()
    {
        ZVCUtil.SetButtonClickDelegate(m_csbtnOn, OnClick);
        // Both buttons do the same: a click leads to the popup and does not itself switch
        // repeating on or off.
        ZVCUtil.SetButtonClickDelegate(m_csbtnOff, OnClick);
    }

    public void SetUI(ZVMGameData cZVMGameData)
    {
        Object.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.OPERATION_REPEAT) && CanRepeat(cZVMGameData));
        ResetBtnOnOffUI();
    }

    public void ResetBtnOnOffUI() => SetBtnOnOff(ZVCRepeatOperaion.IsRunning);

    /// <summary>
    /// Lasts until the next SetUI, which decides visibility afresh.
    /// </summary>
    public void SetDisable() => Object.Hide();

    /// <summary>
    /// Decides only whether the button is seen. A missing warfare templet or stage fails the
    /// pattern and hides it, as does a game type not listed.
    /// </summary>
    static bool CanRepeat(ZVMGameData game) =>
        game.m_ZVM_GAME_TYPE switch
        {
            NGT_DUNGEON => ZVCRepeatOperaion.CheckVisible(ZVMDungeonManager.GetDungeonTempletBase(game.m_DungeonID)?.StageTemplet),
            NGT_PHASE => ZVCRepeatOperaion.CheckVisible(ZVCPhaseManager.GetStageTemplet()),
            NGT_WARFARE => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.WARFARE_REPEAT)
                && ZVMWarfareTemplet.Find(game.m_WarfareID) is { StageTemplet.m_bNoAutoRepeat: false },
            _ => false,
        };

    /// <summary>
    /// An operation that is already repeating skips the other checks, so its popup can be reached
    /// even when a new start would be refused.
    /// </summary>
    static bool MayOpen() =>
        ZVCRepeatOperaion.IsRunning
        || (
            ZVCRepeatOperaion.GetRepeatOperationType(out var type, out var stage)
            && stage is not null
            && (
                type == ZVC_REPEAT_OPERATION_TYPE.NROT_WARFARE
                    ? ZVCRepeatOperaion.CheckPossibleForWarfare(stage.m_StageBattleStrID) && HasRetryData()
                    : ZVCRepeatOperaion.CheckPossible(stage.id)
            )
        );

    /// <summary>False for a map that was already running at sign-in, since nothing is known of its start.</summary>
    static bool HasRetryData()
    {
        // Tells the player itself when it fails. It is asked last, so the message appears only if
        // the warfare could otherwise repeat.
        var has = Operations.Manager.Get_ZVC_SCEN_WARFARE_GAME()?.GetRetryData() is not null;
        if (!has)
        {
            Prompts.Say("SI_TOAST_REPEAT_UNABLE_BY_RECONNECT");
        }

        return has;
    }

    static void OnClick()
    {
        if (BattleStage.Game is not { } game)
        {
            return;
        }

        // A battle with multiplied rewards is turned away first, even while repeating is on.
        if (game.MultiplyReward > 1)
        {
            Prompts.Say("SI_DP_DOUBLE_OPERATION_CANNOT_REPEAT");
            return;
        }

        if (!MayOpen())
        {
            return;
        }

        // The popup is not opened here: the request carries its type, to be opened once the battle
        // is paused.
        game.Send_Packet_GAME_PAUSE_REQ(bPause: true, bPauseEvent: false, ZVC_OPEN_POPUP_TYPE_AFTER_PAUSE.NOPTATP_REPEAT_OPERATION_POPUP);
    }

    void SetBtnOnOff(bool bOn)
    {
        m_csbtnOn.Object.SetActive(bOn);
        m_csbtnOff.Object.SetActive(!bOn);
    }
}
