/*
 * Describes one equipped item for a profile: its enchant level, set option and two pairs of stat
 * and value.
 */
namespace ClientPacket.Common;

public sealed partial class EquipProfileInfo : ISerializable
{
    public long itemUid;
    public int ItemId;
    public int enchantLevel;
    public ZVM_STAT_TYPE statType;
    public float statValue;
    public ZVM_STAT_TYPE statType2;
    public float statValue2;
    public int setOptionId;
}
