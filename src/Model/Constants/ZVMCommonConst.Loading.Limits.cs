/*
 * Reads plain limits, costs, ratios and mail texts from the common constant table into static
 * fields, some of this class and some of ZVMMentoringConst, ZVMFierceConst and ZVMEventPassConst.
 * LoadParts reaches the loaders through the Parts list and combines their results. Each loader
 * opens its own table, which the using declaration closes on return, and reads its keys by name.
 * The reads are joined with & and not &&, so one that fails does not keep the later ones from
 * running. LoadLand is the exception: it is a helper of LoadBattlefield that works inside the
 * table its caller has opened.
 */
namespace Veltrane.Model;

// The parts of the table that are plain limits and costs.
public static partial class ZVMCommonConst
{
    static bool LoadMentoring(ZVMLua lua)
    {
        using var table = lua.OpenTable("MENTORING_DATA", "[CommonConst] loading MentoringData table failed.");
        // The results of these two reads are dropped, so a table without these keys still counts
        // as complete; only the six reads below decide what is returned.
        lua.GetData("MENTEE_ADD_LIMIT_LEVEL", ref ZVMMentoringConst.MenteeAddLimitLevel);
        lua.GetData("MENTORING_ADD_LIMIT_ACTIVE_DAYS", ref ZVMMentoringConst.MentoringAddLimitActiveDays);
        return lua.GetData("MENTOR_ADD_LIMIT_LEVEL", ref ZVMMentoringConst.MentorAddLimitLevel)
            & lua.GetData("MENTEE_INVITE_LIMIT_COUNT", ref ZVMMentoringConst.MenteeInviteLimitCount)
            & lua.GetData("MENTEE_DELETION_AFTER_DAYS", ref ZVMMentoringConst.MenteeDeletionAfterDays)
            & lua.GetData("MENTEE_LIMIT_BELONG_COUNT", ref ZVMMentoringConst.MenteeLimitBelongCount)
            & lua.GetData("MENTORING_SEASON_INIT_MINUTES", ref ZVMMentoringConst.MentoringSeasonInitMinutes)
            & lua.GetData("INVITATION_EXPIRE_DAYS", ref ZVMMentoringConst.InvitationExpireDays);
    }

    static bool LoadFierce(ZVMLua lua)
    {
        using var table = lua.OpenTable("FIERCE_DATA", "[FierceConst] loading fierceData table failed.");
        return lua.GetData("MAX_BOSS_RANKING_COUNT", ref ZVMFierceConst.MaxBossRankingCount)
            & lua.GetData("MAX_TOTAL_RANKING_COUNT", ref ZVMFierceConst.MaxTotalRankingCount)
            & lua.GetData("RANKING_INTERVAL_MINUTES", ref ZVMFierceConst.RankingIntervalMinutes)
            & lua.GetData("PROFILE_INTERVAL_MINUTES", ref ZVMFierceConst.ProfileIntervalMinutes);
    }

    static bool LoadEventPass(ZVMLua lua)
    {
        using var table = lua.OpenTable("EVENT_PASS_DATA", "[EventPassConst] loading EventPassData table failed.");
        var complete =
            lua.GetData("FREE_MISSION_REROLL_COUNT", ref ZVMEventPassConst.FreeMissionRerollCount)
            & lua.GetData("PAY_MISSION_REROLL_COUNT", ref ZVMEventPassConst.PayMissionRerollCount);
        // The total is no key of the table but a sum, so it has to be built after both reads: 1
        // free and 2 paid rerolls give 3. It is built even when a read failed, from whatever the
        // two fields then hold.
        ZVMEventPassConst.TotalMissionRerollCount = ZVMEventPassConst.FreeMissionRerollCount + ZVMEventPassConst.PayMissionRerollCount;
        return complete;
    }

