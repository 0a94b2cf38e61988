namespace Veltrane.Client.Tests;

public sealed class ConfigFileTests : IDisposable
{
    readonly PatchStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData("""{"ServerName":"Here","VTLoginServerPort":"22"}""", ZVC_PUBLISHER_RESULT_CODE.NPRC_OK)]
    [InlineData("<html>", ZVC_PUBLISHER_RESULT_CODE.NPRC_SERVERINFO_FAIL_FETCH_DOWNLOAD_ADDRESS)]
    public void A_document_is_read_or_refused(string document, ZVC_PUBLISHER_RESULT_CODE expected)
    {
        var addressFile = Path.Combine(stage.Folder, "address.txt");
        File.WriteAllText(addressFile, $$"""{"address":"{{stage.Server.Address}}config"}""");
        stage.Server["config"] = System.Text.Encoding.UTF8.GetBytes(document);
        var downloader = new SceneObject("Config").AddComponent<ZVCConfigFileDownloader>();
        ZVC_PUBLISHER_RESULT_CODE? result = null;
        downloader.DownloadConfigFile(addressFile, code => result = code);
        PatchStage.Until(() => result is not null, "the document");

        Assert.Equal(
            (expected, expected == ZVC_PUBLISHER_RESULT_CODE.NPRC_OK ? 22 : null),
            (result!.Value, downloader.m_downLoadedConfigFileData?.m_LoginServerPort)
        );
    }
}
