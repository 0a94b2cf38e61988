/*
 * Loads the common constants from a Lua file into static fields and into the objects behind
 * properties such as Negotiation and Guild. LoadFromLUA opens the file and hands the reader to
 * LoadParts, which runs the loaders in Parts one after another. They share that one reader and its
 * currently open table, so a loader must close what it opens before the next one starts. A false
 * result ends only in a log entry, since LoadFromLUA returns nothing to its caller. Join and
 * Validate work on the values set here and therefore come after it.
 */
namespace Veltrane.Model;

// Reads the common constant table. A part that is missing is reported, and its keys are then looked for one level up, so that each missing
// key is noticed as well.
public static partial class ZVMCommonConst
{
    // Readers for the parts of the file, in their order.
    static readonly Func<ZVMLua, bool>[] Parts =
    [
        LoadUnitStats,
        LoadEnhance,
        LoadWarfare,
        LoadDive,
        LoadNegotiation,
        LoadGuild,
        LoadRewardMultiply,
        LoadSubscription,
        LoadMentoring,
        LoadFierce,
        LoadOperator,
        LoadGuildDungeon,
        LoadEventPass,
        LoadEquipPreset,
        LoadShop,
        LoadRecharge,
        LoadRace,
        LoadSkip,
        LoadExtractBonus,
        LoadImprintAndOffice,
        LoadMailTexts,
        LoadDropInfo,
        LoadEpisodeDropInfo,
        LoadPayback,
        LoadInventoryExpansion,
        LoadBattlefield,
        LoadShipLimitBreak,
        LoadRecall,
    ];

    public static void LoadFromLUA(string fileName)
    {
        using var lua = new ZVMLua();
        // The && matters: if the file cannot be loaded, no part is tried and the constants keep
        // the values they have.
        var complete = lua.LoadCommonPath("AB_SCRIPT", fileName, bAddCompiledLuaPostFix: true) && LoadParts(lua);
        if (!complete)
        {
            Log.Error($"fail loading lua file:{fileName}");
        }
    }

    static bool LoadParts(ZVMLua lua)
    {
        var complete = true;
        foreach (var load in Parts)
        {
            // The compound &= calls the loader even when complete is already false. If
            // LoadWarfare, the third of the 28 parts, fails, the other 25 still run, and one start
            // shows the problems of them all.
            complete &= load(lua);
        }

        return complete;
    }

    static bool LoadUnitStats(ZVMLua lua)
    {
        // This table is optional: without it the stats stay as they are, nothing is logged here,
        // and the part counts as complete.
        if (!lua.OpenTable("m_SystemData"))
        {
            return true;
        }

        var complete =
            lua.GetData("m_fConstEvade", ref ZVMUnitStatManager.m_fConstEvade)
            & lua.GetData("m_fConstHit", ref ZVMUnitStatManager.m_fConstHit)
            & lua.GetData("m_fConstCritical", ref ZVMUnitStatManager.m_fConstCritical)
            & lua.GetData("m_fConstDef", ref ZVMUnitStatManager.m_fConstDef)
            & lua.GetData("m_fConstEvadeDamage", ref ZVMUnitStatManager.m_fConstEvadeDamage)
            & lua.GetData("m_fLONG_RANGE", ref ZVMUnitStatManager.m_fLONG_RANGE)
            & lua.GetData("m_fPercentPerBanLevel", ref ZVMUnitStatManager.m_fPercentPerBanLevel)
            & lua.GetData("m_fMaxPercentPerBanLevel", ref ZVMUnitStatManager.m_fMaxPercentPerBanLevel);
        // These two keys may be missing without making the part incomplete, so their results stay
        // out of the chains before and after them.
        lua.GetData("m_fPercentPerUpLevel", ref ZVMUnitStatManager.m_fPercentPerUpLevel);
        lua.GetData("m_fMaxPercentPerUpLevel", ref ZVMUnitStatManager.m_fMaxPercentPerUpLevel);
        complete &=
            lua.GetData("m_fDEFENDER_PROTECT_RATE", ref ZVMUnitStatManager.m_fDEFENDER_PROTECT_RATE)
            & lua.GetData("m_fDEFENDER_PROTECT_RATE_MAX", ref ZVMUnitStatManager.m_fDEFENDER_PROTECT_RATE_MAX)
            & lua.GetData("ROLE_TYPE_BONUS_FACTOR", ref ZVMUnitStatManager.ROLE_TYPE_BONUS_FACTOR)
            & lua.GetData("ROLE_TYPE_REDUCE_FACTOR", ref ZVMUnitStatManager.ROLE_TYPE_REDUCE_FACTOR);
        // This overload of OpenTable returns a bool and not something to dispose, so the table is
        // closed by hand; left open, it would be where the next part looks for its own table.
        lua.CloseTable();
        return complete;
    }

