/*
 * Feeds shop tables written as Lua text through the loaders and checks the products, tabs and
 * packages that come out. Load builds the texts, reads tabs and products, then joins and validates
 * them; the tests look at the result through the static Find methods and at the errors gathered in
 * the log. Tables and script source are static, so Dispose has to empty them after each test.
 */
using System.Globalization;

namespace Veltrane.Model.Tests;

public sealed class ShopTableTests : IDisposable
{
    /// <summary>
    /// Puts a product into the chain tab, sub index 2, and leaves the text open for the chain index
    /// and further columns.
    /// </summary>
    const string Chain = "m_TabSubIndex = 2, m_ChainIndex = ";

    readonly LogLines log = new();

    /// <summary>
    /// The sound columns name item 1 both as the goods and as the currency, so it is added before a
    /// test loads anything.
    /// </summary>
    public ShopTableTests() =>
        SmallWorld.Add(new ZVMItemMiscTemplet { m_ItemMiscID = 1, m_ItemMiscType = ZVM_ITEM_MISC_TYPE.IMT_RESOURCE });

    public void Dispose()
    {
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts();
        log.Dispose();
    }

    /// <summary>
    /// A chain product with a limit resets without any m_QuantityLimitCond, because its tab has
    /// m_ResetDays; without a limit the same tab gives it neither. The last two rows show what must
    /// load without an error: a discount just under 100, a profit rate of 100, a home tab that no
    /// tab table holds, and an interval not known yet.
    /// </summary>
    [Theory]
    [InlineData("", false, false)]
    [InlineData("m_QuantityLimitCond = 'FIXED', m_QuantityLimit = 1", true, false)]
    [InlineData("m_QuantityLimitCond = 'WEEK_TUE', m_QuantityLimit = 1", true, true)]
    [InlineData(Chain + "2, m_QuantityLimit = 1", true, true)]
    [InlineData(Chain + "3", false, false)]
    [InlineData("m_TabID = 'TAB_HOME_LEVEL', m_DiscountRate = 99.9, m_ProfitRate = 100", false, false)]
    [InlineData("m_ReturningUserType = 'Return15', m_EventDateStrID = 'NOT_KNOWN_BEFORE_SIGN_IN'", false, false)]
    public void A_tab_with_reset_days_decides_the_limits_of_its_products(string columns, bool limited, bool resets)
    {
        var product = Load(columns)!;

        Assert.Empty(log.Errors);
        Assert.Equal((limited, resets), (product.HasLimit(), product.IsCountResetType()));
    }

    /// <summary>
    /// The limits meet those of the good rows above: a discount of 100 fails where 99.9 passes, and
    /// a profit rate of 99 fails where 100 passes.
    /// </summary>
    [Theory]
    [InlineData("m_ItemName = false", "no m_ItemName. filename:LUA_SHOP_TEMPLET_01")]
    [InlineData("m_TabSubIndex = 1", "invalid tab id:TAB subIndex:1")]
    [InlineData("m_DiscountRate = 100", "m_DiscountRate:100")]
    [InlineData("m_ProfitRate = 99", "m_ProfitRate:99")]
    [InlineData("m_Price = 0", "무료상품")]
    [InlineData("m_PaidValue = 1", "유료재화")]
    [InlineData("m_PriceItemID = 0, m_refundMedalCount = 1", "우편 정보")]
    [InlineData("m_InstantProductLimit = 30", "m_UnlockReqType 값이 없는데")]
    [InlineData("m_UnlockReqType = 'SURT_SHOP_BUY_ITEM_ALL', m_UnlockReqValue = 9", "유효하지 않음:9")]
    [InlineData("m_ChainIndex = 1", "비 단계형")]
    public void A_bad_product_is_one_error_and_the_rest_loads(string columns, string error)
    {
        Load(columns);

        Assert.Contains(error, Assert.Single(log.Errors));
        Assert.Contains(ShopItemTemplet.Find(2), ShopTabTemplet.Find("TAB", 0)!.Goods);
    }

    /// <summary>
    /// With reset days 15 and 1 and an offset of four hours, 03:00 on the 15th still waits for that
    /// day, exactly 04:00 is its own answer, and after the 15th the search goes on into the next
    /// month and year.
    /// </summary>
    [Theory]
    [InlineData("2026-12-15 03:00", "2026-12-15 04:00")]
    [InlineData("2026-12-15 04:00", "2026-12-15 04:00")]
    [InlineData("2026-12-01 05:00", "2026-12-15 04:00")]
    [InlineData("2026-12-31 05:00", "2027-01-01 04:00")]
    public void A_chain_starts_again_on_its_next_day(string now, string expected)
    {
        Load("");

        Assert.True(
            ShopTabTemplet
                .Find("TAB", 2)!
                .CalcNextResetTime(DateTime.Parse(now, CultureInfo.InvariantCulture), TimeSpan.FromHours(4), out var next)
        );
        Assert.Equal(DateTime.Parse(expected, CultureInfo.InvariantCulture), next);
    }

