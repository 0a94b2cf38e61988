namespace Veltrane.Model;

/// <summary>A package that is bought once and pays a step whenever the player reaches its level.</summary>
public sealed class ShopLevelUpPackageGroupTemplet(int packageID, IEnumerable<ShopLevelUpPackageGroupData> steps) : IZVMTemplet
{
    readonly List<ShopLevelUpPackageGroupData> datas = [.. steps];

    public int Key => packageID;

    public int MaxLevelRequire => datas.Max(static step => step.LevelRequire);

    /// <summary>The product that sells it.</summary>
    public ShopItemTemplet? ShopTemplet { get; private set; }

    /// <summary>The table is read on first use.</summary>
    public static ShopLevelUpPackageGroupTemplet? Find(int packageID)
    {
        LoadOnce();
        return ZVMTempletContainer<ShopLevelUpPackageGroupTemplet>.Find(packageID);
    }

    public static void LoadOnce() =>
        Packages.LoadOnce(
            "LUA_LEVELUP_PACKAGE_TEMPLET",
            "LEVELUP_PACKAGE_TEMPLET",
            ShopLevelUpPackageGroupData.LoadFromLUA,
            static steps => new ShopLevelUpPackageGroupTemplet(steps.Key, steps)
        );

    /// <summary>The steps that a player newly reaches by rising from one level to the other.</summary>
    public List<ShopLevelUpPackageGroupData> GetGroupDatas(int minLevel, int maxLevel) =>
        datas.FindAll(step => step.LevelRequire > minLevel && step.LevelRequire <= maxLevel);

    public void Join()
    {
        var products = Packages.ProductsOf(PURCHASE_EVENT_REWARD_TYPE.LEVELUP_PACKAGE, packageID);
        ShopTemplet = products.FirstOrDefault();
        if (products.Count == 0)
        {
            Log.ErrorAndExit($"[ShopLevelUpPackageTemplet] 해당 레벨업 패키지 ID와 연결된 상품이 존재하지 않음 m_PackageID : {packageID}");
        }
        else if (products.Count > 1)
        {
            Log.ErrorAndExit(
                $"[ShopLevelUpPackageTemplet] 동일한 레벨업 패키지 ID를 가지는 상품이 두개 이상 존재함 m_PackageID : {packageID}, ProductIds : {Packages.IDs(products)}"
            );
        }
    }

    public void Validate() => datas.ForEach(static step => step.Validate());
}
