/*
 * Builds a small content folder with four items and checks that each one lacking a source or a use
 * is reported, unless ItemsByRule.tsv gives a reason. A reason that the tables make needless is
 * reported too.
 */
namespace Veltrane.Packer.Tests;

public sealed class ItemPurposeTests
{
    [Fact]
    public void An_item_needs_a_use_and_a_way_to_get_it_or_a_reason()
    {
        using var sample = new SampleContent();
        sample["ab_script/LUA_ITEM_MISC_TEMPLET.lua"] = """
            items = {
                { m_ItemMiscID = 1, m_ItemMiscStrID = "ITEM_COIN", m_ItemMiscType = "IMT_RESOURCE" },
                { m_ItemMiscID = 2, m_ItemMiscStrID = "ITEM_LETTER", m_ItemMiscType = "IMT_MISC" },
                { m_ItemMiscID = 3, m_ItemMiscStrID = "ITEM_EMBLEM", m_ItemMiscType = "IMT_EMBLEM" },
                { m_ItemMiscID = 4, m_ItemMiscStrID = "ITEM_EXP", m_ItemMiscType = "IMT_VIEW" },
            }
            """;
        // This one row gives the letter and makes the coin its price: a source for item 2 and a
        // use for item 1.
        sample["ab_script/LUA_GOODS.lua"] = "goods = { { m_ItemType = 'RT_MISC', m_ItemID = 2, m_PriceItemID = 1 } }";
        sample["ab_script/LUA_RAID_TEMPLET.lua"] = "raids = { { m_StageID = 8001 } }";
        // No raid has stage 0, so the row is reported and doesn't count as a source. The coin
        // therefore still needs its reason below, and no finding calls that reason needless.
        sample["ab_script/LUA_ITEM_DROP_LIST.lua"] = "places = {\n{ ItemID = 1, DropContent = 'Raid', ID = 0 } }";
        sample["../src/ItemsByRule.tsv"] = "ITEM_COIN got\tIt rains.\nITEM_LETTER got\tThe post brings it.";
        var content = new CheckedContent(ContentTree.Read(sample.Root));

        var findings = ContentCheck.Run(content).Select(static finding => finding.Message);
        var items = content.Items.Check(Path.Combine(sample.Root, "../src")).Select(static finding => finding.Message);

        Assert.Contains("ID names nothing in LUA_RAID_TEMPLET.m_StageID: 0", findings);
        string[] expected =
        [
            "No table gives ITEM_EMBLEM, and ItemsByRule.tsv has no reason for it",
            "No table has a use for ITEM_LETTER, and ItemsByRule.tsv has no reason for it",
            "Tables tell how ITEM_LETTER is got",
        ];
        // Sorted, so that the order in which the check finds things doesn't matter. ITEM_COIN and
        // ITEM_EXP must not appear.
        Assert.Equal(expected, items.Order(StringComparer.Ordinal));
    }
}
