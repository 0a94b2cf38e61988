/*
 * Downloads a configuration document in a routine of this component and keeps it parsed.
 * DownloadConfigFile starts Download, which has ConfigDocuments.Fetch save the text and then
 * parses it with ReadConfigFile. The document is stored before the callback runs, so the callback
 * can read it. ReadConfigFile also works alone, on a file saved earlier.
 */
using System.Collections;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

/// <summary>Reads a configuration document without applying it, for scenes that want to look at one.</summary>
public sealed class ZVCConfigFileDownloader : Component
{
    string m_ConfigAddressFilePath = "";

    /// <summary>The last document read.</summary>
    public ZVCConfigFileData? m_downLoadedConfigFileData { get; private set; }

    /// <param name="addressFilePath">A file that names the document's address.</param>
    /// <param name="onResult">Gets one result, whatever happens.</param>
    public void DownloadConfigFile(string addressFilePath, Action<ZVC_PUBLISHER_RESULT_CODE>? onResult)
    {
        // Set before the start, because Download takes its path from the field.
        m_ConfigAddressFilePath = addressFilePath;
        StartRoutine(Download(onResult));
    }

    public static ZVCConfigFileData? ReadConfigFile()
    {
        var path = ConfigDocuments.ConfigPath;
        if (!File.Exists(path))
        {
            Log.Error($"TargetFile does not exist. FileName [{path}]");
            return null;
        }

        // Null either because the file holds no JSON object or because its port is no number; the
        // log line below covers both.
        var data = ConfigDocuments.Read(path) is { } document ? ZVCConfigFileData.From(document) : null;
        if (data is null)
        {
            Log.Error($"Invalid json. FileName [{path}]");
        }

        return data;
    }

    IEnumerator Download(Action<ZVC_PUBLISHER_RESULT_CODE>? onResult)
    {
        // Drops the earlier document, so that null at the end means that this download failed.
        m_downLoadedConfigFileData = null;
        if (ConfigDocuments.Read(m_ConfigAddressFilePath) is { } addressFile)
        {
            var isSaved = false;
            yield return ConfigDocuments.Fetch(
                addressFile,
                ZVCDefineManager.DEFINE_PIRREK && ZVCDefineManager.DEFINE_IOS,
                success => isSaved = success
            );
            m_downLoadedConfigFileData = isSaved ? ReadConfigFile() : null;
        }

        // A missing address file counts as a failure here, while ServerInformation.FetchConfig
        // accepts it.
        onResult?.Invoke(m_downLoadedConfigFileData is null ? NPRC_SERVERINFO_FAIL_FETCH_DOWNLOAD_ADDRESS : NPRC_OK);
    }
}
