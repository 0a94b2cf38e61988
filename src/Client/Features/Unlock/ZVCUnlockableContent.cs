/*
 * Holds one content with its condition and popup texts, made from an unlock row, a shop product or
 * an alarm. Type and value are packed into one int, the key under which ZVCContentManager finds
 * it, and are fixed at construction, so the key stays right. Absent popup texts read as empty
 * strings, not null.
 */
namespace Veltrane.Client;

public static partial class ZVCContentManager
{
    /// <summary>Something that is closed until the player has reached what it waits for.</summary>
    public sealed class ZVCUnlockableContent(
        ContentsType contentsType,
        int contentsValue,
        UnlockInfo unlockInfo,
        string? title,
        string? desc,
        string? imgName
    )
    {
        public ZVCUnlockableContent(ZVMContentUnlockTemplet templet)
            : this(
                templet.m_eContentsType,
                templet.m_ContentsValue,
                templet.m_UnlockInfo,
                templet.m_strPopupTitle,
                templet.m_strPopupDesc,
                templet.m_strPopupImageName
            )
        {
            m_LockedText = templet.m_LockedText ?? "";
            m_PopupIconAssetBundleName = templet.m_PopupIconAssetBundleName ?? "";
            m_PopupIconName = templet.m_PopupIconName ?? "";
        }

        /// <summary>Its condition says by itself what is missing, unless the table has better words.</summary>
        public ZVCUnlockableContent(ShopItemTemplet product)
            : this(ContentsType.SHOP_ITEM_POPUP, product.m_ProductID, product.m_UnlockInfo, null, null, null) =>
            m_LockedText = product.m_UnlockReqStrID == "AUTO" ? "" : product.m_UnlockReqStrID;

        public int m_Code { get; } = Encode(contentsType, contentsValue);

        public ContentsType m_eContentsType => contentsType;

        /// <summary>0 for a whole feature, else which stage, episode or product.</summary>
        public int m_ContentsValue => contentsValue;

        public UnlockInfo m_UnlockInfo => unlockInfo;

        /// <summary>
        /// When empty, GetLockedMessage words the condition itself; a product marked "AUTO" relies
        /// on this.
        /// </summary>
        public string m_LockedText { get; } = "";

        public string m_PopupTitle => title ?? "";

        public string m_PopupDesc => desc ?? "";

        public string m_PopupImageName => imgName ?? "";

        public string m_PopupIconAssetBundleName { get; } = "";

        public string m_PopupIconName { get; } = "";

        /// <summary>
        /// If Count were 100, type 7 with value 3 would give 7 + 3 * 100 = 307, and value 0 leaves
        /// the bare type, 7. Codes stay distinct as long as the type is below Count and the product
        /// fits in an int.
        /// </summary>
        public static int Encode(ContentsType contentsType, int contentsValue) =>
            (int)contentsType + (contentsValue * (int)ContentsType.Count);

        /// <summary>
        /// With the same Count, 307 gives back type 7 and value 3. Values must not be negative: a
        /// remainder keeps its sign in C#, so -93 would not lead back to type 7.
        /// </summary>
        public static (ContentsType Type, int Value) Decode(int code) =>
            ((ContentsType)(code % (int)ContentsType.Count), code / (int)ContentsType.Count);
    }
}
