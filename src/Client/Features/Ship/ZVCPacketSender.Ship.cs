/*
 * Turns ship actions into request packets. Limit break and module requests go straight to Send.
 * Build, level-up, upgrade and division are first put to the rules of ZVMShipManager, and the
 * answer goes to SendIf together with the packet and the text key for a failure. Ship finds the
 * ship for a UID in the current user's army, so that callers need to pass only IDs.
 */
using static Veltrane.Client.ZVC_OPEN_WAIT_BOX_TYPE;

namespace Veltrane.Client;

public static partial class ZVCPacketSender
{
    /// <summary>
    /// Asks no rule here; the shipyard tab has run the step's Check before its popup can lead to
    /// this call.
    /// </summary>
    public static void Send_ZVMPacket_LIMIT_BREAK_SHIP_REQ(long shipUid, long consumeShipUid) =>
        Send(new ZVMPacket_LIMIT_BREAK_SHIP_REQ { shipUid = shipUid, consumeShipUid = consumeShipUid });

    public static void Send_ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ(long shipUid, int moduleId) =>
        Send(new ZVMPacket_SHIP_SLOT_FIRST_OPTION_REQ { shipUid = shipUid, moduleId = moduleId });

    public static void Send_ZVMPacket_SHIP_SLOT_LOCK_REQ(long shipUid, int moduleId, int slotId, bool locked) =>
        Send(
            new ZVMPacket_SHIP_SLOT_LOCK_REQ
            {
                shipUid = shipUid,
                moduleId = moduleId,
                slotId = slotId,
                locked = locked,
            }
        );

    public static void Send_ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ(long shipUid, int moduleId) =>
        Send(new ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_REQ { shipUid = shipUid, moduleId = moduleId });

    public static void Send_ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ() => Send(new ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ());

    /// <summary>
    /// Names its wait box type itself, where the other module requests leave that to Send.
    /// </summary>
    public static void Send_ZVMPacket_SHIP_SLOT_OPTION_CHANGE_REQ(long shipUid, int moduleId) =>
        Send(new ZVMPacket_SHIP_SLOT_OPTION_CHANGE_REQ { shipUid = shipUid, moduleId = moduleId }, NOWBT_SMALL);

    public static void Send_ZVMPacket_SHIP_BUILD_REQ(int shipID)
    {
        // Without a user nothing is sent, and no failure text is shown either.
        if (Host.CurrentUserData is { } user)
        {
            SendIf(ZVMShipManager.CanShipBuild(user, shipID), new ZVMPacket_SHIP_BUILD_REQ { shipID = shipID }, "SI_DP_SHIP_BUILD_FAIL");
        }
    }

    /// <summary>
    /// The target is the level to reach, not the number of levels: from 10 to 15 it is 15. A
    /// missing user or ship goes to CanShipLevelup as null, which has to answer for it.
    /// </summary>
    public static void Send_ZVMPacket_SHIP_LEVELUP_REQ(long uid, int targetLv) =>
        SendIf(
            ZVMShipManager.CanShipLevelup(Host.CurrentUserData, Ship(uid), targetLv),
            new ZVMPacket_SHIP_LEVELUP_REQ { shipUID = uid, nextLevel = targetLv },
            "SI_DP_SHIP_LEVEL_UP_FAIL"
        );

    /// <summary>
    /// ShipUID names the player's own ship, UpgradeShipID the form that it is to take.
    /// </summary>
    public static void Send_ZVMPacket_SHIP_UPGRADE_REQ(long ShipUID, int UpgradeShipID)
    {
        if (Host.CurrentUserData is not { } user)
        {
            return;
        }

        SendIf(
            ZVMShipManager.CanShipUpgrade(user, Ship(ShipUID), UpgradeShipID),
            new ZVMPacket_SHIP_UPGRADE_REQ { shipUID = ShipUID, nextShipID = UpgradeShipID },
            "SI_DP_SHIP_UPGRADE_FAIL"
        );
    }

    public static void Send_ZVMPacket_SHIP_DIVISION_REQ(List<long> lstShipUID)
    {
        if (Host.CurrentUserData is not { } user)
        {
            return;
        }

        // One refusal holds back the whole batch, and the first in list order is the one reported.
        // With no refusal, or an empty list, FirstOrDefault gives the enum's zero value, so this
        // relies on NEC_OK being zero.
        var refusal = lstShipUID
            .Select(uid => ZVMShipManager.CanShipDivision(user, Ship(uid)))
            .FirstOrDefault(answer => answer != ZVM_ERROR_CODE.NEC_OK);
        SendIf(refusal, new ZVMPacket_SHIP_DIVISION_REQ { removeShipUIDList = lstShipUID }, "SI_DP_SHIP_DIVISION_FAIL");
    }

    /// <summary>
    /// Gives null without a user; the callers pass the result to a rule without testing it.
    /// </summary>
    static ZVMUnitData? Ship(long uid) => Host.CurrentUserData?.m_ArmyData.GetShipFromUID(uid);
}
