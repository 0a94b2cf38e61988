namespace Veltrane.Model;

/// <summary>The palaces with their battles, and what a player's record says of them.</summary>
public static class ZVMShadowPalaceManager
{
    /// <summary>Of each attempt.</summary>
    public const int Lives = 3;

    /// <summary>By group, in the order of the table.</summary>
    public static Dictionary<int, List<ZVMShadowBattleTemplet>> dicShadowBattleTemplet = [];

    public static bool LoadFromLua()
    {
        TableFiles.Rows(ZVMShadowPalaceTemplet.LoadFromLUA, "LUA_SHADOW_PALACE_TEMPLET", "SHADOW_PALACE_TEMPLET");
        var groups = ZVMTempletLoader<ZVMShadowBattleTemplet>.LoadGroup(
            TableFiles.Scripts,
            "LUA_SHADOW_BATTLE_TEMPLET",
            "SHADOW_BATTLE_TEMPLET",
            ZVMShadowBattleTemplet.LoadFromLUA
        );
        dicShadowBattleTemplet = groups ?? [];
        return groups is not null;
    }

    public static ZVMShadowPalaceTemplet? GetPalaceTemplet(int palaceId) => ZVMShadowPalaceTemplet.Find(palaceId);

    /// <summary>Null for an unknown palace, or one without battles.</summary>
    public static List<ZVMShadowBattleTemplet>? GetBattleTemplets(int palaceId) =>
        GetPalaceTemplet(palaceId) is { } palace ? dicShadowBattleTemplet.GetValueOrDefault(palace.BATTLE_GROUP_ID) : null;

    public static List<int> GetAllShadowTempletId() => [.. ZVMTempletContainer<ZVMShadowPalaceTemplet>.Keys];

    /// <summary>The sum of the best times, in seconds; 0 until every battle has one.</summary>
    public static int GetRecordTime(ZVMPalaceData? palace) =>
        palace is not null && palace.dungeonDataList.Count == GetBattleTemplets(palace.palaceId)?.Count
            ? palace.dungeonDataList.Sum(static battle => battle.bestTime)
            : 0;

    /// <summary>The one to be fought next; at the start of an attempt, the first.</summary>
    public static ZVMShadowBattleTemplet? GetCurrentBattle(ZVMPalaceData palace) =>
        GetBattleTemplets(palace.palaceId) is { } battles
            ? battles.Find(battle => battle.DUNGEON_ID == palace.currentDungeonId) ?? battles.MinBy(static battle => battle.BATTLE_ORDER)
            : null;

    /// <summary>Only once each of its battles has been won.</summary>
    public static bool CanMultiplyReward(ZVMPalaceData? palace) =>
        palace is not null
        && GetBattleTemplets(palace.palaceId) is { } battles
        && battles.TrueForAll(battle => palace.dungeonDataList.Exists(record => record.dungeonId == battle.DUNGEON_ID));

    public static string GetLastClearedPalaceKey(ZVMUserData userData) =>
        FormattableString.Invariant($"LAST_CLEARED_PALACE_{userData.m_UserUID}");

    public static void SaveLastClearedPalace(int palaceId)
    {
        if (ModelCallbacks.CurrentUser?.Invoke() is { } user)
        {
            StoredSettings.Store.SetInt(GetLastClearedPalaceKey(user), palaceId);
            StoredSettings.Store.Save();
        }
    }

    public static int GetLastClearedPalace() =>
        ModelCallbacks.CurrentUser?.Invoke() is { } user ? StoredSettings.Store.GetInt(GetLastClearedPalaceKey(user)) : 0;

    [DropsTables]
    static void Drop() => dicShadowBattleTemplet = [];
}
