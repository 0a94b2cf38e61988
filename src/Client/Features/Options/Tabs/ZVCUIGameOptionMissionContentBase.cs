namespace Veltrane.Client;

/// <summary>The marks and the exits of one kind of operation.</summary>
public sealed class ZVCUIGameOptionMissionContentBase : Component
{
    public Image? m_ConditionImage_1;
    public Image? m_ConditionImage_2;
    public Image? m_ConditionImage_3;
    public ZVCUIComStateButton m_GiveUpButton = null!;
    public ZVCUIComStateButton? m_LeaveButton;

    // Of dives only.
    public Label? m_NAME_TEXT;
    public Label? m_NAME_SUB_TEXT;
    public Label? m_LV_COUNT;
    public Label? m_RANDOM_SET_COUNT;
}
