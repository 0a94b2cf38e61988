namespace Veltrane.Client;

/// <summary>Gives several particle systems the same seed for their next run: any, or one of a few that were found to look good.</summary>
public sealed class ZVC_FX_PTC_SELECTED_SEED : Component
{
    public bool UseRandomSeed;
    public uint[] m_Seeds = [];
    public ParticleSystem[] m_PS = [];

    public void ReSeed()
    {
        if (!UseRandomSeed && m_Seeds.Length == 0)
        {
            return;
        }

        var seed = UseRandomSeed ? (uint)Random.Shared.Next(-int.MaxValue, int.MaxValue) : m_Seeds[Random.Shared.Next(m_Seeds.Length)];
        foreach (var system in m_PS)
        {
            // Systems that go inactive with this object hear of it only after this component.
            if (system.IsStopped || (!Object.IsActive && system.Object.IsBelow(Object)))
            {
                (system.AutoSeed, system.Seed) = (false, seed);
            }
        }
    }

    protected override void OnDeactivated() => ReSeed();
}
