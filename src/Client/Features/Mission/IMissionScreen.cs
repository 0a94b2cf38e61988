namespace Veltrane.Client;

/// <summary>What the reply handlers tell a screen of missions.</summary>
public interface IMissionScreen
{
    /// <summary>At once, or when the screen is uncovered.</summary>
    void SetUIByCurrTab();

    void OnRecv(ZVMPacket_MISSION_COMPLETE_ACK sPacket);

    void OnRecv(ZVMPacket_MISSION_COMPLETE_ALL_ACK sPacket);
}
