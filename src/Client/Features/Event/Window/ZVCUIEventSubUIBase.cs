using static Veltrane.Client.ZVCSynchronizedTime;

namespace Veltrane.Client;

/// <summary>
/// A part of an event's page: a list of missions, a board. It is initialised once, opened each time that its tab comes into view, and
/// refreshed after every reply that could concern an event.
/// </summary>
public abstract class ZVCUIEventSubUIBase : Component
{
    public Label? m_lbEventLimitDate;
    public ZVCUIComStateButton? m_csbtnEventShortcut;

    protected ZVMEventTabTemplet? m_tabTemplet { get; set; }

    public virtual void Init() => ZVCUtil.SetBindFunction(m_csbtnEventShortcut, OnMoveShortcut);

    public abstract void Open(ZVMEventTabTemplet tabTemplet);

    public abstract void Refresh();

    /// <summary>The window closes. The page stays loaded, and as it is: it may be opened or only refreshed next time.</summary>
    public virtual void Close() { }

    public virtual void Hide() { }

    public virtual void UnHide() { }

    /// <summary>True: the key was for this part, and the window stays.</summary>
    public virtual bool OnBackButton() => false;

    public virtual void OnInventoryChange(ZVMItemMiscData itemData) { }

    public void SetDateLimit() =>
        ZVCUtil.SetLabelText(
            m_lbEventLimitDate,
            m_tabTemplet switch
            {
                not { HasDateLimit: true } => "",
                var tab when GetTimeLeft(tab.EventDateEndUtc).TotalDays > UNLIMITD_REMAIN_DAYS =>
                    ZVCUtilString.GET_STRING_EVENT_DATE_UNLIMITED_TEXT,
                var tab => ZVCUtilString.GetTimeIntervalString(tab.EventDateStart, tab.EventDateEnd, ZVMTime.INTERVAL_FROM_UTC),
            }
        );

    /// <summary>Whether the event still runs. Ask before every action; a page may stay in view beyond the event's end.</summary>
    protected bool CheckEventTime(bool bShowPopup = true)
    {
        var isRunning = m_tabTemplet is { } tab && (!tab.HasTimeLimit || tab.IsAvailable);
        if (!isRunning && bShowPopup && m_tabTemplet is not null)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_EVENT_END, ZVCUIEvent.CheckInstanceAndClose);
        }

        return isRunning;
    }

    protected void OnMoveShortcut()
    {
        if (m_tabTemplet is { m_ShortCutType: not ZVM_SHORTCUT_TYPE.SHORTCUT_NONE } tab && CheckEventTime())
        {
            ZVCContentManager.MoveToShortCut(tab.m_ShortCutType, tab.m_ShortCut);
        }
    }
}
