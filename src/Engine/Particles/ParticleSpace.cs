namespace Veltrane.Engine;

/// <summary>What flying particles are fixed to.</summary>
public enum ParticleSpace
{
    /// <summary>They move along with their system.</summary>
    Local,

    /// <summary>They stay where they were let go.</summary>
    World,
}
