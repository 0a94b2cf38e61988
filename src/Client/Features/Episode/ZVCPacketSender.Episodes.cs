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
}
