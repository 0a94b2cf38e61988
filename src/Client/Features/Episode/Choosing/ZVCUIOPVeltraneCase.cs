namespace Veltrane.Client;

/// <summary>The two doors to the side cases.</summary>
public sealed class ZVCUIOPVeltraneCase : Component
{
    public ZVCUIOPVeltraneCaseSlot m_VELTRANECASE_NORMAL = null!;
    public ZVCUIOPVeltraneCaseSlot m_VELTRANECASE_SECRET = null!;

    public void Open()
    {
        Object.Show();
        m_VELTRANECASE_NORMAL.SetData(ZVMEpisodeTemplet.Find(ZVC_SCEN_EPISODE.CasesEpisode), ContentsType.VELTRANECASE);
        m_VELTRANECASE_SECRET.SetData(ZVMEpisodeTemplet.Find(ZVC_SCEN_EPISODE.SecretCasesEpisode), ContentsType.VELTRANECASE_SECRET);
    }

    public void Close() => Object.Hide();
}
