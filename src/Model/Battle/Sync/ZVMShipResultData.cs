/*
 * Keeps one body's HP, which ZVMGameResultData sums up over a main ship.
 */
namespace Veltrane.Model;

public sealed partial class ZVMShipResultData : ISerializable
{
    public short m_GameUnitUID;
    public float m_fHP;
}
