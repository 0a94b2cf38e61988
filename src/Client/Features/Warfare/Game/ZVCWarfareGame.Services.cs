/*
 * Sells repairs and supplies to the selected squad. The two public methods only prepare texts and
 * cost; OfferService then finds the unit, turns supporters away and runs CheckService before it
 * opens a confirm box. A yes leads to AskForService, which checks again and then pauses the map
 * and sends the request. UseServiceFX plays effect and sound on a unit and resets the chosen
 * service type.
 */
using static Veltrane.Model.ZVM_WARFARE_SERVICE_TYPE;

namespace Veltrane.Client;

// Repairs and supplies.
public sealed partial class ZVCWarfareGame
{
    public void UseRepairItem() =>
        OfferService(
            NWST_REPAIR,
            "SI_DP_WARFARE_SUPPORTER_REPAIR",
            (ZVCStringTable.GetString("SI_DP_WARFARE_REPAIR_TITLE"), ZVCStringTable.GetString("SI_DP_WARFARE_REPAIR_DESC"), 0)
        );

    public void UseSupplyItem()
    {
        // Without game data, or with a multiplier of 0, this counts as one run. A stage that needs
        // 30 supplies costs 90 at a multiplier of 3.
        var times = Math.Max(1, GetZVMWarfareGameData()?.rewardMultiply ?? 1);
        var cost = (Rules?.StageTemplet?.m_StageReqSupply ?? 0) * times;
        // Missing rules or a missing stage also end up here, since they make the cost 0.
        if (cost < 1)
        {
            Log.Error($"전역 보급 비용이 이상합니다. warfareID : {m_WarfareStrID}");
            return;
        }

        OfferService(
            NWST_RESUPPLY,
            "SI_DP_WARFARE_SUPPORTER_SUPPLY",
            (
                ZVCStringTable.GetString("SI_DP_WARFARE_SUPPLY_TITLE"),
                ZVCStringTable.GetString(times > 1 ? "SI_DP_MULTIPLY_OPERATION_SUPPLY_POPUP_DESC" : "SI_DP_WARFARE_SUPPLY_DESC"),
                cost
            )
        );
    }

    void OfferService(ZVM_WARFARE_SERVICE_TYPE service, string refusalOfSupporters, (string Title, string Text, int Cost) offer)
    {
        if (m_unitMgr.GetZVCWarfareGameUnit(GetSelectedSquadWFGUUID()) is not { } unit)
        {
            return;
        }

        if (unit.IsSupporter)
        {
            Prompts.Tell(refusalOfSupporters);
            return;
        }

        // Nobody is told a price for what he does not need.
        var uid = unit.Data.warfareGameUnitUID;
        // CheckService has shown the reason by now, so nothing more is said here.
        if (!CheckService(uid, service))
        {
            return;
        }

        ZVCPopupResourceConfirmBox.Instance?.Open(
            offer.Title,
            offer.Text,
            ZVMMain.IMI_ZERODUZE,
            offer.Cost,
            () => AskForService(uid, service)
        );
    }

    void AskForService(int gameUnitUID, ZVM_WARFARE_SERVICE_TYPE service)
    {
        // Asked a second time because the game may have moved on while the box stood open.
        if (CheckService(gameUnitUID, service))
        {
            SetPause(true);
            ZVCPacketSender.Send_ZVMPacket_WARFARE_GAME_USE_SERVICE_REQ(gameUnitUID, service);
        }
    }

    /// <summary>Tells the player why not.</summary>
    bool CheckService(int gameUnitUID, ZVM_WARFARE_SERVICE_TYPE service)
    {
        var code = ZVCWarfareManager.CanTryServiceUse(ZVCScenManager.CurrentUserData(), GetZVMWarfareGameData(), gameUnitUID, service);
        if (code != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCPopupOKCancel.OpenOKBox(code);
        }

        return code == ZVM_ERROR_CODE.NEC_OK;
    }

    void UseServiceFX(ZVCWarfareGameUnit unit, ZVM_WARFARE_SERVICE_TYPE service)
    {
        unit.UseServiceFX(service);
        m_unitMgr.GetZVCWarfareGameUnitInfo(unit.Data.warfareGameUnitUID)?.OnPlayServiceSound(service);
        ZVCWarfareManager.ResetServiceType();
    }
}
