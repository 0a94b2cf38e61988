/*
 * Keeps the negotiation rules and answers from them which material an item is, what a selection
 * costs and how it ends. LoadFromLua has to fill the fields before Join, because Join turns the
 * two success percentages into lotteries. DecideResult then draws from those lotteries, so a
 * percentage changed after Join has no effect on it.
 */
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <summary>The rules of negotiations: materials, what each choice changes, and the chances of a success. In percent.</summary>
public sealed partial class NegotiationTemplet
{
    const int MaterialCount = 3;

    // A lottery counts in hundredths of a percent.
    const int RatePerPercent = 100;

    readonly NegotiationMaterial?[] materials = new NegotiationMaterial?[MaterialCount];
    /// <summary>
    /// Both lotteries start without a case and are replaced in Join, so neither has a SUCCESS to
    /// draw before that.
    /// </summary>
    RateLottery<NEGOTIATE_RESULT> normalLottery = new(NEGOTIATE_RESULT.COMPLETE);
    RateLottery<NEGOTIATE_RESULT> bonusLottery = new(NEGOTIATE_RESULT.COMPLETE);

    /// <summary>
    /// The loader passes these by ref, which works for fields but not for properties.
    /// </summary>
    public int MaxMaterialUsageLimit;
    public int Passion_CreditDecreasePercent;
    public int Normal_ResultSuccessPercent;
    public int Bonus_CreditIncreasePercent;
    public int Bonus_LoyaltyIncreasePercent;
    public int Bonus_ResultSuccessPercent;
    public int Result_SuccessAdditionalExpPercent;
    public int Result_PermanentDealBonusPercent;

    /// <summary>By slot; a slot may be empty.</summary>
    public IReadOnlyList<NegotiationMaterial?> Materials => materials;

    public IEnumerable<NegotiationMaterial> ValidMaterials => materials.OfType<NegotiationMaterial>();

    public bool TryGetMaterial(int itemId, [NotNullWhen(true)] out NegotiationMaterial? materialTemplet)
    {
        // Empty slots are skipped, and an unknown id gives null and false.
        materialTemplet = ValidMaterials.FirstOrDefault(material => material.ItemId == itemId);
        return materialTemplet is not null;
    }

    public void Join()
    {
        foreach (var material in ValidMaterials)
        {
            material.Join();
        }

        normalLottery = MakeLottery(Normal_ResultSuccessPercent);
        bonusLottery = MakeLottery(Bonus_ResultSuccessPercent);
    }

    /// <summary>
    /// The whole-number product is scaled by 0.01f and the fraction cut off. With an increase of
    /// 20, a RAISE on 1000 credits is 1000 * 120 * 0.01, or 1200.
    /// </summary>
    public int CalcCreditCost(NEGOTIATE_BOSS_SELECTION selection, int creditCount) =>
        selection switch
        {
            NEGOTIATE_BOSS_SELECTION.OK => creditCount,
            NEGOTIATE_BOSS_SELECTION.RAISE => (int)(creditCount * (100 + Bonus_CreditIncreasePercent) * 0.01f),
            NEGOTIATE_BOSS_SELECTION.PASSION => (int)(creditCount * (100 - Passion_CreditDecreasePercent) * 0.01f),
            _ => throw Unknown(selection),
        };

    /// <summary>
    /// PASSION draws no lottery and ends in COMPLETE; only RAISE and OK can bring a SUCCESS.
    /// </summary>
    public NEGOTIATE_RESULT DecideResult(NEGOTIATE_BOSS_SELECTION selection) =>
        selection switch
        {
            NEGOTIATE_BOSS_SELECTION.RAISE => bonusLottery.Decide(),
            NEGOTIATE_BOSS_SELECTION.OK => normalLottery.Decide(),
            NEGOTIATE_BOSS_SELECTION.PASSION => NEGOTIATE_RESULT.COMPLETE,
            _ => throw Unknown(selection),
        };

    // A percentage beyond 100 is for the validation to report; it must not stop the start.
    static RateLottery<NEGOTIATE_RESULT> MakeLottery(int successPercent)
    {
        // COMPLETE is the result for whatever share no case covers. A success percentage of 30
        // adds a case of 3000 hundredths, and the rest falls to COMPLETE.
        var lottery = new RateLottery<NEGOTIATE_RESULT>(NEGOTIATE_RESULT.COMPLETE);
        lottery.AddCase(Math.Clamp(successPercent, 0, 100) * RatePerPercent, NEGOTIATE_RESULT.SUCCESS);
        return lottery;
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that the switch arms can use it in a throw
    /// expression.
    /// </summary>
    static ArgumentException Unknown(NEGOTIATE_BOSS_SELECTION selection) => new($"unknown enum value:{selection}");
}