    [Fact]
    public void Packages_are_read_on_first_use_and_know_their_steps_and_product()
    {
        var product = Load("m_PurchaseEventType = 'CONSUMER_PACKAGE', m_PurchaseEventValue = 7");
        // The source is replaced after the shop tables are loaded and before the first Find, which
        // reads the package tables. The amounts stand out of order, so the group has to sort them,
        // and reward 1 is left out because its id is 0.
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_ACQ_PACKAGE_TEMPLET"] = """
                ACQ_PACKAGE_TEMPLET = {}
                for i, spent in ipairs({ 500, 100, 300 }) do
                    ACQ_PACKAGE_TEMPLET[i] = { m_PackageID = 7, ConsumeRequireItemID = 1, ConsumeRequireItemValue = spent, m_MailTitle = 'T', m_MailDesc = 'D',
                        m_RewardType_1 = 'RT_MISC', m_RewardID_1 = 0, m_RewardValue_1 = 9, m_RewardType_2 = 'RT_MISC', m_RewardID_2 = 101, m_PaidValue_2 = spent }
                end
                """,
            ["LUA_LEVELUP_PACKAGE_TEMPLET"] = """
                LEVELUP_PACKAGE_TEMPLET = {}
                for i = 1, 3 do LEVELUP_PACKAGE_TEMPLET[i] = { m_PackageID = 7, m_LevelRequire = 10 * i, m_MailTitle = 'T', m_MailDesc = 'D' } end
                """,
        };

        var package = ConsumerPackageGroupTemplet.Find(7)!;

        Assert.Same(product, package.ShopTemplet);
        // Steps count from 1 by the amount spent: 299 has passed only 100, and exactly 300 reaches
        // the second step.
        Assert.Equal((0, 1, 2), (package.RewardLevel(0), package.RewardLevel(299), package.RewardLevel(300)));
        Assert.Equal("[RT_MISC] id:101 count:100 paymentType:NIPT_PAID", Assert.Single(package.GetRewardData(1)!.RewardInfos).DebugName);
        // The lower bound is left out and the upper one taken in, so of the levels 10, 20 and 30
        // only 20 fits.
        Assert.Equal(20, Assert.Single(ShopLevelUpPackageGroupTemplet.Find(7)!.GetGroupDatas(10, 20)).LevelRequire);
    }

    /// <summary>Product 1 with the given columns, beside a sound product 2, checked before any interval is known.</summary>
    static ShopItemTemplet? Load(string columns)
    {
        const string sound =
            "m_TabID = 'TAB', m_bEnabled = true, m_ItemType = 'RT_MISC', m_ItemID = 1, m_FreeValue = 1, m_PriceItemID = 1, m_Price = 5, m_ItemName = 'N'";
        const string tab = "m_TabID = 'TAB', m_TabName = 'N', m_ShopDisplay = 'Item'";
        // The tested columns follow the sound ones, so a name given twice takes the tested value.
        // Each table is spread over two numbered texts that the loaders read together.
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_SHOP_TAB_TEMPLET_01"] =
                $"m_ShopTabTable = {{ {{ {tab}, m_TabSubIndex = 2, m_bTabChain = true, m_ResetDays = '15,1' }} }}",
            ["LUA_SHOP_TAB_TEMPLET_02"] = $"m_ShopTabTable = {{ {{ {tab}, m_TabSubIndex = 0 }} }}",
            ["LUA_SHOP_TEMPLET_01"] = $"m_ShopTable = {{ {{ m_ProductID = 1, {sound}, {columns} }} }}",
            ["LUA_SHOP_TEMPLET_02"] = $"m_ShopTable = {{ {{ m_ProductID = 2, {sound} }} }}",
        };
        // Tabs are read first, as products refer to them by id and sub index; joining and
        // validation follow once both tables are there.
        ShopTabTempletContainer.Load();
        ShopItemTemplet.Load();
        ZVMTempletContainer<ShopItemTemplet>.Join();
        ZVMTempletContainer<ShopItemTemplet>.Validate();
        ShopTabTemplet.Values.ToList().ForEach(static one => one.Validate());
        return ShopItemTemplet.Find(1);
    }
}
