namespace Veltrane.LocalServer;

/// <summary>While it is used, all that the model draws, for battles and for rewards, comes from this source.</summary>
readonly ref struct OwnRandom
{
    readonly (Random Battles, Random Rewards) before = (PerThreadRandom.Instance, RandomGenerator.PerThreadRandom.Instance);

    public OwnRandom(Random random) => PerThreadRandom.Instance = RandomGenerator.PerThreadRandom.Instance = random;

    public void Dispose() => (PerThreadRandom.Instance, RandomGenerator.PerThreadRandom.Instance) = before;
}
