/*
 * Turns the amount a player has spent into a level, and a level into the rewards of its step. Find
 * loads the table on first use, where the rows are grouped by package and joined at once, which
 * links each package to its product. Validate is a separate pass and reads the link that Join has
 * set.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A package whose steps open as the player spends one item. Levels count the steps from 1, the cheapest first.</summary>
public sealed class ConsumerPackageGroupTemplet(int packageId, IEnumerable<ConsumerPackageGroupData> steps) : IZVMTemplet
{
    /// <summary>
    /// The order carries the levels: level 1 is index 0 and the last step asks the most. With steps
    /// at 100, 300 and 500, having spent 300 gives level 2.
    /// </summary>
    readonly List<ConsumerPackageGroupData> datas = [.. steps.OrderBy(static step => step.ConsumeRequireItemValue)];

    public int Key => packageId;

    public int MaxLevel => datas.Count;

    /// <summary>
    /// Needs at least one step, which a group of rows has by its nature.
    /// </summary>
    public long MaxLevelRequireValue => datas[^1].ConsumeRequireItemValue;

    public int RequireItemId => datas[^1].ConsumeRequireItemId;

    /// <summary>The product that sells it.</summary>
    public ShopItemTemplet? ShopTemplet { get; private set; }

    /// <summary>The table is read on first use.</summary>
    public static ConsumerPackageGroupTemplet? Find(int packageId)
    {
        LoadOnce();
        return ZVMTempletContainer<ConsumerPackageGroupTemplet>.Find(packageId);
    }

    public static void LoadOnce() =>
        Packages.LoadOnce(
            "LUA_ACQ_PACKAGE_TEMPLET",
            "ACQ_PACKAGE_TEMPLET",
            ConsumerPackageGroupData.LoadFromLUA,
            static steps => new ConsumerPackageGroupTemplet(steps.Key, steps)
        );

    /// <summary>
    /// Null for level 0, when no step is reached yet, and for levels above MaxLevel.
    /// </summary>
    public ConsumerPackageGroupData? GetRewardData(int level) => datas.ElementAtOrDefault(level - 1);

    /// <summary>The level reached by spending so much.</summary>
    public int RewardLevel(long consumed) => datas.Count(step => step.ConsumeRequireItemValue <= consumed);

    public void Join()
    {
        // Only enabled products are counted, so a disabled duplicate raises no error.
        var products = Packages.ProductsOf(PURCHASE_EVENT_REWARD_TYPE.CONSUMER_PACKAGE, packageId);
        ShopTemplet = products.FirstOrDefault();
        Require(products.Count > 0, $"[ConsumerPackageTemplet] 해당 패키지 Id와 연결된 상품이 존재하지 않음 m_PackageId:{packageId}");
        Require(
            products.Count < 2,
            $"[ConsumerPackageTemplet] 동일한 패키지 Id를 가지는 상품이 두개 이상 존재함 m_PackageId:{packageId}, ProductIds:{Packages.IDs(products)}"
        );
    }

    public void Validate()
    {
        datas.ForEach(static step => step.Validate());
        // The item of the dearest step is the measure for the others. Strays are reported by their
        // required amount, not by their item id.
        var strays = string.Join(
            ", ",
            datas.Where(step => step.ConsumeRequireItemId != RequireItemId).Select(static step => step.ConsumeRequireItemValue)
        );
        Require(
            strays.Length == 0,
            $"[ConsumerPackageTemplet] 동일한 packageId 정보 중 itemId가 맞지 않는 항목이 존재. m_PackageId:{packageId} Require:{strays}"
        );
        // A package without a product passes here, as Join has already reported it.
        Require(
            ShopTemplet?.resetType is null or SHOP_RESET_TYPE.FIXED,
            $"[ConsumerPackageTemplet] 패키지 상품의 리셋 타입이 FIXED가 아님. m_PackageId:{packageId}, resetType:{ShopTemplet?.resetType}"
        );
    }
}
