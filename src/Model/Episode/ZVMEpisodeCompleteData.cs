/*
 * Records how far a player is in one difficulty of an episode: the count that completion rewards
 * are measured against, and a flag for each reward taken.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEpisodeCompleteData : ISerializable
{
    const int RewardCount = 3;

    public int m_EpisodeID;
    public EPISODE_DIFFICULTY m_EpisodeDifficulty;
    public int m_EpisodeCompleteCount;

    /// <summary>Which of the episode's completion rewards were taken.</summary>
    public bool[] m_bRewards = new bool[RewardCount];

    public void DeepCopyFromSource(ZVMEpisodeCompleteData source)
    {
        m_EpisodeID = source.m_EpisodeID;
        m_EpisodeDifficulty = source.m_EpisodeDifficulty;
        m_EpisodeCompleteCount = source.m_EpisodeCompleteCount;
        // Copies the flags rather than the array reference, so later changes to the source do not
        // show here. Both arrays need at least RewardCount elements, or the copy throws.
        Array.Copy(source.m_bRewards, m_bRewards, RewardCount);
    }
}
