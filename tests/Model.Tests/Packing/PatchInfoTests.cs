namespace Veltrane.Model.Tests;

public sealed class PatchInfoTests
{
    [Fact]
    public void A_manifest_has_the_bytes_that_every_client_knows()
    {
        var info = new ZVCPatchInfo { VersionString = "1.0" };
        info.m_dicPatchInfo.Add("a", new ZVCPatchInfo.PatchFileInfo("a", "", 0));
        var stream = new MemoryStream();
        info.Write(stream);

        Assert.Equal(
            "02020000000776657273696F6E0303312E300464617461010100000001030000000301610300030130",
            Convert.ToHexString(stream.ToArray())
        );
        stream.Position = 0;
        Assert.Equal(["a"], ZVCPatchInfo.Read(stream).m_dicPatchInfo.Keys);
    }

    [Theory]
    [InlineData("../a")]
    [InlineData("/a")]
    [InlineData("c:a")]
    [InlineData("b/..\\a")]
    public void Names_that_lead_out_of_the_download_folder_are_left_out(string name)
    {
        var info = new ZVCPatchInfo();
        info.m_dicPatchInfo.Add(name, new ZVCPatchInfo.PatchFileInfo(name, "", 0));
        var stream = new MemoryStream();
        info.Write(stream);
        stream.Position = 0;

        Assert.Empty(ZVCPatchInfo.Read(stream).m_dicPatchInfo);
    }
}
