/*
 * Stores a unit's skill levels by kind: normal, passive, special, ultimate, leader.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMSkillLevelData : ISerializable
{
    public int normalLv;
    public int passiveLv;
    public int specialLv;
    public int ultimateLv;
    public int leaderLv;
}
