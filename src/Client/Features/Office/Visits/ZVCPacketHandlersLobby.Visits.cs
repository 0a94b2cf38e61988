namespace Veltrane.Client;

// Other people's offices, guests, and business cards.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_OFFICE_STATE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Visit(sPacket.userUid, sPacket.officeState);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_RANDOM_VISIT_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Visit(sPacket.officeState.commonProfile.userUid, sPacket.officeState);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_GUEST_LIST_NOT sPacket) => Office?.UpdateRandomVisitor(sPacket.guestList);

    public static void OnRecv(ZVMPacket_OFFICE_POST_SEND_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || Office is not { } office)
        {
            return;
        }

        office.UpdatePostState(sPacket.postState);
        ZVCUIOffice.OpenedInstance?.OnCardLeft();
        if (office.GetFriendProfile() is not { } host)
        {
            return;
        }

        if (!ZVCFriendManager.MayAsk(host.friendCode))
        {
            TellOfCard();
            return;
        }

        Prompts.AskText(
            ZVCStringTable.GetString("SI_DP_OFFICE_REQUEST_FRIEND", host.nickname),
            () => ZVCPacketSender.Send_ZVMPacket_FRIEND_REQUEST_REQ(host.friendCode),
            TellOfCard
        );
    }

    public static void OnRecv(ZVMPacket_OFFICE_POST_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.UpdatePostList(sPacket.postList);
            ZVCUIPopupOfficeInteract.OpenedInstance?.UpdateBizCardList();
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_POST_RECV_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || UserData is not { } user)
        {
            return;
        }

        user.OfficeData.UpdatePostState(sPacket.postState);
        user.OfficeData.UpdatePostList(sPacket.postList);
        user.GetReward(sPacket.rewardData);
        ZVCUIPopupOfficeInteract.OpenedInstance?.UpdateBizCardList();
        ZVCUIResult.Instance?.OpenRewardGain(sPacket.rewardData, null, ZVCStringTable.GetString("SI_DP_ITEM_GAIN"));
    }

    public static void OnRecv(ZVMPacket_OFFICE_POST_BROADCAST_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.UpdatePostState(sPacket.postState);
            Prompts.Report("SI_DP_OFFICE_BIZCARD_SENDED_ALL");
            ZVCUIOffice.OpenedInstance?.UpdatePostState();
            ZVCUIPopupOfficeInteract.OpenedInstance?.UpdateSendBizCardAllState();
        }
    }

    static void TellOfCard() => Prompts.Report("SI_OFFICE_BIZ_CARD_SENT");

    /// <summary>From within an office one goes on to the next, and still returns to where the first visit began.</summary>
    static void Visit(long userUid, ZVMOfficeState officeState)
    {
        if (ScenManager.GetNowScenID() is not ZVM_SCEN_ID.NSI_OFFICE and var scene)
        {
            ZVCUIOfficeMapFront.ReserveScenID = scene;
        }

        Office?.SetFriendData(userUid, officeState);
        ZVC_SCEN_OFFICE.GoTo(ZVM_SHORTCUT_TYPE.SHORTCUT_OFFICE, nameof(ZVCUIOfficeMapFront.SectionType.Room));
    }
}
