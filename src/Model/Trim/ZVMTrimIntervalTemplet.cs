/*
 * Decides which trims are on offer at a given time and holds the entry limits that go with them.
 * LoadFromLua reads only the id of a period, so Join has to run after the rows are in IntervalList
 * and the general intervals are loaded. Until then each row carries ZVMIntervalTemplet.Invalid.
 * Validate and the search by time go through the joined interval and therefore come after Join.
 */
namespace Veltrane.Model;

/// <summary>A period in which some trims are on offer, and how often they may be entered.</summary>
public sealed class ZVMTrimIntervalTemplet
{
    public const int MaxSlotCount = 3;
    public const int MaxRestoreCount = 3;

    public string DateStrId = "";
    public int TrimIntervalID;
    public int WeeklyEnterLimit;
    public int ResultResetLimit;
    public int RestoreLimitCount;
    public int RestoreLimitReqItemId;

    public static List<ZVMTrimIntervalTemplet> IntervalList { get; } = [];

    /// <summary>Trim ids; 0 for an empty slot.</summary>
    public required int[] TrimSlot { get; init; }

    /// <summary>What the first, second and third restored entry cost.</summary>
    public required int[] RestoreLimitReqItemCount { get; init; }

    public ZVMIntervalTemplet IntervalTemplet { get; set; } = ZVMIntervalTemplet.Invalid;

    /// <summary>
    /// Where periods overlap, the row that stands earlier in the list wins.
    /// </summary>
    public static ZVMTrimIntervalTemplet? Find(DateTime serviceTime) => IntervalList.Find(row => row.IsValidTime(serviceTime));

    public static ZVMTrimIntervalTemplet? Find(int trimIntervalId) => IntervalList.Find(row => row.TrimIntervalID == trimIntervalId);

    public static ZVMTrimIntervalTemplet? LoadFromLua(ZVMLua lua)
    {
        // Missing columns read as 0 and keep their place, so both arrays have three entries and
        // index 0 belongs to column 1.
        var row = new ZVMTrimIntervalTemplet
        {
            TrimSlot = [.. Enumerable.Range(1, MaxSlotCount).Select(i => lua.GetInt32($"TrimSlotID_{i}", 0))],
            RestoreLimitReqItemCount =
            [
                .. Enumerable.Range(1, MaxRestoreCount).Select(i => lua.GetInt32($"RestoreLimitReqItemCount_{i}", 0)),
            ],
        };
        var isWhole =
            lua.GetData("m_DateStrID", ref row.DateStrId)
            & lua.GetData("INDEX", ref row.TrimIntervalID)
            & lua.GetData("WeeklyEnterLimit", ref row.WeeklyEnterLimit)
            & lua.GetData("ResultResetLimit", ref row.ResultResetLimit)
            & lua.GetData("RestoreLimitCount", ref row.RestoreLimitCount)
            & lua.GetData("RestoreLimitReqItemID", ref row.RestoreLimitReqItemId);
        return lua.Whole(isWhole, row);
    }

    /// <summary>Whenever the periods change.</summary>
    public static void Join()
    {
        foreach (var row in IntervalList)
        {
            var interval = ZVMIntervalTemplet.Find(row.DateStrId);
            ZVMTempletError.Require(interval is not null, $"[ZVMTrimIntervalTemplet] 잘못된 interval id:{row.DateStrId}");
            // A missing interval passes this check, because null is not true; it is reported once,
            // by the check above.
            ZVMTempletError.Require(
                interval?.IsRepeatDate != true,
                $"[ZVMTrimIntervalTemplet] 반복 기간설정 사용 불가. id:{row.DateStrId}"
            );
            // The fallback keeps the property from being null, so IsValidTime can be called on a
            // row whose interval wasn't found.
            row.IntervalTemplet = interval ?? ZVMIntervalTemplet.Unuseable;
        }
    }

    public static void Validate() =>
        ZVMTempletError.Require(
            Find(ServiceTime.Recent) is not null,
            "[ZVMTrimIntervalTemplet] 현재 디멘션 트리밍을 진행할 수 있는 템플릿 정보 없음."
        );

    public bool IsValidTime(DateTime serviceTime) => IntervalTemplet.IsValidTime(serviceTime);
}
