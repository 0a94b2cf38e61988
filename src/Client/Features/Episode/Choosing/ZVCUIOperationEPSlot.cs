namespace Veltrane.Client;

/// <summary>A poster of the carousel, with the medals of both difficulties. Without an episode it is an empty frame.</summary>
public sealed class ZVCUIOperationEPSlot : Component
{
    const float SelectionFadeSeconds = 0.7f;

    SceneObject? unlockEffect;

    public EpisodePoster m_Poster = null!;
    public SceneObject m_ZVM_UI_OPERATION_EPISODE_LIST_EMPTY = null!;
    public OpacityGroup m_ZVM_UI_OPERATION_EPISODE_LIST_SELECT_CG = null!;
    public ZVCUIComStateButton m_btnMedal = null!;
    public SceneObject m_ZVM_UI_OPERATION_EPISODE_MEDAL_COMPLETABLE = null!;

    /// <summary>By difficulty.</summary>
    public List<EpisodeProgressBar> m_EpisodeProgress = [];

    public void Init(Action<ZVMEpisodeTemplet?> onSelected)
    {
        ZVCUtil.SetBindFunction(m_Poster.m_Button, () => onSelected(m_Poster.Episode));
        ZVCUtil.SetBindFunction(m_btnMedal, () => ZVCPopupAchieveRateReward.Instance?.Open(m_Poster.Episode));
    }

    public void SetData(ZVMEpisodeTemplet? episode)
    {
        unlockEffect?.Destroy();
        unlockEffect = null;
        m_Poster.SetData(episode);
        m_ZVM_UI_OPERATION_EPISODE_LIST_EMPTY.SetActive(episode is null);
        if (episode is null)
        {
            return;
        }

        foreach (var (difficulty, bar) in m_EpisodeProgress.Index())
        {
            bar.SetData(episode, (EPISODE_DIFFICULTY)difficulty);
        }

        m_btnMedal.Object.SetActive(episode.m_CompleteType == EPISODE_COMPELTE_TYPE.MEDAL);
        m_ZVM_UI_OPERATION_EPISODE_MEDAL_COMPLETABLE.SetActive(ZVMEpisodeMgr.GetClaimableRewards(Operations.User, episode).Any());
        var first = ZVCContentManager.GetFirstStageID(episode, 1, EPISODE_DIFFICULTY.NORMAL);
        if (
            episode.m_EPCategory is EPISODE_CATEGORY.EC_MAINSTREAM or EPISODE_CATEGORY.EC_SIDESTORY
            && ZVCContentManager.UnlockEffectRequired(ContentsType.EPISODE, first)
        )
        {
            unlockEffect = ZVCContentManager.AddUnlockedEffect(m_Poster.Object);
        }
    }

    public void SetSelectUI(bool bSet)
    {
        var frame = m_ZVM_UI_OPERATION_EPISODE_LIST_SELECT_CG;
        Tweens.Stop(frame);
        frame.Alpha = 0;
        if (bSet)
        {
            frame.TweenAlpha(1, SelectionFadeSeconds);
        }
    }
}
