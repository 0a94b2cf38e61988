/*
 * Checks the settings of one product against each other and against the records they name.
 * Validate runs five groups of checks, and Require collects what fails in ZVMTempletError, so one
 * run can report several faults. A wrong refund value goes to Log.ErrorAndExit instead, and a
 * missing banner prefab is only logged. Join must have run before, since the checks read
 * MiscProductTemplet and PriceTemplet, which it sets.
 */
using static Veltrane.Model.STAGE_UNLOCK_REQ_TYPE;

namespace Veltrane.Model;

public sealed partial class ShopItemTemplet
{
    public void Validate()
    {
        // A product whose tag is closed is not checked at all. One with m_bEnabled false still is,
        // as long as its tag is open.
        if (EnableByTag)
        {
            ValidateGoods();
            ValidatePrice();
            ValidateLimits();
            ValidateAudience();
            ValidateUnlock();
        }
    }

    /// <summary>
    /// Callers build the message even when the check holds, so the expressions inside it must cope
    /// with null, as PriceTemplet?.m_ItemMiscType does.
    /// </summary>
    void Require(bool holds, string message)
    {
        if (!holds)
        {
            ZVMTempletError.Add($"[ShopTemplet:{m_ProductID}] {message}");
        }
    }

    void ValidateGoods()
    {
        // A product with no reward type or no item id skips the checks of its amounts; the buff,
        // package and tab are still checked below.
        if (m_ItemType != ZVM_REWARD_TYPE.RT_NONE && m_ItemID > 0)
        {
            var goods = $"m_ItemType:{m_ItemType} m_ItemID:{m_ItemID}";
            Require(
                ZVMRewardTemplet.IsValidReward(m_ItemType, m_ItemID) && (m_FreeValue >= 1 || m_PaidValue >= 1),
                $"상점 보상 정보가 존재하지 않음 {goods} m_FreeValue:{m_FreeValue} m_PaidValue:{m_PaidValue}"
            );
            // Types other than RT_MISC may have a paid part. Among RT_MISC only quartz and package
            // medals may, so m_PaidValue 5 on another item is reported.
            Require(m_PaidValue == 0 || m_ItemType.CanBePaid(m_ItemID), $"유료재화 설정 오류. {goods} m_PaidValue:{m_PaidValue}");
        }

        Require(
            m_BuffRewardID <= 0 || ZVMCompanyBuffManager.GetCompanyBuffTemplet(m_BuffRewardID) is not null,
            $"회사 버프가 존재하지 않음 m_BuffRewardID:{m_BuffRewardID}"
        );
        Require(
            MiscProductTemplet?.IsCustomPackageItem != true || m_PurchaseEventType == PURCHASE_EVENT_REWARD_TYPE.NONE,
            $"커스텀패키지 아이템에는 m_PurchaseEventType 설정 불가. m_PurchaseEventType:{m_PurchaseEventType}"
        );
        // Only a tab that is found and closed is reported. A missing tab gives null and passes, as
        // the home screen offers need.
        Require(TabTemplet?.EnableByTag != false, $"상품이 열려있지만, 탭이 닫혀있습니다. tabId:{m_TabID} subIndex:{m_TabSubIndex}");
    }

    void ValidatePrice()
    {
        // 0 means no discount and 100 is already too much: 99.5 passes, 100 is reported.
        Require(m_DiscountRate is >= 0 and < 100, $"할인율은 0~100 사이의 값만 입력 가능함 m_DiscountRate:{m_DiscountRate}");
        // 0 stands for no rate; otherwise 100 is the least, so 80 is reported and 120 passes.
        Require(m_ProfitRate is 0 or >= 100, $"이득률은 100 이상의 값만 입력 가능함 m_ProfitRate:{m_ProfitRate}");
        Require(m_PriceItemID <= 0 || PriceTemplet is not null, $"m_PriceItemID가 유효하지 않습니다. priceItemId:{m_PriceItemID}");
        Require(
            PriceTemplet?.m_ItemMiscType is null or ZVM_ITEM_MISC_TYPE.IMT_RESOURCE,
            $"miscType은 재화타입만 허용합니다. priceItemId:{m_PriceItemID} itemType:{PriceTemplet?.m_ItemMiscType}"
        );
        Require(!IsInAppProduct || (m_MailTitle.Length > 0 && m_MailDesc.Length > 0), "인앱결제 상품은 우편 정보가 반드시 필요.");
        // A product bought with money needs a refund value of at least 1, and others need exactly
        // 0. A negative value is therefore an error for both.
        if (IsInAppProduct && m_refundMedalCount < 1)
        {
            Log.ErrorAndExit($"[ShopTemplet:{m_ProductID}] 유료상품은 환불주화가치 설정 필요");
            m_refundMedalCount = 1;
        }
        else if (!IsInAppProduct && m_refundMedalCount != 0)
        {
            Log.ErrorAndExit($"[ShopTemplet:{m_ProductID}] 유료상품 외에는 환불주화가치 설정할 필요 없음. 혼선 방지를 위해 오류 처리");
        }
    }

