namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_VELTRANECASE_UNLOCK_REQ(int dungeonID) =>
        Send(new ZVMPacket_VELTRANECASE_UNLOCK_REQ { dungeonID = dungeonID });

    public static void Send_ZVMPacket_CUTSCENE_DUNGEON_CLEAR_REQ(int dungeonID) =>
        Send(new ZVMPacket_CUTSCENE_DUNGEON_CLEAR_REQ { dungeonID = dungeonID });

    public static void Send_ZVMPacket_EPISODE_COMPLETE_REWARD_REQ(int episodeID, EPISODE_DIFFICULTY difficulty, int rewardIndex) =>
        Send(
            new ZVMPacket_EPISODE_COMPLETE_REWARD_REQ
            {
                episodeID = episodeID,
                episodeDifficulty = (int)difficulty,
                rewardIndex = (sbyte)rewardIndex,
            }
        );

    public static void Send_ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ(int episodeID) =>
        Send(new ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ { episodeID = episodeID });

    public static void Send_ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_REQ(bool isPlayCutscene) =>
        Send(new ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_REQ { isPlayCutscene = isPlayCutscene });

    public static void Send_ZVMPacket_STAGE_UNLOCK_REQ(int stageID) => Send(new ZVMPacket_STAGE_UNLOCK_REQ { stageId = stageID });

    public static void Send_ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ(int stageID) =>
        Send(new ZVMPacket_RESET_STAGE_PLAY_COUNT_REQ { stageId = stageID }, ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);

    public static void Send_ZVMPacket_KILL_COUNT_USER_REWARD_REQ(int templetId, int stepId) =>
        Send(new ZVMPacket_KILL_COUNT_USER_REWARD_REQ { templetId = templetId, stepId = stepId });

    public static void Send_ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ(int templetId, int stepId) =>
        Send(new ZVMPacket_KILL_COUNT_SERVER_REWARD_REQ { templetId = templetId, stepId = stepId });

    public static void Send_ZVMPacket_CUTSCENE_DUNGEON_START_REQ(int cutsceneDungeonID) =>
        Send(new ZVMPacket_CUTSCENE_DUNGEON_START_REQ { dungeonID = cutsceneDungeonID }, ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
}
