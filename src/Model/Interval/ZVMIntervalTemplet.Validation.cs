/*
 * Checks an interval's dates and reports problems under its StrKey. Validate takes the repeated
 * form as soon as either day of the month is above 0, and otherwise requires two dates in order.
 * ValidateRepeat goes through all its checks, so one row can cause several reports.
 */
namespace Veltrane.Model;

public sealed partial class ZVMIntervalTemplet
{
    // Every month has this day.
    const int LastRepeatDay = 28;

    public void Validate()
    {
        if (RepeatStartDate > 0 || RepeatEndDate > 0)
        {
            ValidateRepeat();
        }
        else if (StartDate == DateTime.MinValue || EndDate == DateTime.MinValue)
        {
            // MinValue is what LoadFromLUA passes as the default for a date column.
            Report($"날짜 데이터가 올바르지 않음. {StartDate} ~ {EndDate}");
        }
        else if (StartDate >= EndDate)
        {
            Report($"시작일자는 종료일자보다 작아야 함. {StartDate} ~ {EndDate}");
        }
    }

    void ValidateRepeat()
    {
        var days = $"{RepeatStartDate} ~ {RepeatEndDate}";
        if (RepeatStartDate == 0 || RepeatEndDate == 0)
        {
            Report($"반복기간 설정 오류. {days}");
        }

        // The end day is exclusive, so 5 ~ 5 would hold no day, while 5 ~ 10 covers the 5th to the
        // 9th.
        if (RepeatStartDate == RepeatEndDate)
        {
            Report($"반복기간 일자가 같을 수 없음. {days}");
        }

        if (StartDate != DateTime.MinValue || EndDate != DateTime.MinValue)
        {
            Report($"반복기간 설정시엔 일반기간 지정 불가. {StartDate} ~ {EndDate}");
        }

        if (RepeatEndDate < RepeatStartDate)
        {
            Report($"시작일자는 종료일자보다 작아야 함. {days}");
        }

        if (RepeatEndDate > LastRepeatDay)
        {
            Report($"반복기간 종료일자는 28일보다 클 수 없음. {days}");
        }
    }

    /// <summary>
    /// Taking a FormattableString leaves the formatting to this method, so dates look the same
    /// under any machine culture.
    /// </summary>
    void Report(FormattableString message) => ZVMTempletError.Add($"[IntervalTemplet:{StrKey}] {FormattableString.Invariant(message)}");
}
