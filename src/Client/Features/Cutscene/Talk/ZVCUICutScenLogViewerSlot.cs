namespace Veltrane.Client;

public sealed class ZVCUICutScenLogViewerSlot : Component
{
    public Label m_lbDesc = null!;

    public void SetData(string line) => m_lbDesc.Text = line;
}
