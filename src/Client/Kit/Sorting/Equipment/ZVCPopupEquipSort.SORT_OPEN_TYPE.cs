namespace Veltrane.Client;

public static partial class ZVCPopupEquipSort
{
    /// <summary>What a list of equipment is opened for: it decides the orders on offer and the first one.</summary>
    public enum SORT_OPEN_TYPE
    {
        NORMAL,
        CRAFT,
        SELECTION,
        OPERATION_POWER,
        OPTION_WEIGHT,
    }
}
