/*
 * Checks which conditions for unlocking content a player's record meets, and when newly available
 * content is announced. The constructor gives the stage's manager one user and fills that record
 * together with static templet tables, arranged so that each condition has one id that is met and
 * one that is not. The tests then query the static unlock and content managers, some of them after
 * changing the record. Dispose empties the tables, since static data would otherwise reach later
 * tests.
 */
using static Veltrane.Model.STAGE_UNLOCK_REQ_TYPE;

namespace Veltrane.Client.Tests;

public sealed class ContentUnlockTests : IDisposable
{
    readonly ShellStage stage = new();
    readonly ZVMUserData user = new() { m_UserUID = 1 };

    public ContentUnlockTests()
    {
        stage.Manager.SetMyUserData(user);
        user.OfficeData.SetData(new() { openedSectionIds = [102], rooms = [new() { id = 7 }] });
        // Both products below have a limit of 3. Product 5 was bought 3 times and is used up,
        // product 6 only twice, so "bought all" holds for 5 and not for 6.
        user.m_ShopData.histories[5] = new() { shopId = 5, purchaseCount = 3 };
        user.m_ShopData.histories[6] = new() { shopId = 6, purchaseCount = 2 };
        ZVMTempletContainer<ShopItemTemplet>.SetForTest(
            5,
            new()
            {
                m_ProductID = 5,
                m_QuantityLimit = 3,
                resetType = SHOP_RESET_TYPE.FIXED,
            }
        );
        ZVMTempletContainer<ShopItemTemplet>.SetForTest(
            6,
            new()
            {
                m_ProductID = 6,
                m_QuantityLimit = 3,
                resetType = SHOP_RESET_TYPE.FIXED,
            }
        );
        ZVMTempletContainer<ZVMShadowPalaceTemplet>.SetForTest(1, new() { PALACE_ID = 1, BATTLE_GROUP_ID = 1 });
        ZVMTempletContainer<ZVMShadowPalaceTemplet>.SetForTest(2, new() { PALACE_ID = 2, BATTLE_GROUP_ID = 1 });
        // Both palaces use battle group 1 with its two battles. Palace 1 has a best time for each;
        // the second entry of palace 2 keeps the default of zero, so that palace is not cleared.
        ZVMShadowPalaceManager.dicShadowBattleTemplet[1] = [new(), new()];
        user.m_ShadowPalace.palaceDataList =
        [
            new() { palaceId = 1, dungeonDataList = [new() { bestTime = 9 }, new() { bestTime = 8 }] },
            new() { palaceId = 2, dungeonDataList = [new() { bestTime = 9 }, new()] },
        ];
    }

    public void Dispose()
    {
        ZVMTempletContainer<ShopItemTemplet>.Drop();
        ZVMTempletContainer<ZVMShadowPalaceTemplet>.Drop();
        ZVMShadowPalaceManager.dicShadowBattleTemplet.Clear();
        stage.Dispose();
    }

    [Fact]
    public void The_players_record_says_what_is_open()
    {
        (STAGE_UNLOCK_REQ_TYPE Type, int Met, int Unmet)[] cases =
        [
            (SURT_OPEN_SECTION, 102, 101),
            (SURT_OPEN_ROOM, 7, 8),
            (SURT_SHOP_BUY_ITEM_ALL, 5, 6),
            (SURT_CLEAR_PALACE, 1, 2),
        ];
        foreach (var (type, met, unmet) in cases)
        {
            // The message names type and id, because one loop covers all the cases and a bare
            // failure would not tell which one broke.
            Assert.True(ZVMContentUnlockManager.IsContentUnlocked(user, new UnlockInfo(type, met)), $"{type} {met}");
            Assert.False(ZVMContentUnlockManager.IsContentUnlocked(user, new UnlockInfo(type, unmet)), $"{type} {unmet}");
        }
    }

    [Fact]
    public void A_product_is_announced_once_as_soon_as_it_can_be_bought()
    {
        var soldOut = ShopItemTemplet.Find(5)!;
        (soldOut.m_bUnlockBanner, soldOut.m_bEnabled, soldOut.m_PriceItemID) = (true, true, ZVMMain.IMI_CREDIT);
        var content = new ZVCContentManager.ZVCUnlockableContent(soldOut);
        // All 3 purchases are spent, so marking the product must add nothing.
        ZVCContentManager.MarkAsUnlockedContent(content);
        Assert.False(ZVCContentManager.HasUnlockedContent());

        // With no purchases on record the limit leaves room again, and the same content object is
        // now accepted.
        user.m_ShopData.histories[5].purchaseCount = 0;
        ZVCContentManager.MarkAsUnlockedContent(content);
        Assert.True(ZVCContentManager.HasUnlockedContent());
        // The manager is static, so the session is ended here to keep the announced product out of
        // later tests.
        ZVCContentManager.DoAfterLogout();
    }

    [Fact]
    public void Who_has_come_back_has_what_is_for_him_until_his_time_is_over()
    {
        // The kind of returning user travels as text, the name of the enum member, while the
        // numeric value stays 0.
        var condition = new UnlockInfo(SURT_RETURN_USER, 0, nameof(ReturningUserType.Return15));
        Assert.False(ZVMContentUnlockManager.IsContentUnlocked(user, condition));
        Assert.False(ZVMContentUnlockManager.IsStarted(condition));
        // Without a matching state on the user there is no end to report, and MinValue says so.
        Assert.Equal(DateTime.MinValue, ZVMContentUnlockManager.GetConditionTimeLimit(condition));

        // The end lies 3 days ahead and the start 15 days before it, that is 12 days ago, so the
        // present falls inside the span. The limit reported below must be this very end.
        var end = DateTime.UtcNow.AddDays(3);
        user.SetReturningUserStates([
            new()
            {
                type = ReturningUserType.Return15,
                startDate = end.AddDays(-15),
                endDate = end,
            },
        ]);

        Assert.True(ZVMContentUnlockManager.IsContentUnlocked(user, condition));
        Assert.Equal(end, ZVMContentUnlockManager.GetConditionTimeLimit(condition));
    }
}
