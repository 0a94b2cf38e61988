namespace Veltrane.Model;

/// <summary>A buff that a unit has by nature.</summary>
public sealed class ZVMStaticBuffDataRuntime
{
    public ZVMStaticBuffData? m_ZVMStaticBuffData;

    /// <summary>Seconds until it is given again.</summary>
    public float m_fReBuffTimeNow;
}
