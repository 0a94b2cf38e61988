namespace Veltrane.Model;

/// <summary>A section or a room: something of the building that the player opens, for a price or by a deed.</summary>
public abstract class ZVMOfficeSpace(ZVMLua lua)
{
    readonly int priceItemId = lua.GetInt32("PriceItemID", 0);

    public int SectionId { get; } = lua.GetInt32("SectionID");
    public int Price { get; } = lua.GetInt32("Price", 0);
    public ZVMItemMiscTemplet? PriceItem { get; private set; }
    public STAGE_UNLOCK_REQ_TYPE UnlockReqType { get; } = lua.GetEnum("UnlockReqType", default(STAGE_UNLOCK_REQ_TYPE));
    public int UnlockReqValue { get; } = lua.GetInt32("UnlockReqValue", 0);

    /// <summary>It costs nothing and waits for nothing.</summary>
    public bool IsFree => PriceItem is null && !HasUnlockType;

    public bool HasUnlockType => UnlockReqType != default && UnlockReqValue != 0;

    public abstract string DebugName { get; }

    public virtual void Join()
    {
        if (priceItemId > 0)
        {
            PriceItem = ZVMItemMiscTemplet.Find(priceItemId);
            ZVMTempletError.Require(PriceItem is not null, $"{DebugName} invalid priceItemId:{priceItemId}");
        }
    }

    public virtual void Validate() => ZVMTempletError.Require(PriceItem is null || Price >= 1, $"{DebugName} invalid price:{Price}.");
}