    /// <summary>
    /// ValidateEquipPreset later checks the cost item, the cost value and the name length read
    /// here, but not the two counts.
    /// </summary>
    static bool LoadEquipPreset(ZVMLua lua)
    {
        using var table = lua.OpenTable("EQUIP_PRESET", "[EquipPreset] loading EquipPreset table failed.");
        return lua.GetData("EQUIP_PRESET_BASIC_COUNT", ref EQUIP_PRESET_BASIC_COUNT)
            & lua.GetData("EQUIP_PRESET_MAX_COUNT", ref EQUIP_PRESET_MAX_COUNT)
            & lua.GetData("EQUIP_PRESET_EXPAND_COST_ITEM_ID", ref EQUIP_PRESET_EXPAND_COST_ITEM_ID)
            & lua.GetData("EQUIP_PRESET_EXPAND_COST_VALUE", ref EQUIP_PRESET_EXPAND_COST_VALUE)
            & lua.GetData("EQUIP_PRESET_NAME_MAX_LENGTH", ref EQUIP_PRESET_NAME_MAX_LENGTH);
    }

    /// <summary>
    /// Keys are matched as strings, so renaming one of these fields must leave its key as it is in
    /// the table.
    /// </summary>
    static bool LoadShop(ZVMLua lua)
    {
        using var table = lua.OpenTable("SHOP", "[Shop] loading Shop table failed.");
        return lua.GetData("FeaturedListExhibitCount", ref FeaturedListExhibitCount)
            & lua.GetData("FeaturedListTotalPaymentThreshold", ref FeaturedListTotalPaymentThreshold);
    }

    static bool LoadRecharge(ZVMLua lua)
    {
        using var table = lua.OpenTable("Zeroduze_Recharge", "[Zeroduze Recharge Const] loading Zeroduze Recharge table failed.");
        // The table holds whole seconds while the field is a TimeSpan, so the number passes
        // through a local: 360 becomes six minutes. The fallback of 0 gives TimeSpan.Zero, which
        // Validate reports.
        var complete = lua.GetData("Recharge_Time", out int seconds, 0);
        RECHARGE_TIME = TimeSpan.FromSeconds(seconds);
        return complete;
    }

    static bool LoadRace(ZVMLua lua)
    {
        using var table = lua.OpenTable("EVENT_RACE", "[Event Race Const] loading Event Race table failed.");
        return lua.GetData("RACE_PLAY_COUNT", ref EVENT_RACE_PLAY_COUNT);
    }

    /// <summary>
    /// Validate accepts no count but 0, so a table with a MiscItemCount of 1 loads here and is
    /// reported there.
    /// </summary>
    static bool LoadSkip(ZVMLua lua)
    {
        using var table = lua.OpenTable("Skip", "[Skip Const] loading skip table failed.");
        return lua.GetData("MiscItemId", ref SkipCostMiscItemId) & lua.GetData("MiscItemCount", ref SkipCostMiscItemCount);
    }

    /// <summary>
    /// The rates are whole percents, so 20 stands for 20%. Validate reports negative ones and sets
    /// no upper bound.
    /// </summary>
    static bool LoadExtractBonus(ZVMLua lua)
    {
        using var table = lua.OpenTable("EXTRACT_BONUS", "[Extract Bonus Const] loading Extract Bonus table failed.");
        return lua.GetData("MaxExtractUnitSelect", ref MaxExtractUnitSelect)
            & lua.GetData("ExtractBonusRatePercent_Awaken", ref ExtractBonusRatePercent_Awaken)
            & lua.GetData("ExtractBonusRatePercent_SSR", ref ExtractBonusRatePercent_SSR)
            & lua.GetData("ExtractBonusRatePercent_SR", ref ExtractBonusRatePercent_SR);
    }

