using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_OFFICE_OPEN_SECTION_REQ(int sectionId) =>
        Send(new ZVMPacket_OFFICE_OPEN_SECTION_REQ { sectionId = sectionId });

    public static void Send_ZVMPacket_OFFICE_OPEN_ROOM_REQ(int roomId) => Send(new ZVMPacket_OFFICE_OPEN_ROOM_REQ { roomId = roomId });

    public static void Send_ZVMPacket_OFFICE_SET_ROOM_NAME_REQ(int roomId, string roomName) =>
        Send(new ZVMPacket_OFFICE_SET_ROOM_NAME_REQ { roomId = roomId, roomName = roomName });

    public static void Send_ZVMPacket_OFFICE_ROOM_SET_UNIT_REQ(int roomId, List<long> unitUId) =>
        Send(new ZVMPacket_OFFICE_SET_ROOM_UNIT_REQ { roomId = roomId, unitUids = unitUId });

    public static void Send_ZVMPacket_OFFICE_SET_ROOM_WALL_REQ(int roomID, int interiorID) =>
        Send(new ZVMPacket_OFFICE_SET_ROOM_WALL_REQ { roomId = roomID, wallInteriorId = interiorID });

    public static void Send_ZVMPacket_OFFICE_SET_ROOM_FLOOR_REQ(int roomID, int interiorID) =>
        Send(new ZVMPacket_OFFICE_SET_ROOM_FLOOR_REQ { roomId = roomID, floorInteriorId = interiorID });

    public static void Send_ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_REQ(int roomID, int interiorID) =>
        Send(new ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_REQ { roomId = roomID, backgroundId = interiorID });

    public static void Send_ZVMPacket_OFFICE_STATE_REQ(long userUId) => Send(new ZVMPacket_OFFICE_STATE_REQ { userUid = userUId });

    public static void Send_ZVMPacket_OFFICE_POST_SEND_REQ(long receiverUserUid) =>
        Send(new ZVMPacket_OFFICE_POST_SEND_REQ { receiverUserUid = receiverUserUid });

    public static void Send_ZVMPacket_OFFICE_POST_LIST_REQ(long lastPostUid) =>
        Send(new ZVMPacket_OFFICE_POST_LIST_REQ { lastPostUid = lastPostUid });

    public static void Send_ZVMPacket_OFFICE_POST_RECV_REQ() => Send(new ZVMPacket_OFFICE_POST_RECV_REQ());

    public static void Send_ZVMPacket_OFFICE_POST_BROADCAST_REQ() => Send(new ZVMPacket_OFFICE_POST_BROADCAST_REQ());

    public static void Send_ZVMPacket_OFFICE_RANDOM_VISIT_REQ() => Send(new ZVMPacket_OFFICE_RANDOM_VISIT_REQ());

    public static void Send_ZVMPacket_OFFICE_PARTY_REQ(int roomID) => Send(new ZVMPacket_OFFICE_PARTY_REQ { roomId = roomID });

    public static void Send_ZVMPacket_OFFICE_PRESET_REGISTER_REQ(int roomID, int presetID) =>
        Send(new ZVMPacket_OFFICE_PRESET_REGISTER_REQ { roomId = roomID, presetId = presetID });

    public static void Send_ZVMPacket_OFFICE_PRESET_APPLY_REQ(int roomID, int presetID) =>
        Send(new ZVMPacket_OFFICE_PRESET_APPLY_REQ { roomId = roomID, presetId = presetID });

    public static void Send_ZVMPacket_OFFICE_PRESET_ADD_REQ(int addCount) =>
        Send(new ZVMPacket_OFFICE_PRESET_ADD_REQ { addPresetCount = addCount });

    public static void Send_ZVMPacket_OFFICE_PRESET_RESET_REQ(int presetID) =>
        Send(new ZVMPacket_OFFICE_PRESET_RESET_REQ { presetId = presetID });

    public static void Send_ZVMPacket_OFFICE_PRESET_CHANGE_NAME_REQ(int presetID, string name) =>
        Send(new ZVMPacket_OFFICE_PRESET_CHANGE_NAME_REQ { presetId = presetID, newPresetName = name });

    public static void Send_ZVMPacket_OFFICE_PRESET_APPLY_THEMA_REQ(int roomID, int themeID) =>
        Send(new ZVMPacket_OFFICE_PRESET_APPLY_THEMA_REQ { roomId = roomID, themaIndex = themeID });

    public static void Send_ZVMPacket_OFFICE_ADD_FURNITURE_REQ(
        int roomId,
        int itemId,
        OfficePlaneType planeType,
        int positionX,
        int positionY,
        bool inverted
    ) =>
        Send(
            new ZVMPacket_OFFICE_ADD_FURNITURE_REQ
            {
                roomId = roomId,
                itemId = itemId,
                planeType = planeType,
                positionX = positionX,
                positionY = positionY,
                inverted = inverted,
            },
            NOWBT_SMALL
        );

    public static void Send_ZVMPacket_OFFICE_UPDATE_FURNITURE_REQ(
        int roomId,
        long furnitureUid,
        OfficePlaneType planeType,
        int positionX,
        int positionY,
        bool inverted
    ) =>
        Send(
            new ZVMPacket_OFFICE_UPDATE_FURNITURE_REQ
            {
                roomId = roomId,
                furnitureUid = furnitureUid,
                planeType = planeType,
                positionX = positionX,
                positionY = positionY,
                inverted = inverted,
            },
            NOWBT_SMALL
        );

    public static void Send_ZVMPacket_OFFICE_REMOVE_FURNITURE_REQ(int roomId, long furnitureUid) =>
        Send(new ZVMPacket_OFFICE_REMOVE_FURNITURE_REQ { roomId = roomId, furnitureUid = furnitureUid }, NOWBT_SMALL);

    public static void Send_ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_REQ(int roomId) =>
        Send(new ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_REQ { roomId = roomId }, NOWBT_SMALL);

    public static void Send_ZVMPacket_OFFICE_TAKE_HEART_REQ(long unitUid) =>
        Send(new ZVMPacket_OFFICE_TAKE_HEART_REQ { unitUid = unitUid }, NOWBT_SMALL);
}
