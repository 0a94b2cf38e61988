/*
 * Holds one row of pick-grade odds twice: as a lottery for drawing and as an array of plain
 * numbers for the percentages. LoadFromLua feeds both from the same columns, so a rate enters both
 * or neither. Validate, run after loading, requires the lottery to be full. Draw and ValidateRates
 * in IRandomUnitPoolExt bring these odds together with a unit pool.
 */
using static Veltrane.Model.ZVM_UNIT_PICK_GRADE;

namespace Veltrane.Model;

/// <summary>The odds of the pick grades, in parts of 10,000.</summary>
public sealed class RandomGradeTempletV2(int key, string stringId) : IZVMTemplet
{
    /// <summary>A draw picks by position, so the order of these columns decides which number gives which grade.</summary>
    static readonly (string Column, ZVM_UNIT_PICK_GRADE Grade)[] columns =
    [
        ("Rate_SSR", NUPG_SSR),
        ("Rate_SR", NUPG_SR),
        ("Rate_R", NUPG_R),
        ("Rate_N", NUPG_N),
        ("Rate_Pick_SSR", NUPG_SSR_PICK),
        ("Rate_Pick_SR", NUPG_SR_PICK),
        ("Rate_Pick_R", NUPG_R_PICK),
        ("Rate_Pick_N", NUPG_N_PICK),
    ];

    readonly RateLottery<ZVM_UNIT_PICK_GRADE> lottery = new(NUPG_N);
    /// <summary>
    /// Indexed by the number of the pick grade, not by column position. This works while columns
    /// has as many entries as the enum and the enum's numbers run from 0.
    /// </summary>
    readonly int[] rates = new int[columns.Length];

    public int Key => key;

    public string StringId => stringId;

    public IReadOnlyRateLottery<ZVM_UNIT_PICK_GRADE> Lottery => lottery;

    public float FinalRateSsrPercent => Percent(NUPG_SSR, NUPG_SSR_PICK);

    public float FinalRateSrPercent => Percent(NUPG_SR, NUPG_SR_PICK);

    public float FinalRateRPercent => Percent(NUPG_R, NUPG_R_PICK);

    public float FinalRateNPercent => Percent(NUPG_N, NUPG_N_PICK);

    public static RandomGradeTempletV2? Find(int key) => ZVMTempletContainer<RandomGradeTempletV2>.Find(key);

    public static RandomGradeTempletV2? Find(string key) => ZVMTempletContainer<RandomGradeTempletV2>.Find(key);

    public static RandomGradeTempletV2? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        lua.Expect(lua.GetData("m_RandomGradeID", out int id, 0), $"[RandomGrade] loading key failed. id:{id}");
        lua.Expect(lua.GetData("m_RandomGradeStrID", out string? strId, ""), $"[RandomGrade] loading key failed. id:{id} strId:{strId}");
        var templet = new RandomGradeTempletV2(id, strId);
        foreach (var (column, grade) in columns)
        {
            var (rate, total) = (lua.GetInt32(column, 0), templet.lottery.TotalRate);
            // The rate is compared with the room that is left, since adding it to the total first
            // could overflow an int. With 9,700 taken, 400 exceeds the 300 left: it is reported,
            // its slot stays 0 and the lottery does not get it.
            if (
                lua.Expect(
                    rate >= 0 && rate <= RateLottery<ZVM_UNIT_PICK_GRADE>.MaxRate - total,
                    $"rate value overflow. current:{total} add:{rate}"
                )
            )
            {
                templet.rates[(int)grade] = rate;
                templet.lottery.AddCase(rate, grade);
            }
        }

        return templet;
    }

    public void Validate() =>
        ZVMTempletError.Require(lottery.HasFullRate, $"[{Key}]{StringId} 모든 등급 확률의 합이 10000이어야 함. 확률합:{lottery.TotalRate}");

    /// <summary>
    /// Parts of 10,000 times 0.01 give percent: 300 plain and 50 featured make 3.5.
    /// </summary>
    float Percent(ZVM_UNIT_PICK_GRADE plain, ZVM_UNIT_PICK_GRADE featured) => (rates[(int)plain] + rates[(int)featured]) * 0.01f;
}
