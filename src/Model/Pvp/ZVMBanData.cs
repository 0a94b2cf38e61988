namespace Veltrane.Model;

/// <summary>A unit weakened in PvP.</summary>
public sealed partial class ZVMBanData : ISerializable
{
    public int m_UnitID;
    public byte m_BanLevel;
}
