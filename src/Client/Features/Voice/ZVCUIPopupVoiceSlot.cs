namespace Veltrane.Client;

/// <summary>A line of the voice list; it is on while it is heard.</summary>
public sealed class ZVCUIPopupVoiceSlot : Component
{
    Action<bool, int>? dOnChangeToggle;
    int m_index;

    public ZVCUIComToggle m_toggle = null!;
    public Label m_txtType = null!;
    public Label m_txtName = null!;
    public SceneObject m_objSkin = null!;

    public void SetUI(int index, ZVCCollectionVoiceTemplet templet, bool bSkin, Action<bool, int> onChangeToggle)
    {
        (m_index, dOnChangeToggle) = (index, onChangeToggle);
        (m_txtType.Text, m_txtName.Text) = (ZVCUtilString.GetStringVoiceCategory(templet.m_bVoiceCondLifetime), templet.ButtonName);
        m_objSkin.SetActive(bSkin);
        ZVCUtil.SetToggleValueChangedDelegate(m_toggle, ChangeToggle);
    }

    public void SetToggle(int curIndex) => m_toggle.Select(curIndex == m_index, bForce: true);

    void ChangeToggle(bool bSet) => dOnChangeToggle?.Invoke(bSet, m_index);
}
