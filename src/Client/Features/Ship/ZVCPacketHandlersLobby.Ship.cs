/*
 * Brings the client's user data in line with the server's replies about ships, then tells open
 * windows and plays effects. Each handler first puts the error code to Check and goes no further
 * if that fails. StoreShip is the shared step that updates items and ship. Windows that read the
 * data are told after it; the limit break handler gathers its old values beforehand, as they are
 * gone once the new ship is stored.
 */
namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_SHIP_BUILD_ACK sPacket)
    {
        if (!Check(sPacket.errorCode) || ZVCScenManager.CurrentUserData() is not { } user || sPacket.shipData is not { } ship)
        {
            return;
        }

        user.m_InventoryData.UpdateItemInfo(sPacket.costItemList);
        // Has to be asked before AddNewShip, while the army does not yet hold the ship from this
        // reply.
        if (user.m_ArmyData.IsFirstGetUnit(ship.m_UnitID))
        {
            ZVCUIGameResultGetUnit.AddFirstGetUnit(ship.m_UnitID);
        }

        user.m_ArmyData.AddNewShip(ship);
        ZVCUIHangarBuild.OpenedInstance?.UpdateUI(bSlotUpdate: true);
        // A waiting game event goes on only when the reward window closes; if none is waiting, the
        // window gets no close action.
        Action? onClose = ZVCGameEventManager.IsWaiting() ? ZVCGameEventManager.WaitFinished : null;
        ZVCUIResult.Instance?.OpenRewardGain(
            new ZVMRewardData { unitDataList = [ship] },
            null,
            ZVCUtilString.GET_STRING_HANGAR_BUILD,
            onClose
        );
        // Only these four styles have a line of their own; another style or an unknown unit gives
        // null, and no voice is played.
        NPC_ACTION_TYPE? praise = ZVMUnitTempletBase.Find(ship.m_UnitID)?.m_ZVM_UNIT_STYLE_TYPE switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT => NPC_ACTION_TYPE.SHIP_GET_ASSAULT,
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY => NPC_ACTION_TYPE.SHIP_GET_HEAVY,
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_CRUISER => NPC_ACTION_TYPE.SHIP_GET_CRUISER,
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_SPECIAL => NPC_ACTION_TYPE.SHIP_GET_SPECIAL,
            _ => null,
        };
        if (praise is { } line)
        {
            ZVCUINPCBase.PlayVoice(NPC_TYPE.HANGAR_DAVIVAVA, line);
        }
    }

    public static void OnRecv(ZVMPacket_SHIP_LEVELUP_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            StoreShip(sPacket.shipUnitData, sPacket.costItemDataList);
        }
    }

    public static void OnRecv(ZVMPacket_SHIP_UPGRADE_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && sPacket.shipUnitData is { } ship)
        {
            // Stored first, so that ZVCUIShipInfo finds the upgraded ship in the army when it
            // hears of the reply below.
            StoreShip(ship, sPacket.costItemDataList);
            // The upgraded ship comes under the ID of its new form, which is collected separately
            // from the old one.
            ZVCScenManager.CurrentUserData()?.m_ArmyData.TryCollectUnit(ship.m_UnitID);
            ZVCUIShipInfo.OpenedInstance?.OnRecv(sPacket);
            ZVCUINPCBase.PlayVoice(NPC_TYPE.HANGAR_DAVIVAVA, NPC_ACTION_TYPE.SHIP_UPGRADE);
        }
    }

    public static void OnRecv(ZVMPacket_LIMIT_BREAK_SHIP_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData()?.m_ArmyData is { } army && sPacket.shipData is { } ship)
        {
            // Read before StoreShip, or both level limits would be those of the new ship. If the
            // army lacks the ship, the reply stands in for it and the two limits come out equal.
            var before = army.GetShipFromUID(ship.m_UnitUID) ?? ship;
            var skills = ZVMUnitTempletBase.Find(ship.m_UnitID)?.GetSkillCount() ?? 0;
            ZVCUIGameResultGetUnit.ShowShipTranscendence(
                ship,
                skills,
                ZVMShipManager.GetShipMaxLevel(before),
                ZVMShipManager.GetShipMaxLevel(ship)
            );
            // StoreShip only updates the ship that was raised, so the one used up has to be
            // removed on its own, by the UID in the reply.
            army.RemoveShip(sPacket.consumeUnitUid);
            StoreShip(ship, sPacket.costItemDataList);
        }
    }

    public static void OnRecv(ZVMPacket_SHIP_SLOT_FIRST_OPTION_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            StoreShip(sPacket.shipData, null);
            ZVCPopupShipCommandModule.OpenedInstance?.ShowModuleOpenFx();
        }
    }

    public static void OnRecv(ZVMPacket_SHIP_SLOT_LOCK_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            StoreShip(sPacket.shipData, sPacket.costItemDataList);
        }
    }

    public static void OnRecv(ZVMPacket_SHIP_SLOT_OPTION_CHANGE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // The drawn option is set ahead of CandidateChanged, so that the module window finds
            // it when told of the change.
            ZVCScenManager.CurrentUserData()?.SetShipCandidateData(sPacket.candidateOption);
            StoreShip(sPacket.shipData, sPacket.costItemDataList);
            ZVCPopupShipCommandModule.OpenedInstance?.CandidateChanged();
        }
    }

    public static void OnRecv(ZVMPacket_SHIP_SLOT_OPTION_CONFIRM_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // A confirmed draw is no longer a candidate, so an empty record takes its place before
            // the window is told.
            ZVCScenManager.CurrentUserData()?.SetShipCandidateData(new());
            StoreShip(sPacket.shipData, null);
            ZVCPopupShipCommandModule.OpenedInstance?.CandidateChanged();
        }
    }

    public static void OnRecv(ZVMPacket_SHIP_SLOT_OPTION_CANCEL_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // A cancelled draw leaves ship and items as they were; only the candidate is cleared,
            // and StoreShip is not called.
            ZVCScenManager.CurrentUserData()?.SetShipCandidateData(new());
            ZVCPopupShipCommandModule.OpenedInstance?.OnCandidateRemoved();
        }
    }

    /// <summary>
    /// Does nothing without a user. A null ship or item list is passed on as it is, so both update
    /// methods receive the nulls that handlers give.
    /// </summary>
    static void StoreShip(ZVMUnitData? ship, List<ZVMItemMiscData>? itemsLeft)
    {
        var user = ZVCScenManager.CurrentUserData();
        user?.m_InventoryData.UpdateItemInfo(itemsLeft);
        user?.m_ArmyData.UpdateShipData(ship);
    }
}
