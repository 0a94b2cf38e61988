namespace Veltrane.Roads;

public static class CoopSteps
{
    /// <summary>
    /// What a new sign-in knows of the season, before the session is asked for. Of the next season, and of the reward for a session that has
    /// ended meanwhile, the client hears in the guild's hall.
    /// </summary>
    [Record]
    static object? CoopSeason() =>
        GuildSeasonTemplet.Find(ZVCGuildCoopManager.m_SeasonId)?.SeasonEndDate <= ServiceTime.Recent
            ? RecordCheck.Outdated
            : new
            {
                ZVCGuildCoopManager.m_KillPoint,
                ZVCGuildCoopManager.m_TryCount,
                CanReward = ZVCGuildCoopManager.m_bCanReward ? "now" : RecordCheck.Outdated,
            };

    [Step("the guild's session as the server tells it, and who fights where")]
    public static void AskForSession(this Road road)
    {
        ZVCGuildCoopManager.ResetGuildCoopState();
        ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_INFO_REQ(ZVCGuildManager.MyData.guildUid);
        ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_REQ(ZVCGuildManager.MyData.guildUid);
        road.Until(static () => ZVCGuildCoopManager.m_bGuildCoopMemberDataRecved, "the guild's session");
        Log.Info(
            $"{ZVCGuildCoopManager.m_GuildDungeonState} {ZVCGuildCoopManager.m_SeasonId}/{ZVCGuildCoopManager.m_SessionId}"
                + $" boss {ZVCGuildCoopManager.m_cGuildRaidTemplet?.raidStageIndex}"
                + $" {ZVCGuildCoopManager.m_BossRemainHp:N0}/{ZVCGuildCoopManager.m_BossMaxHp:N0}"
                + $" medals {string.Join(' ', ZVCGuildCoopManager.m_lstGuildDungeonArena.Select(static one => one.totalMedalCount))}"
        );
    }
}
