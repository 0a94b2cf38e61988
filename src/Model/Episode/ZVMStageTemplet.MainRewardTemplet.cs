/*
 * Holds the main reward of a stage and draws it. Create reads it from the stage row, the two
 * checks test its kind, amounts and chance, and Decide first rolls whether it drops and then how
 * much.
 */
using System.Diagnostics.CodeAnalysis;
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public sealed partial class ZVMStageTemplet
{
    /// <summary>What a stage is played for: drawn at every clear.</summary>
    public sealed class MainRewardTemplet
    {
        /// <summary>
        /// Chances are counted in ten-thousandths: 2500 is 25%, and 10000 is certain.
        /// </summary>
        public const int ProbabilityMax = 10000;

        public ZVM_REWARD_TYPE rewardType;
        public int ID;
        public int MinValue;
        public int MaxValue;
        public int Probability;

        /// <summary>
        /// Null if the type is missing, cannot be parsed or is RT_NONE; the stage then has no main
        /// reward.
        /// </summary>
        public static MainRewardTemplet? Create(ZVMLua lua) =>
            Enum.TryParse<ZVM_REWARD_TYPE>(lua.GetString("m_MainRewardType", null), out var type) && type != ZVM_REWARD_TYPE.RT_NONE
                ? new()
                {
                    rewardType = type,
                    ID = lua.GetInt32("m_MainRewardID", 0),
                    MinValue = lua.GetInt32("m_MainRewardMin", 0),
                    MaxValue = lua.GetInt32("m_MainRewardMax", 0),
                    Probability = lua.GetInt32("m_MainRewardProbability", 0),
                }
                : null;

        public void Validate()
        {
            Require(
                ZVMRewardTemplet.IsValidReward(rewardType, ID),
                $"[Stage] 스테이지 메인보상이 올바르지 않음. rewardType:{rewardType} id:{ID}"
            );
            // Equal bounds are allowed and give a fixed amount.
            Require(
                MinValue > 0 && MaxValue >= MinValue,
                $"[Stage] 스테이지 메인보상 수치 이상. rewardType:{rewardType} id:{ID} minValue:{MinValue} maxValue:{MaxValue}"
            );
        }

        public void ValidateServerOnly() =>
            Require(
                Probability is >= 1 and <= ProbabilityMax,
                $"[Stage] 스테이지 확률 수치 이상. rewardType:{rewardType} id:{ID} probarility:{Probability}"
            );

        public bool Decide([NotNullWhen(true)] out ZVMRewardInfo? reward)
        {
            reward = null;
            // A reward that is not open ends here before any roll. The roll wins when it is below
            // Probability: with 2500, a roll of 2499 wins and 2500 loses.
            if (!ZVMRewardTemplet.IsOpenedReward(rewardType, ID, false) || RandomGenerator.Next(ProbabilityMax) >= Probability)
            {
                return false;
            }

            // The + 1 lets MaxValue itself be drawn, as the upper bound is taken to be exclusive:
            // 3 to 5 calls Range(3, 6). Math.Max keeps the bounds in order if MaxValue is the
            // smaller: 3 and 0 call Range(3, 4), which leaves just 3.
            reward = new()
            {
                rewardType = rewardType,
                ID = ID,
                Count = RandomGenerator.Range(MinValue, Math.Max(MinValue, MaxValue) + 1),
                paymentType = ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE,
            };
            return true;
        }
    }
}
