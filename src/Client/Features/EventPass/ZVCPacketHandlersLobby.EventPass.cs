namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    /// <summary>A new season has begun, or the player has just joined.</summary>
    public static void OnRecv(ZVMPacket_EVENT_PASS_NOT sPacket)
    {
        var data = ScenManager.GetEventPassDataManager();
        if (data.EventPassId != sPacket.eventPassId)
        {
            ZVCUIEventPass.CloseOffers();
        }

        data.SetEventPass(sPacket.eventPassId);
        ZVCUIEventPass.ClearRedDots();
        ZVCUIEventPass.DropEventPassData();
        // Whoever is looking at the old season goes on with the new one.
        ZVCUIEventPass.OpenUIStandby = ZVCUIEventPass.OpenedInstance?.Object.IsActive == true;
        ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_REQ(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_ACK sPacket)
    {
        // Only once, and not after a refusal: it must not come up later, over something else.
        var isAwaited = ZVCUIEventPass.OpenUIStandby;
        ZVCUIEventPass.OpenUIStandby = false;
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        var data = ScenManager.GetEventPassDataManager();
        data.SetEventPassData(sPacket);
        ScenManager.Get_SCEN_HOME()?.UpdateRightSide3DButton(ZVCUILobby.eUIMenu.VeltranePass);
        if (isAwaited && (ScenManager.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME || ZVCUIEventPass.IsInstanceOpen))
        {
            ZVCUIEventPass.Instance?.Open(data);
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_DOT_NOT sPacket) =>
        (ZVCUIEventPass.RewardRedDot, ZVCUIEventPass.DailyMissionRedDot, ZVCUIEventPass.WeeklyMissionRedDot) = (
            sPacket.passLevelDot,
            sPacket.dailyMissionDot,
            sPacket.weeklyMissionDot
        );

    public static void OnRecv(ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.GetReward(sPacket.rewardData);
            var data = ScenManager.GetEventPassDataManager();
            (data.NormalRewardLevel, data.CoreRewardLevel) = (sPacket.rewardNormalLevel, sPacket.rewardCoreLevel);
            ZVCUIEventPass.OpenedInstance?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_MISSION_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ZVCUIEventPass.LoadedInstance?.OnRecv(sPacket);
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            ShowPassExp(sPacket.totalExp, screen => screen.RefreshFinalMissionCompleted(sPacket));
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItems);
            ZVCUIEventPass.OpenedInstance?.RefreshSelectedDailyMissionSlot(sPacket.missionInfo);
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            KeepCorePass(sPacket.costItemList, "38_veltranepass_sp", totalExp: -1);
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            KeepCorePass(sPacket.costItemList, "38_veltranepass_spplus", sPacket.totalExp);
        }
    }

    public static void OnRecv(ZVMPacket_EVENT_PASS_LEVEL_UP_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        UserData?.m_InventoryData.UpdateItemInfo(sPacket.costItemList);
        ShowPassExp(
            sPacket.totalExp,
            screen => screen.RefreshPassTotalExpRelatedInfo(sPacket.totalExp, initScrollPosition: false, ZVCUIEventPass.ExpFXType.DIRECT)
        );
        ZVCAdjustManager.OnCustomEvent("38_veltranepass_lvup");
    }

    static void KeepCorePass(List<ZVMItemMiscData> costItems, string milestone, int totalExp)
    {
        UserData?.m_InventoryData.UpdateItemInfo(costItems);
        ZVCPopupEventPassPurchase.CheckInstanceAndClose();
        ScenManager.GetEventPassDataManager().CorePassPurchased = true;
        ZVCAdjustManager.OnCustomEvent(milestone);
        ShowPassExp(totalExp, screen => screen.RefreshPurchaseCorePass(corePassPurchased: true, totalExp));
    }

    /// <summary>The screen takes note of the new total itself, as it moves there from the old one.</summary>
    static void ShowPassExp(int totalExp, Action<ZVCUIEventPass> show)
    {
        if (ZVCUIEventPass.OpenedInstance is { } screen)
        {
            show(screen);
        }
        else if (totalExp >= 0)
        {
            ScenManager.GetEventPassDataManager().TotalExp = totalExp;
        }
    }
}
