/*
 * Dismisses units and operators after checking the complete list against the rules. Once all may
 * leave, Queue stores the uids in the army data, and the overload without parameters sends what
 * GetUnitDeleteList gives. Units and operators go through the same stored list, with a packet type
 * for each.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    /// <summary>
    /// Units leave in batches: each answer sends the next one. One unit that may not go stops them all before the first.
    /// </summary>
    public static void Send_ZVMPacket_REMOVE_UNIT_REQ(List<long> lstTargetUnitUID)
    {
        if (Host.CurrentUserData is not { } userData)
        {
            return;
        }

        var army = userData.m_ArmyData;
        // All stops at the first refusal, so the player sees one box at most. Nothing is queued
        // before the last uid has passed.
        if (lstTargetUnitUID.All(uid => MayLeave(army.GetUnitOrTrophyFromUID(uid), unit => Rules.GetCanDeleteUnit(unit, userData))))
        {
            Queue(army, lstTargetUnitUID);
            Send_ZVMPacket_REMOVE_UNIT_REQ();
        }
    }

    public static void Send_ZVMPacket_REMOVE_UNIT_REQ()
    {
        // An empty delete list sends nothing, which ends the chain of batches.
        if (Host.CurrentUserData?.m_ArmyData is { } army && !army.IsEmptyUnitDeleteList())
        {
            Send(new ZVMPacket_REMOVE_UNIT_REQ { removeUnitUIDList = army.GetUnitDeleteList() });
        }
    }

    /// <inheritdoc cref="Send_ZVMPacket_REMOVE_UNIT_REQ(List{long})"/>
    public static void Send_ZVMPacket_OPERATOR_REMOVE_REQ(List<long> lstRemoveOperator)
    {
        if (Host.CurrentUserData is not { } userData)
        {
            return;
        }

        var army = userData.m_ArmyData;
        if (lstRemoveOperator.All(uid => MayLeave(army.GetOperatorFromUId(uid), one => Rules.GetCanDeleteOperator(one, userData))))
        {
            Queue(army, lstRemoveOperator);
            Send_ZVMPacket_OPERATOR_REMOVE_REQ();
        }
    }

    /// <summary>
    /// The list does not show here whose uids it holds, so calling the unit overload instead would
    /// send operators in a unit request.
    /// </summary>
    public static void Send_ZVMPacket_OPERATOR_REMOVE_REQ()
    {
        if (Host.CurrentUserData?.m_ArmyData is { } army && !army.IsEmptyUnitDeleteList())
        {
            Send(new ZVMPacket_OPERATOR_REMOVE_REQ { removeUnitUIDList = army.GetUnitDeleteList() });
        }
    }

    static void Queue(ZVMArmyData army, List<long> uids)
    {
        army.InitUnitDelete();
        army.SetUnitDeleteList(uids);
    }

    /// <summary>
    /// True needs both an existing member and NEC_OK. Before each false a box has been opened, so
    /// callers add no message.
    /// </summary>
    static bool MayLeave<T>(T? member, Func<T, ZVM_ERROR_CODE> check)
        where T : class
    {
        if (member == null)
        {
            Host.OpenOKBox("SI_DP_REMOVE_UNIT_FAIL", "SI_DP_NO_EXIST_UNIT");
            return false;
        }

        var answer = check(member);
        if (answer == ZVM_ERROR_CODE.NEC_OK)
        {
            return true;
        }

        // Refusals with a text of their own appear under the removal title; for the rest the box
        // is made from the code itself.
        if (RemovalRefusalKey(answer) is { } textKey)
        {
            Host.OpenOKBox("SI_DP_REMOVE_UNIT_FAIL", textKey);
        }
        else
        {
            Host.OpenOKBox(answer);
        }

        return false;
    }

    /// <summary>
    /// Null means there is no special text. The same keys stand behind the
    /// GET_STRING_REMOVE_UNIT_FAIL members of ZVCUtilString, so rename them in both places.
    /// </summary>
    static string? RemovalRefusalKey(ZVM_ERROR_CODE answer) =>
        answer switch
        {
            ZVM_ERROR_CODE.NEC_FAIL_UNIT_LOCKED => "SI_DP_REMOVE_UNIT_FAIL_LOCKED",
            ZVM_ERROR_CODE.NEC_FAIL_UNIT_IN_DECK => "SI_DP_REMOVE_UNIT_FAIL_IN_DECK",
            ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_LOBBYUNIT => "SI_DP_REMOVE_UNIT_FAIL_MAINUNIT",
            ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_WORLDMAP_LEADER => "SI_DP_REMOVE_UNIT_FAIL_WORLDMAP_LEADER",
            _ => null,
        };
}
