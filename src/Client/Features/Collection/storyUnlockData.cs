namespace Veltrane.Client;

/// <summary>A story that can be played again, and what it waits for. Stories of skins have no stage.</summary>
public readonly record struct storyUnlockData(
    List<(STAGE_UNLOCK_REQ_TYPE Type, int Value)> m_UnlockReqList,
    EPISODE_CATEGORY m_EpisodeCategory,
    int m_EpisodeID,
    int m_ActID,
    int m_StageID
);
