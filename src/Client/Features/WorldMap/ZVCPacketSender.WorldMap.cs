/*
 * Wraps three world map requests, each naming only a city, in packets and sends them without
 * checking them here. They differ in the wait box they pass and in whether the caller learns the
 * outcome.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_WORLDMAP_EVENT_CANCEL_REQ(int cityID) =>
        Send(new ZVMPacket_WORLDMAP_EVENT_CANCEL_REQ { cityID = cityID });

    public static void Send_ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ(int cityID) =>
        Send(new ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_REQ { cityID = cityID }, NOWBT_SMALL);

    /// <returns>Whether it has gone out.</returns>
    public static bool Send_ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ(int cityID) =>
        Host.GameConnection.Send(new ZVMPacket_WORLDMAP_MISSION_COMPLETE_REQ { cityID = cityID }, NOWBT_NORMAL);
}
