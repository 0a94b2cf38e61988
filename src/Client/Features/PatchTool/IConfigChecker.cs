using System.Collections;

namespace Veltrane.Client;

/// <summary>Checks what the servers of a configuration document serve, for the windows of the patch-check tool.</summary>
public interface IConfigChecker
{
    string PatchFileAddress { get; }

    ZVCPatchDownloader.VersionStatus vs { get; }

    /// <summary>Several lines on addresses and versions.</summary>
    string VersionInfoStr { get; }

    string DownLoadAddress { get; }

    string DefaultVersionJson { get; }

    string AssetBundleVersion { get; }

    string logStr { get; }

    /// <summary>What to look at after a failure.</summary>
    string ErrorSolutionStr { get; }

    string BaseFileServerAddress { get; set; }

    string ProtocolVersion { get; set; }

    /// <summary>The log view shows the tags of the login reply instead.</summary>
    bool OpenTag { get; set; }

    bool ContentTag { get; set; }

    bool IsSaveToTag { get; }

    ZVCPatchInfo? PatchInfo { get; }

    void Init();

    IEnumerator StartDownLoad();

    IEnumerator ConfigRequest();

    IEnumerator UpdateServerInfo();

    IEnumerator RunAll();

    IEnumerator ExtraAssetRunAll();

    void RequestLoginConnection();

    void Update();

    void SaveTagListToText();

    void SaveLogToText();
}
