/*
 * Supplies an edition's defaults for coupons, offers, sharing and store reviews. Coupons depend on
 * the INTERNAL_COUPON_SYSTEM tag. A review starts in OpenMarketReviewPopup, which keeps the reason
 * in m_reviewReason; MoveToReview later sends that reason to the game server.
 * SetMarketReviewCompleted ends further reviews for this object.
 */
namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>Store reviews, coupons, offers and sharing.</summary>
    public class ZVCPMMarketing
    {
        protected bool marketReviewCompleted { get; private set; }

        protected string m_reviewReason { get; set; } = "";

        public virtual void Init() { }

        public virtual bool IsEnableWechatFollowEvent() => false;

        public virtual string MakeWechatFollowCode(int activityInstanceId) => "";

        public virtual bool IsCouponEnabled() => true;

        /// <summary>
        /// The opposite of the test in SendUseCouponReqToVTServer: while the tag is open this is
        /// false and codes go to the game server; while it is closed this is true and no code is
        /// sent.
        /// </summary>
        public virtual bool IsUseSelfCouponPopup() => !ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.INTERNAL_COUPON_SYSTEM);

        public virtual void OpenCoupon() => Log.Debug("OpenCoupon");

        public virtual void SendUseCouponReqToVTServer(string code)
        {
            if (ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.INTERNAL_COUPON_SYSTEM))
            {
                ZVCPacketSender.Send_ZVMPacket_TESSAL_COUPON_USE_REQ(code);
            }
        }

        public virtual bool IsOfferwallAvailable() => false;

        public virtual void ShowOfferWall() { }

        /// <summary>Desktops have no store to review the game in.</summary>
        public virtual bool MarketReviewEnabled() => !marketReviewCompleted && (OperatingSystem.IsAndroid() || OperatingSystem.IsIOS());

        public virtual void OpenMarketReviewPopup(string reviewLog, Action? onClose)
        {
            Log.Debug("MarketReviewPopup");
            // Kept before the popup opens, because MoveToReview reads it only once the player has
            // agreed.
            m_reviewReason = reviewLog;
            // Android asks the player first, and both buttons lead to onClose. Without a popup
            // instance Android only calls onClose. iOS reports the review without asking, and
            // other systems just call onClose.
            if (OperatingSystem.IsAndroid() && ZVCPopupReviewInduce.Instance is { } popup)
            {
                popup.OpenOKCancel(RateAndClose, () => onClose?.Invoke());
            }
            else
            {
                if (OperatingSystem.IsIOS())
                {
                    MoveToReview();
                }

                onClose?.Invoke();
            }

            void RateAndClose()
            {
                MoveToReview();
                onClose?.Invoke();
            }
        }

        public virtual bool SnsShareEnabled(ZVMUnitData? unitData) => false;

        public virtual bool IsUseSnsSharePopup() => false;

        public virtual bool IsOnlyUnitShare() => true;

        public virtual bool IsUseSnsShareOn10SeqContract() => false;

        public virtual bool SnsQRImageEnabled() => true;

        public virtual void TrySnsShare(SNS_SHARE_TYPE sst, string capturePath, string thumbnailPath, OnComplete? onComplete) =>
            Complete($"TrySnsShare : {capturePath}", onComplete);

        public void SetMarketReviewCompleted() => marketReviewCompleted = true;

        /// <summary>
        /// Needs the reason from OpenMarketReviewPopup; before that an empty one is sent. It leaves
        /// marketReviewCompleted alone, so MarketReviewEnabled changes only through
        /// SetMarketReviewCompleted.
        /// </summary>
        public void MoveToReview()
        {
            Log.Debug("MoveToMarket");
            ZVCPacketSender.Send_ZVMPacket_UPDATE_MARKET_REVIEW_REQ(m_reviewReason);
        }
    }

    /// <summary>
    /// Counting goes on from SST_WECHAT, so SST_QQ is 5. No member has the value 0, which an unset
    /// variable of this type would hold.
    /// </summary>
    public enum SNS_SHARE_TYPE
    {
        SST_NONE = -1,
        SST_WECHAT = 1,
        SST_WECHAT_MOMENTS,
        SST_WEIBO,
        SST_FACEBOOK,
        SST_QQ,
    }
}
