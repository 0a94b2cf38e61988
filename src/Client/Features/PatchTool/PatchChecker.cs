using System.Collections;
using System.Text;
using static Veltrane.Client.ZVCPatchDownloader;

namespace Veltrane.Client;

/// <summary>Shows what the game's own downloader reports of a check. It has no run of its own.</summary>
/// <param name="_configCheckerImplementation">Holds the configuration address, which this one has no use for.</param>
public sealed partial class PatchChecker(IConfigChecker? _configCheckerImplementation = null) : IConfigChecker
{
    const string key = "[ PatchChecker ]";

    readonly StringBuilder _sb = new();
    string _lastLog = "";
    string? _str;

    public string PatchFileAddress =>
        ZVCConnectionInfo.DownloadServerAddress2.Length > 0
            ? ZVCConnectionInfo.DownloadServerAddress2
            : ZVCConnectionInfo.DownloadServerAddress;

    public VersionStatus vs => Instance?.VersionCheckStatus ?? VersionStatus.Unchecked;

    public string VersionInfoStr =>
        Instance is not { } downloader
            ? "Not Set"
            : string.Join(
                Environment.NewLine,
                "Address              : " + PatchFileAddress,
                "Build Check Status   : " + downloader.BuildCheckStatus,
                "Version Check Status : " + downloader.VersionCheckStatus,
                "Download Status      : " + downloader.DownloadStatus,
                $"Total Size           : {downloader.TotalSize / (1024f * 1024)} [MB]",
                $"Current Size         : {downloader.CurrentSize}"
            );

    public string DownLoadAddress =>
        AssetBundleVersion.Length == 0 ? "" : $"{PatchFileAddress}{Utility.GetPlatformName()}/{AssetBundleVersion}/";

    public string DefaultVersionJson => "/version.json";

    public string AssetBundleVersion { get; set; } = "";

    /// <summary>The newest lines only.</summary>
    public string logStr
    {
        get
        {
            if (_sb.Length > 0)
            {
                _lastLog = _sb.ToString();
            }

            _sb.Clear();
            return _lastLog;
        }
    }

    public string ErrorSolutionStr => _str is { Length: 0 } ? "-" : _str ?? "";

    public string BaseFileServerAddress
    {
        get => _configCheckerImplementation?.BaseFileServerAddress ?? "";
        set => _configCheckerImplementation?.BaseFileServerAddress = value;
    }

    public string ProtocolVersion { get; set; } = "";

    public bool OpenTag { get; set; }

    public bool ContentTag { get; set; }

    public bool IsSaveToTag => false;

    public ZVCPatchInfo? PatchInfo => null;

    public void Init()
    {
        EngineLog.Logged -= Handling;
        EngineLog.Logged += Handling;
    }

    /// <summary>Starts a check; its result comes later.</summary>
    public IEnumerator ConfigRequest()
    {
        ZVCPublisherModule.InitInstance(static (_, _) => { });
        var downloader = Instance ?? ZVCPatcher.CreateDownloader();
        downloader.onVersionCheckResult -= OnVersionCheckResult;
        downloader.onVersionCheckResult += OnVersionCheckResult;
        downloader.CheckVersion([.. AssetBundleManager.ActiveVariants], false);
        yield return null;
    }

    public IEnumerator StartDownLoad()
    {
        yield break;
    }

    public IEnumerator UpdateServerInfo() => throw new NotImplementedException();

    public IEnumerator RunAll() => throw new NotImplementedException();

    public IEnumerator ExtraAssetRunAll() => throw new NotImplementedException();

    public void RequestLoginConnection() => throw new NotImplementedException();

    public void SaveLogToText() => throw new NotImplementedException();

    public void SaveTagListToText() { }

    public void Update() { }

    public void LogClear(bool clearBuilder, bool clearView)
    {
        _str = "";
        if (clearBuilder)
        {
            _sb.Clear();
        }

        if (clearView)
        {
            _lastLog = "";
        }
    }

    void OnVersionCheckResult(BuildStatus buildStatus, VersionStatus versionStatus, string ErrorCode)
    {
        if (ErrorCode.Length > 0)
        {
            _str = SolutionOf(buildStatus, versionStatus, ErrorCode);
        }
    }

    string SolutionOf(BuildStatus buildStatus, VersionStatus versionStatus, string error)
    {
        if (error == "Patcher not initialzed")
        {
            return "Patcher가 초기화되지 않았습니다. Patcher 코드를 확인해야 합니다.";
        }

        if (error == ZVCUtilString.GET_STRING_FAIL_VERSION)
        {
            return "버전 파일 다운로드 실패. Config 파일을 확인해 주세요.";
        }

        if ((buildStatus, versionStatus) == (BuildStatus.RequireAppUpdate, VersionStatus.Unchecked))
        {
            return PatchFileAddress + " 파일에서 version 정보 찾지 못함";
        }

        if (error == ZVCUtilString.GET_STRING_FAIL_PATCHDATA)
        {
            return "패치파일 다운로드 실패, 파일의 다운 버전을 확인해주세요.";
        }

        Log.Debug($"{key}   {error}");
        return error;
    }

    void Handling(string message, string stack, EngineLogType type)
    {
        if (stack.Length > 0)
        {
            _sb.Append('[').Append(type).Append("] ").AppendLine(message);
        }
    }
}
