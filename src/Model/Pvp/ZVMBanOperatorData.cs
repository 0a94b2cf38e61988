namespace Veltrane.Model;

/// <summary>An operator weakened in PvP.</summary>
public sealed partial class ZVMBanOperatorData : ISerializable
{
    public int m_OperatorID;
    public byte m_BanLevel;
}
