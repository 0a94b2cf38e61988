/*
 * Checks how asset references are split into bundle and name, and how JSON documents and the data
 * version are read from whatever source ZVMLua.Source holds. That source is static, so the second
 * test swaps it as it goes and puts a plain one back at the end.
 */
namespace Veltrane.Model.Tests;

public class ZVMAssetNameTests
{
    [Theory]
    [InlineData("A@B", "A@B", "A@P_B")]
    [InlineData("B", "D@B", "D@P_B")]
    [InlineData("@B", "D@@B", "D@P_@B")]
    [InlineData("A@B@C", "A@B", "A@P_B")]
    [InlineData("", "D@", "D@")]
    public void A_reference_may_name_its_bundle(string text, string plain, string prefixed)
    {
        Assert.Equal(plain, ZVMAssetName.ParseBundleName("D", text).ToString());
        Assert.Equal(prefixed, ZVMAssetName.ParseBundleName("D", text, "P_").ToString());
    }

    [Fact]
    public void Json_documents_and_the_data_version_come_from_bundles()
    {
        using var log = new LogLines();
        ZVMLua.Source = new Documents();
        try
        {
            var json = new ZVMJson();
            Assert.False(json.LoadCommonPath("b", "BROKEN"));
            Assert.False(json.LoadCommonPath("b", "NONE"));
            Assert.True(json.LoadCommonPath("b", "GOOD"));
            Assert.Equal(3, (int)json.Nodes.Single()["a"]!);
            // One ZVMJson takes one document: after GOOD has been loaded, a further load throws.
            // The two failed loads before it did not use the object up.
            Assert.Throws<InvalidOperationException>(() => json.LoadCommonPath("b", "GOOD"));
            Assert.Equal("루아 로딩 에러 FileName : BROKEN, BundleName : b", log.Errors[0]);
            Assert.Equal("Resources.Load null: NONE", log.Errors[2]);

            ZVMLua.Source = new ScriptTexts { ["LUA_DATA_VERSION"] = "m_DataVersion = { DataVersion = 42 }" };
            ZVMDataVersion.LoadFromLUA();
            // A version script without the table must leave the version read before in place,
            // hence still 42.
            ZVMLua.Source = new ScriptTexts { ["LUA_DATA_VERSION"] = "" };
            ZVMDataVersion.LoadFromLUA();
            Assert.Equal(42, ZVMDataVersion.DataVersion);
        }
        finally
        {
            ZVMLua.Source = new ScriptTexts();
        }
    }

    sealed class Documents : IScriptSource
    {
        public byte[]? ReadLooseFile(string path) => null;

        /// <summary>
        /// GOOD begins with a byte order mark that the loader has to cope with, and BROKEN is an
        /// object that never closes. Other names give null although HasAsset says yes, which leads
        /// to the null error in the log.
        /// </summary>
        public byte[]? ReadAsset(string bundleName, string assetName) =>
            assetName switch
            {
                "GOOD" => [.. "\uFEFF{\"a\":3}"u8],
                "BROKEN" => [.. "{"u8],
                _ => null,
            };

        public bool HasAsset(string bundleName, string assetName) => true;
    }
}
