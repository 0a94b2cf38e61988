using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    public static void Send_ZVMPacket_DIVE_RESET_REQ() => Send(new ZVMPacket_DIVE_RESET_REQ());

    public static void Send_ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_REQ() =>
        Send(new ZVMPacket_DIVE_NEXT_RESET_TICKET_CHARGE_DATE_REQ());

    public static void Send_ZVMPacket_DIVE_MOVE_FORWARD_REQ(int slotIndex) =>
        Send(new ZVMPacket_DIVE_MOVE_FORWARD_REQ { slotIndex = slotIndex }, NOWBT_SMALL);

    public static void Send_ZVMPacket_DIVE_AUTO_REQ(bool isAuto) => Send(new ZVMPacket_DIVE_AUTO_REQ { isAuto = isAuto }, NOWBT_SMALL);

    public static void Send_ZVMPacket_DIVE_GIVE_UP_REQ() => Send(new ZVMPacket_DIVE_GIVE_UP_REQ());

    public static void Send_ZVMPacket_DIVE_SUICIDE_REQ(byte deckIndex) =>
        Send(new ZVMPacket_DIVE_SUICIDE_REQ { selectDeckIndex = deckIndex });

    public static void Send_ZVMPacket_DIVE_SELECT_ARTIFACT_REQ(int artifactID) =>
        Send(new ZVMPacket_DIVE_SELECT_ARTIFACT_REQ { artifactID = artifactID });

    /// <param name="bJump">Start right before the boss.</param>
    public static void Send_ZVMPacket_DIVE_START_REQ(int cityID, int stageID, List<int> lstNormalDeckIndex, bool bJump)
    {
        var answer = Rules.CanStartDive(cityID, stageID, lstNormalDeckIndex, bJump, Host.CurrentUserData, ServerClock.UtcNow);
        if (answer != ZVM_ERROR_CODE.NEC_OK)
        {
            Host.OpenOKBox("SI_DP_NOTICE", DiveRefusalKey(answer));
            return;
        }

        Send(
            new ZVMPacket_DIVE_START_REQ
            {
                cityID = cityID,
                stageID = stageID,
                deckIndexeList = lstNormalDeckIndex,
                isDiveStorm = bJump,
            }
        );
    }

    static string DiveRefusalKey(ZVM_ERROR_CODE answer) =>
        answer switch
        {
            ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_ITEM => "SI_DP_DIVE_NO_EXIST_COST",
            ZVM_ERROR_CODE.NEC_FAIL_DIVE_NOT_ENOUGH_SQUAD_COUNT => "SI_DP_DIVE_NO_ENOUGH_DECK",
            _ => answer.ToString(),
        };
}
