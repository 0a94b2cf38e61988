/*
 * Numbers the groups of filter options implicitly from 0, so an entry added or moved in the middle
 * changes the number of those after it.
 */
namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    /// <summary>The blocks of the filter popup.</summary>
    public enum eFilterCategory
    {
        UnitType,
        ShipType,
        UnitRole,
        UnitTargetType,
        Rarity,
        Cost,
        Level,
        Decked,
        Locked,
        Have,
        UnitMoveType,
        InRoom,
        Loyalty,
        LifeContract,
        Scout,
        Collected,
        SpecialType,
        Collection_Achieve,
        MonsterType,
    }
}
