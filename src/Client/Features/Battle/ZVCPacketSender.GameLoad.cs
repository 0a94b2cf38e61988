/*
 * Builds and sends the requests that load a battle and report on the loading. The load overloads
 * take either a deck index or an event deck, and name the dungeon by number or by string. Those
 * with a string resolve it through DungeonID and call their counterpart with a number, which fills
 * the packet in GameLoad. Practice and dev battles go straight to the local server.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_GAME_LOAD_REQ(
        byte DeckIndex,
        int stageID,
        int diveID,
        int dungeonID,
        int palaceID,
        bool bLocal,
        int multiplyReward,
        int fierceID
    ) => Send(GameLoad(DeckIndex, null, stageID, diveID, dungeonID, palaceID, multiplyReward, fierceID), bLocal);

    public static void Send_ZVMPacket_GAME_LOAD_REQ(
        byte DeckIndex,
        int stageID,
        int diveID,
        string dungeonStrID,
        int palaceID,
        bool bLocal,
        int multiplyReward,
        int fierceID
    ) => Send_ZVMPacket_GAME_LOAD_REQ(DeckIndex, stageID, diveID, DungeonID(dungeonStrID), palaceID, bLocal, multiplyReward, fierceID);

    /// <summary>
    /// The deck index goes out as 0, because the event deck carries the squad.
    /// </summary>
    public static void Send_ZVMPacket_GAME_LOAD_REQ(
        ZVMEventDeckData eventDeckData,
        int stageID,
        int diveID,
        int dungeonID,
        int palaceID,
        bool bLocal,
        int multiplyReward,
        int fierceID
    ) => Send(GameLoad(0, eventDeckData, stageID, diveID, dungeonID, palaceID, multiplyReward, fierceID), bLocal);

    public static void Send_ZVMPacket_GAME_LOAD_REQ(
        ZVMEventDeckData eventDeckData,
        int stageID,
        int diveID,
        string dungeonStrID,
        int palaceID,
        bool bLocal,
        int multiplyReward,
        int fierceID
    ) => Send_ZVMPacket_GAME_LOAD_REQ(eventDeckData, stageID, diveID, DungeonID(dungeonStrID), palaceID, bLocal, multiplyReward, fierceID);

    public static void Send_ZVMPacket_PRACTICE_GAME_LOAD_REQ(ZVMUnitData cZVMUnitData) =>
        SendToLocalServer(new ZVMPacket_PRACTICE_GAME_LOAD_REQ { practiceUnitData = cZVMUnitData });

    /// <summary>
    /// Only the dev mark and the dungeon are filled in; squad, stage and reward multiplier keep
    /// their default values.
    /// </summary>
    public static void Send_ZVMPacket_DEV_GAME_LOAD_REQ(int dungeonID) =>
        SendToLocalServer(new ZVMPacket_GAME_LOAD_REQ { isDev = true, dungeonID = dungeonID });

    public static void Send_ZVMPacket_DEV_GAME_LOAD_REQ(string dungeonStrID) => Send_ZVMPacket_DEV_GAME_LOAD_REQ(DungeonID(dungeonStrID));

    /// <param name="progress">Percent.</param>
    public static void Send_ZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ(byte progress)
    {
        var packet = new ZVMPacket_INFORM_MY_LOADING_PROGRESS_REQ { progress = progress };
        // During a replay the report goes to the replay and does not reach the network.
        if (Host.IsPlayingReplay)
        {
            Host.SendToReplay(packet);
        }
        else
        {
            Send(packet, NOWBT_INVALID);
        }
    }

    public static void Send_Packet_GAME_LOAD_COMPLETE_REQ(bool bIntrude)
    {
        var packet = new ZVMPacket_GAME_LOAD_COMPLETE_REQ { isIntrude = bIntrude };
        // The replay is asked first and wins even if the game data is marked as local. Without
        // game data the packet goes over the network.
        if (Host.IsPlayingReplay)
        {
            Host.SendToReplay(packet);
        }
        else if (Host.GameData is { m_bLocal: true })
        {
            Host.SendToLocalServer(packet);
        }
        else
        {
            Send(packet, NOWBT_INVALID);
        }
    }

    /// <summary>
    /// Copies the values as they are, without checking that they fit together. The event deck is
    /// null for an ordinary deck.
    /// </summary>
    static ZVMPacket_GAME_LOAD_REQ GameLoad(
        byte deckIndex,
        ZVMEventDeckData? eventDeckData,
        int stageID,
        int diveID,
        int dungeonID,
        int palaceID,
        int multiplyReward,
        int fierceID
    ) =>
        new()
        {
            selectDeckIndex = deckIndex,
            eventDeckData = eventDeckData,
            stageID = stageID,
            diveStageID = diveID,
            dungeonID = dungeonID,
            palaceID = palaceID,
            rewardMultiply = multiplyReward,
            fierceBossId = fierceID,
        };

    /// <summary>
    /// An unknown name becomes 0 and the request is still sent, so a misspelt dungeon is not
    /// noticed here.
    /// </summary>
    static int DungeonID(string dungeonStrID) => ZVMDungeonManager.GetDungeonTempletBase(dungeonStrID)?.Key ?? 0;
}
