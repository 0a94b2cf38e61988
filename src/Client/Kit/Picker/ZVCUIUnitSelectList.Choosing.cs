using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <remarks>From a tap on a card to the caller's command.</remarks>
public sealed partial class ZVCUIUnitSelectList
{
    /// <summary>A refused tap says nothing: the card itself shows why.</summary>
    bool Accepts(eUnitState state, eUnitSlotSelectState selectState) =>
        selectState != eUnitSlotSelectState.DISABLE
        && state switch
        {
            eUnitState.NONE => true,
            eUnitState.CITY_MISSION or eUnitState.WARFARE_BATCH or eUnitState.DIVE_BATCH => m_currentOption.bCanSelectUnitInMission,
            eUnitState.SEIZURE => IsRemoveMode || m_currentOption.m_SortOptions.bIncludeSeizure,
            eUnitState.CITY_SET or eUnitState.LOBBY_UNIT or eUnitState.CHECKED => !m_currentOption.m_SortOptions.bUseDeckedState,
            eUnitState.OFFICE_DORM_IN => ShowsOperators && !m_currentOption.m_SortOptions.bUseDeckedState,
            _ => false,
        };

    void OnSlotSelected(
        ZVMUnitData? unit,
        ZVMUnitTempletBase? templet,
        ZVMDeckIndex deck,
        eUnitState state,
        eUnitSlotSelectState selectState
    )
    {
        if (!Accepts(state, selectState))
        {
            return;
        }

        List<long> chosen = [unit?.m_UnitUID ?? 0];
        if (IsLockMode)
        {
            if (unit is not null)
            {
                ZVCPacketSender.Send_ZVMPacket_LOCK_UNIT_REQ(unit.m_UnitUID, !unit.m_bLock);
            }
        }
        else if (m_currentOption.bMultipleSelect)
        {
            OnSlotSelectedInMuiltiSelect(unit?.m_UnitUID);
        }
        else if (
            unit is not null
            && m_currentTargetUnitType == TargetTabType.Unit
            && m_currentOption.beforeUnit is { m_UnitUID: not 0 } before
        )
        {
            ZVCUIUnitSelectListChangePopup.Instance?.Open(
                before,
                m_currentOption.beforeUnitDeckIndex,
                unit,
                deck,
                () => OnUnitSelectComplete(chosen)
            );
        }
        else
        {
            OnUnitSelectComplete(chosen);
        }
    }

    void OnOperatorSlotSelected(
        ZVMOperator? one,
        ZVMUnitTempletBase? templet,
        ZVMDeckIndex deck,
        eUnitState state,
        eUnitSlotSelectState selectState
    )
    {
        if (!Accepts(state, selectState))
        {
            return;
        }

        List<long> chosen = [one?.uid ?? 0];
        if (IsLockMode)
        {
            if (one is not null)
            {
                ZVCPacketSender.Send_ZVMPacket_OPERATOR_LOCK_REQ(one.uid, !one.bLock);
            }
        }
        else if (m_currentOption.bMultipleSelect)
        {
            OnSlotSelectedInMuiltiSelect(one?.uid);
        }
        else if (one is not null && m_currentOption.beforeOperator is { uid: not 0 } before)
        {
            ZVCUIOperatorPopupChange.Instance?.Open(ZVMDeckIndex.None, before.uid, one.uid, () => OnOperatorSelectComplete(chosen));
        }
        else if (one is not null && m_currentOption.m_strCachingUIName == ZVCStringTable.GetString("SI_DP_EVENT_DECK"))
        {
            ZVCUIOperatorPopupConfirm.Instance?.Open(one.uid, () => OnOperatorSelectComplete(chosen));
        }
        else
        {
            OnOperatorSelectComplete(chosen);
        }
    }

    void OnUnitSelectComplete(List<long> unitUID)
    {
        AdmitTheIncluded();
        if (
            IsBanMode
            && unitUID.Count < m_currentOption.iMaxMultipleSelect
            && ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_CASTING_BAN)
        )
        {
            Prompts.Ask("SI_PVP_CASTING_BAN_SELECT_COMPLETE", () => m_dOnUnitSelectCommand?.Invoke([.. unitUID]));
            return;
        }

        if (unitUID is [var first, ..] && m_ssActive?.SortedUnitList is { Count: > 0 } shown)
        {
            m_dOnUnitSortList?.Invoke(first, [.. shown]);
        }

        m_dOnUnitSortOption?.Invoke(m_ssActive?.Options ?? m_currentOption.m_SortOptions);
        m_dOnUnitSelectCommand?.Invoke([.. unitUID]);
    }

    void OnOperatorSelectComplete(List<long> unitUID)
    {
        AdmitTheIncluded();
        if (m_OperatorSortSystem?.SortedOperatorList is { Count: > 0 } shown)
        {
            m_dOnOperatorSortList?.Invoke(unitUID[0], [.. shown]);
        }

        m_dOnUnitSelectCommand?.Invoke([.. unitUID]);
    }

    void AdmitTheIncluded()
    {
        if (m_currentOption.setExcludeUnitUID?.Remove(m_currentOption.m_IncludeUnitUID) == true)
        {
            ProcessByType(m_currentTargetUnitType, bForceRebuildList: true);
        }
    }
}
