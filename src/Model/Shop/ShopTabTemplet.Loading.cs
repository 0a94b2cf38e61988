/*
 * Builds shop tabs from table rows and gathers their products. LoadFromLUA checks the required
 * columns, creates the tab and has LoadResetDays fill its reset days. Products then put themselves
 * into the tab through Add during their own join, and JoinIntervalTemplet resolves the name of the
 * tab's interval.
 */
using System.Globalization;

namespace Veltrane.Model;

public sealed partial class ShopTabTemplet
{
    public static ShopTabTemplet? LoadFromLUA(ZVMLua lua)
    {
        // A row of another contents version is skipped without a message, while a missing column
        // or a negative subIndex goes through Expect. The single & reads all four columns even
        // after one fails, which also gives the variables used further down a value.
        if (
            !ZVMContentsVersionManager.CheckContentsVersion(lua)
            || !lua.Expect(
                lua.GetData("m_TabID", out var type, "")
                    & lua.GetData("m_TabSubIndex", out int subIndex, 0)
                    & lua.GetData("m_TabName", out var name, "")
                    & lua.GetData("m_ShopDisplay", out ShopDisplayType display),
                "[ShopTab] a required column is missing."
            )
            || !lua.Expect(subIndex >= 0, $"[ShopTab] invalid subIndex:{subIndex} tabType:{type}")
        )
        {
            return null;
        }

        var tab = new ShopTabTemplet
        {
            TabType = type!,
            SubIndex = subIndex,
            m_TabName = name!,
            m_ShopDisplay = display,
            m_TabImageSelect = lua.GetText("m_TabImageSelect"),
            m_TopBannerText = lua.GetText("m_TopBannerText"),
            m_ImgBGSelected = lua.GetText("m_ImgBGSelected"),
            m_ImgBGUnSelected = lua.GetText("m_ImgBGUnSelected"),
            m_SpecialColorCode = lua.GetText("m_SpecialColorCode"),
            m_PackageGroupID = lua.GetText("m_PackageGroupID"),
            m_HideWhenSoldOut = lua.GetBoolean("m_HideWhenSoldOut", false),
            m_Visible = lua.GetBoolean("m_Visible", true),
            intervalId = lua.GetString("m_DateStrID", null),
            m_ResourceTypeID_1 = lua.GetInt32("m_ResourceTypeID_1", 0),
            m_ResourceTypeID_2 = lua.GetInt32("m_ResourceTypeID_2", 0),
            m_ResourceTypeID_3 = lua.GetInt32("m_ResourceTypeID_3", 0),
            m_ResourceTypeID_4 = lua.GetInt32("m_ResourceTypeID_4", 0),
            m_ResourceTypeID_5 = lua.GetInt32("m_ResourceTypeID_5", 0),
            m_OpenTag = lua.GetString("m_OpenTag", null),
            m_TagImage = lua.GetEnum("m_TagImage", ShopItemRibbon.None),
            IsChainTab = lua.GetBoolean("m_bTabChain", false),
            IsBundleTab = lua.GetBoolean("m_bBundlePurchase", false),
        };
        tab.LoadResetDays(lua);
        return tab;
    }

    /// <summary>Called by the product's join.</summary>
    public void Add(ShopItemTemplet product)
    {
        // The step is checked only in a chain tab, where 1 to MaxChainCount is allowed; a product
        // that left it at 0 is an error there.
        goods.Add(product);
        if (IsChainTab && product.m_ChainIndex is < 1 or > MaxChainCount)
        {
            Log.ErrorAndExit($"[ShopTab] invalid chainIndex:{product.m_ChainIndex} productId:{product.m_ProductID}");
        }
    }

    /// <summary>
    /// An unknown interval name is collected in ZVMTempletError, whereas the same fault in a
    /// product goes to Log.ErrorAndExit.
    /// </summary>
    public void JoinIntervalTemplet()
    {
        EventIntervalTemplet = ZVMIntervalTemplet.Named(intervalId);
        ZVMTempletError.Require(
            EventIntervalTemplet != ZVMIntervalTemplet.Unuseable,
            $"[ShopTab:{TabId}] invalid interval id:{intervalId}"
        );
    }

    void LoadResetDays(ZVMLua lua)
    {
        var text = lua.GetText("m_ResetDays");
        // Splitting an empty text would give one empty piece, which is no number and would be
        // reported. The empty list avoids that for tabs without reset days.
        foreach (var piece in text.Length == 0 ? [] : text.Split(','))
        {
            // A piece that is no number is reported and left out, and the others are kept. The
            // range of the days is not checked here but in ValidateChain.
            if (lua.Expect(int.TryParse(piece, CultureInfo.InvariantCulture, out var day), "[ShopTab] invalid ResetDays data:" + text))
            {
                resetDays.Add(day);
            }
        }

        // The days end up in ascending order whatever the table says: "15,1" becomes 1, 15. A day
        // given twice stays twice.
        resetDays.Sort();
    }
}
