namespace Veltrane.Client;

/// <summary>All artifacts of the session, at the side of its place.</summary>
public sealed class ZVCPopupGuildCoopArtifactStorage : Component
{
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComGuildArtifactContent m_ArtifactContent = null!;

    public void InitUI()
    {
        m_ArtifactContent.Init();
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        Object.Hide();
    }

    public void Open()
    {
        Object.Show();
        m_ArtifactContent.SetData(ZVCGuildCoopManager.GetMyArtifactDictionary());
    }

    public void Close()
    {
        if (Object.ActiveSelf)
        {
            m_ArtifactContent.Close();
            Object.Hide();
        }
    }
}
