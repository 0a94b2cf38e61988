/*
 * One popup with three faces: Open picks Running when an operation has progress and Setup when the
 * scene has a stage, and OpenForResult shows the summary of the previous one. Show comes first
 * each time, switching the controls and storing the callback, and ShowSetup or ShowSummary then
 * fills in the texts. The faces share labels, cost slot and reward grid, so each must overwrite
 * what another left. CloseInternal runs the callback, and when there is nothing to show it is
 * called directly, so that the caller can go on either way.
 */
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Sets up a repeated operation, shows how far one has come, and what it has brought in the end.</summary>
[ScreenLayout(Operations.Bundle, "ZVM_UI_POPUP_OPERATION_REPEAT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupRepeatOperation : Popup<ZVCPopupRepeatOperation>
{
    /// <summary>
    /// Belongs to one opening: Show replaces it and CloseInternal takes it out before calling it.
    /// </summary>
    Action? m_dOnClose;

    public PointerTriggers m_etBG = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public Label m_lbEPTitle = null!;
    public Label m_lbEPName = null!;
    public RewardGrid m_Rewards = null!;
    public ZVCUISlot m_slotCost = null!;
    public Label m_lbCostDesc = null!;
    public Label m_lbCostCount = null!;
    public SceneObject m_objProgress = null!;
    public SceneObject m_objProgressing = null!;
    public Label m_lbState = null!;
    public Label m_lbCompleteCount = null!;
    public Label m_lbRemainCount = null!;
    public Label m_lbProgressTime = null!;
    public ZVCUIComToggle m_tglPowerSave = null!;
    public SceneObject m_objEnterLimit = null!;
    public Label m_lbEnterLimit = null!;
    public SceneObject m_objBonusType = null!;
    public Image m_imgBonusType = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public ZVCUIComStateButton m_csbtnContinue = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;

    /// <summary>
    /// Show derives from this value which controls are visible.
    /// </summary>
    enum Face
    {
        Setup,
        Running,
        Result,
    }

    public override string MenuName => "ZVCPopupRepeatOperation";

    /// <summary>
    /// Current must exist before the popup is opened, as nothing here checks it.
    /// </summary>
    static ZVCRepeatOperaion Repeat => ZVCRepeatOperaion.Current!;

    /// <summary>Opens the popup, or tells the player why the scene's stage cannot be repeated.</summary>
    public static void OpenIfPossible()
    {
        if (ZVCRepeatOperaion.GetRepeatOperationType(out _, out var stage) && ZVCRepeatOperaion.CheckPossible(stage?.id ?? 0))
        {
            Instance?.Open();
        }
    }

    /// <summary>Opens the popup for the stage of the running scene.</summary>
    public void Open(Action? onClose = null)
    {
        ZVCRepeatOperaion.GetRepeatOperationType(out _, out var stage);
        // Progress goes before the stage, so a running operation is shown even where the scene has
        // no stage.
        if (Repeat.Progress is { } progress)
        {
            Show(Face.Running, stage, onClose);
            ShowSummary(progress, GetString("SI_DP_REPEAT_OPERATION_IS_ON_GOING"));
            // With 10 battles wanted and 3 fought, 7 remain.
            m_lbRemainCount.Text = GetString(
                "SI_DP_REPEAT_OPERATION_REMAIN_REPEAT_COUNT_ONE_PARAM",
                Repeat.m_MaxRepeatCount - Repeat.m_CurrRepeatCount
            );
        }
        else if (stage is not null)
        {
            Show(Face.Setup, stage, onClose);
            ShowSetup(stage);
        }
        else
        {
            onClose?.Invoke();
        }
    }

    public void OpenForResult(Action? onClose = null)
    {
        if (Repeat.Previous is not { } summary)
        {
            onClose?.Invoke();
            return;
        }

        Show(Face.Result, null, onClose);
        ShowSummary(summary, Repeat.m_StopReason);
        // The label is shared with the Running face and would otherwise keep its last number.
        m_lbRemainCount.Text = "";
        m_lbProgressTime.Text = GetString("SI_DP_REPEAT_OPERATION_RESULT_TOTAL_TIME", ZVCUtilString.GetTimeSpanString(summary.Duration));
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        (var onClose, m_dOnClose) = (m_dOnClose, null);
        // The field is already empty here, so a callback that opens this popup again can store its
        // own without losing it.
        onClose?.Invoke();
    }

    protected override void InitUI()
    {
        m_slotCost.Init();
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
        ZVCUtil.SetScrollHotKey(m_Rewards.m_List, this);
        Bind(m_csbtnClose, Close);
        Bind(m_csbtnOK, Close, HotkeyEventType.Confirm);
        Bind(m_csbtnContinue, CloseWithPowerSaveChoice, HotkeyEventType.Confirm);
        Bind(
            m_csbtnCancel,
            () =>
            {
                Repeat.OnClickCancel();
                Close();
            }
        );
        InitSetup();
    }

    protected override void OnFrame()
    {
        // The result face writes the total time into the same label; testing m_objProgressing,
        // active on the Running face only, keeps this from overwriting it.
        if (IsOpen && Repeat.m_bIsOnGoing && m_objProgressing.ActiveSelf)
        {
            m_lbProgressTime.Text = ZVCUtilString.GetTimeSpanString(ZVCSynchronizedTime.GetServerUTCTime() - Repeat.m_StartDateTime);
        }
    }

    void Show(Face face, ZVMStageTemplet? stage, Action? onClose)
    {
        m_dOnClose = onClose;
        UIOpened();
        m_objRepeatCount.SetActive(face == Face.Setup);
        m_objHaving.SetActive(face == Face.Setup);
        m_csbtnStart.Object.SetActive(face == Face.Setup);
        m_objProgress.SetActive(face != Face.Setup);
        m_objProgressing.SetActive(face == Face.Running);
        m_csbtnCancel.Object.SetActive(face == Face.Running);
        m_csbtnContinue.Object.SetActive(face == Face.Running);
        m_csbtnOK.Object.SetActive(face == Face.Result);
        m_tglPowerSave.Object.SetActive(face != Face.Result);
        // Each opening starts with the choice off, so an earlier tick does not carry over.
        m_tglPowerSave.Select(false, bForce: true);
        // Hidden first because the result face passes no stage, and then nothing below would clear
        // what an earlier stage showed.
        m_objEnterLimit.Hide();
        m_objBonusType.Hide();
        stage?.ShowEnterLimit(m_objEnterLimit, m_lbEnterLimit);
        stage?.ShowBonus(m_objBonusType, m_imgBonusType);
    }

    void ShowSummary(RepeatSummary summary, string state)
    {
        (m_lbEPTitle.Text, m_lbEPName.Text, m_lbState.Text) = (summary.EPTitle, summary.EPName, state);
        m_lbCompleteCount.Text = GetString("SI_DP_REPEAT_OPERATION_COMPLETE_REPEAT_COUNT_ONE_PARAM", summary.RepeatCount);
        ShowCost(summary.CostItemID, "SI_DP_REPEAT_OPERATION_COST_COUNT_UNTIL_NOW", summary.CostCount);
        m_Rewards.Show(ZVCUISlot.MakeSlotDataListFromReward(summary.Reward));
    }

    void ShowCost(int itemID, string description, long count)
    {
        // Without a cost item the slot disappears, but description and count are still written.
        m_slotCost.SetActive(itemID > 0);
        if (itemID > 0)
        {
            // The slot only pictures the item, with its count turned off; the label beside it
            // carries the total.
            m_slotCost.SetMiscItemData(itemID, 1, bShowName: false, bShowCount: false, bEnableLayoutElement: false, m_slotCost.OpenItemBox);
        }

        (m_lbCostDesc.Text, m_lbCostCount.Text) = (GetString(description), $"{count:N0}");
    }

    /// <summary>
    /// Used by starting and continuing. Close, background, OK and cancel go straight to Close and
    /// leave the power saving as it is.
    /// </summary>
    void CloseWithPowerSaveChoice()
    {
        Operations.Manager.GetZVCPowerSaveMode().SetEnable(m_tglPowerSave.m_bChecked);
        Close();
    }
}
