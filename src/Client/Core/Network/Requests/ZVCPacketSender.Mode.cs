/*
 * Builds the requests for stages, phases, trims, the shadow palace and kill-count rewards, and
 * passes each to the shared Send, which gives it to the game connection. No rule is asked here and
 * no result returned; the answers reach the message handlers. Calls that name no wait box get the
 * normal one, while NOWBT_INVALID leaves the player free to go on.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_STAGE_UNLOCK_REQ(int stageID) => Send(new ZVMPacket_STAGE_UNLOCK_REQ { stageId = stageID });

    public static void Send_ZVMPacket_KILL_COUNT_USER_REWARD_REQ(int templetId, int stepId) =>
        Send(new ZVMPacket_KILL_COUNT_USER_REWARD_REQ { templetId = templetId, stepId = stepId });

    /// <summary>
    /// Takes the same two ids as the user reward above; only the message type tells them apart, so
    /// a mix-up would compile.
    /// </summary>
    public static void Send_ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ(int templetId, int stepId) =>
        Send(new ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ { templetId = templetId, stepId = stepId });

    public static void Send_ZVMPacket_TRIM_RETRY_REQ() => Send(new ZVMPacket_TRIM_RETRY_REQ());

    public static void Send_ZVMPacket_TRIM_RESTORE_REQ(int trimIntervalId) =>
        Send(new ZVMPacket_TRIM_RESTORE_REQ { trimIntervalId = trimIntervalId });

    public static void Send_ZVMPacket_TRIM_END_REQ(int trimId) => Send(new ZVMPacket_TRIM_END_REQ { trimId = trimId });

    public static void Send_ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ(int stageID) =>
        Send(new ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ { stageId = stageID }, NOWBT_INVALID);

    public static void Send_ZVMPacket_SHADOW_PALACE_START_REQ(int palaceID, int rewardMultiply) =>
        Send(new ZVMPacket_SHADOW_PALACE_START_REQ { palaceId = palaceID, rewardMultiply = rewardMultiply }, NOWBT_INVALID);

    /// <summary>
    /// Sends the give-up request, although the name ends in ACK.
    /// </summary>
    public static void Send_ZVMPacket_SHADOW_PALACE_GIVEUP_ACK(int palaceID) =>
        Send(new ZVMPacket_SHADOW_PALACE_GIVEUP_REQ { palaceId = palaceID }, NOWBT_INVALID);

    public static void Send_ZVMPacket_CUTSCENE_DUNGEON_START_REQ(int cutsceneDungeonID) =>
        Send(new ZVMPacket_CUTSCENE_DUNGEON_START_REQ { dungeonID = cutsceneDungeonID }, NOWBT_INVALID);

    /// <summary>
    /// The request holds the caller's own list, not a copy.
    /// </summary>
    public static void Send_ZVMPacket_TRIM_START_REQ(int trimId, int trimLevel, List<ZVMEventDeckData> eventDeckList) =>
        Send(
            new ZVMPacket_TRIM_START_REQ
            {
                trimId = trimId,
                trimLevel = trimLevel,
                eventDeckList = eventDeckList,
            }
        );

    public static void Send_ZVMPacket_PHASE_START_REQ(int stageId, ZVMDeckIndex deckIndex) =>
        Send(new ZVMPacket_PHASE_START_REQ { stageId = stageId, deckIndex = deckIndex });

    /// <summary>
    /// Shares its message type with the overload above: here deckIndex is None and the event deck
    /// carries the line-up, while there eventDeckData is left unset.
    /// </summary>
    public static void Send_ZVMPacket_PHASE_START_REQ(int stageId, ZVMEventDeckData eventDeckData) =>
        Send(
            new ZVMPacket_PHASE_START_REQ
            {
                stageId = stageId,
                deckIndex = ZVMDeckIndex.None,
                eventDeckData = eventDeckData,
            }
        );
}
