/*
 * Describes one welfare buff on sale: its company buff, its price in items and its display texts.
 * LoadFromLua builds a row, Join then resolves the price item and the buff from their own tables,
 * and Validate checks ids, amount and currency. BuffTemplet is null until Join has run. Find and
 * GetCompanyBuffGroups read the shared container, so they see only rows stored there.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A company buff that a member buys, for themselves or for the whole guild.</summary>
public sealed class GuildWelfareTemplet : IZVMTemplet
{
    public int ID;
    public WELFARE_BUFF_TYPE WelfareCategory;
    public int CompanyBuffID;
    public int CompanyBuffGroupID;
    public int WelfareRequireItemID;
    public int WelfareRequireItemValue;

    public int Key => ID;

    public int Order { get; private init; }

    public string WelfareTextTitle { get; private init; } = "";

    public string WelfareTextDesc { get; private init; } = "";

    public int WelfareLvDisplay { get; private init; }

    public UnlockInfo m_UnlockInfo { get; private init; }

    /// <summary>
    /// Built on first read and then kept, so later changes to the two fields do not reach it. It
    /// must not be read before both are loaded.
    /// </summary>
    public MiscItemUnit ReqMiscItem => field ??= new(WelfareRequireItemID, WelfareRequireItemValue);

    public ZVMCompanyBuffTemplet? BuffTemplet { get; private set; }

    public static GuildWelfareTemplet? Find(int id) => ZVMTempletContainer<GuildWelfareTemplet>.Find(id);

    /// <summary>The buffs of one group; null for an unknown one.</summary>
    public static List<int>? GetCompanyBuffGroups(int groupId)
    {
        // Scans the rows on each call and returns a new list of buff ids, not of groups: two rows
        // of the group with buffs 71 and 72 give 71, 72.
        var rows = ZVMTempletContainer<GuildWelfareTemplet>.Values.Where(row => row.CompanyBuffGroupID == groupId);
        return rows.Select(static row => row.CompanyBuffID).ToList() is { Count: > 0 } buffs ? buffs : null;
    }

    public static GuildWelfareTemplet? LoadFromLua(ZVMLua lua)
    {
        // A row that fails the version check yields null before its columns are read below.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new GuildWelfareTemplet
        {
            Order = lua.GetInt32("m_OrderList", 0),
            WelfareTextTitle = lua.GetText("m_WelfareTextTitle"),
            WelfareTextDesc = lua.GetText("m_WelfareTextDesc"),
            WelfareLvDisplay = lua.GetInt32("m_WelfareLvDisplay", 0),
            m_UnlockInfo = UnlockInfo.LoadFromLua(lua, nullable: true),
        };
        // The single & evaluates each operand, so all six columns are read even after one fails;
        // && would stop at the first failure.
        var isWhole =
            lua.GetData("ID", ref row.ID)
            & lua.GetDataEnum("m_WelfareCategory", out row.WelfareCategory)
            & lua.GetData("m_CompanyBuffID", ref row.CompanyBuffID)
            & lua.GetData("m_CompanyBuffGroupID", ref row.CompanyBuffGroupID)
            & lua.GetData("m_WelfareRequireItemID", ref row.WelfareRequireItemID)
            & lua.GetData("m_WelfareRequireItemValue", ref row.WelfareRequireItemValue);
        return lua.Whole(isWhole, row);
    }

    public void Join()
    {
        Require(
            ZVMItemManager.GetItemMiscTempletByID(WelfareRequireItemID) is not null,
            $"[GuildWelfare] 잘못된 요구아이템 아이디. requireItemId:{WelfareRequireItemID}"
        );
        BuffTemplet = ZVMCompanyBuffTemplet.Find(CompanyBuffID);
        Require(BuffTemplet is not null, $"[GuildWelfare] 잘못된 버프 아이디. CompanyBuffID:{CompanyBuffID}");
        // Sets the price item's own Templet and also reports an amount of 0 or less.
        ReqMiscItem.Join();
    }

    public void Validate()
    {
        Require(ID >= 1, $"[GuildWelfare] invalid WelfareID :{ID}");
        Require(CompanyBuffID >= 1, $"[GuildWelfare] invalid CompanyBuffID:{CompanyBuffID}");
        // Reads as an implication: a GUILD buff must cost item 24, while a PERSONAL one passes
        // with any item.
        Require(
            WelfareCategory != WELFARE_BUFF_TYPE.GUILD || WelfareRequireItemID == GuildTemplet.UnionPointMiscId,
            $"[GuildWelfare] 연합버프는 연합포인트로만 구매 가능. ID:{ID} reqItemId:{WelfareRequireItemID}"
        );
        Require(WelfareRequireItemValue >= 1, $"[GuildWelfare] 잘못된 요구아이템 수량. WelfareRequireItemValue:{WelfareRequireItemValue}");
    }
}
