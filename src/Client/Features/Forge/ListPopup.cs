namespace Veltrane.Client;

/// <summary>A popup that only lists what the factory can give. Its rows are made anew for each opening.</summary>
public abstract class ListPopup<T> : Popup<T>
    where T : ListPopup<T>
{
    readonly List<Component> m_lstSlots = [];

    public Label m_lbDesc = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public PointerTriggers m_eventTriggerBg = null!;

    public override void CloseInternal()
    {
        m_lstSlots.ForEach(static row => row.Object.Destroy());
        m_lstSlots.Clear();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        Bind(m_csbtnOK, Close, HotkeyEventType.Confirm);
        Bind(m_csbtnClose, Close);
        ZVCUtil.SetEventTriggerDelegate(m_eventTriggerBg, Close);
    }

    protected TRow AddRow<TRow>(TRow template, ScrollView list)
        where TRow : Component
    {
        var row = template.Copy(list.Content);
        m_lstSlots.Add(row);
        list.VerticalPosition = 1;
        return row;
    }
}
