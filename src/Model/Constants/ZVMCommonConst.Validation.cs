/*
 * Checks the loaded constants against their allowed ranges and against the item table, so both
 * must be loaded before Validate runs. Validate first lets the nested objects check themselves,
 * then tests its own fields, with the preset and imprint rules in methods of their own. Problems
 * go to Log.ErrorAndExit, except the payback ratio, which is added to ZVMTempletError.
 */
namespace Veltrane.Model;

// Checks the loaded constants; each problem is one line.
public static partial class ZVMCommonConst
{
    /// <summary>
    /// The error text below ties this bound to the database and repeats the 15 as plain text, so
    /// all three have to change together.
    /// </summary>
    const int LongestPresetName = 15;

    public static void Validate()
    {
        Negotiation.Validate();
        Guild.Validate();
        Office.Validate();
        Deck.Validate();
        ZVMRewardMultiplyTemplet.Validate();
        ValidateEquipPreset();
        // The field has no starting value in code, so it is zero and caught here until a table
        // sets it.
        if (RECHARGE_TIME <= TimeSpan.Zero)
        {
            Log.ErrorAndExit("[LUA_COMMON_CONST] Invalid Zeroduze Recharge Time.");
        }

        if (ZVMItemMiscTemplet.Find(ZVMDiveTemplet.DiveStormCostMiscId) is null)
        {
            Log.ErrorAndExit(
                $"[LUA_COMMON_CONST] 강습전 입장 비용 misc id가 잘못되었습니다. misc id: {ZVMDiveTemplet.DiveStormCostMiscId}"
            );
        }

        if (ZVMItemMiscTemplet.Find(ZVMDiveTemplet.DiveStormRewardMiscId) is null)
        {
            Log.ErrorAndExit($"[LUA_COMMON_CONST] 강습전 보상 misc id가 잘못되었습니다. misc id: {ZVMDiveTemplet.DiveStormRewardMiscId}");
        }

        if (ExtractBonusRatePercent_Awaken < 0 || ExtractBonusRatePercent_SSR < 0 || ExtractBonusRatePercent_SR < 0)
        {
            Log.ErrorAndExit(
                "[LUA_COMMON_CONST] 유닛 추출 보너스 퍼센트(ExtractBonusRatePercent)가 잘못되었습니다. "
                    + $"Awaken:{ExtractBonusRatePercent_Awaken} SSR:{ExtractBonusRatePercent_SSR}, SR:{ExtractBonusRatePercent_SR}"
            );
        }

        ValidateImprint();
        // Exactly 1 passes and 0 does not. The negated pattern also catches NaN, which fails both
        // comparisons.
        if (DungeonPaybackRatio is not (> 0 and <= 1))
        {
            ZVMTempletError.Add($"[LUA_COMMON_CONST] 이터니움 환급 비율이 잘못되었습니다. Dungeon/PaybackRatio:{DungeonPaybackRatio}");
        }

        if (ZVMItemMiscTemplet.Find(SkipCostMiscItemId) is null)
        {
            Log.ErrorAndExit($"[LUA_COMMON_CONST] 스킵 비용 misc id가 잘못되었습니다. miscId:{SkipCostMiscItemId}");
        }

        // The item above must exist even though skipping has to cost 0 of it.
        if (SkipCostMiscItemCount != 0)
        {
            Log.ErrorAndExit($"[LUA_COMMON_CONST] 스킵 비용이 0이 아닙니다. Count:{SkipCostMiscItemCount}");
        }
    }

    static void ValidateEquipPreset()
    {
        if (ZVMItemMiscTemplet.Find(EQUIP_PRESET_EXPAND_COST_ITEM_ID) is null)
        {
            Log.ErrorAndExit($"[EquipPreset] invalid cost itemId:{EQUIP_PRESET_EXPAND_COST_ITEM_ID}");
        }

        // A price of 0 is allowed.
        if (EQUIP_PRESET_EXPAND_COST_VALUE < 0)
        {
            Log.ErrorAndExit($"[EquipPreset] invalid cost count:{EQUIP_PRESET_EXPAND_COST_VALUE}");
        }

        if (EQUIP_PRESET_NAME_MAX_LENGTH is < 0 or > LongestPresetName)
        {
            Log.ErrorAndExit($"[EquipPreset] invalid name Max Length. input:{EQUIP_PRESET_NAME_MAX_LENGTH}. DB coverage:1~15");
        }
    }
}
