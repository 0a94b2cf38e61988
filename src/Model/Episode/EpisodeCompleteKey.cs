namespace Veltrane.Model;

/// <summary>An episode id and a difficulty in one number: id × 2^32 + difficulty.</summary>
public readonly record struct EpisodeCompleteKey(long m_EpisodeKey)
{
    public EpisodeCompleteKey(int episodeID, int episodeDifficulty)
        : this(((long)episodeID << 32) | (uint)episodeDifficulty) { }

    public int EpisodeID => (int)(m_EpisodeKey >> 32);

    public int EpisodeDifficulty => (int)m_EpisodeKey;
}