    void ValidateLimits()
    {
        Require(
            m_PurchaseEventType != PURCHASE_EVENT_REWARD_TYPE.LEVELUP_PACKAGE || m_QuantityLimit <= 1,
            "레벨업 패키지 상품의 구매 가능 횟수가 1을 초과."
        );
        // HasLimit asks the tab first if that has reset days. There the last chain step with
        // m_QuantityLimit 0 has no limit, so it is reported here when free, but passes the next
        // check. An earlier step counts as limited and needs a quantity of 1 or more.
        Require(m_Price != 0 || HasLimit(), "무료상품은 구매제한이 반드시 존재해야 함.");
        Require(!HasLimit() || m_QuantityLimit >= 1, $"구매제한 아이템에 제한횟수 미설정. cond:{resetType}");
        // This looks at resetType itself, so a limit that comes only from the tab's reset days
        // does not allow a red dot.
        Require(
            m_Reddot == ShopReddotType.NONE || resetType != SHOP_RESET_TYPE.Unlimited,
            $"레드닷 타입 오류. 리셋 타입이 없는 상품은 레드닷 설정 불가. m_Reddot:{m_Reddot}"
        );
    }

    /// <summary>By the names of the intervals: at start-up they themselves are not known yet.</summary>
    void ValidateAudience()
    {
        var hasPeriod = !string.IsNullOrEmpty(eventIntervalId);
        Require(!IsReturningProduct || hasPeriod, $"복귀상품은 시작가능 기간을 지정해야 함. eventIntervalId:{eventIntervalId}");
        Require(m_paidAmountRequired >= 0, $"첫충전 지급상품 - 필요 결제금액이 올바르지 않음:{m_paidAmountRequired}");
        if (IsNewbieProduct)
        {
            Require(
                string.IsNullOrEmpty(TabTemplet?.intervalId),
                $"가입일 체크상품은 기간 제한 탭에 포함될 수 없음. newbieData:{m_NewbieDate} tabId:{m_TabID}"
            );
            // A returning product must have a period, so it is let through here and reported only
            // once, by the next check.
            Require(IsReturningProduct || !hasPeriod, $"가입일 체크상품은 기간 제한 설정 불가. newbieData:{m_NewbieDate}");
            Require(!IsReturningProduct, $"가입일 체크상품은 복귀상품 설정 불가. newbieData:{m_NewbieDate}");
        }

        Require(
            !IsInstantProduct || !(IsNewbieProduct || IsReturningProduct),
            $"m_InstantProductLimit 값이 있는데 m_NewbieDate:{m_NewbieDate} 혹은 m_ReturningUserType:{m_ReturningUserType} 값이 존재함."
        );
    }

    void ValidateUnlock()
    {
        var (type, value, text, _) = m_UnlockInfo;
        // Without an unlock condition there is no moment from which an instant product's minutes
        // could count, and a leftover value would have no meaning.
        if (type == SURT_ALWAYS_UNLOCKED)
        {
            Require(!IsInstantProduct && value == 0, "m_UnlockReqType 값이 없는데 m_InstantProductLimit 또는 m_UnlockReqValue 값이 존재함");
        }
        else
        {
            // These conditions are complete without a number: always locked or hidden, those given
            // by a date, and those given by text. Others need a value other than 0.
            var needsNoValue = type is SURT_ALWAYS_LOCKED or SURT_ALWAYS_HIDDEN || UnlockInfo.IsDateTimeData(type) || text.Length > 0;
            Require(needsNoValue || value != 0, "m_UnlockReqType 값이 있는데 m_UnlockReqValue 값이 없음");
            Require(
                !IsInstantProduct || type is SURT_UNIT_GET or SURT_PLAYER_LEVEL or SURT_CLEAR_STAGE,
                $"사용할 수 없는 UnlockReqType를 지정함 m_UnlockReqType:{type}"
            );
        }

        // Here the value is the id of another product, so the whole table must be loaded. An
        // unknown id is reported by the first check only, since null passes the second.
        if (type == SURT_SHOP_BUY_ITEM_ALL)
        {
            Require(Find(value) is not null, $"타겟상품 매진 후 상품 구매설정. 타겟 상품 아이디가 유효하지 않음:{value}");
            Require(Find(value)?.m_bEnabled != false, $"타겟상품 매진 후 상품 구매설정. 타겟 상품이 비활성 상태. productId:{value}");
        }

        if (m_bUnlockBanner && m_CardPrefab.Length == 0)
        {
            Log.Error($"[ShopTemplet:{m_ProductID}] 입고 알림을 사용하는데 프리팹이 지정되어 있지 않음");
        }
    }
}
