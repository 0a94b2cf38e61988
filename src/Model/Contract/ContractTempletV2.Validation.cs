/*
 * Checks one random-draw contract after Join and gathers problems through ZVMTempletError, where
 * Require reports when its condition is false. Validate handles dates, the preceding contract and
 * limits itself, then passes on to the pool, the bonus group and the free tries. It relies on the
 * references set by Join, and tests for null because a failed lookup has already been reported
 * there.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public sealed partial class ContractTempletV2
{
    /// <summary>Works out the units' final rates too.</summary>
    public override void Validate()
    {
        // A contract whose tag is closed is skipped entirely, so its final rates are not worked
        // out either.
        if (!EnableByTag)
        {
            return;
        }

        m_ResultRewards.ForEach(static reward => reward.Validate());
        // Applies only when both event dates are set; equal dates fail, since the end is exclusive
        // and no moment would match.
        Require(
            !IsActiveEvent || m_EventDateStart < m_EventDateEnd,
            $"[Contract] invalid date. start:{m_EventDateStart} end:{m_EventDateEnd}"
        );
        // Comparing with false lets a missing predecessor pass. A predecessor that never closes is
        // refused, because the player could never finish it.
        Require(
            PreviousContract?.IsClosingType != false,
            $"{DebugName}: 선행조건으로 설정한 채용이 완료형 타입이 아님. prevContract:{PreviousContract?.ContractStrID}"
        );
        // A limit of 0 or less counts as unset, so 10 in total with 0 daily passes and 10 with 1
        // is reported.
        Require(
            m_TotalLimit <= 0 || m_DailyLimit <= 0,
            $"{DebugName}: 횟수제한은 전체제한/일일제한 둘 중 하나만 설정 가능. totalLimit:{m_TotalLimit} dailyLimit:{m_DailyLimit}"
        );
        if (UnitPoolTemplet is { } pool && RandomGradeTemplet is { } grades)
        {
            ValidatePool(pool, grades);
        }

        ValidateBonus();
        ValidateFreeTries();
    }

    void ValidatePool(IRandomUnitPool pool, RandomGradeTempletV2 grades)
    {
        // A shared pool is checked by its own table.
        if (addUnit is not null)
        {
            pool.ValidateCommon();
            Require(
                addUnit.Ratio >= 1,
                $"[Contract:{DebugName}] 추가하는 유닛의 확률 가중치값 오류. addUnitId:{addUnit.UnitTemplet?.DebugName}"
            );
        }

        // Runs for shared pools as well, because the rates depend on this contract's grades and
        // not on the pool alone.
        pool.ValidateRates(grades, $"{DebugName}:", $"gradePoolId:{m_RandomGradeId} unitPoolId:{m_UnitPoolId}");
        foreach (var unit in pool.UnitTemplets.Select(static unit => unit.UnitTemplet))
        {
            if (unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_INVALID)
            {
                Add($"잘못된 유닛 풀 정보. 메인 채용:{m_ZVM_UNIT_TYPE}");
            }
            else if (unit.m_ZVM_UNIT_TYPE != m_ZVM_UNIT_TYPE)
            {
                // Every unit must be of the contract's own unit type; the pool itself may be
                // shared and does not know that type.
                Add($"잘못된 유닛 풀 정보. 메인 채용:{m_ZVM_UNIT_TYPE} 구성유닛:{unit.m_ZVM_UNIT_TYPE} 유닛 아이디:{unit.m_UnitID}");
            }
        }
    }

    void ValidateBonus()
    {
        if (BonusGroupTemplet is not { } group)
        {
            // Without a group the remaining checks have nothing to compare, so only the closing
            // flag is tested.
            Require(!m_ContractGetUnitClose, $"{DebugName}: 획득 완료형 채용상품은 천장 그룹을 반드시 가져야 함");
            return;
        }

        Require(
            group.RequireTryCount == m_ContractBounsItemReqireCount,
            $"{DebugName} 천장 횟수 불일치. {m_ContractBounsItemReqireCount} != {group.RequireTryCount}"
        );
        // A full count gives a featured SSR unit, so the grade table has to contain that pick
        // grade. A null grade templet passes, having been reported by Join.
        Require(
            RandomGradeTemplet?.Lottery.HasValue(ZVM_UNIT_PICK_GRADE.NUPG_SSR_PICK) != false,
            $"{DebugName}: 천장이 있는 채용은 SSR_PICK 확률 필수. gradeTemplet:{m_RandomGradeId}"
        );
        // A group with several contracts never expires, which contradicts a member whose record
        // ends with its interval.
        Require(
            !m_expireDbData || group.ShareCount <= 1,
            $"{DebugName}: 천장 카운트를 공유하는 채용은 db 데이터 초기화 설정 불가. bonusGroupId:{group.Key} shareCount:{group.ShareCount}"
        );
    }

    /// <summary>
    /// The two modes exclude each other. With reset, the day count must be below 1; without it,
    /// days and tries must both be positive, as CalculateTotalFreeCount multiplies them: 7 days of
    /// 2 tries add up to 14 at most.
    /// </summary>
    void ValidateFreeTries()
    {
        var (reset, days, tries) = (
            $"m_resetFreeCount:{m_resetFreeCount}",
            $"m_freeCountDays:{m_freeCountDays}",
            $"m_FreeTryCnt:{m_FreeTryCnt}"
        );
        Require(
            !m_resetFreeCount || m_freeCountDays < 1,
            $"{DebugName}: 무료카운트를 리셋하는 상품은 지급기간을 지정할 수 없음. {reset} {days}"
        );
        Require(
            m_resetFreeCount || m_freeCountDays > 0,
            $"{DebugName}: 무료카운트를 리셋하지 않는 상품은 지급기간을 지정해야 함. {reset} {days}"
        );
        Require(
            m_resetFreeCount || m_FreeTryCnt >= 1,
            $"{DebugName}: 무료카운트를 리셋하지 않는 상품은 무료카운트를 지정해야 함. {reset} {tries}"
        );
        Require(!IsFreeOnlyContract || m_FreeTryCnt >= 1, $"{DebugName}: 무료 전용 채용에 무료카운트가 없음. {tries} {days}");

        // At start-up the interval is not known yet; the check at sign-in comes to it.
        if (EventIntervalTemplet.IsValid && m_freeCountDays > Math.Max(0, EventIntervalTemplet.GetDays()))
        {
            Add($"{DebugName}: 무료카운트 지급기간이 채용 진행기간보다 길 수 없음. {days} date:{EventIntervalTemplet}");
        }
    }
}
