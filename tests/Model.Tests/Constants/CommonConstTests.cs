/*
 * Checks how ZVMCommonConst and ZVMConst are read and validated, with the game's own constant
 * table and with deliberately incomplete or wrong ones. The constants are static: Load overwrites
 * them, Join links the ids in them to item and interior templets, and Validate reports what does
 * not fit. A test adds the templets it needs before Join and Validate. Results are read from the
 * static constants and from the lines collected in _log.
 */
using System.Runtime.CompilerServices;

namespace Veltrane.Model.Tests;

public sealed class CommonConstTests : IDisposable
{
    readonly LogLines _log = new();

    /// <summary>
    /// Loading the game's table again undoes the values a test has put into the static constants.
    /// It comes before the source is emptied, because Load sets the source itself, and before the
    /// log is disposed, so that its messages are still caught here.
    /// </summary>
    public void Dispose()
    {
        Load(GameTable());
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();
        ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Drop();
        ZVMOpenTagManager.Drop();
        ZVMLua.Source = new ScriptTexts();
        _log.Dispose();
    }

    [Fact]
    public void The_games_own_table_is_complete_and_valid()
    {
        // What it needs of other tables: its items and the office's first interiors.
        foreach (var id in (int[])[1, 3, 8, 19, 101, 503, 1031, 1032, 1033, 1050])
        {
            ZVMTempletContainer<ZVMItemMiscTemplet>.Add(new() { m_ItemMiscID = id });
        }

        // These two items need a type as well, where an id is enough for the others.
        ZVMTempletContainer<ZVMItemMiscTemplet>.Add(new() { m_ItemMiscID = 23, m_ItemMiscType = ZVM_ITEM_MISC_TYPE.IMT_MISC });
        ZVMTempletContainer<ZVMItemMiscTemplet>.Add(new() { m_ItemMiscID = 24, m_ItemMiscType = ZVM_ITEM_MISC_TYPE.IMT_VIEW });
        foreach (var id in (int[])[210001, 210002, 210003])
        {
            ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Add(new() { m_ItemMiscID = id });
        }

        // The tag is set before loading, so that the imprint constants are in force when they are
        // checked.
        ZVMOpenTagManager.TryAddTag(ZVMCommonConst.ImprintOpenTag);

        Load(GameTable());
        // Join has to follow Load and precede Validate; without it the Templet and DefaultWallItem
        // read below would not be linked.
        ZVMCommonConst.Join();
        ZVMCommonConst.Validate();

        Assert.Empty(_log.Errors);
        Assert.Equal(TimeSpan.FromMinutes(10), ZVMCommonConst.RECHARGE_TIME);
        Assert.Equal(8, ZVMEventPassConst.TotalMissionRerollCount);
        Assert.Equal(1.5f, ZVMCommonConst.GetEquipIimprintMainOptEffect(ITEM_EQUIP_POSITION.IEP_ACC2).GetMultiplyValue(true));
        Assert.Equal(100, ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel);
        // RAISE adds 30% to the cost: 1000 becomes 1300.
        Assert.Equal(1300, ZVMCommonConst.Negotiation.CalcCreditCost(NEGOTIATE_BOSS_SELECTION.RAISE, 1000));
        Assert.Equal(
            (100000, 1),
            (ZVMCommonConst.Guild.Creation.ReqMiscItems[0].Count, ZVMCommonConst.Guild.Creation.ReqMiscItems[0].Templet?.Key)
        );
        Assert.Equal(210002, ZVMCommonConst.Office.DefaultWallItem?.Key);
    }

    [Fact]
    public void What_a_table_leaves_out_is_reported_and_the_rest_is_read()
    {
        // Two constants of SHOP and GAME are left out, and whole sections are missing.
        Load("SHOP = { FeaturedListExhibitCount = 7 } GAME = { VALID_LAND_PVE = {0.3, 0.5} } Skip = { MiscItemId = 9, MiscItemCount = 1 }");
        // A constant that the table omits still has a usable value: the count is read as 7 while
        // the threshold stands at 119000.
        Assert.Equal((7, 119000), (ZVMCommonConst.FeaturedListExhibitCount, ZVMCommonConst.FeaturedListTotalPaymentThreshold));
        Assert.Equal([0.3f, 0.5f], ZVMCommonConst.VALID_LAND_PVE);
        Assert.Equal([0.4f, 0.6f, 0.8f], ZVMCommonConst.VALID_LAND_PVP);
        Assert.Equal(9, ZVMCommonConst.SkipCostMiscItemId);
        Assert.Contains("[GAME/VALID_LAND_PVP] loading game data table failed.", _log.Errors);
        Assert.Contains("[OfficeConst] loading Office table failed.", _log.Errors);
        // Some gaps are tolerated: no error mentions Shop, m_SystemData or Imprint.
        Assert.DoesNotContain(_log.Errors, line => line.Contains("Shop") || line.Contains("m_SystemData") || line.Contains("Imprint"));
        // The summary line for the whole file comes last, after those for the single sections.
        Assert.Equal("fail loading lua file:LUA_COMMON_CONST", _log.Errors[^1]);
    }

    [Fact]
    public void Each_bad_constant_is_named()
    {
        // The appended text is Lua that runs after the tables are built, so each assignment
        // overwrites one valid constant. Each value is just past its limit: a ratio above 1, a
        // length above 15, a daily limit above 100.
        Load(
            GameTable()
                + " Dungeon.PaybackRatio = 1.01 EQUIP_PRESET.EQUIP_PRESET_NAME_MAX_LENGTH = 16 Office.OfficeHostNameCard.DayLimit = 101"
        );
        ZVMCommonConst.Validate();
        Assert.Contains("[LUA_COMMON_CONST] 이터니움 환급 비율이 잘못되었습니다. Dungeon/PaybackRatio:1.01", _log.Errors);
        Assert.Contains("[EquipPreset] invalid name Max Length. input:16. DB coverage:1~15", _log.Errors);
        Assert.Contains("[Office] 수령 가능 명함 일일 제한 수량이 유효하지 않음: 101", _log.Errors);
        // This error comes from the empty item container, not from the appended text: no test item
        // with id 3 was added here.
        Assert.Contains("[LUA_COMMON_CONST] 스킵 비용 misc id가 잘못되었습니다. miscId:3", _log.Errors);
    }

    [Fact]
    public void Fixed_items_must_exist()
    {
        // No items are loaded, so each fixed id that is looked up yields an error.
        ZVMConst.Validate();
        Assert.Equal(7, _log.Errors.Count);
        Assert.Equal("채용계약서 id가 올바르지 않음. id:1001", _log.Errors[0]);
        Assert.Equal("<MiscId>-5", ZVMConst.ServerString.BuildMiscId(-5));
    }

    /// <summary>
    /// Replaces the whole Lua source with this one script, then reads it into the static constants;
    /// errors are logged, not thrown.
    /// </summary>
    static void Load(string table)
    {
        ZVMLua.Source = new ScriptTexts { ["LUA_COMMON_CONST"] = table };
        ZVMCommonConst.LoadFromLUA("LUA_COMMON_CONST");
    }

    /// <summary>
    /// The compiler fills in the path of the calling source file, so the table is found from the
    /// source tree, wherever the tests run. Three steps up from this folder lead to the root that
    /// holds content; moving the file to another depth breaks the path.
    /// </summary>
    static string GameTable([CallerFilePath] string here = "") =>
        File.ReadAllText(Path.Combine(Path.GetDirectoryName(here)!, "../../../content/tables/ab_script/LUA_COMMON_CONST.lua"));
}
