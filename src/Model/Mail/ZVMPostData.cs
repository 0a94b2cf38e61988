/*
 * Holds one mail as public fields: type, index, texts, send and expiry dates, and the rewards that
 * come with it. The constructors leave the reward list empty; InsertItem appends to it afterwards,
 * in the order of the calls and without checking for duplicates.
 */
namespace Veltrane.Model;

/// <summary>One mail with its attached rewards.</summary>
public sealed partial class ZVMPostData : ISerializable
{
    public ZVM_POST_TYPE postType;
    public long postIndex;
    public string? title;
    public string? contents;
    public DateTime sendDate;
    public List<ZVMRewardInfo> items = [];
    public DateTime expirationDate;

    public ZVMPostData() { }

    public ZVMPostData(ZVM_POST_TYPE type, string title, string contents, DateTime sendDate, DateTime expireDate, long postIndex)
    {
        postType = type;
        this.title = title;
        this.contents = contents;
        this.sendDate = sendDate;
        expirationDate = expireDate;
        this.postIndex = postIndex;
    }

    /// <summary>
    /// Expiry is fixed here as send date plus lifetime: sent on the 1st with seven days, it ends on
    /// the 8th. Changing sendDate later does not move it.
    /// </summary>
    public ZVMPostData(ZVM_POST_TYPE type, string title, string contents, DateTime sendDate, TimeSpan lifeTime, long postIndex)
        : this(type, title, contents, sendDate, sendDate + lifeTime, postIndex) { }

    public void InsertItem(ZVMRewardInfo item) => items.Add(item);

    public void InsertItem(ZVM_REWARD_TYPE itemType, int itemId, int count, ZVM_ITEM_PAYMENT_TYPE paymentType) =>
        items.Add(
            new()
            {
                rewardType = itemType,
                ID = itemId,
                Count = count,
                paymentType = paymentType,
            }
        );
}
