namespace Veltrane.Client;

/// <summary>What lies over the map. The screen tells it what to show; it turns presses into calls of the screen.</summary>
public sealed partial class ZVCWarfareGameHUD : Component
{
    /// <summary>How far the top bar, which is there before the start, pushes the upper controls down.</summary>
    const float TopBar = -85.88f;

    static readonly TimeSpan LifeTime = TimeSpan.FromHours(12);

    ZVCWarfareGame m_ZVCWarfareGame = null!;
    string m_WarfareStrID = "";
    float m_fPrevUpdateTime;

    /// <summary>Shown before the start.</summary>
    public SceneObject m_Ready = null!;

    /// <summary>Shown in play.</summary>
    public SceneObject m_Play = null!;
    public SceneObject m_rtUpperRightMenuRoot = null!;
    public SceneObject m_NUF_WARFARE_OPERATION_TITLE = null!;
    public Label m_OPERATION_TITLE_EP_TEXT = null!;
    public Label m_OPERATION_TITLE_TEXT = null!;
    public Image m_BONUS_ICON = null!;
    public Label m_NUF_WARFARE_PAUSE_GAME_TIME_Text = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_PAUSE_BUTTON = null!;
    public ZVCUIComStateButton m_NUF_WARFARE_INFO_WARINFO = null!;

    /// <summary>Keeps pointers away from the HUD.</summary>
    public SceneObject m_NUF_WARFARE_WAIT_BOX_Panel = null!;

    static WarfareGameData? Game => ZVCWarfareGame.GetZVMWarfareGameData();

    ZVMWarfareTemplet? Rules => ZVMWarfareTemplet.Find(m_WarfareStrID);

    ZVMStageTemplet? Stage => Rules?.StageTemplet;

    static bool IsInPlay => Game is { warfareGameState: not ZVM_WARFARE_GAME_STATE.NWGS_STOP };

    public void InitUI(ZVCWarfareGame game)
    {
        m_ZVCWarfareGame = game;
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_PAUSE_BUTTON, game.OnClickPause);
        ZVCUtil.SetBindFunction(m_NUF_WARFARE_INFO_WARINFO, static () => ZVCPopupWarfareInfo.Instance?.Open());
        InitAims();
        InitOrders();
        InitSquad();
        InitStart();
        InitTurns();
    }

    /// <summary>Prepares the HUD for another map, before that opens.</summary>
    public void Prepare(string warfareStrID)
    {
        m_WarfareStrID = warfareStrID;
        DeActivateAllTriggerUI();
        CloseSelectedSquadUI();
        SetContainerCount(0);
        ShowTitle();
    }

    public void Open()
    {
        if (!Object.ActiveSelf)
        {
            SetWaitBox(false);
            Object.Show();
            ShowStart();
        }
    }

    /// <summary>After something else has covered the map: the number of runs stays as it was chosen.</summary>
    public void ComeBack()
    {
        Object.ShowAgain();
        UpdateStagePlayState();
        SetActiveRepeatOperationOnOff(ZVCRepeatOperaion.IsRunning);
    }

    public void Close()
    {
        SetWaitBox(false);
        m_moverPoolList.ForEach(static mover => mover.Hide());
        ZVCPopupWarfareInfo.CheckInstanceAndClose();
        Object.Hide();
    }

    /// <summary>The two faces of the HUD; all that belongs to one goes with it.</summary>
    public void ShowFace(bool isPlaying)
    {
        m_Ready.SetActive(!isPlaying);
        m_Play.SetActive(isPlaying);
        m_NUF_WARFARE_PAUSE_BUTTON.Object.SetActive(isPlaying);
        m_rtUpperRightMenuRoot.AnchoredPosition = new(0, isPlaying ? 0 : TopBar);
        // Unfolded below the top bar, the medals would hide landing points.
        m_NUF_WARFARE_INFO_MEDALINFO_toggle.Select(isPlaying, bForce: true);
        OnClickMedalInfo(isPlaying);
    }

    public void SetWaitBox(bool bShow) => m_NUF_WARFARE_WAIT_BOX_Panel.SetActive(bShow);

    protected override void OnFrame()
    {
        if (Game is not { } game || Time.Now < m_fPrevUpdateTime + 1)
        {
            return;
        }

        m_fPrevUpdateTime = (float)Time.Now;
        var left = IsInPlay ? new DateTime(game.expireTimeTick) - ZVCSynchronizedTime.GetServerUTCTime() : LifeTime;
        m_NUF_WARFARE_PAUSE_GAME_TIME_Text.Text = ZVCUtilString.GetTimeSpanString(left > TimeSpan.Zero ? left : TimeSpan.Zero);
    }

    void ShowTitle()
    {
        if (Stage is not { } stage || Rules is not { } rules)
        {
            return;
        }

        m_OPERATION_TITLE_EP_TEXT.Text = stage.EpisodeTemplet.GetEpisodeTitle();
        m_OPERATION_TITLE_TEXT.Text = $"{stage.ActId}-{stage.m_StageUINum} {rules.GetWarfareName()}";
        m_BONUS_ICON.Object.SetActive(stage.m_BuffType != RewardTuningType.None);
        m_BONUS_ICON.Sprite = stage.m_BuffType == RewardTuningType.None ? null : ZVCUtil.GetBounsTypeIcon(stage.m_BuffType);
    }
}
