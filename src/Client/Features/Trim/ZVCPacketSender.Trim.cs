namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_TRIM_START_REQ(int trimId, int trimLevel, List<ZVMEventDeckData> eventDeckList) =>
        Send(
            new ZVMPacket_TRIM_START_REQ
            {
                trimId = trimId,
                trimLevel = trimLevel,
                eventDeckList = eventDeckList,
            }
        );

    public static void Send_ZVMPacket_TRIM_END_REQ(int trimId) => Send(new ZVMPacket_TRIM_END_REQ { trimId = trimId });

    public static void Send_ZVMPacket_TRIM_RETRY_REQ() => Send(new ZVMPacket_TRIM_RETRY_REQ());

    public static void Send_ZVMPacket_TRIM_RESTORE_REQ(int trimIntervalId) =>
        Send(new ZVMPacket_TRIM_RESTORE_REQ { trimIntervalId = trimIntervalId });
}
