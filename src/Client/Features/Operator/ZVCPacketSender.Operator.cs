using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_OPERATOR_ENHANCE_REQ(long targetOperatorUID, long matOperatorUID, bool bTransfer) =>
        Send(
            new ZVMPacket_OPERATOR_ENHANCE_REQ
            {
                targetUnitUid = targetOperatorUID,
                sourceUnitUid = matOperatorUID,
                transSkill = bTransfer,
            },
            NOWBT_SMALL
        );

    public static void Send_ZVMPacket_OPERATOR_LOCK_REQ(long operatorUID, bool bLock) =>
        Send(new ZVMPacket_OPERATOR_LOCK_REQ { unitUID = operatorUID, locked = bLock }, NOWBT_INVALID);

    public static void Send_ZVMPacket_OPERATOR_LEVELUP_REQ(long operatorUID, List<MiscItemData> lstMat) =>
        Send(new ZVMPacket_OPERATOR_LEVELUP_REQ { targetUnitUid = operatorUID, materials = Used(lstMat) }, NOWBT_SMALL);
}
