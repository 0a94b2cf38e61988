namespace Veltrane.Client;

/// <summary>What a list knows of one unit, ship or operator.</summary>
public abstract class RosterInfoCache
{
    public ZVMWorldMapManager.WorldMapLeaderState CityState;
    public ZVCUnitSortSystem.eUnitState UnitSlotState;
    public int Power;
    public int Attack;
    public int HP;
    public int Defense;
    public int ReduceSkillCollTime;
}
