/*
 * Checks that a tab and the products shown in it fit together. Validate picks the rules by the
 * kind of tab, chain or not and bundle or not, and then tests rules that hold for both kinds. It
 * reads the goods that Add collected, so the products must have been joined first. Faults go to
 * Log.ErrorAndExit through Expect, except for the rule on tabs that hide when sold out, which is
 * collected in ZVMTempletError.
 */
namespace Veltrane.Model;

public sealed partial class ShopTabTemplet
{
    /// <summary>Every month has it.</summary>
    const int LastResetDay = 28;

    /// <summary>For the content check; the game does not run it.</summary>
    public void Validate()
    {
        if (IsChainTab)
        {
            ValidateChain();
        }
        else
        {
            // Only the first stray product is named. It is null when there is none, and the
            // message is built even then, hence the ?. below.
            var stray = goods.Find(static product => product.m_ChainIndex != 0);
            Expect(
                stray is null,
                $"비 단계형 탭에 전시된 상품에 chainIndex 설정. tabId:{TabId} productId:{stray?.m_ProductID} shopDisplay:{m_ShopDisplay}"
            );
            Expect(!IsCountResetType, $"비 단계형 탭에 전시된 상품에 초기화 일자 설정. tabId:{TabId} shopDisplay:{m_ShopDisplay}");
        }

        if (IsBundleTab)
        {
            ValidateBundle();
        }

        foreach (var product in goods)
        {
            // A product whose count starts again can be bought again later, which does not fit a
            // tab that disappears once sold out.
            ZVMTempletError.Require(
                !m_HideWhenSoldOut || !product.IsCountResetType(),
                $"[ShopTab] 완판시 가려지는 탭에는 구매횟수 초기화 상품을 진열할 수 없음. {Place(product)}"
            );
            var isCustom = product.MiscProductTemplet?.IsCustomPackageItem == true;
            // Together the two checks demand that custom packages and custom package tabs go only
            // with each other. A product without a MiscProductTemplet counts as not custom.
            Expect(isCustom || !IsCustomPackageTab, $"커스텀 패키지 탭에는 다른 타입 상품 상품 전시 불가. {Place(product)}");
            Expect(!isCustom || IsCustomPackageTab, $"커스텀 패키지 상품은 전용 탭 외에는 전시 불가. {Place(product)}");
        }
    }

    static void Expect(bool holds, string message)
    {
        if (!holds)
        {
            Log.ErrorAndExit("[ShopTab] " + message);
        }
    }

    string Place(ShopItemTemplet product) => $"tabId:{TabId} productId:{product.m_ProductID}";

    void ValidateChain()
    {
        foreach (var product in goods)
        {
            Expect(product.m_ChainIndex != 0, $"단계형 탭 전시품에 chainIndex 미설정. {Place(product)}");
            // Only the last step may have a reset type of its own; the steps before it must be
            // Unlimited.
            Expect(
                product.m_ChainIndex >= MaxChainCount || product.resetType == SHOP_RESET_TYPE.Unlimited,
                $"단계형 탭에서 마지막이 아닌 탭에 진열된 전시품은 구매제한 설정 불가. {Place(product)}"
            );
            Expect(!product.IsReturningProduct, $"단계형 탭에 복귀 상품은 전시 불가. {Place(product)}");
        }

        resetDays.ForEach(day => Expect(day is >= 1 and <= LastResetDay, $"단계형 탭 초기화 일자 오류:{day} tabId:{TabId}"));
    }

    void ValidateBundle()
    {
        foreach (var product in goods)
        {
            // IsInAppProduct looks only at the price item id, so even a free product needs an id
            // other than 0 here.
            Expect(!product.IsInAppProduct, $"번들탭에 인앱결제 상품 전시 불가. {Place(product)}");
            Expect(product.IsCountResetType(), $"번들탭은 횟수 초기화 상품만 전시 가능. {Place(product)}");
            Expect(!product.HasDateLimit, $"번들탭에 판매기간 정해진 상품은 전시 불가. {Place(product)}");
            Expect(!product.IsReturningProduct, $"번들탭에 복귀 상품은 전시 불가. {Place(product)}");
            // The products of a bundle share one currency. A product with price 0 may name
            // another, as it adds nothing to the sum.
            Expect(
                product.m_Price == 0 || product.m_PriceItemID == FirstPriceItemID,
                $"번들탭에 서로 다른 재화종류 사용 불가. tabId:{TabId} priceId:{FirstPriceItemID}, {product.m_PriceItemID}"
            );
        }

        // Checked once for the tab, after its products, because the price templet belongs to the
        // tab's common currency.
        Expect(BundleTabPriceTemplet is not null, $"잘못된 번들탭 가격 타입. tabId:{TabId} priceId:{FirstPriceItemID}");
    }
}
