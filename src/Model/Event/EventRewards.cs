/*
 * Builds reward records marked as free, from given values or from numbered table columns, where
 * absent columns still give a record with RT_NONE, id 0 and count 0.
 */
namespace Veltrane.Model;

/// <summary>
/// Read yields exactly as many records as most says. It is lazy: the columns are read during
/// enumeration, so finish that before the reader moves to another row.
/// </summary>
static class EventRewards
{
    /// <summary>The columns end in _1, _2 and so on, and may be left out.</summary>
    public static IEnumerable<ZVMRewardInfo> Read(ZVMLua lua, string typeColumn, string idColumn, string countColumn, int most) =>
        Enumerable
            .Range(1, most)
            .Select(number =>
                Free(
                    lua.GetEnum($"{typeColumn}_{number}", ZVM_REWARD_TYPE.RT_NONE),
                    lua.GetInt32($"{idColumn}_{number}", 0),
                    lua.GetInt32($"{countColumn}_{number}", 0)
                )
            );

    public static ZVMRewardInfo Free(ZVM_REWARD_TYPE type, int id, int count) =>
        new()
        {
            rewardType = type,
            ID = id,
            Count = count,
            paymentType = ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE,
        };
}
