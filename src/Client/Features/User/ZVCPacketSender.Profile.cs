namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ(string intro) =>
        Send(new ZVMPacket_FRIEND_PROFILE_MODIFY_INTRO_REQ { intro = intro });
}
