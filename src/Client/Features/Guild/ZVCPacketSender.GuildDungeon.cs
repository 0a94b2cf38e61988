namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_REQ(long guildUid) =>
        Send(new ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_REQ { guildUid = guildUid });

    public static void Send_ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_REQ(GuildDungeonRewardCategory category, int rewardCountValue) =>
        Send(new ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_REQ { rewardCategory = category, rewardCountValue = rewardCountValue });

    public static void Send_ZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ() => Send(new ZVMPacket_GUILD_DUNGEON_TICKET_BUY_REQ());

    public static void Send_ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_REQ() => Send(new ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_REQ());

    public static void Send_ZVMPacket_GUILD_DUNGEON_BOSS_GAME_LOAD_REQ(int bossStageId, byte selectedDeckIndex) =>
        Send(new ZVMPacket_GUILD_DUNGEON_BOSS_GAME_LOAD_REQ { bossStageId = bossStageId, selectDeckIndex = selectedDeckIndex });

    /// <returns>False while a message box is open: the answer may open another.</returns>
    public static bool Send_ZVMPacket_GUILD_DUNGEON_INFO_REQ(long guildUid)
    {
        if (Host.IsOpenedMessageBox)
        {
            return false;
        }

        Send(new ZVMPacket_GUILD_DUNGEON_INFO_REQ { guildUid = guildUid });
        return true;
    }
}
