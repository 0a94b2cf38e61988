namespace Veltrane.Client;

/// <summary>A supply run or a challenge, and what it is played for.</summary>
public sealed class ZVCUIOPSupplyMissionSlot : Component
{
    public EpisodePoster m_Poster = null!;
    public Label m_lbDescSub = null!;
    public SceneObject m_objChallengeOnly = null!;

    public void SetData(ZVMEpisodeTemplet episode, Action<ZVMEpisodeTemplet> onClick)
    {
        m_Poster.SetData(episode);
        m_lbDescSub.Text = episode.subTemplet?.GetEpisodeDescSub() ?? "";
        m_objChallengeOnly.SetActive(episode.m_EPCategory == EPISODE_CATEGORY.EC_CHALLENGE);
        ZVCUtil.SetBindFunction(
            m_Poster.m_Button,
            () =>
            {
                // The lock says why.
                if (!m_Poster.IsLocked)
                {
                    onClick(episode);
                }
            }
        );
    }
}
