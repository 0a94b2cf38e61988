using System.Collections;

namespace Veltrane.Client;

/// <summary>The player's calendars. The server has checked him in already; this stamps the day where he can see it.</summary>
[ScreenLayout(UI_ASSET_BUNDLE_NAME, "ZVM_UI_ATTENDANCE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIAttendance : Popup<ZVCUIAttendance>
{
    const string UI_ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_attendance";

    /// <summary>The largest of the boards.</summary>
    public static readonly ScreenLayoutAttribute MonthBoard = new(
        UI_ASSET_BUNDLE_NAME,
        "ATTENDANCE_28",
        ZVCUIManager.eUIBaseRect.UIFrontPopup
    );

    public ZVCUIAttendanceTab m_pfbTab = null!;
    public Label m_lbTitle = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public SceneObject m_trTabParent = null!;
    public ZVCUIComToggleGroup m_tglGroup = null!;
    public SceneObject m_trSubUIParent = null!;
    public SceneObject m_objBlockLayer = null!;
    public ZVCUIComStateButton? m_btnBG;
    public ZVCUIComStateButton m_HELP_BUTTON = null!;
    public Label m_lbAttendanceDuration = null!;
    public SceneObject m_objEmpty = null!;

    readonly List<Calendar> calendars = [];
    Calendar? current;
    Action? m_NewsCallback;

    /// <summary>Only when the player closes it: a change of scene must not leave the news behind.</summary>
    bool m_bOpenNewsPopup;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_ATTENDANCE");

    /// <param name="lstNewAttendanceKey">The calendars that get their stamp now.</param>
    public void Open(List<int> lstNewAttendanceKey)
    {
        ZVMAttendanceManager.ResetNeedAttendanceKey();
        Object.SetActive(true);
        Build(lstNewAttendanceKey);
        m_objEmpty.SetActive(calendars.Count == 0);
        m_lbAttendanceDuration.Text = "";
        UIOpened();
        var stamped = calendars.FindAll(calendar => lstNewAttendanceKey.Contains(calendar.Record.IDX));
        Play(stamped.Count > 0 ? stamped : calendars.OrderBy(static calendar => calendar.Record.IDX).Take(1), stamps: stamped.Count > 0);
    }

    /// <summary>Runs when it closes, or when the news close that it hands over to.</summary>
    public void SetNewsCallback(Action? callback) => m_NewsCallback = callback;

    public override void OnBackButton()
    {
        if (!m_objBlockLayer.IsActive)
        {
            OnClickClose();
        }
    }

    public override void CloseInternal()
    {
        StopAllRoutines();
        m_objBlockLayer.Hide();
        base.CloseInternal();
        var (closed, opensNews) = (m_NewsCallback, m_bOpenNewsPopup);
        (m_NewsCallback, m_bOpenNewsPopup) = (null, false);
        if (opensNews)
        {
            ZVCUINews.OpenIfDue(closed);
        }
        else
        {
            closed?.Invoke();
        }
    }

    public override void OnCloseInstance() => Clear();

    protected override void InitUI()
    {
        m_lbTitle.Text = MenuName;
        ZVCUtil.SetBindFunction(m_btnClose, OnClickClose);
        ZVCUtil.SetBindFunction(m_btnBG, OnClickClose);
        ZVCUtil.SetBindFunction(m_HELP_BUTTON, OnClickHelp);
    }

    static void OnClickHelp() => ZVCUIPopUpGuide.Instance?.Open("ARTICLE_SYSTEM_ATTENDANCE");

    static string PeriodOf(Calendar calendar)
    {
        var (tab, end) = (calendar.Templet, calendar.Record.EventEndDate);
        var registered = ZVCScenManager.CurrentUserData()?.m_ZVMUserDateData.m_RegisterTime ?? default;
        var start = tab.eventType switch
        {
            ZVM_ATTENDANCE_EVENT_TYPE.RETURN => end.AddDays(-tab.limitDayCount),
            ZVM_ATTENDANCE_EVENT_TYPE.NEW when registered > tab.StartDateUtc => registered,
            _ => tab.StartDateUtc,
        };
        return ZVCUtilString.GetTimeIntervalString(ZVMTime.UTCtoLocal(start), ZVMTime.UTCtoLocal(end), ZVMTime.INTERVAL_FROM_UTC);
    }

    static IEnumerable<(ZVMAttendance Record, ZVMAttendanceTabTemplet Templet)> Running()
    {
        foreach (var record in ZVCScenManager.CurrentUserData()?.m_AttendanceData.AttList.DistinctBy(static each => each.IDX) ?? [])
        {
            if (ZVMAttendanceManager.GetAttendanceTabTamplet(record.IDX) is not { } templet)
            {
                Log.Warn($"tabTemplet is null - key : {record.IDX}");
            }
            else if (templet.EnableByTag && record.Count > 0 && !ZVCSynchronizedTime.IsFinished(record.EventEndDate))
            {
                yield return (record, templet);
            }
        }
    }

    void OnClickClose()
    {
        m_bOpenNewsPopup = true;
        Close();
    }

    void Build(List<int> newKeys)
    {
        Clear();
        foreach (var (record, templet) in Running().OrderBy(static each => (each.Templet.tabID, each.Templet.idx)))
        {
            var calendar = new Calendar(record, templet, m_pfbTab.Copy(m_trTabParent), newKeys.Contains(record.IDX));
            calendar.Tab.SetData(templet, record.EventEndDate, m_tglGroup, calendar.IsStampDue, () => OnClickTabUI(calendar));
            calendars.Add(calendar);
        }
    }

    void Clear()
    {
        foreach (var calendar in calendars)
        {
            calendar.Tab.Object.Destroy();
            calendar.Board?.Close(UI_ASSET_BUNDLE_NAME, calendar.Templet.prefabName);
        }

        calendars.Clear();
        current = null;
    }

    void OnClickTabUI(Calendar calendar)
    {
        if (calendar != current)
        {
            Play([calendar], stamps: false);
        }
    }

    void Play(IEnumerable<Calendar> shown, bool stamps)
    {
        StopAllRoutines();
        StartRoutine(Process([.. shown], stamps));
    }

    IEnumerator Process(List<Calendar> shown, bool stamps)
    {
        m_objBlockLayer.SetActive(stamps);
        foreach (var calendar in shown)
        {
            current?.Board?.Object.Hide();
            current = calendar;
            calendars.ForEach(each => each.Tab.Select(each == calendar));
            m_lbAttendanceDuration.Text = PeriodOf(calendar);
            if (calendar.Board is null)
            {
                // To make a board of a month's slots takes a frame, and to fill it another.
                yield return null;
                calendar.Board = MakeBoard(calendar);
                yield return null;
            }

            calendar.Board?.SetData(calendar.Templet, calendar.Record.Count, isStampDue: stamps && calendar.IsStampDue);
            yield return calendar.Board?.ProcessSubUI(stamps);
        }

        m_objBlockLayer.Hide();
    }

    ZVCUIAttendanceSubUI? MakeBoard(Calendar calendar)
    {
        var board = ZVCUIInstantiatable.OpenInstance<ZVCUIAttendanceSubUI>(
            UI_ASSET_BUNDLE_NAME,
            calendar.Templet.prefabName,
            m_trSubUIParent
        );
        if (board is null)
        {
            Log.Error("subUI is null");
        }

        board?.Object.Hide();
        return board;
    }

    sealed record Calendar(ZVMAttendance Record, ZVMAttendanceTabTemplet Templet, ZVCUIAttendanceTab Tab, bool IsStampDue)
    {
        /// <summary>Made when it is first shown: all at once would hold up the opening.</summary>
        public ZVCUIAttendanceSubUI? Board { get; set; }
    }
}
