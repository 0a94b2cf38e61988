/*
 * Links and checks the guild rules once LoadFromLua has filled them. Join looks up the items that
 * founding costs; Validate compares numbers and spans with fixed limits through Check and looks up
 * the three point items through CheckItem. Problems go to ZVMTempletError, and Validate has no
 * early return, so no check relies on an earlier one having passed.
 */
using System.Runtime.CompilerServices;

namespace Veltrane.Model;

// Checks the rules against their limits and the items they name.
public sealed partial class GuildTemplet
{
    static readonly TimeSpan LongestDelay = TimeSpan.FromDays(10);
    static readonly TimeSpan LongestMigration = TimeSpan.FromDays(30);

    public void Join()
    {
        foreach (var item in Creation.ReqMiscItems)
        {
            item.Join();
        }
    }

    public void Validate()
    {
        Check(ExitPenaltyDuration, TimeSpan.Zero, LongestDelay, "ExitPenaltyHour - invalid value");
        Check(Creation.UserMinLevel, 1, int.MaxValue, "Creation.UserMinLevel - invalid value");
        if (Creation.ReqMiscItems.Length == 0)
        {
            ZVMTempletError.Add("[Guild] Creation.ReqMiscItems - empty");
        }

        // Fewer distinct ids than rows means a repeat: ids 1, 2, 2 leave 2 of 3. An empty list
        // compares 0 with 0 and is reported only by the check above.
        if (Creation.ReqMiscItems.DistinctBy(item => item.ItemId).Count() < Creation.ReqMiscItems.Length)
        {
            ZVMTempletError.Add("[Guild] Creation.ReqMiscItems - duplicated itemId");
        }

        // One tick is the smallest span above zero, so zero itself is refused. As the table gives
        // whole hours, 1 is the lowest loaded value that passes.
        Check(ClosingDelaySpan, TimeSpan.FromTicks(1), LongestDelay, "ClosingDelayHour - invalid value");
        Check(AttendanceExp, 1, 100_000, "AttendanceExp - not in valid range");
        foreach (
            var key in (string[])
                [SystemChatJoin, SystemChatExit, SystemChatBan, SystemChatPromotion, SystemChatLevelUp, SystemChatMasterMigration]
        )
        {
            if (key.Length == 0)
            {
                ZVMTempletError.Add("[Guild] NotifyChatText - invalid string key");
            }
        }

        CheckInvalid(MaxJoinRequestCount, 10);
        CheckInvalid(MaxInviteCount, 50);
        CheckInvalid(MaxStaffCount, 10);
        CheckInvalid(DailyDonationCount, 10);
        CheckInvalid(WelfarePointBuyAmount, 100);
        CheckInvalid(WelfarePointBuyLimit, 10_000_000);
        CheckInvalid(WelfarePointPrice, 100);
        CheckInvalid(ChatComplainCountToBlock, 100);
        CheckInvalid(ChatAutoBlockHour, 100);
        Check(MasterMigration.ReceiverLoginPrecondition, TimeSpan.Zero, LongestMigration, "ReceiverLoginPrecondition - invalid value");
        Check(MasterMigration.AutoMigrationDuration, TimeSpan.Zero, LongestMigration, "AutoMigrationDuration - invalid value");
        CheckItem(GuildExpMiscId, "길드경험치", null);
        CheckItem(WelfarePointMiscId, "복지포인트", ZVM_ITEM_MISC_TYPE.IMT_MISC);
        CheckItem(UnionPointMiscId, "연합포인트", ZVM_ITEM_MISC_TYPE.IMT_VIEW);
    }

    /// <summary>
    /// The compiler passes the argument's source text as the name, so a MaxInviteCount of 51 is
    /// reported under that name, and renaming the property changes the message. The long parameter
    /// takes int and long properties alike.
    /// </summary>
    static void CheckInvalid(long value, long highest, [CallerArgumentExpression(nameof(value))] string name = "") =>
        Check(value, 1, highest, $"{name} - invalid value");

    static void Check<T>(T value, T lowest, T highest, string problem)
        where T : IComparable<T>
    {
        if (value.CompareTo(lowest) < 0 || value.CompareTo(highest) > 0)
        {
            ZVMTempletError.Add($"[Guild] {problem}:{value}");
        }
    }

    /// <summary>
    /// A null type accepts an item of any type. The type is compared only for an item that was
    /// found, so at most one of the two errors is added.
    /// </summary>
    static void CheckItem(int itemId, string name, ZVM_ITEM_MISC_TYPE? type)
    {
        if (ZVMItemManager.GetItemMiscTempletByID(itemId) is not { } item)
        {
            ZVMTempletError.Add($"[Guild] {name} 데이터 확인 불가. itemId:{itemId}");
        }
        else if (type is not null && item.m_ItemMiscType != type)
        {
            ZVMTempletError.Add($"[Guild] {name} MiscType 오류. itemId:{itemId} miscType:{item.m_ItemMiscType}");
        }
    }
}
