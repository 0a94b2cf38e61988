namespace Veltrane.Client;

/// <summary>The body of a filter popup: rows of chips below a caption each, and the buttons that reset and close it.</summary>
public sealed class FilterPanel : Component
{
    public SceneObject m_objRows = null!;
    public FilterRow m_pfbRow = null!;
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnReset = null!;
    public PointerTriggers m_btnBackground = null!;

    public void Init(Action close, Action reset)
    {
        ZVCUtil.SetBindFunction(m_btnOk, close);
        ZVCUtil.SetHotkey(m_btnOk, HotkeyEventType.Confirm);
        ZVCUtil.SetEventTriggerDelegate(m_btnBackground, close);
        ZVCUtil.SetBindFunction(m_btnReset, reset);
    }

    public FilterRow AddRow(string captionKey)
    {
        var row = m_pfbRow.Copy(m_objRows);
        row.m_lbCaption.Text = ZVCStringTable.GetString(captionKey);
        return row;
    }
}
