/*
 * Records when a unit's recall entry was last updated, by unit id.
 */
namespace ClientPacket.Common;

public sealed partial class RecallHistoryInfo : ISerializable
{
    public int unitId;
    public DateTime lastUpdateDate;
}
