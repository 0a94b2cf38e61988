/*
 * Draws one tab of the event list: picture, title, time left and red dot. The window's pool hands
 * the same cell to different events, so SetData replaces everything that belonged to the last one,
 * the toggle's callback included. After that OnFrame keeps the time current, and the window calls
 * SetToggle and CheckRedDot when the choice or the data changes.
 */
using static Veltrane.Client.ZVCSynchronizedTime;

namespace Veltrane.Client;

/// <summary>An event's tab in the window.</summary>
public sealed class ZVCUIEventSlot : Component
{
    const string TextureBundle = "ab_ui_zvm_ui_event_texture";

    public Image m_imgBg = null!;
    public Label m_lbTitle = null!;
    public SceneObject m_objRemainTime = null!;
    public Label m_lbRemainTime = null!;
    public SceneObject m_objRedDot = null!;
    public ZVCUIComToggle m_tgl = null!;
    public Color m_colSelectedText = ZVCUtil.GetColor("#011B3B");

    readonly FrameTimer everySecond = new();

    [NotInLayout]
    public ZVMEventTabTemplet? EventTabTemplet { get; set; }

    public int EventID => EventTabTemplet?.m_EventID ?? 0;

    public void SetData(ZVMEventTabTemplet tab, ZVCUIComToggleGroup group, bool bSelected, Action<ZVMEventTabTemplet> dOnSelect)
    {
        EventTabTemplet = tab;
        m_tgl.SetToggleGroup(group);
        ZVCUtil.SetToggleValueChangedDelegate(
            m_tgl,
            isOn =>
            {
                // A toggle also reports being switched off, as happens when another tab is chosen.
                // Only switching on may select the event.
                if (isOn)
                {
                    dOnSelect(tab);
                }
            }
        );
        SetToggle(bSelected, bForce: true, bImmediate: true);
        m_imgBg.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(TextureBundle, tab.m_EventTabImage, tryParseAssetName: true);
        m_lbTitle.Text = tab.GetTitle();
        m_objRemainTime.SetActive(tab.HasTimeLimit);
        SetRemainTime();
        // Hidden until CheckRedDot is called, so a reused cell doesn't show the dot of its last
        // event.
        m_objRedDot.Hide();
        Object.Show();
    }

    /// <summary>
    /// The title's colour is changed only here, so a toggle switched in another way keeps the old
    /// colour until this is called; OnSelectTab does so for all shown cells.
    /// </summary>
    public void SetToggle(bool bSelect, bool bForce, bool bImmediate)
    {
        m_tgl.Select(bSelect, bForce, bImmediate);
        m_lbTitle.Color = bSelect ? m_colSelectedText : Palette.White;
    }

    public void CheckRedDot()
    {
        if (EventTabTemplet is { } tab)
        {
            m_objRedDot.SetActive(ZVMEventManager.CheckRedDot(tab));
        }
    }

    protected override void OnFrame()
    {
        if (m_objRemainTime.IsActive && everySecond.IsDue())
        {
            SetRemainTime();
        }
    }

    void SetRemainTime()
    {
        if (EventTabTemplet is { HasTimeLimit: true } tab)
        {
            // The order matters: an end further off than UNLIMITD_REMAIN_DAYS is told as unlimited
            // before anything is counted, then a limit already passed as ended, and only what
            // remains gets a time.
            m_lbRemainTime.Text =
                GetTimeLeft(tab.EventDateEndUtc).TotalDays > UNLIMITD_REMAIN_DAYS ? ZVCUtilString.GET_STRING_EVENT_DATE_UNLIMITED_TEXT
                : IsFinished(tab.TimeLimit) ? ZVCUtilString.GET_STRING_QUIT
                : ZVCStringTable.GetString("SI_DP_TIMER_REMAIN", ZVCUtilString.GetRemainTimeString(tab.TimeLimit, 1));
        }
    }
}
