namespace Veltrane.Client;

/// <summary>One of the two doors to the side cases.</summary>
public sealed class ZVCUIOPVeltraneCaseSlot : Component
{
    public EpisodePoster m_Poster = null!;
    public SceneObject m_objRedDot = null!;

    public void SetData(ZVMEpisodeTemplet? episode, ContentsType content)
    {
        m_Poster.SetData(episode, content);
        // The marks are kept by act number alone, and only the personal cases have them.
        m_objRedDot.SetActive(content == ContentsType.VELTRANECASE && ZVCContentManager.CheckNewVeltraneCase(episode));
        ZVCUtil.SetBindFunction(m_Poster.m_Button, () => SelectEP(episode!, content));
    }

    static void SelectEP(ZVMEpisodeTemplet episode, ContentsType content)
    {
        if (ZVCContentManager.IsContentsUnlocked(content) && ZVMEpisodeMgr.IsPossibleEpisode(Operations.User, episode))
        {
            Operations.EpisodeScene.Enter(episode);
        }
        else
        {
            ZVCContentManager.ShowLockedMessagePopup(content);
        }
    }
}
