/*
 * Applies the server's answer to a negotiation: first the stock, then the result for the unit
 * screen, then the unit itself.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_NEGOTIATE_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        user.m_InventoryData.UpdateItemInfo(sPacket.costItemDataList);
        // Must come before ChangeUnit, because the result takes its values from before out of the
        // unit that ChangeUnit overwrites.
        ZVCUIUnitInfo.OpenedInstance?.ReserveLevelUpFx(ZVCNegotiateManager.MakeResultUIData(user, sPacket));
        ChangeUnit(
            sPacket.targetUnitUid,
            unit =>
                (unit.m_UnitLevel, unit.m_iUnitLevelEXP, unit.loyalty) = (
                    sPacket.targetUnitLevel,
                    sPacket.targetUnitExp,
                    sPacket.targetUnitLoyalty
                )
        );
    }
}
