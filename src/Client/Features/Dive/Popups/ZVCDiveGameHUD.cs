/*
 * Shows the stage name, the columns left, the time left and the auto toggle of the running dive,
 * and ties the buttons to the board. InitUI binds everything and leaves the HUD hidden; Open then
 * fills it from the current user's dive data, and OnFrame renews the time. GiveWay and ComeBack
 * belong together: the first notes which panels were open before it closes, the second opens the
 * HUD and brings those panels back. The dive data is read anew at each use and may be missing, in
 * which case the texts that depend on it are left alone.
 */
namespace Veltrane.Client;

/// <summary>What lies over the board. It keeps nothing of the run, and turns presses into calls of the board.</summary>
public sealed partial class ZVCDiveGameHUD : Component
{
    /// <summary>
    /// Moved on by WriteTimeLeft itself, so a write from Open also restarts the wait in OnFrame.
    /// </summary>
    double m_fPrevUpdateTime;

    /// <summary>What lay open when another screen came over the board.</summary>
    (bool Sector, bool Squad) covered;

    public ZVCUIComStateButton m_ZVM_UI_DIVE_PAUSE_BUTTON = null!;
    public ZVCUIComStateButton m_ZVM_UI_DIVE_HELP_BUTTON = null!;
    public ZVCUIComToggle m_ZVM_UI_DIVE_AUTO = null!;
    public Label m_ZVM_UI_DIVE_TITLE_TEXT = null!;
    public Label m_ZVM_UI_DIVE_SUBTITLE_TEXT_CONTENT = null!;
    public Label m_ZVM_UI_DIVE_LEFT_COUNT = null!;
    public Label m_ZVM_UI_DIVE_PAUSE_GAME_TIME_Text = null!;
    public Animator m_ZVM_UI_DIVE_INTRO_FX = null!;
    public ZVCDiveGameHUDArtifact m_ZVCDiveGameHUDArtifact = null!;

    static ZVMDiveGameData? GetDiveGameData() => ZVCScenManager.CurrentUserData()?.m_DiveGameData;

    static ZVMDiveTemplet? Stage => GetDiveGameData()?.Floor?.Templet;

    public void InitUI(ZVCDiveGame game)
    {
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_PAUSE_BUTTON, game.OnBackButton);
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_HELP_BUTTON, OnClickHelpBtn);
        m_ZVM_UI_DIVE_AUTO.OnValueChanged.Add(isAuto =>
        {
            ZVCDiveGame.OnChangedAuto(isAuto);
            // Sets the toggle from the stored option and not from isAuto, so a press that did not
            // change the option is taken back on screen.
            ShowAuto();
        });
        InitSector(game);
        InitSquads();
        m_ZVCDiveGameHUDArtifact.InitUI(game.OnFinishScrollToArtifactDummySlot);
        Object.Hide();
    }

    public void Open()
    {
        Object.Show();
        CloseSectorInfo();
        // Also turns the camera blur off, so the board starts sharp.
        CloseSquadView();
        if (Stage is { } stage)
        {
            SetTitle(stage.Get_STAGE_NAME());
            SetSubTitle(stage.Get_STAGE_NAME_SUB());
            OpenSquadList();
            UpdateSquadListUI();
        }

        UpdateExploreCountLeftUI();
        ShowAuto();
        m_ZVCDiveGameHUDArtifact.ResetUI();
        // Comes after ResetUI, so that the folded idle motion is the last one asked for, whatever
        // selecting the tab has played.
        m_ZVCDiveGameHUDArtifact.Close(bAnimate: false);
        WriteTimeLeft();
    }

    public void Close()
    {
        CloseSquadView();
        // A tween still running on the sector panel would otherwise go on after the HUD is hidden.
        Tweens.Stop(m_ZVM_UI_DIVE_PROCESS_INFO_CG);
        ZVCPopupWarfareSelectShip.CheckInstanceAndClose();
        Object.Hide();
    }

    /// <summary>Closes until <see cref="ComeBack"/>.</summary>
    public void GiveWay()
    {
        // Must be read before Close, which hides the squad view and would make the answer false.
        covered = (m_ZVM_UI_DIVE_PROCESS_INFO.ActiveSelf, IsOpenSquadView());
        Close();
    }

    /// <summary>The sector and the squad that the player looked at are shown again.</summary>
    public void ComeBack()
    {
        // Open closes both panels, so they can only be brought back after it.
        Open();
        if (covered.Sector)
        {
            m_ZVM_UI_DIVE_PROCESS_INFO.Show();
            // Close may have stopped a tween halfway, so full opacity is set by hand.
            m_ZVM_UI_DIVE_PROCESS_INFO_CG.Alpha = 1;
        }

        if (covered.Squad)
        {
            // Goes through OpenSquadView and not just Show, so that the blur, the marked slot and
            // the squad's current data come back, too.
            OpenSquadView(m_LastSelectedDeckIndex.m_iIndex);
        }
    }

    /// <summary>The toggle follows the option, so that a refused request leaves it right.</summary>
    public void ShowAuto() => m_ZVM_UI_DIVE_AUTO.Select(ZVCScenManager.CurrentUserData()?.m_UserOption.m_bAutoDive == true, bForce: true);

    public void PlayIntro() => m_ZVM_UI_DIVE_INTRO_FX.Play("ZVM_UI_DIVE_INTRO_FX_BASE");

    public void SetTitle(string title) => m_ZVM_UI_DIVE_TITLE_TEXT.Text = title;

    public void SetSubTitle(string subTitle) => m_ZVM_UI_DIVE_SUBTITLE_TEXT_CONTENT.Text = subTitle;

    /// <summary>Counts the boss's column, too.</summary>
    public void UpdateExploreCountLeftUI()
    {
        if (GetDiveGameData() is { Floor.Templet: { } stage, Player.PlayerBase.Distance: var passed })
        {
            // With a RandomSetCount of 10, a Distance of 0 gives 11 and a Distance of 10 gives 1,
            // the boss's column alone. A jump shows 1 whatever the distance.
            SetLeftExploreCount(ZVCDiveManager.IsDiveJump() ? 1 : stage.RandomSetCount + 1 - passed);
        }
    }

    public void SetLeftExploreCount(int count) =>
        m_ZVM_UI_DIVE_LEFT_COUNT.Text = ZVCStringTable.GetString("SI_DP_DIVE_LEFT_COUNT_ONE_PARAM", count);

    protected override void OnFrame()
    {
        // Limits the text to about one write a second instead of one a frame.
        if (Time.Now > m_fPrevUpdateTime + 1)
        {
            WriteTimeLeft();
        }
    }

    static void OnClickHelpBtn() => ZVCUIPopUpGuide.Instance?.Open("ARTICLE_DIVE_SEARCH");

    void WriteTimeLeft()
    {
        // Set before the date is looked at, so that without a dive the next try also waits its
        // second.
        m_fPrevUpdateTime = Time.Now;
        if (GetDiveGameData()?.Floor?.ExpireDate is { } end)
        {
            // ExpireDate holds ticks in UTC; marking the kind keeps it from being taken for local
            // time.
            m_ZVM_UI_DIVE_PAUSE_GAME_TIME_Text.Text = ZVCUtilString.GetTimeSpanString(
                ZVCSynchronizedTime.GetTimeLeft(new DateTime(end, DateTimeKind.Utc))
            );
        }
    }
}
