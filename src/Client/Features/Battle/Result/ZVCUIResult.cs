using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// Shows what a battle or a request has brought. Each way to open it fills the pages that have something to say, picks a title, and
/// starts the sequence, which turns the pages and closes the screen.
/// </summary>
[ScreenLayout(ASSET_BUNDLE_NAME, UI_ASSET_NAME, ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIResult : SingleScreen<ZVCUIResult>
{
    public const string ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_result";

    const string UI_ASSET_NAME = "ZVM_UI_RESULT_COMMON";
    const float HOLD_SKIP_TIME = 0.3f;

    /// <summary>After the last touch the screen takes less than this to leave.</summary>
    const float LeavingTime = 2;

    Action? dOnClose;
    OnTouchGameRecord? dOnTouchGameRecord;
    bool m_bHadUserInput;
    bool m_bPause;
    float m_fCurrentHoldTime;
    double lastInput;
    Animator? m_uiCurrentPlayingTitleAni;

    public SceneObject m_rtRoot = null!;
    public PointerTriggers m_eventTrigger = null!;
    public Animator m_aniTitleWin = null!;
    public Animator m_aniTitleLose = null!;
    public Animator m_aniTitleGet = null!;
    public Animator? m_aniTitleReplay;
    public Animator? m_aniTitleWinPrivate;
    public Animator? m_aniTitleLosePrivate;
    public Animator? m_aniTitleDrawPrivate;
    public SceneObject m_objTitle = null!;
    public Label m_lbGetTitle = null!;
    public SceneObject m_objBottomButton = null!;
    public ZVCUIComStateButton m_btnContinue = null!;
    public RepeatBadge m_RepeatBadge = null!;
    public Animator m_amtorRepeatOperation = null!;
    public ZVCUIComStateButton m_btnBattleStatistics = null!;
    public ZVCUIComStateButton m_btnReplayBattleStatistics = null!;

    public ZVCUICharacterView m_LeaderView = null!;
    public ResultSquad m_Squad = null!;

    public ZVCUIResultSubUIMiddle m_uiSubUIMiddle = null!;
    public ZVCUIResultSubUIReward m_uiReward = null!;
    public ZVCUIResultSubUITip m_uiTip = null!;
    public ZVCUIResultSubUIShadowTime m_uiShadowTime = null!;
    public ZVCUIResultSubUIShadowLife m_uiShadowLife = null!;
    public ZVCUIResultSubUIFierceBattle m_ui_FierceBattle = null!;
    public ZVCUIResultSubUIRearmament m_ui_RearmExtract = null!;
    public ZVCUIResultSubUIKillCount m_uiKillCount = null!;
    public ZVCUIResultMiscContract m_uiMiscContract = null!;

    public Animator m_amtorDoubleToken = null!;
    public Label m_lbDoubleTokenCount = null!;
    public SceneObject m_objUserBuff = null!;
    public SceneObject m_objOperationMultiply = null!;
    public Label m_txtOperationMultiply = null!;
    public SceneObject m_objContractPoint = null!;
    public Label m_lbContractPoint = null!;
    public SceneObject m_RESULT_WIN_Bonus_Type = null!;
    public Image m_RESULT_WIN_Bonus_Type_icon = null!;
    public SceneObject m_WIN = null!;
    public SceneObject m_LOSE = null!;
    public Label m_lbLose = null!;
    public SceneObject m_WIN_BATTLE_REPORT = null!;
    public SceneObject m_LOSE_BATTLE_REPORT = null!;

    /// <summary>Stands in place of either word after a turn against a guild's boss.</summary>
    public SceneObject m_ASSIST = null!;

    public delegate void OnTouchGameRecord();

    public enum eTitleType
    {
        None,
        Win,
        Lose,
        Get,
        Replay,
        WinPrivate,
        LosePrivate,
        DrawPrivate,
    }

    public override string MenuName => "결과창";

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override bool WillCloseUnderPopupOnOpen => false;

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME;

    public eTitleType m_eCurrentTitleType { get; private set; }

    public override void CloseInternal()
    {
        // Hiding stops the sequence.
        Object.Hide();
        m_LeaderView.CloseImmediatelyIllust();
        m_Squad.Leave();
        ZVCUIGameResultGetUnit.CheckInstanceAndClose();
        m_lstUnitGainRewardData = [];
        ZVCUIBattleStatistics.CheckInstanceAndClose();
        var onClose = dOnClose;
        (dOnClose, dOnTouchGameRecord) = (null, null);
        onClose?.Invoke();
    }

    public override void Hide() => SetHidden(true);

    public override void UnHide() => SetHidden(false);

    public override void OnBackButton() => OnClickContinue();

    public override bool OnHotkey(HotkeyEventType hotkey)
    {
        if (hotkey == HotkeyEventType.ShowHotkey)
        {
            ZVCUIComHotkeyDisplay.OpenInstance(m_btnContinue.Object, [HotkeyEventType.Confirm, HotkeyEventType.Skip]);
        }
        else if (hotkey == HotkeyEventType.Confirm)
        {
            OnClickContinue();
        }

        return hotkey == HotkeyEventType.Confirm;
    }

    public override void OnHotkeyHold(HotkeyEventType hotkey)
    {
        if (hotkey == HotkeyEventType.Skip)
        {
            OnClickContinue();
        }
    }

    public void OnClickContinue()
    {
        m_bHadUserInput = true;
        foreach (var page in GetSubUIEnumerator().Where(static page => page.Object.IsActive))
        {
            page.OnUserInput();
        }
    }

    /// <summary>Holds the sequence while a popup lies over the screen.</summary>
    public void SetPause(bool bSet)
    {
        m_bPause = bSet;
        foreach (var page in GetSubUIEnumerator())
        {
            page.SetPause(bSet);
        }
    }

    protected override void InitUI()
    {
        m_eventTrigger.Add(PointerEventKind.PointerDown, _ => OnClickContinue());
        ZVCUtil.SetBindFunction(m_btnContinue, OnClickContinue);
        ZVCUtil.SetBindFunction(m_RepeatBadge.m_Button, OnClickRepeatOperation);
        ZVCUtil.SetBindFunction(m_btnBattleStatistics, () => dOnTouchGameRecord?.Invoke());
        ZVCUtil.SetBindFunction(m_btnReplayBattleStatistics, () => dOnTouchGameRecord?.Invoke());
        ZVCUtil.SetBindFunction(m_csbtnTrimRetry, OnTrimRetry);
        ZVCUtil.SetBindFunction(m_csbtnShare, OnClickShareBtn);
        m_uiReward.Init(m_lbDoubleTokenCount, m_amtorDoubleToken);
        m_uiMiscContract.Init();
    }

    protected override void OnFrame()
    {
        // Also what goes to a screen above this one.
        lastInput = Input.IsAnyPressed ? Time.UnscaledNow : lastInput;
        m_fCurrentHoldTime = Input.TouchCount > 0 && !m_bPause ? m_fCurrentHoldTime + Time.UnscaledDelta : 0;
        if (m_fCurrentHoldTime > HOLD_SKIP_TIME)
        {
            OnClickContinue();
        }

        m_bHadUserInput |= m_bProcessingCountDown && Input.IsAnyPressed;
        LeaveRoomForSquad();
    }

    ZVCUIResultSubUIBase[] GetSubUIEnumerator() =>
        [
            m_uiSubUIMiddle,
            m_uiReward,
            m_uiTip,
            m_uiWorldmap,
            m_uiShadowTime,
            m_uiShadowLife,
            m_ui_FierceBattle,
            m_ui_RearmExtract,
            m_uiKillCount,
            m_uiMiscContract,
            m_uiTrim,
        ];

    /// <summary>The screen is scaled away and stays active, so that its sequence outlives a screen that opens over it.</summary>
    void SetHidden(bool isHidden)
    {
        IsHidden = isHidden;
        m_rtRoot.LocalScale = isHidden ? Vector3.Zero : Vector3.One;
        m_uiReward.SetActiveLoopScrollList(!isHidden);
        m_uiMiscContract.SetActiveLoopScrollList(!isHidden);
    }

    void OnClickRepeatOperation()
    {
        SetPause(true);
        ZVCPopupRepeatOperation.Instance?.Open(() =>
        {
            m_RepeatBadge.Refresh();
            SetPause(false);
        });
    }

    void OnClickBattleStatistics(ZVCUIBattleStatistics.BattleData battleData)
    {
        ZVCUIBattleStatistics.Instance?.Open(battleData, () => SetPause(false));
        SetPause(ZVCUIBattleStatistics.IsInstanceOpen);
    }
}
