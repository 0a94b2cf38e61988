namespace Veltrane.Client;

// The guild's session: what the player has asked for, and what the server tells all members of who fights where.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_INFO_ACK sPacket)
    {
        // Whoever has lost the guild meanwhile is being told so, and another box would take that one's place.
        if (ZVCGuildManager.MyData.guildUid == 0)
        {
            ZVMPopUpBox.CloseWaitBox();
        }
        else if (Check(sPacket.errorCode))
        {
            ZVCGuildCoopManager.OnRecv(sPacket);
            ZVCPublisherModule.Push.UpdateLocalPush(ZVC_GAME_OPTION_ALARM_GROUP.GUILD_DUNGEON_NOTIFY, bForce: true);
            ZVC_SCEN_GUILD_LOBBY.Current?.SetCoopDataRecved(true);
            ZVC_SCEN_GUILD_COOP.Current?.Refresh();
        }

        // The scene waits for an answer, and a refusal is one, too.
        ZVC_SCEN_RAID_READY.Current?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_MEMBER_INFO_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCGuildCoopManager.OnRecv(sPacket);
        }

        ZVC_SCEN_RAID_READY.Current?.OnRecv(sPacket);
    }

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_TICKET_BUY_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        ZVCGuildCoopManager.SetArenaTicketBuyCount(sPacket.currentTicketBuyCount);
        Prompts.Report("SI_PF_CONSORTIUM_DUNGEON_PLAY_COUNT_BUY_SUCCESS_TEXT");
        ZVCUIPrepareEventDeck.OpenedInstance?.RefreshUIByContents();
    }

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            // The step that was clicked can be claimed again.
            ZVCPopupGuildCoopSeasonReward.OpenedInstance?.RefreshUI();
            return;
        }

        UserData?.GetReward(sPacket.rewardData);
        ZVCGuildCoopManager.OnRecv(sPacket);
        ZVCUIResult.Instance?.OpenComplexResult(sPacket.rewardData, static () => ZVCPopupGuildCoopSeasonReward.OpenedInstance?.RefreshUI());
    }

    /// <summary>Elsewhere than in the co-op it is only paid: the session's data is asked for anew on the way back there.</summary>
    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        // What the screens show must not change with what the player's record keeps.
        var artifacts = new ZVMRewardData();
        sPacket.artifactReward?.ForEach(item => artifacts.Upsert(item.DeepCopy()));
        user.GetReward(new ZVMRewardData { miscItemDataList = sPacket.rewardList?.ConvertAll(static item => item.DeepCopy()) ?? [] });
        user.GetReward(artifacts);
        if (ZVC_SCEN_GUILD_COOP.Current is not null)
        {
            ZVCGuildCoopManager.SetRewarded();
            // The round may have been one of the last season. Whoever has not fought in this one has no points in it, either.
            if (ZVCGuildCoopManager.m_TryCount > 0)
            {
                ZVCGuildCoopManager.AddMyPoint(GuildDungeonRewardCategory.RANK, sPacket.clearPoint);
            }

            ZVCPopupGuildCoopSessionResult.Instance?.Open(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_NOT sPacket) =>
        ZVCGuildCoopManager.SetArenaPlayStart(sPacket.arenaId, sPacket.userUid);

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_END_NOT sPacket) => ZVCGuildCoopManager.SetArenaPlayEnd(sPacket);

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_CANCEL_NOT sPacket) => ZVCGuildCoopManager.SetArenaPlayCancel(sPacket);

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_NOT sPacket) => ZVCGuildCoopManager.SetBossPlayStart(sPacket.userUid);

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_END_NOT sPacket) => ZVCGuildCoopManager.SetBossPlayEnd(sPacket);

    public static void OnRecv(ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_CANCEL_NOT sPacket) => ZVCGuildCoopManager.SetBossPlayCancel(sPacket);
}
