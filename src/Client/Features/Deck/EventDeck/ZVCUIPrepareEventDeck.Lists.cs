/*
 * Opens the shared picker for a unit, ship or operator place and writes the chosen uid into Draft.
 * Each opener first asks the layout whether the place is choosable, then builds its options
 * through ListOptions and hands Pick a callback that stores the result. Pick closes the picker and
 * runs that callback inside Edit, so the screen is redrawn from the changed draft.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;
using static Veltrane.Model.ZVM_UNIT_TYPE;
using static Veltrane.Model.ZVMDungeonEventDeckTemplet;

namespace Veltrane.Client;

// Filling a place from the picker.
public sealed partial class ZVCUIPrepareEventDeck
{
    /// <summary>
    /// Slot type the picker was last opened for; CloseInternal sets it back to ST_FREE.
    /// </summary>
    SLOT_TYPE m_oldSlotType = SLOT_TYPE.ST_FREE;

    void OpenUnitSelectList(int targetIndex)
    {
        // Closed and NPC slots stop here. A guest slot passes, since the player's own unit may
        // replace the lent one.
        if (Draft.Layout.GetUnitSlot(targetIndex) is not { IsChoosable: true } slot)
        {
            return;
        }

        // A filter for one kind of slot could leave the list of another empty.
        if (slot.m_eType != m_oldSlotType)
        {
            m_oldSlotType = slot.m_eType;
            ZVCUIUnitSelectList.LoadedInstance?.m_SortUI.ClearFilterSet();
        }

        // A guest slot still held by the lent unit has no entry in Units, so isFilled is false and
        // no remove slot is asked for.
        var options = ListOptions(
            NUT_NORMAL,
            Draft.MakeUnitSelectOptions(targetIndex, bIsAutoSelect: false),
            Draft.Units.ContainsKey(targetIndex)
        );
        options.strEmptyMessage = ZVCStringTable.GetString("SI_DP_NO_EXIST_SELECT_UNIT");
        options.beforeUnit = Draft.UnitAt(targetIndex);
        // Place checks the fit again and takes the unit out of its former slot.
        Pick(options, uid => Draft.Place(targetIndex, uid));
    }

    void OpenShipSelectList()
    {
        if (Draft.Layout.ShipSlot.IsChoosable)
        {
            Pick(ListOptions(NUT_SHIP, Draft.MakeShipSelectOptions(), Draft.ShipUid != 0), uid => Draft.ShipUid = uid);
        }
    }

    void OpenOperatorSelectList()
    {
        if (OperatorUnlocked && Draft.Layout.OperatorSlot.IsChoosable)
        {
            // The unit candidates stay at their default because operators are narrowed through
            // m_OperatorSortOptions.
            var options = ListOptions(NUT_OPERATOR, default, Draft.OperatorUid != 0);
            options.m_OperatorSortOptions = Draft.MakeOperatorSelectOptions() with
            {
                lstSortOption = ZVCOperatorSortSystem.GetDefaultSortOptions(false),
            };
            options.setOperatorFilterCategory = ZVCPopupFilterOperator.MakeDefaultFilterCategory(
                ZVCOperatorSortSystem.FILTER_OPEN_TYPE.NORMAL
            );
            options.beforeOperator = ZVCOperatorUtil.GetOperatorData(Draft.OperatorUid);
            Pick(options, uid => Draft.OperatorUid = uid);
        }
    }

    UnitSelectListOptions ListOptions(ZVM_UNIT_TYPE type, ZVCUnitSortSystem.UnitListOptions candidates, bool isFilled) =>
        new(type, false, ZVM_DECK_TYPE.NDT_NORMAL)
        {
            m_SortOptions = candidates with { lstSortOption = ZVCUnitSortSystem.GetDefaultSortOptions(type, bIsCollection: false) },
            bShowRemoveSlot = isFilled,
            bShowHideDeckedUnitMenu = false,
            bCanSelectUnitInMission = true,
            strEmptyMessage = ZVCStringTable.GetString("SI_DP_NO_EXIST_TARGET_TO_SELECT"),
            m_bUseFavorite = type != NUT_SHIP,
            m_bFierceBattleSupport = IsFierce,
            dOnSlotSetData = (card, unit, _) => (card as ZVCUIUnitSelectListSlot)?.SetFavouredMark(m_Briefing.Favours(unit)),
            m_strCachingUIName = MenuName,
        };

    /// <param name="take">Gets 0 when the place is to be emptied.</param>
    void Pick(UnitSelectListOptions options, Action<long> take) =>
        ZVCUIUnitSelectList.Instance?.Open(
            options,
            picked =>
            {
                // The first uid is taken; a null or empty list matches nothing and leaves picker
                // and draft as they are.
                if (picked is [var uid, ..])
                {
                    ZVCUIUnitSelectList.CheckInstanceAndClose();
                    Edit(() => take(uid));
                }
            }
        );
}
