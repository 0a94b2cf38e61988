/*
 * Decides whether a player meets an UnlockInfo or a whole list of them. The IsContentUnlocked
 * overloads settle missing players and super users, then IsMet picks the test by type. Units,
 * missions, PvP scores and times have their own helpers, and what IsMet does not name goes to
 * IsClearMet. Asking can change state: IsMissionMet marks a finished mission tab in the player's
 * mission data.
 */
using System.Globalization;

namespace Veltrane.Model;

/// <summary>Tells whether a player has reached what a content waits for. Super users pass everything.</summary>
public static partial class ZVMContentUnlockManager
{
    /// <summary>
    /// Without a player the answer is false, even for SURT_ALWAYS_UNLOCKED.
    /// </summary>
    public static bool IsContentUnlocked(ZVMUserData? cZVMUserData, in UnlockInfo unlockInfo, bool ignoreSuperUser = false) =>
        cZVMUserData is not null && ((!ignoreSuperUser && cZVMUserData.IsSuperUser()) || IsMet(cZVMUserData, unlockInfo));

    /// <param name="bAdmin">It passes only because of the player's authority.</param>
    public static bool IsContentUnlocked(ZVMUserData? cZVMUserData, in UnlockInfo unlockInfo, out bool bAdmin)
    {
        // The condition is tested without the player's authority first, so a super user who meets
        // it anyway gets bAdmin false.
        var isMet = IsContentUnlocked(cZVMUserData, unlockInfo, ignoreSuperUser: true);
        bAdmin = !isMet && cZVMUserData?.IsSuperUser() == true;
        return isMet || bAdmin;
    }

    /// <summary>
    /// An empty list is open to anyone, even a null player; otherwise all conditions must hold.
    /// </summary>
    public static bool IsContentUnlocked(
        ZVMUserData? cZVMUserData,
        IReadOnlyList<UnlockInfo> lstUnlockInfo,
        bool ignoreSuperUser = false
    ) => lstUnlockInfo.Count == 0 || lstUnlockInfo.All(info => IsContentUnlocked(cZVMUserData, info, ignoreSuperUser));

    public static bool IsContentUnlocked(ZVMUserData? cZVMUserData, IReadOnlyList<UnlockInfo> lstUnlockInfo, out bool bAdmin)
    {
        bAdmin = false;
        foreach (var info in lstUnlockInfo)
        {
            if (!IsContentUnlocked(cZVMUserData, info, out bAdmin))
            {
                return false;
            }

            // The first condition passed by authority settles the list, since a super user passes
            // the rest too. Going on would let the next condition that is truly met set bAdmin
            // back to false.
            if (bAdmin)
            {
                return true;
            }
        }

        return true;
    }

    public static ContentUnlockStatus CheckMissionUnlocked(
        ZVMUserData? userData,
        STAGE_BASIC_UNLOCK_TYPE basicUnlockType,
        in UnlockInfo unlockInfo
    ) =>
        IsContentUnlocked(userData, unlockInfo) ? ContentUnlockStatus.Unlocked
        : basicUnlockType == STAGE_BASIC_UNLOCK_TYPE.SBUT_LOCK ? ContentUnlockStatus.Locked_Visible
        : ContentUnlockStatus.Locked_Invisible;

