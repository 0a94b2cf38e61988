/*
 * Keeps the picker's lists in step with the army while it is open. An update is patched into the
 * kept lists and the visible card, whereas an arrival, a removal or a deck change goes through
 * Outdate. That drops the lists of other tabs and rebuilds the one on show, or leaves m_bDataValid
 * false if the picker is hidden.
 */
using static Veltrane.Model.ZVMUserData;

namespace Veltrane.Client;

/// <remarks>Who comes or goes changes the list; who only changes keeps their place in it.</remarks>
public sealed partial class ZVCUIUnitSelectList
{
    public override void OnUnitUpdate(eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        if (eEventType != eChangeNotifyType.Update)
        {
            // The notice of a removal does not say whether it was a trophy.
            Outdate(eUnitType == ZVM_UNIT_TYPE.NUT_NORMAL ? [TargetTabType.Unit, TargetTabType.Trophy] : [ConvertTabType(eUnitType)]);
            return;
        }

        if (unitData is null)
        {
            return;
        }

        // Goes through the lists of hidden tabs too, because a later visit shows them again
        // without building them anew.
        foreach (var list in m_dicUnitSortSystem.Values)
        {
            list.UpdateUnitData(unitData);
            list.UpdateLimitBreakProcessCache();
            list.ReplaceShown(unitData);
        }

        if (IsInRosterScene)
        {
            ZVCScenManager.GetScenManager()?.GET_ZVC_SCEN_UNIT_LIST()?.OnUnitUpdate(uid, unitData);
        }

        // On the operators' tab m_ssActive is still a unit list, hence the first check. No card is
        // found if the unit is scrolled out of view or filtered out.
        if (!ShowsOperators && m_ssActive is not null && FindSlotFromCurrentList(uid) is { } card)
        {
            SetSlotData(card, m_ssActive, unitData);
        }
    }

    public override void OnOperatorUpdate(eChangeNotifyType eEventType, long uid, ZVMOperator? operatorData)
    {
        if (eEventType != eChangeNotifyType.Update)
        {
            Outdate([TargetTabType.Operator]);
        }
        else if (operatorData is not null && m_OperatorSortSystem is { } list)
        {
            list.UpdateOperatorData(operatorData);
            list.ReplaceShown(operatorData);
            if (ShowsOperators && FindSlotFromCurrentList(uid) is { } card)
            {
                SetSlotData(card, list, operatorData);
            }
        }
    }

    public override void OnDeckUpdate(ZVMDeckIndex deckIndex, ZVMDeckData deckData) => Outdate(Enum.GetValues<TargetTabType>());

    /// <summary>A recall may have begun or ended.</summary>
    public override void OnPeriodChange() => m_scrollList.Refresh();

    /// <summary>Shows the new deck without sorting or filtering again.</summary>
    public void ChangeUnitDeckIndex(long UID, ZVMDeckIndex deckIndex)
    {
        foreach (var list in m_dicUnitSortSystem.Values)
        {
            list.SetDeckIndexCache(UID, deckIndex);
        }

        m_OperatorSortSystem?.SetDeckIndexCache(UID, deckIndex);
        FindSlotFromCurrentList(UID)?.SetDeckIndex(deckIndex);
    }

    /// <summary>
    /// The tab on show keeps its entry, so the rebuild can take over its filter and order. If a
    /// unit arrives while Unit is on show, Trophy is dropped and Unit is rebuilt.
    /// </summary>
    void Outdate(TargetTabType[] tabs)
    {
        foreach (var tab in tabs.Where(tab => tab != m_currentTargetUnitType))
        {
            m_dicUnitSortSystem.Remove(tab);
            m_OperatorSortSystem = tab == TargetTabType.Operator ? null : m_OperatorSortSystem;
        }

        if (!tabs.Contains(m_currentTargetUnitType))
        {
            return;
        }

        DeselectThoseGone();
        // Stays false while the picker is hidden; ProcessByType sets it to true again.
        m_bDataValid = false;
        if (!IsHidden)
        {
            ProcessByType(m_currentTargetUnitType, bForceRebuildList: true);
        }
    }

    void DeselectThoseGone()
    {
        // The other modes show made-up entries that the army need not know, so looking them up
        // there would wrongly deselect them.
        if (m_currentOption.m_UnitSelectListMode == eUnitSelectListMode.Normal && UserData?.m_ArmyData is { } army)
        {
            m_listSelectedUnit.RemoveAll(uid => Dismissal.Find(army, uid) is null);
            ShowSelection();
        }
    }
}
