/*
 * Shows one mission tab and decides whether it can be chosen. SetData stores the tab and calls
 * RefreshTab, which alone works out m_bLocked and m_bCompleted; the getters return that last
 * result, not the user's present state. SetLockObject turns the flags into a lock on the toggle. A
 * click arrives in OnValueChanged, which explains a closed tab or passes the id to the owner, and
 * OnFrame keeps the countdown current.
 */
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>One list of missions, in the column at a screen's edge.</summary>
public sealed class ZVCUIMissionAchieveTab : Component
{
    public ZVCUIComToggle m_Tgl = null!;
    public Label m_lbTitle = null!;
    public Image? m_imgOnIcon;
    public SceneObject? m_objLock;
    public SceneObject? m_objOnComplete;
    public SceneObject? m_objNew;

    /// <summary>The countdown of a tab that ends.</summary>
    public SceneObject? m_objFesta;
    public Label? m_lbFestaTime;

    readonly FrameTimer everySecond = new();
    OnClickTab? dOnClickTab;
    bool m_bLimited;
    bool m_bLocked;
    bool m_bCompleted;
    DateTime m_tEndTime;

    public delegate void OnClickTab(int tabID, bool bSet);

    public ZVMMissionTabTemplet? Templet { get; private set; }

    /// <summary>The tab's last mission has been claimed.</summary>
    public static bool IsFinished(ZVMMissionTabTemplet tab, ZVMUserData user) => IsComplete(tab.m_completeMissionID, user);

    /// <summary>Its first mission follows one that is not done yet.</summary>
    public static bool WaitsForAnother(ZVMMissionTabTemplet tab, ZVMUserData user) =>
        ZVMMissionManager.GetMissionTemplet(tab.m_firstMissionID) is { m_MissionRequire: > 0 } first
        && !IsComplete(first.m_MissionRequire, user);

    public void SetData(ZVMMissionTabTemplet tab, ZVCUIComToggleGroup toggleGroup, OnClickTab onClickTab)
    {
        (Templet, dOnClickTab) = (tab, onClickTab);
        // A locked toggle must still report clicks, or OnValueChanged could not tell the player
        // why the tab is closed.
        m_Tgl.m_bGetCallbackWhileLocked = true;
        m_Tgl.SetToggleGroup(toggleGroup);
        SetToggleValueChangedDelegate(m_Tgl, OnValueChanged);
        m_lbTitle.Text = tab.GetDesc();
        SetImageSprite(
            m_imgOnIcon,
            MissionSprites.Get(tab.m_MissionTabIconName, tab.IsGuide ? MissionSprites.GuideBundle : MissionSprites.Bundle)
        );
        // The mark starts off; the owner sets it afterwards, once the flags from RefreshTab are
        // known.
        SetNewObject(false);
        RefreshTab();

        // An event without an end has a date far away, which is nothing to count down to.
        m_bLimited =
            ZVMMissionManager.TryGetMissionTabExpireUtcTime(tab, ZVCScenManager.CurrentUserData(), out m_tEndTime)
            && m_tEndTime < ZVCSynchronizedTime.GetServerUTCTime().AddYears(1);
        SetGameobjectActive(m_objFesta, m_bLimited);
        ShowTimeLeft();
    }

    public void RefreshTab()
    {
        var user = ZVCScenManager.CurrentUserData();
        (m_bCompleted, m_bLocked) =
            user is null || Templet is not { } tab
                ? (false, false)
                : (IsFinished(tab, user), WaitsForAnother(tab, user) || !ZVMContentUnlockManager.IsContentUnlocked(user, tab.m_UnlockInfo));
        // Without a user or a tab both flags are false, so the widget looks open.
        SetCompleteObject(m_bCompleted);
        SetGameobjectActive(m_imgOnIcon, !m_bLocked && !m_bCompleted);
        m_lbTitle.Color = m_bLocked ? Palette.Muted : Palette.Text;
        SetLockObject(bSkipCompletLock: false);
    }

    public void SetCompleteObject(bool bSet) => SetGameobjectActive(m_objOnComplete, bSet);

    public void SetNewObject(bool bSet) => SetGameobjectActive(m_objNew, bSet);

    /// <param name="bSkipCompletLock">A finished tab can still be looked at.</param>
    public void SetLockObject(bool bSkipCompletLock)
    {
        SetGameobjectActive(m_objLock, m_bLocked);
        // The toggle's lock is not the same as m_bLocked: a locked tab with m_VisibleWhenLocked
        // shows the lock picture yet can be chosen. A finished tab is locked unless the caller
        // skips that.
        m_Tgl.SetLock((m_bLocked && Templet?.m_VisibleWhenLocked != true) || (m_bCompleted && !bSkipCompletLock));
    }

    public ZVCUIComToggle GetToggle() => m_Tgl;

    public bool GetLocked() => m_bLocked;

    public bool GetCompleted() => m_bCompleted;

    protected override void OnFrame()
    {
        // The flags are tested first, so the countdown of a locked or finished tab stands still.
        if (!m_bLocked && !m_bCompleted && everySecond.IsDue())
        {
            ShowTimeLeft();
        }
    }

    /// <summary>
    /// A mission without a record counts as not complete.
    /// </summary>
    static bool IsComplete(int missionID, ZVMUserData user) =>
        user.m_MissionData.GetMissionData(ZVMMissionManager.GetMissionTemplet(missionID)) is { isComplete: true };

    void ShowTimeLeft()
    {
        if (m_bLimited)
        {
            SetLabelText(
                m_lbFestaTime,
                ZVCStringTable.GetString("SI_PF_REMAIN_TIME_LEFT_ONE_PARAM", ZVCUtilString.GetRemainTimeString(m_tEndTime, 1))
            );
        }
    }

    void OnValueChanged(bool bSet)
    {
        if (Templet is not { } tab || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // A locked toggle outside the guide gets a fixed prompt, chosen by whether the tab is
        // finished.
        if (m_Tgl.m_bLock && !tab.IsGuide)
        {
            Prompts.Say(m_bCompleted ? "SI_DP_MISSION_COMPLETE_GROWTH_TAB" : "SI_DP_MISSION_LOCK_GROWTH_TAB");
        }
        else if (m_Tgl.m_bLock || (bSet && m_bLocked))
        {
            if (ZVMMissionManager.GetMissionTabUnlockCondition(tab.m_tabID, user) is { Length: > 0 } condition)
            {
                ZVCPopupMessageManager.AddPopupMessage(condition);
            }
        }

        // Both on and off are passed on, so the owner has to look at bSet. A locked tab with an
        // open toggle brings the message and is still drawn.
        if (!m_Tgl.m_bLock)
        {
            dOnClickTab?.Invoke(tab.m_tabID, bSet);
        }
    }
}
