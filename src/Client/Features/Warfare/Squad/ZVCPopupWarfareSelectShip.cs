namespace Veltrane.Client;

/// <summary>One squad in detail: the player's own, one that is lent, or the enemies of a tile. Warfare and dives open it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_POPUP_WARFARE_SELECT", "ZVM_UI_POPUP_WARFARE_SELECT_SHIP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCPopupWarfareSelectShip : Popup<ZVCPopupWarfareSelectShip>
{
    OnSquadButton? m_dOnSetFlagShipButton;
    OnSquadButton? m_dOnCancelBatchButton;
    OnSquadButton? m_dOnDeckViewBtn;
    int m_WarfareGameUnitUID;

    public PointerTriggers m_ZVM_UI_POPUP_BG = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_MENU1_ON_Btn = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_MENU2_Btn = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_MENU3_Btn = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_MENU4_Btn = null!;

    /// <summary>Called after the popup has closed.</summary>
    public delegate void OnSquadButton(int gameUnitUID);

    /// <summary>Opens for an own squad that is under way.</summary>
    public void OpenForMyShipInWarfare(ZVMDeckIndex deckIndex, int gameUnitUID, int shipUnitID)
    {
        ShowOwn(deckIndex, shipUnitID);
        ShowCondition(gameUnitUID);
        Open(gameUnitUID);
    }

    /// <summary>Opens for an own squad on its landing point, before the start.</summary>
    public void OpenForMyShipInWarfare(
        ZVMDeckIndex deckIndex,
        int gameUnitUID,
        int shipUnitID,
        OnSquadButton? onSetFlagShip,
        OnSquadButton? onCancelBatch,
        OnSquadButton? onDeckView
    )
    {
        ShowOwn(deckIndex, shipUnitID);
        m_Condition.ShowFull();
        Open(gameUnitUID, onSetFlagShip ?? Nothing, onCancelBatch ?? Nothing, onDeckView ?? Nothing);
    }

    /// <param name="onCancelBatch">None when the squad is under way.</param>
    public void OpenForSupporterInWarfare(WarfareSupporterListData supporter, int gameUnitUID, OnSquadButton? onCancelBatch)
    {
        ShowSupporter(supporter);
        if (onCancelBatch is null)
        {
            ShowCondition(gameUnitUID);
        }
        else
        {
            m_Condition.ShowFull();
        }

        Open(gameUnitUID, onCancelBatch: onCancelBatch);
    }

    /// <param name="battleConditionStrID">What lies over the tile; empty for nothing.</param>
    public void OpenForEnemy(int dungeonID, string battleConditionStrID)
    {
        ShowEnemies(dungeonID, battleConditionStrID);
        Open(0);
    }

    /// <summary>Opens for an own squad of the running dive.</summary>
    public void OpenForMyShipInDive(ZVMDeckIndex deckIndex)
    {
        ShowOwn(deckIndex, 0);
        if (ZVCScenManager.CurrentUserData()?.m_DiveGameData?.Player?.GetSquad(deckIndex.m_iIndex) is { } squad)
        {
            m_Condition.Show(squad.Supply, squad.CurHp, squad.MaxHp);
        }

        Open(0);
    }

    protected override void InitUI()
    {
        ZVCUtil.SetEventTriggerDelegate(m_ZVM_UI_POPUP_BG, Close);
        Bind(m_btnClose, Close);
        Bind(m_ZVM_UI_POPUP_MENU1_ON_Btn, () => CloseThen(() => m_dOnSetFlagShipButton?.Invoke(m_WarfareGameUnitUID)));
        Bind(m_ZVM_UI_POPUP_MENU2_Btn, () => CloseThen(() => m_dOnCancelBatchButton?.Invoke(m_WarfareGameUnitUID)));
        Bind(m_ZVM_UI_POPUP_MENU3_Btn, Close, HotkeyEventType.Confirm);
        Bind(m_ZVM_UI_POPUP_MENU4_Btn, () => CloseThen(() => m_dOnDeckViewBtn?.Invoke(m_WarfareGameUnitUID)));
        InitCards();
    }

    static void Nothing(int gameUnitUID) { }

    /// <summary>Shows only the buttons that have something to do.</summary>
    void Open(int gameUnitUID, OnSquadButton? onSetFlagShip = null, OnSquadButton? onCancelBatch = null, OnSquadButton? onDeckView = null)
    {
        (m_WarfareGameUnitUID, m_dOnSetFlagShipButton) = (gameUnitUID, onSetFlagShip);
        (m_dOnCancelBatchButton, m_dOnDeckViewBtn) = (onCancelBatch, onDeckView);
        m_ZVM_UI_POPUP_MENU1_ON_Btn.Object.SetActive(onSetFlagShip is not null);
        m_ZVM_UI_POPUP_MENU2_Btn.Object.SetActive(onCancelBatch is not null);
        m_ZVM_UI_POPUP_MENU4_Btn.Object.SetActive(onDeckView is not null);
        UIOpened();
    }
}
