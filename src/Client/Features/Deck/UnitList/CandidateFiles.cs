/*
 * Opens the information screen that fits a unit's type, or the operator one, and passes on the
 * list so that the screen can leaf through it. Close shuts all three screens, so a caller need not
 * know which one was opened.
 */
namespace Veltrane.Client;

/// <summary>The file of a candidate that is held in a list. There one leafs through that same list.</summary>
static class CandidateFiles
{
    public static void Open(ZVMUnitData? unit, List<ZVMUnitData> list, ZVMArmyData? army)
    {
        switch (ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_TYPE)
        {
            case ZVM_UNIT_TYPE.NUT_NORMAL:
                ZVCUIUnitInfo.Instance?.Open(unit!, null, new(list));
                break;
            // Without an army a ship matches no case and nothing opens, because its place in the
            // normal decks is looked up there.
            case ZVM_UNIT_TYPE.NUT_SHIP when army is not null:
                ZVCUIShipInfo.Instance?.Open(unit!, army.GetShipDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, unit!.m_UnitUID), new(list));
                break;
        }
    }

    public static void Open(ZVMOperator? one, List<ZVMOperator> list)
    {
        if (one is not null)
        {
            ZVCUIOperatorInfo.Instance?.Open(one, new(list));
        }
    }

    public static void Close()
    {
        ZVCUIUnitInfo.CheckInstanceAndClose();
        ZVCUIShipInfo.CheckInstanceAndClose();
        ZVCUIOperatorInfo.CheckInstanceAndClose();
    }
}