    static bool LoadMailTexts(ZVMLua lua)
    {
        const string ErrorMessage = "[CommonConst] loading Item Convert table failed.";
        using var convert = lua.OpenTable("ITEM_CONVERT", ErrorMessage);
        // Opened while ITEM_CONVERT is still open, so NotifyMailText is looked up inside it. The
        // using declarations close the two in reverse order, the inner one first.
        using var texts = lua.OpenTable("NotifyMailText", ErrorMessage);
        return lua.GetData("ConvertTitle", ref ConvertTitle)
            & lua.GetData("ConvertMessage", ref ConvertMessage)
            & lua.GetData("DeleteTitle", ref DeleteTitle)
            & lua.GetData("DeleteMessage", ref DeleteMessage);
    }

    /// <summary>
    /// The ratio is a share and not a percent: 0.5 gives back half. Validate checks its range.
    /// </summary>
    static bool LoadPayback(ZVMLua lua)
    {
        using var table = lua.OpenTable("Dungeon", "[Dungeon] loading payback data table failed.");
        return lua.GetData("PaybackRatio", ref DungeonPaybackRatio);
    }

    /// <summary>
    /// These four counts start at 0, the value at which an inventory cannot be expanded this way,
    /// so a count has to come from the table to switch it on.
    /// </summary>
    static bool LoadInventoryExpansion(ZVMLua lua)
    {
        using var table = lua.OpenTable("INVENTORY_AD_EXPAND", "[INVENTORY_AD_EXPAND] loading ad reward data table failed.");
        return lua.GetData("INVENTORY_UNIT_EXPAND_COUNT", ref INVENTORY_UNIT_EXPAND_COUNT)
            & lua.GetData("INVENTORY_EQUIP_EXPAND_COUNT", ref INVENTORY_EQUIP_EXPAND_COUNT)
            & lua.GetData("INVENTORY_SHIP_EXPAND_COUNT", ref INVENTORY_SHIP_EXPAND_COUNT)
            & lua.GetData("INVENTORY_OPERATOR_EXPAND_COUNT", ref INVENTORY_OPERATOR_EXPAND_COUNT);
    }

    static bool LoadBattlefield(ZVMLua lua)
    {
        using var table = lua.OpenTable("GAME", "[GAME] loading game data table failed.");
        // A failure of either list is logged by LoadLand and does not reach the result, which
        // depends on the two summon positions only.
        LoadLand(lua, "VALID_LAND_PVE", ref VALID_LAND_PVE);
        LoadLand(lua, "VALID_LAND_PVP", ref VALID_LAND_PVP);
        return lua.GetData("PVE_SUMMON_MIN_POS", ref PVE_SUMMON_MIN_POS) & lua.GetData("PVP_SUMMON_MIN_POS", ref PVP_SUMMON_MIN_POS);
    }

    /// <summary>
    /// Takes the field by ref because the array is replaced as a whole, not filled in place; code
    /// that kept the earlier array goes on seeing the old shares.
    /// </summary>
    static void LoadLand(ZVMLua lua, string key, ref float[] land)
    {
        if (lua.GetDataList(key, out List<float> shares))
        {
            // The new array is as long as the list in the table, whatever the length of the
            // default.
            land = [.. shares];
        }
        else
        {
            // The land keeps its earlier array here, and the key in the message tells PVE from
            // PVP.
            Log.Error($"[GAME/{key}] loading game data table failed.");
        }
    }

    static bool LoadShipLimitBreak(ZVMLua lua)
    {
        using var table = lua.OpenTable("SHIP_LIMITBREAK", "[SHIP_LIMITBREAK] loading ship limitbreak data table failed.");
        // The second key lacks the Ship prefix that its field has.
        return lua.GetData("ShipLimitBreakItemCount", ref ShipLimitBreakItemCount)
            & lua.GetData("ModuleReqItemCount", ref ShipModuleReqItemCount);
    }

    static bool LoadRecall(ZVMLua lua)
    {
        using var table = lua.OpenTable("RECALL", "[RECALL] loading recall data table failed");
        // This key is optional: the result is dropped and the part counts as complete either way,
        // with 16.67 as the value set in code.
        lua.GetData("RECALL_REWARD_UNIT_PIECE_TO_POINT", ref RecallRewardUnitPieceToPoint);
        return true;
    }
}
