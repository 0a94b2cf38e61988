/*
 * Shows the running season pass with its level, progress, reward picture, time left and mission
 * dot, and hides the button outside a season. UpdateContents does a full refresh, while
 * UpdateEventPassEnabled is called each frame and does its work when the timer is due. Both go
 * through CheckButtonEnable and CheckResetMissionTime. The reset time is static, so several of
 * these buttons work from one value. The lock is decided by the owner and handed in through
 * UpdateLock.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>The way to the season pass. It is there only while a season runs.</summary>
public sealed class ZVCUILobbyMenuEventPass : ZVCUILobbyMenuButtonBase
{
    /// <summary>Since when the missions' dots are known; shared by all these buttons, and kept while the lobby is closed.</summary>
    static DateTime initUTCTime;

    /// <summary>
    /// Null until CheckPassInfo finds the pass, and again once its time has run out; null is what
    /// makes the timed update look for it anew.
    /// </summary>
    ZVMEventPassTemplet? m_EventPassTemplet;
    readonly FrameTimer everySecond = new(isDueAtOnce: true);

    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objNotify;
    public Image? m_imgVeltranePass;
    public Image? m_imgVeltraneGauge;
    public Label? m_lbLeftTime;
    public Label? m_lbVeltranePassLv;

    static ZVCEventPassDataManager? Data => ZVCScenManager.GetScenManager()?.GetEventPassDataManager();

    public void Init(ContentsType contentsType)
    {
        m_ContentsType = contentsType;
        ZVCUtil.SetBindFunction(m_csbtnMenu, OnButton);
        // Only the first Init sets the time. A later one would move it forward and could skip a
        // reset that has not been handled yet.
        if (initUTCTime == default)
        {
            initUTCTime = ZVCSynchronizedTime.GetServerUTCTime();
        }
    }

    public void UpdateContents()
    {
        // The callback is static, so it does not matter which button registers it.
        ZVCUIEventPass.SetMissionUpdateCallback(CheckResetMissionTime);
        CheckButtonEnable();
        CheckResetMissionTime();
        CheckPassInfo();
    }

    /// <summary>
    /// Differs from the base method without parameters: the owner passes the result in, and
    /// ShowLock stores it for OnButton.
    /// </summary>
    public void UpdateLock(bool isLocked) => ShowLock(isLocked, ZVCContentManager.GetLockedMessage(m_ContentsType));

    /// <summary>Every frame, also while the button is hidden: the season may begin.</summary>
    public void UpdateEventPassEnabled()
    {
        if (!everySecond.IsDue())
        {
            return;
        }

        CheckButtonEnable();
        CheckResetMissionTime();
        // Catches a season that began after the last full refresh, and a pass that was dropped
        // when its time ran out.
        if (Object.ActiveSelf && m_EventPassTemplet is null)
        {
            CheckPassInfo();
        }

        UpdateLeftTime();
    }

    /// <summary>
    /// Left empty because the owner refreshes this button through UpdateContents.
    /// </summary>
    protected override void ContentsUpdate(ZVMUserData? userData) { }

    void CheckButtonEnable()
    {
        var isRunning = ZVCUIEventPass.IsEventTime(activateAlarm: false);
        Object.SetActive(isRunning);
        if (isRunning)
        {
            ZVCUtil.SetGameobjectActive(m_objNotify, ZVCUIEventPass.HasRedDot);
        }
    }

    /// <summary>Puts out the dots when new missions replace those that they were for.</summary>
    static void CheckResetMissionTime()
    {
        // Both checks must start from the same old time, as the daily one moves initUTCTime to
        // now. If a day and a week have both turned since then, a weekly check from the new time
        // would look to the following week and leave the weekly dot lit.
        var since = initUTCTime;
        if (ZVCSynchronizedTime.IsFinished(ZVMTime.GetNextResetTime(since, ZVMTime.TimePeriod.Day)))
        {
            ZVCUIEventPass.DailyMissionRedDot = false;
            initUTCTime = ZVCSynchronizedTime.GetServerUTCTime();
        }

        if (ZVCSynchronizedTime.IsFinished(ZVMTime.GetNextResetTime(since, ZVMTime.TimePeriod.Week)))
        {
            ZVCUIEventPass.WeeklyMissionRedDot = false;
        }
    }

    void CheckPassInfo()
    {
        if (Data is not { } data || ZVMEventPassTemplet.Find(data.EventPassId) is not { } pass)
        {
            // Without a manager or a known pass, the level, gauge and picture keep what they
            // showed.
            return;
        }

        m_EventPassTemplet = pass;
        ZVCUtil.SetLabelText(m_lbVeltranePassLv, pass.GetLevel(data.TotalExp).ToString(CultureInfo.CurrentCulture));
        ZVCUtil.SetImageFillAmount(m_imgVeltraneGauge, pass.GetLevelProgress(data.TotalExp));
        if (ZVMUnitManager.GetUnitTempletBase(pass.EventPassMainReward) is { } unit)
        {
            ZVCUtil.SetImageSprite(
                m_imgVeltranePass,
                ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, unit),
                bDisableIfSpriteNull: true
            );
        }

        UpdateLeftTime();
    }

    void UpdateLeftTime()
    {
        if (m_EventPassTemplet is not { } pass)
        {
            return;
        }

        // The end date is in service time and has to be turned into UTC before the time left is
        // taken.
        var left = ZVCSynchronizedTime.GetTimeLeft(ServiceTime.ToUtcTime(pass.EventPassEndDate));
        if (left <= TimeSpan.Zero)
        {
            // Dropping the pass makes the timed update look it up again; the label keeps its last
            // text until then.
            m_EventPassTemplet = null;
            return;
        }

        // Takes the largest unit of which at least one is left, and the cast below cuts off the
        // rest: 47 hours are 1.96 days and show as 1 in DAYS, 90 minutes show as 1 in HOUR, and
        // half a second as 0 in SEC.
        var (unit, count) =
            left.TotalDays >= 1 ? ("DAYS", left.TotalDays)
            : left.TotalHours >= 1 ? ("HOUR", left.TotalHours)
            : left.TotalMinutes >= 1 ? ("MIN", left.TotalMinutes)
            : ("SEC", left.TotalSeconds);
        ZVCUtil.SetLabelText(m_lbLeftTime, ZVCStringTable.GetString($"SI_PF_EVENTPASS_LOBBY_MENU_LEFT_TIME_{unit}_01", (int)count));
    }

    void OnButton()
    {
        if (!RefuseWhileLocked())
        {
            ZVCUIEventPass.OpenOverLobby();
        }
    }
}
