/*
 * Drives the switches for automatic play, its supply option and repeated operations. Presses on
 * the auto and supply buttons end in SendAuto, which checks the unlock, the clear and the waiting
 * states before it pauses the game and sends a request. The buttons are not redrawn there: that is
 * left to SetActiveAutoOnOff and SetActiveRepeatOperationOnOff, which show one button of each pair
 * and hide the other. The repeat buttons share OnClickOperationRepeat, which opens a popup under
 * different conditions before the start and in play.
 */
namespace Veltrane.Client;

// Playing by itself, with supplies or without, and again and again.
public sealed partial class ZVCWarfareGameHUD
{
    public SceneObject m_NUF_WARFARE_AUTO = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_AUTO_ON_btn = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_AUTO_OFF_Btn = null!;
    public SceneObject m_NUF_WARFARE_AUTO_SUPPLY = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_AUTO_SUPPLY_ON_btn = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_AUTO_SUPPLY_OFF_btn = null!;
    public SceneObject m_NUF_WARFARE_REPEAT = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_REPEAT_ON_btn = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_REPEAT_OFF_Btn = null!;

    /// <summary>The button to repeat the operation, as it stands before the start.</summary>
    public ZVCUIComStateButton m_btnReadyRepeat = null!;

    /// <summary>
    /// The lock goes on the OFF button because that is the one pressed to turn automatic play on;
    /// the ON button stays free, so a running one can still be stopped.
    /// </summary>
    public void SetActiveAuto(bool bVisible, bool bUsable)
    {
        m_NUF_WARFARE_AUTO.SetActive(bVisible);
        m_NUF_WARFARE_AUTO_OFF_Btn.SetLock(!bUsable);
    }

    /// <remarks>The switch may be on from another map. This one stays with the player until he has won it.</remarks>
    public void SetActiveAutoOnOff(bool bAuto, bool bAutoSupply)
    {
        // Masks only what is drawn: on a map not yet won the OFF button appears and the supply
        // switch is hidden, even if the caller passes true.
        bAuto &= MayPlayItself;
        m_NUF_WARFARE_AUTO_ON_btn.Object.SetActive(bAuto);
        m_NUF_WARFARE_AUTO_OFF_Btn.Object.SetActive(!bAuto);
        m_NUF_WARFARE_AUTO_SUPPLY.SetActive(bAuto);
        m_NUF_WARFARE_AUTO_SUPPLY_ON_btn.Object.SetActive(bAutoSupply);
        m_NUF_WARFARE_AUTO_SUPPLY_OFF_btn.Object.SetActive(!bAutoSupply);
    }

    public void SetActiveRepeatOperationOnOff(bool bOn)
    {
        m_NUF_WARFARE_REPEAT_ON_btn.Object.SetActive(bOn);
        m_NUF_WARFARE_REPEAT_OFF_Btn.Object.SetActive(!bOn);
    }

    /// <summary>
    /// False as well when the map has no rules or no user data is loaded, so both the display and
    /// SendAuto then treat the map as not won.
    /// </summary>
    bool MayPlayItself => Rules is { } rules && ZVCScenManager.CurrentUserData() is { } user && user.CheckWarfareClear(rules.m_WarfareID);

    public void SendAutoReq(bool bAuto) => SendAuto(bAuto, ZVCWarfareGame.IsAutoWarfareSupply());

    void InitOrders()
    {
        // Each button shows the present state, so its press asks for the opposite: ON sends false,
        // OFF sends true. The supply pair works likewise but passes bAuto as true, which leaves
        // automatic play on.
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_AUTO_ON_btn, () => SendAutoReq(bAuto: false));
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_AUTO_OFF_Btn, () => SendAutoReq(bAuto: true));
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_AUTO_SUPPLY_ON_btn, () => SendAuto(bAuto: true, bSupply: false));
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_AUTO_SUPPLY_OFF_btn, () => SendAuto(bAuto: true, bSupply: true));
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_REPEAT_ON_btn, OnClickOperationRepeat);
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_REPEAT_OFF_Btn, OnClickOperationRepeat);
        ZVCUtil.SetBindFunction(m_btnReadyRepeat, OnClickOperationRepeat);
    }

    void SendAuto(bool bAuto, bool bSupply)
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.WARFARE_AUTO_MOVE))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.WARFARE_AUTO_MOVE);
            return;
        }

        // Only turning it on needs a won map. A request to turn it off passes, so a switch carried
        // over from another map can be cleared.
        if (bAuto && !MayPlayItself)
        {
            Prompts.Say(ZVM_ERROR_CODE.NEC_FAIL_WARFARE_GAME_REQUIRED_WF_IS_NOT_CLEARED);
            return;
        }

        // These cases end without a message from here, and before the pause, so a refused press
        // leaves the game running as it was.
        if (
            ZVCGameEventManager.IsWaiting()
            || ZVCWarfareManager.CheckPossibleAuto(ZVCScenManager.CurrentUserData(), bAuto, bSupply) != ZVM_ERROR_CODE.NEC_OK
            || ZVMPopUpBox.IsOpenedWaitBox()
        )
        {
            return;
        }

        // Pause and wait flag are set before the packet goes out, so the game is already held when
        // the answer comes. Keep every refusal above this point, since nothing in this method
        // undoes them.
        m_ZVCWarfareGame.SetPause(true);
        m_ZVCWarfareGame.WaitAutoPacket = true;
        ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_AUTO_REQ(bAuto, bSupply);
    }

    void OnClickOperationRepeat()
    {
        if (!ZVCRepeatOperaion.CheckPossibleForWarfare(m_WarfareStrID))
        {
            return;
        }

        if (!IsInPlay)
        {
            if (!ZVCUtil.IsCanStartZeroduzeStage(Stage, bCallLackPopup: true))
            {
                return;
            }

            // Repeating and a multiplied run exclude each other, so the chosen number of runs is
            // dropped first, even if the missing squad then keeps the popup shut.
            m_Runs.SwitchOff();
            // A lent squad alone is not enough: supporters are left out of this search.
            if (m_ZVCWarfareGame.m_unitMgr.GetCurrentUserUnit(bExceptSupporter: true) > 0)
            {
                ZVCPopupRepeatOperation.Instance?.Open();
            }
            else
            {
                Prompts.Say("SI_DP_WARFARE_CANNOT_START_BECAUSE_NO_USER_UNIT");
            }
        }
        else if (Game!.rewardMultiply > 1)
        {
            Prompts.Say("SI_DP_DOUBLE_OPERATION_CANNOT_REPEAT");
        }
        else if (Operations.Manager.Get_ZVC_SCEN_WARFARE_GAME()?.GetRetryData() is null)
        {
            Prompts.Say("SI_TOAST_REPEAT_UNABLE_BY_RECONNECT");
        }
        else if (!ZVCWarfareGame.CheckEnablePause())
        {
            Prompts.Say("SI_DP_WARFARE_CANNOT_PAUSE");
        }
        else
        {
            // The popup gets a callback that lifts this pause. Before the start nothing is paused,
            // so Open is called there without one.
            m_ZVCWarfareGame.SetPause(true);
            ZVCPopupRepeatOperation.Instance?.Open(() => m_ZVCWarfareGame.SetPause(false));
        }
    }
}
