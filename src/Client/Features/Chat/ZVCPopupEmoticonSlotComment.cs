namespace Veltrane.Client;

/// <summary>A written emoticon.</summary>
// TODO(ZVCPopupEmoticonSetting): selection, the change button with its effect, the gold ground and GetNewInstanceLarge
public sealed class ZVCPopupEmoticonSlotComment : Component
{
    int m_EmoticonID;

    public Label m_lbComment = null!;
    public ZVCUIComStateButton m_csbtnComment = null!;

    public int GetEmoticonID() => m_EmoticonID;

    public void SetClickEvent(Action<int> dOnClick) => ZVCUtil.SetButtonClickDelegate(m_csbtnComment, () => dOnClick(m_EmoticonID));

    public void SetUI(int emoticonID)
    {
        m_EmoticonID = emoticonID;
        if (ZVMEmoticonTemplet.Find(emoticonID) is { } emoticon)
        {
            m_lbComment.Text = emoticon.GetEmoticonName();
        }
    }
}
