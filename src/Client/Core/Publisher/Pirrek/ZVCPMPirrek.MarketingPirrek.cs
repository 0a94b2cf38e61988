/*
 * Decides by country, login channel and store which marketing features are offered, and starts
 * them: reviews, coupons, follow codes and shared pictures. A share is answered later: TrySnsShare
 * keeps the callback in a static field, and GQSDK's report reaches OnShareSuccess or OnShareFail,
 * which both end in EndShare.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMPirrek
{
    /// <summary>Ratings, coupons and shared pictures. What is offered depends on the country and on the store that the program came from.</summary>
    public sealed class MarketingPirrek : ZVCPMMarketing
    {
        /// <summary>
        /// Store codes are compared as whole texts with what GQSDK.getECID returns.
        /// </summary>
        const string MainStore = "3010021001";
        const string OtherStore = "3010011001";
        const string ChineseStore = "3010161001";

        const string FollowGameCode = "66";
        const string FollowActivity = "like";
        const int PictureShare = 2;

        /// <summary>
        /// Holds one callback, so a new share takes the place of one that still waits. Null means
        /// that nobody waits.
        /// </summary>
        static OnComplete? s_OnCompleteSnsShare;

        /// <summary>
        /// False while nobody is logged in, since the channel is then empty.
        /// </summary>
        static bool IsOfOwnChannel => AuthPirrek.s_ChannelId == AuthPirrek.OwnChannel;

        public static void OnShareSuccess() => EndShare(NPRC_OK);

        public static void OnShareFail() => EndShare(NPRC_MARKETING_SNS_SHARE_FAIL);

        /// <summary>
        /// Forgets a callback from before the start, so that a late report calls nothing.
        /// </summary>
        public override void Init() => s_OnCompleteSnsShare = null;

        public override bool IsEnableWechatFollowEvent() => IsIn(CountryTagType.CHN) && IsOfOwnChannel;

        /// <summary>
        /// The last argument joins player and server: UID 123 on server 4 gives "123_4". Without
        /// user data the code is empty.
        /// </summary>
        public override string MakeWechatFollowCode(int activityInstanceId) =>
            ZVCScenManager.CurrentUserData() is { } user
                ? GQSDK.Instance.MakeRoleExchangeCode(
                    FollowGameCode,
                    FollowActivity,
                    activityInstanceId.ToString(CultureInfo.InvariantCulture),
                    $"{user.m_UserUID}_{ZVCDownloadConfig.s_ServerID}"
                )
                : "";

        public override bool IsCouponEnabled() => true;

        public override bool IsUseSelfCouponPopup() => false;

        public override void SendUseCouponReqToVTServer(string code) => ZVCPacketSender.Send_ZVMPacket_PIRREK_USE_COUPON_REQ(code);

        public override bool MarketReviewEnabled()
        {
            if (marketReviewCompleted)
            {
                return false;
            }

            var store = GQSDK.Instance.getECID();
            // The first matching country decides. ChineseStore is therefore accepted for TWN and
            // CHN but not for SEA, and a country outside these three gets false.
            return IsIn(CountryTagType.SEA) ? store is MainStore or OtherStore
                : IsIn(CountryTagType.TWN) ? store is MainStore or OtherStore or ChineseStore
                : IsIn(CountryTagType.CHN) && store == ChineseStore;
        }

        public override void OpenMarketReviewPopup(string reviewLog, Action? onClose)
        {
            // Kept in the field because DoWhenMarketReviewPopupOK sends it only after the player
            // has agreed; a refusal runs just onClose.
            m_reviewReason = reviewLog;
            ZVCPopupReviewInduce.Instance?.OpenOKCancel(
                () =>
                {
                    DoWhenMarketReviewPopupOK();
                    onClose?.Invoke();
                },
                () => onClose?.Invoke()
            );
        }

        /// <summary>
        /// For CHN a unit of whatever grade can be shared as long as no event is playing; elsewhere
        /// it must be of grade SSR. A unit without a template is ruled out in both cases.
        /// </summary>
        public override bool SnsShareEnabled(ZVMUnitData? unitData) =>
            !ZVCDefineManager.DEFINE_ENGINE_STANDALONE
            && ZVMUnitManager.GetUnitTempletBase(unitData) is { } unit
            && (IsIn(CountryTagType.CHN) ? !ZVCGameEventManager.IsEventPlaying() : unit.m_ZVM_UNIT_GRADE == ZVM_UNIT_GRADE.NUG_SSR);

        public override bool IsUseSnsSharePopup() => IsIn(CountryTagType.CHN);

        public override bool IsOnlyUnitShare() => !IsIn(CountryTagType.CHN);

        public override bool IsUseSnsShareOn10SeqContract() => !ZVCDefineManager.DEFINE_ENGINE_STANDALONE && IsIn(CountryTagType.CHN);

        public override bool SnsQRImageEnabled() => IsOfOwnChannel;

        public override void TrySnsShare(SNS_SHARE_TYPE sst, string capturePath, string thumbnailPath, OnComplete? onComplete)
        {
            Log.Debug("TrySnsShare : " + capturePath);
            // Selects the texts written for China, such as
            // "SI_EVENT_HELP_DESC_SNS_SHARE_TITLE_CHN".
            var country = IsIn(CountryTagType.CHN) ? "_CHN" : "";
            JsonObject share = new()
            {
                ["Text"] = ZVCStringTable.GetString("SI_EVENT_HELP_DESC_SNS_SHARE_CONTENTS" + country),
                ["Title"] = ZVCStringTable.GetString("SI_EVENT_HELP_DESC_SNS_SHARE_TITLE" + country),
                ["Url"] = null,
                ["SiteUrl"] = null,
                ["ImagePath"] = capturePath,
                ["thumbImagePath"] = thumbnailPath,
                ["shareType"] = PictureShare,
                ["sharePlatform"] = (int)sst,
            };
            // Stored before doshare, because the report may arrive while that call still runs.
            s_OnCompleteSnsShare = onComplete;
            GQSDK.Instance.doshare(share.ToJsonString());
        }

        void DoWhenMarketReviewPopupOK()
        {
            GQSDK.Instance.doOpenRequestReview();
            // Sent right after the request, without waiting to learn whether the player has
            // written a review.
            ZVCPacketSender.Send_ZVMPacket_UPDATE_MARKET_REVIEW_REQ(m_reviewReason);
        }

        static void EndShare(ZVC_PUBLISHER_RESULT_CODE result)
        {
            var answered = s_OnCompleteSnsShare;
            // Emptied before the callback runs, so that the callback can start another share
            // without losing its answer. A second report finds null and does nothing.
            s_OnCompleteSnsShare = null;
            answered?.Invoke(result);
        }
    }
}
