namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_CONTRACT_PERMANENTLY_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            ZVCUILifetime.OpenedInstance?.Unseal();
            return;
        }

        ZVCScenManager.CurrentUserData()?.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        ChangeUnit(sPacket.unitUID, static unit => unit.SetPermanentContract());
        ZVCUILifetime.OpenedInstance?.PlayAni();
    }

    public static void OnRecv(ZVMPacket_EXCHANGE_PIECE_TO_UNIT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        ZVMRewardData reward = new() { unitDataList = sPacket.unitDataList };
        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        user.GetReward(reward);
        ZVCUIResult.Instance?.OpenRewardGain(reward, null, ZVCStringTable.GetString("SI_PF_PERSONNEL_SCOUT_TEXT"));
        ZVCUIScout.OpenedInstance?.Refresh();
        if (ZVMTempletContainer<ZVMPieceTemplet>.Find(sPacket.costItemData?.ItemID ?? 0) is { } piece && !PieceCount.Of(piece).IsReady)
        {
            ZVCUIScout.UnregisgerAlarmOff(piece.m_PieceId);
        }
    }
}