    static bool LoadEnhance(ZVMLua lua)
    {
        // Optional in the same way as m_SystemData; the costs and factors set in code then stay in
        // force.
        if (!lua.OpenTable("UNIT_ENHANCE_DATA"))
        {
            return true;
        }

        var complete =
            lua.GetData("ENHANCE_CREDIT_COST_PER_UNIT", ref ENHANCE_CREDIT_COST_PER_UNIT)
            & lua.GetData("ENHANCE_CREDIT_COST_FACTOR", ref ENHANCE_CREDIT_COST_FACTOR)
            & lua.GetData("ENHANCE_EXP_BONUS_FACTOR", ref ENHANCE_EXP_BONUS_FACTOR);
        lua.CloseTable();
        return complete;
    }

    static bool LoadWarfare(ZVMLua lua)
    {
        using var table = lua.OpenTable("Warfare", "[CommonConst] loading Warfare table failed.");
        // Read with out and a fallback of 0, so this call always assigns the private field that
        // WarfareRecoverItemCost exposes.
        return lua.GetData("RecoverCost", out warfareRecoverItemCost, 0);
    }

    static bool LoadDive(ZVMLua lua)
    {
        using var table = lua.OpenTable("Dive", "[CommonConst] loading Dive table failed.");
        // Only the artifact item belongs to this class; the other four go straight into
        // ZVMDiveTemplet, where Validate later looks up both item ids.
        return lua.GetData("ArtifactReturnItemId", ref diveArtifactReturnItemId)
            & lua.GetData("DiveStormCostMiscId", ref ZVMDiveTemplet.DiveStormCostMiscId)
            & lua.GetData("DiveStormCostMultiply", ref ZVMDiveTemplet.DiveStormCostMultiply)
            & lua.GetData("DiveStormRewardMiscId", ref ZVMDiveTemplet.DiveStormRewardMiscId)
            & lua.GetData("DiveStormRewardMultiply", ref ZVMDiveTemplet.DiveStormRewardMultiply);
    }

    static bool LoadNegotiation(ZVMLua lua)
    {
        using var table = lua.OpenTable("Negotiation", "[CommonConst] loading Negotiation table failed.");
        // A fresh object is put in place before it is filled, so a second load does not build on
        // the first. Anyone who kept the earlier object does not see the new values. LoadFromLua
        // gives no result here, so the part reports true.
        Negotiation = new();
        Negotiation.LoadFromLua(lua);
        return true;
    }

    static bool LoadGuild(ZVMLua lua)
    {
        using var table = lua.OpenTable("Guild", "[CommonConst] loading Guild table failed.");
        Guild = new();
        Guild.LoadFromLua(lua);
        return true;
    }

    static bool LoadRewardMultiply(ZVMLua lua)
    {
        using var table = lua.OpenTable("REWARD_MULTIPLY", "[CommonConst] loading Reward_Multiply table failed.");
        // Both scopes are read from the one open table, and the second is read even if the first
        // fails.
        return ZVMRewardMultiplyTemplet.LoadFromLUA(lua, ZVMRewardMultiplyTemplet.ScopeType.General)
            & ZVMRewardMultiplyTemplet.LoadFromLUA(lua, ZVMRewardMultiplyTemplet.ScopeType.ShadowPalace);
    }

    static bool LoadSubscription(ZVMLua lua)
    {
        using var table = lua.OpenTable("SUBSCRIPTION_DATA", "[CommonConst] loading Subscription_Data table failed.");
        // Kept as a plain int, as the table gives it; other code reads it through
        // SubscriptionBuyCriteriaDate.
        return lua.GetData("BUY_CRITERIA_DATE", ref subscriptionBuyCriteriaDate);
    }

    static bool LoadOperator(ZVMLua lua)
    {
        using var table = lua.OpenTable("Operater", "[OperaterNegotiation] loading opteration negotiation data table failed.");
        // The object and the two skill times below share the one open table, but only the times
        // decide the result.
        OperatorConstTemplet = new();
        OperatorConstTemplet.LoadFromLua(lua);
        return lua.GetData("OPERATOR_SKILL_STOP_TIME", ref OPERATOR_SKILL_STOP_TIME)
            & lua.GetData("OPERATOR_SKILL_DELAY_START_TIME", ref OPERATOR_SKILL_DELAY_START_TIME);
    }

    static bool LoadGuildDungeon(ZVMLua lua)
    {
        using var table = lua.OpenTable("GUILD_DUNGEON", "[GuildDungeonConst] loading GuildDungeon table failed.");
        GuildDungeonConstTemplet = new();
        GuildDungeonConstTemplet.LoadFromLua(lua);
        return true;
    }

    static bool LoadImprintAndOffice(ZVMLua lua)
    {
        // No table is opened here: both calls get the reader at the level where the parts start.
        // Office has no setter, so the one existing object is filled again instead of being
        // replaced.
        LoadImprint(lua);
        Office.Load(lua);
        return true;
    }
}
