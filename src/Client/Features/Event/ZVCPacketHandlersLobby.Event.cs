/*
 * Applies the server's event messages to the player's data, then brings the open views up to date.
 * The data always goes first, because the views redraw from it.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    /// <summary>A mission of the running festival is done, and has been paid without being claimed.</summary>
    public static void OnRecv(ZVMPacket_EVENT_POINT_NOT sPacket)
    {
        UserData?.GetReward(sPacket.additionalReward);
        ZVCPopupPointExchange.OpenedInstance?.RefreshProduct();
        ZVCPopupPointExchange.OpenedInstance?.RefreshMission();
        ZVCPopupMessageToastSimple.Instance?.Open(sPacket.additionalReward);
    }

    /// <summary>
    /// Replaces the whole collection info; without a user the message is dropped.
    /// </summary>
    public static void OnRecv(ZVMPacket_EVENT_COLLECTION_NOT sPacket) => UserData?.EventCollectionInfo = sPacket.eventCollectionInfo;

    public static void OnRecv(ZVMPacket_EVENT_COLLECTION_MERGE_ACK sPacket)
    {
        // On an error, or without a user, the army stays as it was and no view is told.
        if (Check(sPacket.errorCode) && UserData is { m_ArmyData: var army })
        {
            sPacket.rewardData?.unitDataList.ForEach(army.AddNewUnit);
            sPacket.consumeTrophyUids.ForEach(army.RemoveUnit);
            // The module is refreshed before the merge part reports its result. Without reward
            // data, that part gets an empty list.
            ZVCUIModuleHome.RefreshOpened();
            ZVCUIModuleHome
                .Opened.FirstOrDefault()
                ?.GetSubUIs<ZVCUIModuleSubUIMerge>()
                .FirstOrDefault()
                ?.OnCompleteMerge(sPacket.collectionMergeId, sPacket.rewardData?.unitDataList ?? []);
        }
    }
}
