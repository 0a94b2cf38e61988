/*
 * Reads the negotiation rules from Lua and checks their ranges. LoadFromLua must run before
 * Validate, and before Join, which builds the lotteries from the percentages read here. Materials
 * fill fixed slots that may stay empty, while the selection and result percentages must all be
 * present.
 */
namespace Veltrane.Model;

// Reading and checking the rules.
public sealed partial class NegotiationTemplet
{
    public void LoadFromLua(ZVMLua lua)
    {
        lua.GetData("MaxMaterialUsageLimit", ref MaxMaterialUsageLimit);
        LoadMaterials(lua);
        // The single & runs LoadResults even when LoadSelections has failed, so both tables are
        // read before the one report.
        if (!(LoadSelections(lua) & LoadResults(lua)))
        {
            Log.ErrorAndExit("[Negotiation] loading data failed.");
        }
    }

    public void Validate()
    {
        foreach (var material in ValidMaterials)
        {
            material.Validate();
        }

        var itemIds = ValidMaterials.Select(material => material.ItemId).ToList();
        // Ids 5, 5 and 7 leave two distinct ones out of three, which counts as a duplicate.
        // TryGetMaterial returns the first match, so a second slot with the same id could not be
        // reached.
        if (itemIds.Distinct().Count() < itemIds.Count)
        {
            Log.ErrorAndExit($"[Negotiation] duplicated material exist. itemId:{string.Join(", ", itemIds)}");
        }

        if (itemIds.Contains(ZVMMain.IMI_CREDIT))
        {
            Log.ErrorAndExit("[Negotiation] credit cannot be a material.");
        }

        // A decrease of at most 99 keeps a PASSION price above zero: 100 credits still cost 1.
        CheckPercent(Passion_CreditDecreasePercent, 99, nameof(Passion_CreditDecreasePercent));
        CheckPercent(Normal_ResultSuccessPercent, 99, nameof(Normal_ResultSuccessPercent));
        CheckPercent(Bonus_CreditIncreasePercent, 99, nameof(Bonus_CreditIncreasePercent));
        CheckPercent(Bonus_LoyaltyIncreasePercent, 100, nameof(Bonus_LoyaltyIncreasePercent));
        CheckPercent(Bonus_ResultSuccessPercent, 99, nameof(Bonus_ResultSuccessPercent));
        CheckPercent(Result_SuccessAdditionalExpPercent, 99, nameof(Result_SuccessAdditionalExpPercent));
        CheckPercent(Result_PermanentDealBonusPercent, 99, nameof(Result_PermanentDealBonusPercent));
        if (Bonus_ResultSuccessPercent <= Normal_ResultSuccessPercent)
        {
            Log.ErrorAndExit(
                $"[Negotiaton] Bonus_ResultSuccessPercent({Bonus_ResultSuccessPercent}) should be greater than "
                    + $"Normal_ResultSuccessPercent({Normal_ResultSuccessPercent})"
            );
        }

        // Both bonuses together may reach 99: 60 and 39 pass, 60 and 40 do not.
        if (Result_SuccessAdditionalExpPercent + Result_PermanentDealBonusPercent > 99)
        {
            Log.ErrorAndExit("[Negotiaton] exp modification percent is too high.");
        }
    }

    /// <summary>
    /// Both bounds are inclusive. The lower one also catches a field still at its default of 0.
    /// </summary>
    static void CheckPercent(int value, int highest, string name)
    {
        if (value < 1 || value > highest)
        {
            Log.ErrorAndExit($"[Negotiation] invalid {name}:{value}");
        }
    }

    void LoadMaterials(ZVMLua lua)
    {
        using var table = lua.OpenTable("Materials", "[Negotiation] loading Materials table failed");
        for (var i = 0; i < MaterialCount; i++)
        {
            // Lua entries count from 1 and slots from 0, so slot 0 reads entry 1. A missing entry
            // leaves its slot null, and ValidMaterials skips it.
            if (!lua.OpenTable(i + 1))
            {
                continue;
            }

            materials[i] = new(i);
            materials[i]!.LoadFromLua(lua);
            // Pairs with the successful OpenTable above; without it the next entry would be looked
            // up inside this one.
            lua.CloseTable();
        }
    }

    bool LoadSelections(ZVMLua lua)
    {
        using var selections = lua.OpenTable("Selections", "[Negotiation] loading Selections table failed");
        bool complete;
        // Each inner table is closed by its using block before the next is opened, so that Normal
        // and Bonus are looked up in Selections and not in a sibling.
        using (lua.OpenTable("Passion", "[Negotiaton] loading Selections.Passion table failed"))
        {
            complete = lua.GetData("CreditDecreasePercent", ref Passion_CreditDecreasePercent);
        }

        using (lua.OpenTable("Normal", "[Negotiation] loading Selections.Normal table failed"))
        {
            complete &= lua.GetData("ResultSuccessPercent", ref Normal_ResultSuccessPercent);
        }

        using (lua.OpenTable("Bonus", "[Negotiation] loading Selections.Bonus table failed"))
        {
            return complete
                & lua.GetData("CreditIncreasePercent", ref Bonus_CreditIncreasePercent)
                & lua.GetData("LoyaltyIncreasePercent", ref Bonus_LoyaltyIncreasePercent)
                & lua.GetData("ResultSuccessPercent", ref Bonus_ResultSuccessPercent);
        }
    }

    bool LoadResults(ZVMLua lua)
    {
        using var table = lua.OpenTable("ResultOptions", "[Negotiation] loading ResultOptions table failed");
        // The Lua key PermanentDealExpBonusPercent fills Result_PermanentDealBonusPercent; the two
        // names differ, so renaming one does not carry over to the other.
        return lua.GetData("SuccessAdditionalExpPercent", ref Result_SuccessAdditionalExpPercent)
            & lua.GetData("PermanentDealExpBonusPercent", ref Result_PermanentDealBonusPercent);
    }
}
