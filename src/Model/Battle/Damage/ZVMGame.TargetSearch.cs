namespace Veltrane.Model;

public partial class ZVMGame
{
    /// <summary>The unit to go for, from a list with the nearest first.</summary>
    public ZVMUnit? FindTarget(
        ZVMUnit? finderUnit,
        List<ZVMUnit>? finderSortUnitList,
        ZVM_FIND_TARGET_TYPE kind,
        ZVM_TEAM_TYPE eFinderTeam,
        float fFinderPosX,
        float fSeeRange,
        bool bNoBackTarget,
        bool bFinderRight) => throw new NotImplementedException();

    public ZVMUnit? FindNearUnit(
        ZVMUnit? finderUnit,
        List<ZVMUnit>? finderSortUnitList,
        ZVM_TEAM_TYPE eFinderTeam,
        float fFinderPosX,
        bool bEnemy,
        float seeRange,
        bool bLand,
        bool bAir,
        bool bStructureOnly,
        bool bNoBackTarget,
        bool bFinderRight,
        ZVM_FIND_TARGET_TYPE kind) => throw new NotImplementedException();

    public ZVMUnit? FindFarUnit(
        ZVMUnit? finderUnit,
        List<ZVMUnit>? finderSortUnitList,
        ZVM_TEAM_TYPE eFinderTeam,
        float fFinderPosX,
        bool bEnemy,
        float seeRange,
        bool bLand,
        bool bAir,
        bool bStructureOnly,
        bool bNoBackTarget,
        bool bFinderRight,
        ZVM_FIND_TARGET_TYPE kind) => throw new NotImplementedException();
}
