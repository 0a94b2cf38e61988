namespace Veltrane.Client;

// Whose turn it is, and its end.
public sealed partial class ZVCWarfareGameHUD
{
    public Label m_NUF_WARFARE_PHASE_NUM_TEXT = null!;
    public SceneObject m_NUF_WARFARE_PHASE_USER = null!;
    public SceneObject m_NUF_WARFARE_PHASE_ENEMY = null!;
    public SceneObject m_NUF_WARFARE_SUB_MENU_OPERATION_NEXT = null!;
    public ZVCUIComStateButton m_btnNextTurn = null!;

    /// <summary>The map is lost with this turn.</summary>
    public ZVCUIComStateButton m_btnNextTurnRed = null!;
    public List<Label> m_lstNextTurnCount = [];

    /// <summary>Nobody can act any more.</summary>
    public SceneObject m_NextTurnFx = null!;

    /// <summary>The banners of a turn sweep over the screen; it begins when they are through.</summary>
    public Animator m_ZVM_UI_POPUP_WARFARE_PHASE_PLAYER = null!;
    public Animator m_ZVM_UI_POPUP_WARFARE_PHASE_ENEMY = null!;

    public void SetTurnCount(int turn) => m_NUF_WARFARE_PHASE_NUM_TEXT.Text = $"{turn:00}";

    public void SetPhaseUserType(bool bUser)
    {
        m_NUF_WARFARE_PHASE_USER.SetActive(bUser);
        m_NUF_WARFARE_PHASE_ENEMY.SetActive(!bUser);
    }

    public void SetRemainTurnOnUnitCount(int count)
    {
        m_lstNextTurnCount.ForEach(label => label.Text = $"{count}");
        m_NextTurnFx.SetActive(count < 1 && Game is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING });
    }

    public void SetActiveTurnFinishBtn(bool bSet) => m_NUF_WARFARE_SUB_MENU_OPERATION_NEXT.SetActive(bSet);

    /// <summary>The banner; where it says so, the screen's OnStartUserPhase follows.</summary>
    public void TriggerPlayerTurnUI() => Trigger(m_ZVM_UI_POPUP_WARFARE_PHASE_PLAYER);

    /// <summary>The banner; where it says so, the screen's OnStartEnemyPhase follows.</summary>
    public void TriggerEnemyTurnUI() => Trigger(m_ZVM_UI_POPUP_WARFARE_PHASE_ENEMY);

    public void DeActivateAllTriggerUI()
    {
        m_ZVM_UI_POPUP_WARFARE_PHASE_PLAYER.Object.Hide();
        m_ZVM_UI_POPUP_WARFARE_PHASE_ENEMY.Object.Hide();
    }

    public bool CheckVisibleWarfareStateEffectUI() =>
        m_ZVM_UI_POPUP_WARFARE_PHASE_PLAYER.Object.ActiveSelf || m_ZVM_UI_POPUP_WARFARE_PHASE_ENEMY.Object.ActiveSelf;

    public void SetPauseState(bool bPause) =>
        m_ZVM_UI_POPUP_WARFARE_PHASE_PLAYER.Enabled = m_ZVM_UI_POPUP_WARFARE_PHASE_ENEMY.Enabled = !bPause;

    void InitTurns()
    {
        ZVCUtil.SetBindFunction(m_btnNextTurn, m_ZVCWarfareGame.OnClickNextTurn);
        ZVCUtil.SetBindFunction(m_btnNextTurnRed, m_ZVCWarfareGame.OnClickNextTurn);
        InitAniEvent(m_ZVM_UI_POPUP_WARFARE_PHASE_PLAYER, m_ZVCWarfareGame.OnStartUserPhase);
        InitAniEvent(m_ZVM_UI_POPUP_WARFARE_PHASE_ENEMY, m_ZVCWarfareGame.OnStartEnemyPhase);
    }

    void SetActiveTurnFinishWarningBtn(bool bWarning)
    {
        m_btnNextTurn.Object.SetActive(!bWarning);
        m_btnNextTurnRed.Object.SetActive(bWarning);
    }

    void Trigger(Animator banner)
    {
        DeActivateAllTriggerUI();
        banner.Object.Show();
    }

    /// <summary>Runs the call at the banner's end, or at a tap before that.</summary>
    void InitAniEvent(Animator banner, Action then)
    {
        banner.GetComponent<ZVCUIComAniEventHandler>()!.m_ZVCUIComAniEvent.Add(End);
        banner.GetComponent<PointerTriggers>()!.Add(PointerEventKind.PointerClick, _ => End());

        void End()
        {
            if (banner.Object.ActiveSelf)
            {
                DeActivateAllTriggerUI();
                then();
            }
        }
    }
}
