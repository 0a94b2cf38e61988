namespace ClientPacket.Service;

/// <summary>Adds surveys or replaces those with the same id.</summary>
[PacketId(ClientPacketId.kZVMPacket_SURVEY_UPSERT_NOT)]
public sealed partial class ZVMPacket_SURVEY_UPSERT_NOT : ISerializable
{
    public List<SurveyInfo> surveyInfos = [];
}
