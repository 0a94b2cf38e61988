namespace Veltrane.Model;

/// <summary>A line of ships weakened in PvP.</summary>
public sealed partial class ZVMBanShipData : ISerializable
{
    public int m_ShipGroupID;
    public byte m_BanLevel;
}
