namespace Veltrane.Model;

/// <summary>Remembers that a one-time event has happened.</summary>
public sealed class ZVMTimeStamp : ZVMObjectPoolData
{
    /// <summary>The frame that made the stamp is over.</summary>
    public bool m_FramePass;

    public ZVMTimeStamp() => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVMTimeStamp;

    public override void Close() => m_FramePass = false;
}
