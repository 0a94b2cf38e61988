/*
 * Carries one unit's loyalty together with its office room, that room's grade and the heart
 * gauge's start time.
 */
namespace ClientPacket.Game;

public sealed partial class UnitLoyaltyUpdateData : ISerializable
{
    public long unitUid;
    public int loyalty;
    public int officeRoomId;
    public OfficeGrade officeGrade;
    public DateTime heartGaugeStartTime;
}
