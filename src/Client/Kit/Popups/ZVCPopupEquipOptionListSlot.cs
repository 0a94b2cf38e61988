namespace Veltrane.Client;

/// <summary>A row in the lists of the options that equipment and ship modules can have.</summary>
public sealed class ZVCPopupEquipOptionListSlot : Component
{
    public Label? m_OPTION_NAME;
    public Label? m_OPTION_TEXT;

    public void SetData(string name, string value)
    {
        ZVCUtil.SetLabelText(m_OPTION_NAME, name);
        ZVCUtil.SetLabelText(m_OPTION_TEXT, value);
    }
}
