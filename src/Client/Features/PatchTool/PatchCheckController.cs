using System.Collections;
using System.Globalization;
using System.Text;
using static Veltrane.Client.TempPatcher;

namespace Veltrane.Client;

/// <summary>
/// Walks the whole way of a new player against servers that a developer names, and says for each failure what to look at. Its log
/// holds every line that bears its mark.
/// </summary>
public sealed partial class PatchCheckController : IConfigChecker
{
    public const string LogKey = "[Patcher]";

    static readonly string lineStr = new('-', 109);

    readonly TempLoginConnector _tempConnector = new(typeof(TempLoginConnector.TempLoginConnectReceiver));
    readonly TempPatcher _defaultPatcher;
    readonly TempPatcher _extraPatcher;
    bool UseExtraAsset;

    public PatchCheckController()
    {
        _defaultPatcher = new TempPatcher(OnDownloadVersionError, OnDownLoadError);
        _extraPatcher = new TempPatcher(OnDownloadVersionError, OnDownLoadError) { UseExtraDownload = true };
    }

    public string PatchFileAddress => "";

    public ZVCPatchDownloader.VersionStatus vs => ZVCPatchDownloader.VersionStatus.Error;

    public string DownLoadAddress => _patcher.DownLoadAddress;

    public string DefaultVersionJson => _patcher.DefaultVersionJson;

    public string AssetBundleVersion { get; set; } = "";

    /// <summary>Empty without a failure. The runs stop when it is set.</summary>
    public string ErrorSolutionStr { get; private set; } = "";

    public string BaseFileServerAddress
    {
        get => _patcher.BaseFileServerAddress;
        set => _patcher.BaseFileServerAddress = value;
    }

    public string ProtocolVersion
    {
        get => _tempConnector.Protocol.ToString(CultureInfo.InvariantCulture);
        set
        {
            if (_tempConnector.IsConnected && int.TryParse(value, CultureInfo.InvariantCulture, out var protocol))
            {
                _tempConnector.Protocol = protocol;
            }
        }
    }

    /// <summary>Read once.</summary>
    public ZVCPatchInfo PatchInfo =>
        field ??= ZVCPatchInfo.LoadFromJSON(AssetBundleManager.GetStreamingAssetsPath() + PatchManifestPath.LastedFile);

    public string VersionInfoStr
    {
        get
        {
            var text = new StringBuilder().AppendLine("DownLoadAddress      : " + _patcher.DownLoadAddress);
            if (_patcher.CurrentPatchInfo is { VersionString.Length: > 0 } current)
            {
                text.AppendLine("Current Version      : " + current.VersionString);
            }

            return text.AppendLine("Next Version         : " + _patcher.FilteredPatchInfo?.VersionString)
                .AppendLine("LoginServerIP        : " + _patcher.ServiceIP)
                .AppendLine(CultureInfo.InvariantCulture, $"LoginServerPort      : {_patcher.ServicePort}")
                .ToString();
        }
    }

    TempPatcher _patcher => UseExtraAsset ? _extraPatcher : _defaultPatcher;

    public void Init()
    {
        ZVCPublisherModule.InitInstance(static (_, _) => { });
        EngineLog.Logged -= Handling;
        EngineLog.Logged += Handling;
    }

    public IEnumerator RunAll() => Run(useExtraAsset: false);

    public IEnumerator ExtraAssetRunAll() => Run(useExtraAsset: true);

    public IEnumerator ConfigRequest()
    {
        ErrorSolutionStr = "";
        _sb.Clear();
        Mark("[ConfigRequest]");
        _patcher.Init();
        _tempConnector.SimulateDisconnect();
        yield return _patcher.GetAddressOrLoginServer();
        if (ErrorSolutionStr.Length > 0)
        {
            yield break;
        }

        yield return _patcher.GetVersionJson();
        if (ErrorSolutionStr.Length > 0)
        {
            yield break;
        }

        yield return _patcher.GetPatchInfo();
        Mark("[ConfigRequest] [End]");
    }

    public IEnumerator StartDownLoad()
    {
        Mark("[StartDownLoad]");
        yield return _patcher.DownloadProcess();
        Mark("[StartDownLoad] [End]");
    }

