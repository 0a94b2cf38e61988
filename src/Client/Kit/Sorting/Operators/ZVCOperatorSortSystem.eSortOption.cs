/*
 * Joins a sort key and a direction in one value, such as Level_Low and Level_High; None has no
 * direction, and the Decked category has no option here.
 */
namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    public enum eSortOption
    {
        None,
        Level_Low,
        Level_High,
        Rarity_Low,
        Rarity_High,
        Power_Low,
        Power_High,
        UID_First,
        UID_Last,
        ID_First,
        ID_Last,
        IDX_First,
        IDX_Last,
        Attack_Low,
        Attack_High,
        Health_Low,
        Health_High,
        Unit_Defense_Low,
        Unit_Defense_High,
        Unit_ReduceSkillCool_Low,
        Unit_ReduceSkillCool_High,
        CustomAscend1,
        CustomDescend1,
        CustomAscend2,
        CustomDescend2,
        CustomAscend3,
        CustomDescend3,
    }
}
