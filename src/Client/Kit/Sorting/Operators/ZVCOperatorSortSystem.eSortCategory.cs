/*
 * Names the keys an operator list can be ordered by, without a direction, which eSortOption adds.
 */
namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    public enum eSortCategory
    {
        None,
        Level,
        Rarity,
        UnitPower,
        UID,
        ID,
        IDX,
        UnitAttack,
        UnitHealth,
        UnitDefense,
        UnitReduceSkillCool,
        Decked,
        Custom1,
        Custom2,
        Custom3,
    }
}
