namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_TRIM_RETRY_ACK sPacket)
    {
        if (ZVCPacketHandlers.Check_ZVM_ERROR_CODE(sPacket.errorCode))
        {
            ZVCTrimManager.ClearTrimModeState();
        }

        // After a refusal too, or the screen would stand for good.
        ZVCUIResult.OpenedInstance?.OnTrimRetryAck();
    }
}
