/*
 * Checks a race against its event tab, its dates and its rewards. Join only tests that the tab
 * exists. Validate looks at the dates if the tab limits them, then at the reward types, the item
 * ids and the amounts. The tabs and the item tables must be loaded first.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEventRaceTemplet
{
    public void Join() => Require(EventTab is not null, $"eventId로 event tab templet을 찾을 수 없음. EventId:{Key}");

    public void Validate()
    {
        // A race without a tab, or with a tab that sets no dates, skips the date rules.
        if (EventTab is { HasDateLimit: true })
        {
            ValidateDates();
        }

        Require(
            new[] { RaceWinRewardType, RaceLoseRewardType, TeamWinRewardType, TeamLoseRewardType }.All(Enum.IsDefined),
            $"RewardType 값 설정에 이상이 있음. RaceId:{Key} RaceWinRewardType:{RaceWinRewardType} RaceLoseRewardType:{RaceLoseRewardType} "
                + $"TeamWinRewardType:{TeamWinRewardType} TeamLoseRewardType:{TeamLoseRewardType}"
        );
        // The item that a try costs has no type column and is checked as a misc item.
        RequireReward("경주 소비 아이템 ", ZVM_REWARD_TYPE.RT_MISC, RaceTryItemId);
        RequireReward("경주 승리 보상 정보가 존재하지 않음", RaceWinRewardType, RaceWinRewardItemId);
        RequireReward("경주 패배 보상 정보가 존재하지 않음", RaceLoseRewardType, RaceLoseRewardItemId);
        RequireReward("팀 응원 승리 보상 정보가 존재하지 않음", TeamWinRewardType, TeamWinRewardItemId);
        RequireReward("팀 응원 패배 보상 정보가 존재하지 않음", TeamLoseRewardType, TeamLoseRewardItemId);
        // The smallest amount stands for all four: 10, 5, 3 and 0 give 0, and the test fails.
        long[] rewards = [RaceWinRewardItemValue, RaceLoseRewardItemValue, TeamWinRewardItemValue, TeamLoseRewardItemValue];
        Require(
            RaceTryItemValue > 0 && raceWinTeamScore > 0 && raceLoseTeamScore > 0 && rewards.Min() > 0,
            $"경주 보상, 필요 아이템 개수 이상. RaceId:{Key}"
        );
    }

    static void Require(bool holds, string message) => ZVMTempletError.Require(holds, $"[ZVMEventRaceTemplet] {message}");

    static void RequireReward(string message, ZVM_REWARD_TYPE type, int id) =>
        Require(ZVMRewardTemplet.IsValidReward(type, id), $"{message} m_reward_type:{type} m_RewardID:{id}");

    void ValidateDates()
    {
        // Race days are counted from StartDate, so a start at the reset hour lets them change
        // together with the daily reset. Only the hour is compared.
        Require(
            StartDate.Hour == TimeReset.ResetHour && EndDate.Hour == TimeReset.ResetHour,
            $"경주 시작, 종료 시간이 4시가 아님. RaceId:{Key} RaceStartDate:{StartDate.Hour} RaceEndDate:{EndDate.Hour}"
        );
        Require(
            EndDate > StartDate,
            $"경주 종료시간이 시작시간보다 작음. RaceId:{Key} RaceEndDate:{EndDate:s} <= RaceStartDate:{StartDate:s}"
        );
        // IndexCount drops the rest of a day: 4:00 on the 1st to 4:00 on the 2nd gives 1 and
        // passes, while 23 hours give 0 and fail.
        Require(IndexCount >= 1, $"경주는 1일 이상 진행되어야 함. RaceId:{Key} RaceEndDate:{EndDate:s} - RaceStartDate:{StartDate:s} <= 0");
    }
}
