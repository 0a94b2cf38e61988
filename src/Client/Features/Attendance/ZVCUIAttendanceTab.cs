namespace Veltrane.Client;

/// <summary>One calendar in the column of the attendance screen.</summary>
public sealed class ZVCUIAttendanceTab : Component
{
    const string ICON_ASSET_BUNDLE_NAME = "ab_ui_zvm_ui_attendance_sprite";

    public Label m_lbTitleOn = null!;
    public Image m_imgIconOn = null!;
    public Label m_lbRemainDaysOn = null!;
    public ZVCUIComToggle m_tgl = null!;
    public SceneObject m_objRedDot = null!;

    readonly FrameTimer everySecond = new();
    DateTime endUtc;

    public void SetData(ZVMAttendanceTabTemplet tab, DateTime end, ZVCUIComToggleGroup group, bool bRedDot, Action onClick)
    {
        endUtc = end;
        m_lbTitleOn.Text = tab.GetTabNameMain();
        m_imgIconOn.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            ICON_ASSET_BUNDLE_NAME,
            tab.tabIconName,
            tryParseAssetName: true
        );
        m_tgl.SetToggleGroup(group);
        ZVCUtil.SetToggleValueChangedDelegate(m_tgl, _ => onClick());
        m_objRedDot.SetActive(bRedDot);
        SetRemainTime();
        Object.SetActive(true);
    }

    public void Select(bool bSelect)
    {
        m_tgl.Select(bSelect, bForce: true, bImmediate: true);
        if (bSelect)
        {
            m_objRedDot.Hide();
        }
    }

    protected override void OnFrame()
    {
        if (everySecond.IsDue())
        {
            SetRemainTime();
        }
    }

    void SetRemainTime() =>
        m_lbRemainDaysOn.Text = ZVCStringTable.GetString("SI_PF_REMAIN_TIME_LEFT_ONE_PARAM", ZVCUtilString.GetRemainTimeString(endUtc, 1));
}
