namespace Veltrane.Client;

public sealed partial class ZVCUIUnitSelectList
{
    /// <summary>The player has chosen. The uid 0 stands for the empty card.</summary>
    public delegate void OnUnitSelectCommand(List<long> unitUID);

    /// <summary>Comes before the command, with the list as the player sees it, for screens that leaf through it.</summary>
    public delegate void OnUnitSortList(long unitUID, List<ZVMUnitData> unitUIDList);

    public delegate void OnOperatorSortList(long unitUID, List<ZVMOperator> operatorUIDList);

    public delegate void OnUnitSortOption(ZVCUnitSortSystem.UnitListOptions unitOption);

    public enum TargetTabType
    {
        Unit,
        Ship,
        Operator,
        Trophy,
    }

    public enum eUnitSelectListMode
    {
        /// <summary>What the player owns.</summary>
        Normal,

        /// <summary>One made-up entry for each of the options' setOnlyIncludeUnitID.</summary>
        CUSTOM_LIST,
        ALLUNIT_DEV,
        ALLSKIN_DEV,
    }

    public enum eUnitSlotSelectState
    {
        NONE,
        SELECTED,

        /// <summary>Not selected, and the selection is full.</summary>
        DISABLE,

        /// <summary>Selected for dismissal.</summary>
        DELETE,
    }

    public static TargetTabType ConvertTabType(ZVM_UNIT_TYPE unitType) =>
        unitType switch
        {
            ZVM_UNIT_TYPE.NUT_SHIP => TargetTabType.Ship,
            ZVM_UNIT_TYPE.NUT_OPERATOR => TargetTabType.Operator,
            _ => TargetTabType.Unit,
        };

    public static ZVM_UNIT_TYPE GetUnitType(TargetTabType tabType) =>
        tabType switch
        {
            TargetTabType.Ship => ZVM_UNIT_TYPE.NUT_SHIP,
            TargetTabType.Operator => ZVM_UNIT_TYPE.NUT_OPERATOR,
            _ => ZVM_UNIT_TYPE.NUT_NORMAL,
        };
}
