/*
 * Answers whether a player may enter a dungeon or unlock a side case, as an error code with NEC_OK
 * for yes. The checks only read the user's data, and the first that fails decides the code.
 */
namespace Veltrane.Model;

public static partial class ZVMDungeonManager
{
    /// <summary>Whether the player may enter, and has room for what a dungeon may give.</summary>
    public static ZVM_ERROR_CODE CheckCommon(ZVMUserData cZVMUserData, ZVMDungeonTempletBase dungeonTempletBase) =>
        cZVMUserData.m_UserLevel < dungeonTempletBase.m_DGLimitUserLevel
            ? ZVM_ERROR_CODE.NEC_FAIL_REQUIRE_MORE_USER_LEVEL
            : CheckRoom(cZVMUserData);

    /// <summary>For whatever a victory may bring.</summary>
    public static ZVM_ERROR_CODE CheckRoom(ZVMUserData cZVMUserData)
    {
        var army = cZVMUserData.m_ArmyData;
        // The order decides what the player is told: with both units and ships full, it is
        // NEC_FAIL_ARMY_FULL.
        return !army.CanGetMoreUnit(1) ? ZVM_ERROR_CODE.NEC_FAIL_ARMY_FULL
            : !army.CanGetMoreShip(0) ? ZVM_ERROR_CODE.NEC_FAIL_SHIP_FULL
            : !cZVMUserData.m_InventoryData.CanGetMoreEquipItem(1) ? ZVM_ERROR_CODE.NEC_FAIL_EQUIP_ITEM_FULL
            : !army.CanGetMoreOperator(0) ? ZVM_ERROR_CODE.NEC_FAIL_OPERATOR_FULL
            : !army.CanGetMoreTrophy(1) ? ZVM_ERROR_CODE.NEC_FAIL_TROPHY_FULL
            : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>Whether the player may open a side case with information points.</summary>
    public static ZVM_ERROR_CODE CanVeltraneCaseUnlock(ZVMUserData userData, ZVMDungeonTempletBase dungeonTemplet)
    {
        // A dungeon without a stage is reported as locked, like one whose episode condition is not
        // met.
        if (dungeonTemplet.StageTemplet is not { } stage || !ZVMEpisodeMgr.CheckEpisodeMission(userData, stage))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_LOCKED_EPISODE;
        }

        // Ownership comes before the price, so an unlocked case is never reported as too
        // expensive. Having exactly the required points is enough.
        return userData.CheckUnlockedVeltraneCase(dungeonTemplet.m_DungeonID) ? ZVM_ERROR_CODE.NEC_FAIL_VELTRANECASE_ALREADY_UNLOCKED
            : userData.GetInformation() < stage.m_StageReqItemCount ? ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_INFORMATION
            : ZVM_ERROR_CODE.NEC_OK;
    }
}
