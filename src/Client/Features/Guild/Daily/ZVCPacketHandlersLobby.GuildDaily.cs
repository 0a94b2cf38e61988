namespace Veltrane.Client;

// What the player does for the guild, and the guild for him.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_GUILD_ATTENDANCE_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        if (UserData is { } user)
        {
            user.GetReward(sPacket.rewardData, sPacket.additionalReward);
            ZVCGuildManager.Me?.lastAttendanceDate = sPacket.lastAttendanceDate;
            if (sPacket.rewardData is { } reward)
            {
                var title = ZVCStringTable.GetString("SI_PF_CONSORTIUM_POPUP_ATTENDANCE_REWARD_TITLE");
                ZVCUIResult.Instance?.OpenRewardGain(reward, sPacket.additionalReward, title);
            }
        }

        Prompts.Report("SI_PF_CONSORTIUM_ATTENDANCE_SUCCESS_TOAST_MESSAGE_TEXT");
        ZVCUIManager.OnGuildDataChanged();
    }

    public static void OnRecv(ZVMPacket_GUILD_DONATION_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        if (GuildDonationTemplet.Find(sPacket.donationId) is { } donation)
        {
            Prompts.ReportText(
                ZVCStringTable.GetString("SI_DP_CONSORTIUM_DONATION_SUCCESS_TOAST_TEXT", ZVCStringTable.GetString(donation.DonateText))
            );
        }

        var mine = ZVCGuildManager.MyData;
        (mine.donationCount, mine.lastDailyResetDate) = (sPacket.donationCount, sPacket.lastDailyResetDate);
        ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
        if (UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            user.GetReward(sPacket.rewardData);
            ZVCUIResult.Instance?.OpenComplexResultFull(sPacket.rewardData, sPacket.additionalReward, onClose: null);
        }
    }

    /// <summary>Also a refusal tells how many points the guild has left.</summary>
    public static void OnRecv(ZVMPacket_GUILD_BUY_BUFF_ACK sPacket)
    {
        if (sPacket.errorCode == ZVM_ERROR_CODE.NEC_FAIL_GUILD_NOT_ENOUGH_UNION_POINT)
        {
            ZVCGuildManager.MyGuildData?.unionPoint = sPacket.unionPoint;
            ZVCUIManager.OnGuildDataChanged();
        }

        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            user.GetReward(sPacket.rewardData);
            ZVCGuildManager.MyGuildData?.unionPoint = sPacket.unionPoint;
            ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
        }
    }

    public static void OnRecv(ZVMPacket_GUILD_BUY_WELFARE_POINT_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
            user.GetReward(sPacket.rewardData);
            var item = ZVMItemManager.GetItemMiscTempletByID(GuildTemplet.WelfarePointMiscId);
            Prompts.ReportText(ZVCStringTable.GetString("SI_DP_SHOP_ITEM_BUY_MESSAGE_ELSE", item?.GetItemName() ?? ""));
            ZVC_SCEN_GUILD_LOBBY.Current?.RefreshUI();
        }
    }
}
