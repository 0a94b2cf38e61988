namespace Veltrane.Client;

/// <summary>While it is driven, the particle system of its object moves only in frames for which <see cref="Sync()"/> was called.</summary>
public sealed class ZVC_FX_PARTICLE_SYSTEM_SYNC_FLAG : Component
{
    float syncSimulationSpeed;
    bool sync;

    /// <summary>None: the one on the own object.</summary>
    public ParticleSystem? ps;

    public bool IsDriven { get; set; }

    public void Sync() => sync = true;

    public void Sync(float _syncSimulationSpeed) => (syncSimulationSpeed, sync) = (_syncSimulationSpeed, true);

    protected override void OnFirstFrame() => ps ??= GetComponent<ParticleSystem>();

    protected override void OnFrame()
    {
        if (IsDriven && ps != null && ps.IsAlive())
        {
            ps.SimulationSpeed = sync ? syncSimulationSpeed : 0;
            sync = false;
        }
    }
}
