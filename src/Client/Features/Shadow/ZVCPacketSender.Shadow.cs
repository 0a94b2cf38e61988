using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_SHADOW_PALACE_START_REQ(int palaceID, int rewardMultiply) =>
        Send(new ZVMPacket_SHADOW_PALACE_START_REQ { palaceId = palaceID, rewardMultiply = rewardMultiply }, NOWBT_INVALID);

    public static void Send_ZVMPacket_SHADOW_PALACE_GIVEUP_ACK(int palaceID) =>
        Send(new ZVMPacket_SHADOW_PALACE_GIVEUP_REQ { palaceId = palaceID }, NOWBT_INVALID);
}
