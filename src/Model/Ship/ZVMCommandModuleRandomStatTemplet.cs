namespace Veltrane.Model;

/// <summary>One stat that a slot of a command module may draw: a value or a factor from a range of steps.</summary>
public sealed partial class ZVMCommandModuleRandomStatTemplet : IZVMTemplet
{
    readonly List<float> CandidateValues = [];
    readonly List<float> CandidateFactors = [];

    int statGroupId;
    ZVM_STAT_TYPE statType;
    StepRange values;
    StepRange factors;

    /// <summary>All stats of a group share it.</summary>
    public int Key => statGroupId;

    public ZVM_STAT_TYPE StatType => statType;

    public float MinStatValue => values.Min;

    public float MaxStatValue => values.Max;

    public float MinStatFactor => factors.Min;

    public float MaxStatFactor => factors.Max;

    /// <summary>The values that a slot can get; known after the join.</summary>
    public IReadOnlyList<float> GetCandidateValues => CandidateValues;

    public IReadOnlyList<float> GetCandidateFactors => CandidateFactors;

    public static ZVMCommandModuleRandomStatTemplet? LoadFromLUA(ZVMLua lua) =>
        ZVMContentsVersionManager.CheckContentsVersion(lua)
            ? new()
            {
                statGroupId = lua.GetInt32("StatGroupID"),
                statType = lua.GetEnum("StatType", ZVM_STAT_TYPE.NST_HP),
                values = new(lua.GetFloat("MinStatValue", 0), lua.GetFloat("MaxStatValue", 0), lua.GetFloat("StatValueControl", 0)),
                factors = new(lua.GetFloat("MinStatFactor", 0), lua.GetFloat("MaxStatFactor", 0), lua.GetFloat("StatFactorControl", 0)),
            }
            : null;

    public void Join()
    {
        Fill(CandidateValues, values);
        Fill(CandidateFactors, factors);
    }

    static void Fill(List<float> candidates, StepRange range)
    {
        candidates.Clear();
        if (range.IsComplete)
        {
            candidates.AddRange(range.Steps());
        }
    }

    readonly record struct StepRange(float Min, float Max, float Step)
    {
        public bool IsComplete => Min != 0 && Max != 0 && Step > 0;

        /// <summary>Rounded to four decimals at each step, so that steps such as 0.1 do not drift.</summary>
        public IEnumerable<float> Steps()
        {
            for (var value = Min; value <= Max; )
            {
                yield return value;
                var next = (float)(Math.Round((double)((value + Step) * 10000)) / 10000);
                // A step too small for four decimals leads nowhere.
                if (next <= value)
                {
                    yield break;
                }

                value = next;
            }
        }
    }
}
