namespace Veltrane.Client;

/// <summary>A moving emoticon, by its still picture.</summary>
// TODO(ZVCPopupEmoticonSetting): selection, the change button, GetNewInstance and PlaySDAni; the picture moves into a ZVCUISlot
public sealed class ZVCPopupEmoticonSlotSD : Component
{
    int emoticonID;

    public ZVCUIComStateButton m_csbtnSlot = null!;
    public Image m_imgIcon = null!;

    public int GetEmoticonID() => emoticonID;

    public void SetClickEvent(Action<int> onClick) => ZVCUtil.SetButtonClickDelegate(m_csbtnSlot, () => onClick(emoticonID));

    public void SetUI(int emoticonID)
    {
        this.emoticonID = emoticonID;
        m_imgIcon.Sprite = ZVCResourceUtility.GetOrLoadEmoticonIcon(ZVMEmoticonTemplet.Find(emoticonID));
        Object.SetActive(m_imgIcon.Sprite is not null);
    }
}
