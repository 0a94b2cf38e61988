namespace Veltrane.Model;

public sealed partial class ZVMPvpCommonConst
{
    /// <summary>Buffs that end league battles faster. Characters have buffs of their own, beside those of all other units.</summary>
    public sealed partial class LeaguePvpConst
    {
        /// <summary>By the remaining time, the last moments first.</summary>
        internal readonly List<DeadlineBuffCondition> deadlineBuffConditions = [];

        /// <summary>Share of its HP at which a side's main ship sets off the rage buffs.</summary>
        public float RageBuffShipHpRate { get; set; }

        public ZVMBuffTemplet? RageBuff { get; set; }

        public ZVMBuffTemplet? UiRageBuff { get; set; }

        public ZVMBuffTemplet? DeadlineBuff { get; set; }

        public ZVMBuffTemplet? UiDeadlineBuff { get; set; }

        public ZVMBuffTemplet? GetRageBuff(bool isUnit) => isUnit ? RageBuff : UiRageBuff;

        public ZVMBuffTemplet? GetDeadlineBuff(bool isUnit) => isUnit ? DeadlineBuff : UiDeadlineBuff;

        public bool GetDeadlineBuffCondition(float gameRemainTime, out DeadlineBuffCondition result)
        {
            foreach (var condition in deadlineBuffConditions)
            {
                if (condition.ReaminTimeSec <= gameRemainTime)
                {
                    continue;
                }

                result = condition;
                return true;
            }

            result = default;
            return false;
        }

        /// <summary>Remaining seconds below which the deadline buffs begin; 0 without any.</summary>
        public float GetDeadlineBuffConditionTimeMax() => deadlineBuffConditions.Count == 0 ? 0 : deadlineBuffConditions[^1].ReaminTimeSec;

        /// <summary>The level of the buff below so many remaining seconds.</summary>
        public readonly record struct DeadlineBuffCondition(int ReaminTimeSec, int BuffLevel);
    }
}
