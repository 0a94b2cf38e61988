namespace Veltrane.Client;

/// <remarks>What a player must do to open something.</remarks>
public static partial class ZVCUtilString
{
    const string UnlockKey = "SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_";

    /// <param name="bSimple">The short form, for labels.</param>
    public static string GetUnlockConditionRequireDesc(in UnlockInfo unlockInfo, bool bSimple = false)
    {
        var (type, value) = (unlockInfo.eReqType, unlockInfo.reqValue);
        switch (type)
        {
            case STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL or STAGE_UNLOCK_REQ_TYPE.SURT_CITY_COUNT or STAGE_UNLOCK_REQ_TYPE.SURT_GUILD_LEVEL:
                return ZVCStringTable.GetString($"{UnlockKey}{type}_{(bSimple ? "SIMPLE" : "DEFAULT")}", value);
            case >= STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_GET
            and <= STAGE_UNLOCK_REQ_TYPE.SURT_UNIT_DEVOTION when ZVMUnitManager.GetUnitTempletBase(value) is { } unit:
                return ZVCStringTable.GetString($"{UnlockKey}{type}", unit.GetUnitName());
            case STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_STAGE:
                return GET_STRING_CONTENTS_UNLOCK_CLEAR_STAGE;
            case STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_LOCKED
            or STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_HIDDEN
            or STAGE_UNLOCK_REQ_TYPE.SURT_START_DATETIME
            or STAGE_UNLOCK_REQ_TYPE.SURT_INTERVAL:
                break;
            default:
                EngineLog.Error($"UnlockCondition string case not found for :{type}. using default string.");
                break;
        }

        return ZVCStringTable.GetString($"{UnlockKey}SURT_ALWAYS_LOCKED");
    }

    /// <summary>A line for each.</summary>
    /// <param name="bLockedOnly">What the player has reached is left out.</param>
    public static string GetUnlockConditionRequireDesc(IEnumerable<UnlockInfo>? lstUnlockInfo, bool bLockedOnly, bool bSimple = false) =>
        string.Join(
            '\n',
            (lstUnlockInfo ?? [])
                .Where(info => !bLockedOnly || !ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), info))
                .Select(info => GetUnlockConditionRequireDesc(info, bSimple))
        );
}
