using static Veltrane.Client.ZVCUIUnitSelectList;

namespace Veltrane.Client;

public sealed partial class ZVCUIShipInfo
{
    /// <summary>What the file's two pickers share.</summary>
    public static UnitSelectListOptions MakeShipListOptions() =>
        new(ZVM_UNIT_TYPE.NUT_SHIP, false, ZVM_DECK_TYPE.NDT_NORMAL)
        {
            bShowHideDeckedUnitMenu = false,
            strUpsideMenuName = ZVCStringTable.GetString("SI_DP_SELECT_SHIP"),
            strEmptyMessage = ZVCStringTable.GetString("SI_DP_NO_EXIST_SELECT_SHIP"),
        };

    void OpenShipPicker()
    {
        var picker = OpenNewInstance();
        picker?.Open(
            MakeShipListOptions() with
            {
                bCanSelectUnitInMission = true,
                m_bHideUnitCount = true,
                m_bUseFavorite = true,
            },
            null,
            OnChosen
        );

        void OnChosen(long uid, List<ZVMUnitData> ships)
        {
            picker?.Close();
            m_lstUnitData = ships;
            SetBannerUnit(Army?.GetShipFromUID(uid) ?? m_curShipData);
        }
    }

    void OpenSkillInfo() => ZVCPopupSkillFullInfo.ShipInstance?.OpenForShip(m_curShipData.m_UnitID, m_curShipData.m_UnitUID);

    /// <summary>The toggle follows the record, so that a refused request leaves it right.</summary>
    void OnLockToggle(bool value)
    {
        m_tglLock.Select(m_curShipData.m_bLock, bForce: true, bImmediate: true);
        ZVCPacketSender.Send_ZVMPacket_LOCK_UNIT_REQ(m_curShipData.m_UnitUID, value);
    }

    void OnClickPractice()
    {
        if (m_curShipData.isSeized)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_SHIP_IS_SEIZED);
            return;
        }

        Prompts.Ask("SI_DP_MOVE_TO_TEST_MODE", () => ZVCScenManager.GetScenManager()?.Get_SCEN_GAME()?.PlayPracticeGame(m_curShipData));
    }

    /// <summary>A draw that waits for the player's word comes first, whichever ship it is for.</summary>
    void OnClickModuleSetting()
    {
        if (ZVCScenManager.CurrentUserData()?.m_ShipCmdModuleCandidate is { shipUid: > 0 } pending)
        {
            if (Army?.GetShipFromUID(pending.shipUid) is { } ship)
            {
                Prompts.Tell(
                    "SI_PF_SHIP_COMMAND_MODULE_SLOT_HAS_RESERVED",
                    () =>
                    {
                        SetBannerUnit(ship);
                        ZVCPopupShipCommandModule.Instance?.Open(ship, pending.moduleId);
                    }
                );
                return;
            }

            Log.Warn($"TargetShipData is null - UID : {pending.shipUid}");
            ZVCPacketSender.Send_ZVMPacket_SHIP_SLOT_OPTION_CANCEL_REQ();
        }

        ZVCPopupShipCommandModule.Instance?.Open(m_curShipData);
    }
}