    public void RequestLoginConnection()
    {
        Mark("[Connection]");
        _tempConnector.SimulateDisconnect();
        _tempConnector.Connect(
            _patcher.ServiceIP,
            _patcher.ServicePort,
            OnFailedConnect,
            OnConnected,
            () => Mark("[Connection] [Disconnected]")
        );
        TempLoginConnector.SetPacketReceiveAction(OnFailPacket);
    }

    public void Update() => _tempConnector.Update();

    /// <summary>The game's own steps, on its own list of servers. One that fails does not keep the next from running.</summary>
    public IEnumerator UpdateServerInfo()
    {
        var result = ZVC_PUBLISHER_RESULT_CODE.NPRC_OK;
        yield return ServerInformation.FetchConfig(code => result = code);
        Report("UpdateDownloadServerAddressProcess Failed!");
        yield return ServerInformation.FetchServers(code => result = code);
        Report("UpdateServerInfomationProcess Failed!");
        yield return ServerInformation.FetchTags(code => result = code);
        Report("UpdateServerContentTagProcess Failed!");

        void Report(string failure)
        {
            if (result != ZVC_PUBLISHER_RESULT_CODE.NPRC_OK)
            {
                Log.Debug(failure);
            }
        }
    }

    IEnumerator Run(bool useExtraAsset)
    {
        UseExtraAsset = useExtraAsset;
        yield return ConfigRequest();
        if (ErrorSolutionStr.Length > 0)
        {
            Note("ConfigRequest fail");
            yield break;
        }

        yield return StartDownLoad();
        if (ErrorSolutionStr.Length > 0)
        {
            Note("StartDownLoad fail");
        }
        else
        {
            RequestLoginConnection();
        }
    }

    void OnFailedConnect()
    {
        Mark("[Connection] [Fail]");
        ErrorSolutionStr = "연결 실패! 서버가 실행되고 있는지 확인해주세요.";
    }

    void OnConnected()
    {
        Mark("[Connection] [Success]");
        _tempConnector.SendDevLogin();
    }

    void OnFailPacket(string error)
    {
        Mark("[Packet Error]");
        ErrorSolutionStr = error;
    }

    void OnDownloadVersionError(VersionJsonErrorType errorType, TempPatcher patcher) =>
        ErrorSolutionStr = errorType switch
        {
            VersionJsonErrorType.Ok => "",
            VersionJsonErrorType.ConfigFilePathError => $"Config 파일 경로 오류 -> [{patcher.ConfigAddress}]",
            VersionJsonErrorType.DownServerAddressFail =>
                $"Config 파일에 [ServerAddress 1,2] 확인 필요 \n 받아온 ServerAddress => [ {patcher.PatchFileAddress} ]",
            VersionJsonErrorType.VersionListNodeIsNull => $"Config 파일에 [versionList]를 찾지 못함 \n => [{patcher.VersionAddress}]",
            VersionJsonErrorType.VersionJsonParseFail => $"JSON 파싱 실패, 해당 주소 파일 확인하기 \n => [{patcher.VersionAddress}] ",
            VersionJsonErrorType.PatchInfoFail => "새로운 Manifest 만들기 실패 인프라팀에 문의해주세요.",
            _ => throw new ArgumentOutOfRangeException(nameof(errorType), errorType, null),
        };

    void OnDownLoadError(DownloadErrorType errorType, TempPatcher patcher) =>
        ErrorSolutionStr = errorType switch
        {
            DownloadErrorType.Ok or DownloadErrorType.NotExistDownloadFile => "",
            DownloadErrorType.FilesToDownloadIsNull => "다운로드 패치가 안되어있음 [Config Update] 버튼을 다시 눌러주세요.",
            DownloadErrorType.ErrorStop => "다운로드 중 특정 파일에서 실패",
            DownloadErrorType.DownLoadError =>
                $"다운 중 실패. [{patcher.AssetBundleVersion}] \nversion.json 파일이 제대로 되어있는지 확인 후 문제 없다면 인프라팀에 알려주세요.",
            _ => throw new ArgumentOutOfRangeException(nameof(errorType), errorType, null),
        };
}
