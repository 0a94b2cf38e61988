/*
 * Describes a survey by id, user level and start and end dates.
 */
namespace ClientPacket.Common;

public sealed partial class SurveyInfo : ISerializable
{
    public long surveyId;
    public int userLevel;
    public DateTime startDate;
    public DateTime endDate;
}
