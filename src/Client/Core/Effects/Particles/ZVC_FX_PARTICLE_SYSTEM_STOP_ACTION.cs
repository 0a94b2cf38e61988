namespace Veltrane.Client;

/// <summary>Seeds the particle system of its object whenever it has stopped, so that its next run looks the same, or never does.</summary>
public sealed class ZVC_FX_PARTICLE_SYSTEM_STOP_ACTION : Component
{
    ParticleSystem? ps;

    public bool EnableReseed;
    public bool IsRandomSeed;

    public int Seed { get; set; }

    public void Reseed() => Reseed((uint)Random.Shared.NextInt64());

    public void Reseed(uint _seed)
    {
        if (ps is not null)
        {
            (ps.AutoSeed, ps.Seed) = (false, _seed);
        }
    }

    protected override void OnCreated()
    {
        ps = GetComponent<ParticleSystem>();
        ps?.Stopped += OnStopped;
    }

    protected override void OnDestroyed() => ps?.Stopped -= OnStopped;

    void OnStopped(ParticleSystem _)
    {
        if (EnableReseed && IsRandomSeed)
        {
            Reseed();
        }
        else if (EnableReseed)
        {
            Reseed((uint)Seed);
        }
    }
}
