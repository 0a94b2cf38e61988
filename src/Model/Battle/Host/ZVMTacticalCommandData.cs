namespace Veltrane.Model;

/// <summary>A team's state of one tactical command. Times are the seconds left.</summary>
public sealed partial class ZVMTacticalCommandData : ISerializable
{
    public short m_TCID;
    public byte m_Level = 1;
    public float m_fCoolTimeNow;
    public byte m_UseCount;
    public byte m_ComboCount;
    public float m_fComboResetCoolTimeNow;
    public bool m_bCoolTimeOn = true;
}
