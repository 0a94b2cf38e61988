/*
 * Tells of a ship's skill; the follower ignores it without the ship's state.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_ShipSkill : ISerializable
{
    public ZVMUnitSyncData? m_ZVMGameUnitSyncData;
    public int m_ShipSkillID;

    [AsHalf]
    public float m_SkillPosX;
}
