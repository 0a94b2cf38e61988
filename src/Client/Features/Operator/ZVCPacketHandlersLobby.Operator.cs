namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_OPERATOR_LEVELUP_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
            user.m_ArmyData.UpdateOperatorData(sPacket.operatorUnit);
        }
    }

    public static void OnRecv(ZVMPacket_OPERATOR_ENHANCE_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user || sPacket.operatorUnit is not { } trained)
        {
            return;
        }

        var (host, material) = (ZVCOperatorUtil.GetOperatorData(trained.uid), ZVCOperatorUtil.GetOperatorData(sPacket.sourceUnitUid));
        var results = host is null || material is null ? [] : TrainingResult.Of(new(host, material), trained, sPacket.transSkill);
        user.m_InventoryData.UpdateItemInfo(sPacket.costItemData);
        user.m_ArmyData.RemoveOperatorEx(sPacket.sourceUnitUid);
        user.m_ArmyData.UpdateOperatorData(trained);
        ZVCUIOperatorInfoPopupSkill.OpenedInstance?.OnRecv(results);
    }
}
