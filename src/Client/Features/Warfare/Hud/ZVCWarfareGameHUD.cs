namespace Veltrane.Client;

/// <summary>What lies over the map. The screen tells it what to show; it turns presses into calls of the screen.</summary>
public sealed partial class ZVCWarfareGameHUD : Component
{
    ZVCWarfareGame? m_ZVCWarfareGame;

    /// <summary>Before the start.</summary>
    public SceneObject m_Ready = null!;
    public Label m_OPERATION_TITLE_EP_TEXT = null!;
    public Label m_OPERATION_TITLE_TEXT = null!;
    public Label m_NUF_WARFARE_SHIP_NUM_TEXT = null!;
    public Label m_NUF_WARFARE_SHIP_NUM_SUPPORT_TEXT = null!;
    public ZVCUIComStateButton m_btnStart = null!;

    /// <summary>In play.</summary>
    public SceneObject m_Play = null!;
    public Label m_NUF_WARFARE_PHASE_NUM_TEXT = null!;
    public SceneObject m_NUF_WARFARE_PHASE_USER = null!;
    public SceneObject m_NUF_WARFARE_PHASE_ENEMY = null!;
    public ZVCUIComStateButton m_btnNextTurn = null!;
    public Label m_NUF_WARFARE_SUB_MENU_OPERATION_NEXT_TURN_COUNT = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_PAUSE_BUTTON = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_AUTO = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_AUTO_SUPPLY = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_btn = null!;
    public SceneObject m_NUF_WARFARE_SELECTED = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_SELECTED_DETAIL = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_SELECTED_REPAIR = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_SELECTED_SUPPLY = null!;

    public void InitUI(ZVCWarfareGame game)
    {
        m_ZVCWarfareGame = game;
        ZVCUtil.SetBindFunction(m_btnStart, () => m_ZVCWarfareGame?.OnClickGameStart(bRepeatOperation: false));
        ZVCUtil.SetBindFunction(m_btnNextTurn, () => m_ZVCWarfareGame?.OnClickNextTurn());
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_PAUSE_BUTTON, () => m_ZVCWarfareGame?.OnClickPause());
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_AUTO, () => SendAutoReq(!ZVCWarfareGame.IsAutoWarfare()));
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_AUTO_SUPPLY, () => SendAutoSupplyReq(!ZVCWarfareGame.IsAutoWarfareSupply()));
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_SUB_MENU_OPERATION_RECOVERY_btn, () => m_ZVCWarfareGame?.OnTouchRecoveryBtn());
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_SELECTED_DETAIL, () => m_ZVCWarfareGame?.OnClickSquadInfo());
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_SELECTED_REPAIR, () => m_ZVCWarfareGame?.UseRepairItem());
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_SELECTED_SUPPLY, () => m_ZVCWarfareGame?.UseSupplyItem());
    }

    public void Prepare(string warfareStrID) { }

    public void Open() => Object.Show();

    public void Close() => Object.Hide();

    /// <summary>The two faces of the HUD; all that belongs to one goes with it.</summary>
    public void ShowFace(bool isPlaying)
    {
        m_Ready.SetActive(!isPlaying);
        m_Play.SetActive(isPlaying);
    }

    public void SetTurnCount(int turn) => m_NUF_WARFARE_PHASE_NUM_TEXT.Text = $"{turn:00}";

    public void SetPhaseUserType(bool bUser)
    {
        m_NUF_WARFARE_PHASE_USER.SetActive(bUser);
        m_NUF_WARFARE_PHASE_ENEMY.SetActive(!bUser);
    }

    public void SetRemainTurnOnUnitCount(int count) => m_NUF_WARFARE_SUB_MENU_OPERATION_NEXT_TURN_COUNT.Text = $"{count}";

    public void SetBatchedShipCount(int count)
    {
        // TODO(ZVCWarfareGameHUD): of how many, and whether the start is open
    }

    public void SetBatchedSupportShipCount(bool bPlaced)
    {
        // TODO(ZVCWarfareGameHUD)
    }

    public void SetActiveTurnFinishBtn(bool bSet) => m_btnNextTurn.Object.SetActive(bSet);
}
