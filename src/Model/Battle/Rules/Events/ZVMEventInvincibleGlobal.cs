namespace Veltrane.Model;

/// <summary>Invincibility that outlasts the state.</summary>
[TableRecord]
public sealed partial class ZVMEventInvincibleGlobal : ZVMOneTimeEvent
{
    public float m_InvincibleTime;
}