    static bool IsMet(ZVMUserData user, in UnlockInfo info)
    {
        var value = info.reqValue;
        switch (info.eReqType)
        {
            case STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED:
                return true;
            case STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_LOCKED or STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_HIDDEN:
                return false;
            case STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL:
                return user.UserLevel >= value;
            case STAGE_UNLOCK_REQ_TYPE.SURT_CITY_COUNT:
                return ZVMWorldMapDataEx.GetUnlockedCityCount(user.m_WorldmapData) >= value;
            case STAGE_UNLOCK_REQ_TYPE.SURT_GUILD_LEVEL:
                // Without a guild the left side is null and the comparison false, even for a
                // required level of 0.
                return ModelCallbacks.GuildOf?.Invoke(user)?.guildLevel >= value;
            case STAGE_UNLOCK_REQ_TYPE.SURT_CONTENT_TAG:
                return !string.IsNullOrWhiteSpace(info.reqValueStr) && ZVMContentsVersionManager.HasTag(info.reqValueStr);
            case STAGE_UNLOCK_REQ_TYPE.SURT_OPEN_SECTION:
                return user.OfficeData.IsOpenedSection(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_OPEN_ROOM:
                return user.OfficeData.IsOpenedRoom(value);
            case STAGE_UNLOCK_REQ_TYPE.SURT_SHOP_BUY_ITEM_ALL:
                // A product that does not exist counts as bought out, so it does not block the
                // content.
                return ShopItemTemplet.Find(value) is not { } product
                    || new ShopCustomer(user, hasEmoticon: static _ => false).GetBuyCountLeft(product) == 0;
            case STAGE_UNLOCK_REQ_TYPE.SURT_RETURN_USER:
                // Empty text accepts a returning player of any kind; text that names no
                // ReturningUserType fails.
                return info.reqValueStr.Length == 0
                    ? user.IsReturnUser()
                    : Enum.TryParse<ReturningUserType>(info.reqValueStr, out var type) && user.IsReturnUser(type);
            case STAGE_UNLOCK_REQ_TYPE.SURT_SKIN_GET:
                return value >= 1 && user.m_InventoryData.HasItemSkin(value);
            // The range goes by enum order. A type added between its ends needs its own arm in
            // IsUnitMet, or it is treated as a grade count.
            case >= STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_GET and <= STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_DEVOTION:
            case STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_COLLECTION_RARITY_COUNT:
                return IsUnitMet(user.m_ArmyData, info);
            case STAGE_UNLOCK_REQ_TYPE.SURT_MISSION_CLEAR or STAGE_UNLOCK_REQ_TYPE.SURT_MISSION_TAB_ALL_CLEAR:
                return IsMissionMet(user.m_MissionData, info);
            case STAGE_UNLOCK_REQ_TYPE.SURT_MISSION_TAB_UNLOCKED:
                return ZVMMissionManager.CheckMissionTabUnlocked(value, user);
            case >= STAGE_UNLOCK_REQ_TYPE.SURT_PVP_RANK_SCORE and <= STAGE_UNLOCK_REQ_TYPE.SURT_PVP_ASYNC_SCORE_RECORD:
                return GetPvpScore(user, info.eReqType) >= value;
            case STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME
            or STAGE_UNLOCK_REQ_TYPE.SURT_REGISTER_DATE
            or STAGE_UNLOCK_REQ_TYPE.SURT_NEWBIE_USER
            or STAGE_UNLOCK_REQ_TYPE.SURT_INTERVAL:
                return IsTimeMet(user, info);
            default:
                return IsClearMet(user, info);
        }
    }

    /// <summary>
    /// The level or limit grade comes from the type, which leaves reqValue free for the unit's id.
    /// The last arm serves SURT_UNIT_COLLECTION_RARITY_COUNT, where reqValue is a number of units.
    /// </summary>
    static bool IsUnitMet(ZVMArmyData army, in UnlockInfo info) =>
        info.eReqType switch
        {
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_GET => army.IsCollectedUnit(info.reqValue),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_LEVEL_20 => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.Level, 20),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_LEVEL_25 => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.Level, 25),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_LEVEL_50 => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.Level, 50),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_LEVEL_80 => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.Level, 80),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_LEVEL_100 => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.Level, 100),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_LIMIT_GARDE_1 => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.LimitLevel, 1),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_LIMIT_GARDE_2 => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.LimitLevel, 2),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_LIMIT_GARDE_3 => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.LimitLevel, 3),
            STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_DEVOTION => HasUnit(army, info, ZVMArmyData.UNIT_SEARCH_OPTION.Devotion, 0),
            _ => HasCollectedGrade(army, info),
        };

    static bool HasUnit(ZVMArmyData army, in UnlockInfo info, ZVMArmyData.UNIT_SEARCH_OPTION option, int value) =>
        army.SearchUnitByID(ZVM_UNIT_TYPE.NUT_NORMAL, info.reqValue, option, value);

    /// <summary>Whether a unit of the grade was ever collected. The number asked for does not matter.</summary>
    static bool HasCollectedGrade(ZVMArmyData army, in UnlockInfo info)
    {
        if (!Enum.TryParse<ZVM_UNIT_GRADE>(info.reqValueStr, out var grade))
        {
            return false;
        }

        // Collected ids without a template give null and are not counted.
        var count = army.m_illustrateUnit.Count(unitID => ZVMUnitManager.GetUnitTempletBase(unitID)?.m_ZVM_UNIT_GRADE == grade);
        // The number asked for does count: with two units of the grade collected, a reqValue of 3
        // fails and 2 passes. A reqValue of 0 still needs one unit.
        return count > 0 && count >= info.reqValue;
    }

    /// <summary>A tab once found complete is remembered, so that it need not be looked through again.</summary>
    static bool IsMissionMet(ZVMUserMissionData missions, in UnlockInfo info)
    {
        var value = info.reqValue;
        if (info.eReqType == STAGE_UNLOCK_REQ_TYPE.SURT_MISSION_CLEAR)
        {
            return missions.GetCompletedMissionData(value) is not null;
        }

        // Looks through the tab only while it is not marked complete. TrueForAll sees only
        // existing records and is true for an empty list, so HasUnbegun must look for missions
        // without one. With three ordinary missions, two completed and the third without a record,
        // TrueForAll passes but HasUnbegun keeps the tab open.
        if (
            !missions.IsTabComplete(value)
            && missions.GetAllMissionList(value).TrueForAll(static record => record.isComplete)
            && !HasUnbegun()
        )
        {
            // From here on the mark alone answers, and the tab's missions are not compared again.
            missions.SetTabComplete(value);
        }

        return missions.IsTabComplete(value);

        // A server may bring a record only with the first deed that counts. Of random missions it brings those that are drawn.
        bool HasUnbegun() =>
            ZVMMissionManager
                .GetMissionTempletListByType(value)
                .Exists(mission => !mission.IsRandomMission && missions.GetMissionData(mission) is null);
    }

    /// <summary>
    /// The last arm takes every other type in the caller's range, SURT_PVP_ASYNC_SCORE_RECORD among
    /// them.
    /// </summary>
    static int GetPvpScore(ZVMUserData user, STAGE_UNLOCK_REQ_TYPE type) =>
        type switch
        {
            STAGE_UNLOCK_REQ_TYPE.SURT_PVP_RANK_SCORE => user.m_PvpData.Score,
            STAGE_UNLOCK_REQ_TYPE.SURT_PVP_RANK_SCORE_RECORD => user.m_PvpData.MaxScore,
            STAGE_UNLOCK_REQ_TYPE.SURT_PVP_ASYNC_SCORE => user.m_AsyncData.Score,
            _ => user.m_AsyncData.MaxScore,
        };

    static bool IsTimeMet(ZVMUserData user, in UnlockInfo info)
    {
        var registered = user.m_ZVMUserDateData.m_RegisterTime;
        // Registration is kept in UTC and reqDateTime in service time, so each comparison first
        // brings both sides to one clock.
        var utcNow = ServiceTime.ToUtcTime(ServiceTime.Recent);
        // The last arm is SURT_NEWBIE_USER, a window after registration: with reqValue 14 and text
        // "7" it is met after day 7 and before day 14, both ends excluded. Without a number in the
        // text it has no waiting time. SURT_REGISTER_DATE includes its own moment, while
        // SURT_START_DATETIME does not.
        return info.eReqType switch
        {
            STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME => info.reqDateTime < ServiceTime.Recent,
            STAGE_UNLOCK_REQ_TYPE.SURT_REGISTER_DATE => ServiceTime.FromUtcTime(registered) >= info.reqDateTime,
            STAGE_UNLOCK_REQ_TYPE.SURT_INTERVAL => IsRunning(info.reqValueStr),
            _ => registered.AddDays(info.reqValue) > utcNow && (GetDays(info) is not { } days || registered.AddDays(days) < utcNow),
        };
    }

    /// <summary>The days after registration during which the content is still closed.</summary>
    static int? GetDays(in UnlockInfo info) => int.TryParse(info.reqValueStr, CultureInfo.InvariantCulture, out var days) ? days : null;
}
