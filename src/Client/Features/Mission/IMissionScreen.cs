namespace Veltrane.Client;

/// <summary>What the reply handlers tell a screen of missions.</summary>
public interface IMissionScreen
{
    void OnRecv(ZVMPacket_MISSION_COMPLETE_ACK sPacket);

    void OnRecv(ZVMPacket_MISSION_COMPLETE_ALL_ACK sPacket);
}
