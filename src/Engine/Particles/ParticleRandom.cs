namespace Veltrane.Engine;

/// <summary>A system's own numbers: the same seed gives the same picture.</summary>
struct ParticleRandom(uint seed)
{
    uint state = (seed * 2654435769) | 1;

    /// <summary>0 to below 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) * (1f / (1 << 24));
    }
}
