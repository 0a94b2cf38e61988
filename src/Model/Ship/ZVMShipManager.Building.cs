/*
 * Answers whether a player may build a ship, has unlocked it, or may scrap one that he owns.
 * CanShipBuild goes through hangar space, ship ID, materials and finally CanUnlockShip, and the
 * first failure decides the error code. The methods only read the player's data and spend or
 * change nothing, so the caller has to carry out the action itself.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVMShipBuildTemplet;

namespace Veltrane.Model;

public static partial class ZVMShipManager
{
    /// <summary>A full hangar takes one more ship.</summary>
    public static ZVM_ERROR_CODE CanShipBuild(ZVMUserData user, int shipID)
    {
        if (!user.m_ArmyData.CanGetMoreShip(0))
        {
            return NEC_FAIL_SHIP_FULL;
        }

        if (ZVMUnitManager.GetUnitTempletBase(shipID) is null || GetShipBuildTemplet(shipID) is not { } build)
        {
            return NEC_FAIL_SHIP_INVALID_SHIP_ID;
        }

        if (build.BuildMaterialList.Any(material => Lacks(user, material.m_ShipBuildMaterialID, material.m_ShipBuildMaterialCount)))
        {
            return NEC_FAIL_INSUFFICIENT_ITEM;
        }

        // The unlock is tested last, so a player who lacks both materials and unlock is told about
        // the materials.
        return CanUnlockShip(user, build) ? NEC_OK : NEC_FAIL_SHIP_NOT_UNLOCKED;
    }

    /// <summary>
    /// The unlock type decides what UnlockValue is compared with. A missing player or build row
    /// counts as locked.
    /// </summary>
    public static bool CanUnlockShip(ZVMUserData? user, ZVMShipBuildTemplet? build)
    {
        if (user is null || build is null)
        {
            return false;
        }

        switch (build.ShipBuildUnlockType)
        {
            case BuildUnlockType.BUT_UNABLE:
                return false;
            case BuildUnlockType.BUT_ALWAYS:
                return true;
            case BuildUnlockType.BUT_PLAYER_LEVEL:
                return user.m_UserLevel >= build.UnlockValue;
            case BuildUnlockType.BUT_DUNGEON_CLEAR:
                return user.CheckDungeonClear(build.UnlockValue);
            case BuildUnlockType.BUT_WARFARE_CLEAR:
                return user.CheckWarfareClear(build.UnlockValue);
            case BuildUnlockType.BUT_SHIP_GET:
                return user.m_ArmyData.IsCollectedUnit(build.UnlockValue);
            // The level is fixed by the type, which leaves UnlockValue free to name the ship. Any
            // owned ship of the same kind counts, not just that exact ID.
            case BuildUnlockType.BUT_SHIP_LV100:
                return CheckShipLevel(user, build.UnlockValue, 100);
            case BuildUnlockType.BUT_WORLDMAP_CITY_COUNT:
                return ZVMWorldMapDataEx.GetUnlockedCityCount(user.m_WorldmapData) >= build.UnlockValue;
            case BuildUnlockType.BUT_SHADOW_CLEAR:
                return HasClearedPalace(user, build.UnlockValue);
            // An unknown type stays locked and is logged. A new unlock type needs its own case
            // here, and one in CanBeUnlocked if its value is an ID.
            default:
                Log.Error($"Undefined Unlock type {build.ShipBuildUnlockType}");
                return false;
        }
    }

    /// <summary>Whether the player owns a ship of that kind at that level.</summary>
    public static bool CheckShipLevel(ZVMUserData user, int shipID, int targetLevel) =>
        user.m_ArmyData.m_dicMyShip.Values.Any(ship => ship.m_UnitLevel >= targetLevel && IsSameKindShip(shipID, ship.m_UnitID));

    public static ZVM_ERROR_CODE CanShipDivision(ZVMUserData user, ZVMUnitData? ship)
    {
        if (ship is null)
        {
            return NEC_FAIL_SHIP_INVALID_SHIP_UID;
        }

        if (ZVMConst.Ship.CoffinIds.Contains(ship.m_UnitID))
        {
            return NEC_FAIL_SHIP_INVALID_SHIP_ID;
        }

        // Being in a deck is enough to refuse, whatever the deck is doing. This is stricter than
        // IsShipBusy, which asks for the deck's state.
        if (user.m_ArmyData.GetDeckDataByShipUID(ship.m_UnitUID) is not null)
        {
            return NEC_FAIL_UNIT_IN_DECK;
        }

        return ship.m_bLock ? NEC_FAIL_UNIT_LOCKED : NEC_OK;
    }

    /// <summary>
    /// Every battle of the palace needs a record of the player with a best time other than 0. A
    /// palace never played has no record and counts as not cleared, and so does an unknown one.
    /// </summary>
    static bool HasClearedPalace(ZVMUserData user, int palaceId)
    {
        var battles = ZVMShadowPalaceManager.GetBattleTemplets(palaceId);
        var played = user.m_ShadowPalace.palaceDataList.Find(palace => palace.palaceId == palaceId);
        return battles is not null && played is not null && battles.TrueForAll(IsCleared);

        bool IsCleared(ZVMShadowBattleTemplet battle) =>
            played.dungeonDataList.Exists(dungeon => dungeon.dungeonId == battle.DUNGEON_ID && dungeon.bestTime != 0);
    }

    /// <summary>
    /// Owning exactly the count is enough: with 5 needed, 4 is lacking and 5 is not.
    /// </summary>
    static bool Lacks(ZVMUserData user, int itemID, long count) => user.m_InventoryData.GetCountMiscItem(itemID) < count;
}
