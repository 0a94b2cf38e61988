/*
 * Opens the unit picker with many of its optional tools switched on, to be looked at rather than
 * to choose: whatever is picked, the callback just closes the list.
 */
using static Veltrane.Client.ZVCUIUnitSelectList;

namespace Veltrane.Roads;

public static class PickerSteps
{
    [Step("opens the picker with all its tabs and tools; a choice is compared with the leader or operator of the first squad")]
    public static void OpenPicker(this Road road)
    {
        // The squad gives the leader to compare with, but the operator is just the first in the
        // player's dictionary, or null if there is none.
        var (army, squad) = (road.User.m_ArmyData, new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_DAILY, 0));
        var options = new UnitSelectListOptions(TargetTabType.Unit, false, squad.m_eDeckType)
        {
            bShowUnitShipChangeMenu = true,
            bEnableLockUnitSystem = true,
            bEnableRemoveUnitSystem = true,
            bUseRemoveSmartAutoSelect = true,
            m_bUseFavorite = true,
            beforeUnit = army.GetDeckLeaderUnitData(squad),
            beforeOperator = army.m_dicMyOperator.Values.FirstOrDefault(),
            setOperatorFilterCategory = ZVCPopupFilterOperator.MakeDefaultFilterCategory(ZVCOperatorSortSystem.FILTER_OPEN_TYPE.NORMAL),
        };
        ZVCUIUnitSelectList.Instance!.Open(options, static _ => ZVCUIUnitSelectList.CheckInstanceAndClose());
    }
}
