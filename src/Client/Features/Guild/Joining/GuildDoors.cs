namespace Veltrane.Client;

/// <summary>Actions that several of the guild's screens offer.</summary>
static class GuildDoors
{
    const string ShopTab = "TAB_EXCHANGE_GUILD_COIN";

    public static bool IsShopOpen => ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_SHOP);

    public static void OpenShop()
    {
        if (IsShopOpen)
        {
            ZVCUIShop.ShopShortcut(ShopTab);
        }
        else
        {
            SayLocked();
        }
    }

    public static void SayLocked() => Prompts.Say("SI_PF_CONSORTIUM_LOBBY_NONE_SYSTEM");

    public static void OpenProfile(long userUid) => ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(userUid, ZVM_DECK_TYPE.NDT_NORMAL);

    /// <summary>Asks first. What the client already knows to be refused is not sent.</summary>
    public static void Invite(long userUid, string? nickname)
    {
        if (ZVCGuildManager.MyGuildData is not { } guild)
        {
            return;
        }

        if (IsInvited(userUid))
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_GUILD_ALREADY_INVITED);
        }
        else if (guild.inviteList.Count >= ZVMCommonConst.Guild.MaxInviteCount)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_GUILD_MAX_INVITE_COUNT);
        }
        else
        {
            ZVCPopupOKCancel.OpenOKCancelBox(
                ZVCStringTable.GetString("SI_PF_CONSORTIUM_POPUP_INVITE_TITLE"),
                ZVCStringTable.GetString("SI_DP_CONSORTIUM_INVITE_SEND_POPUP_BODY_DESC", nickname ?? ""),
                () => ZVCPacketSender.Send_ZVMPacket_GUILD_INVITE_REQ(guild.guildUid, userUid),
                null,
                ZVCStringTable.GetString("SI_PF_CONSORTIUM_INVITE")
            );
        }
    }

    public static bool IsInvited(long userUid) =>
        ZVCGuildManager.MyGuildData?.inviteList.Exists(one => one.commonProfile.userUid == userUid) == true;
}
