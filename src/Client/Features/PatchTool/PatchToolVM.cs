using System.Collections;
using System.ComponentModel;
using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>What the patch-check tool's window shows, and what its buttons do.</summary>
public sealed class PatchToolVM : INotifyPropertyChanged
{
    public event PropertyChangedEventHandler? PropertyChanged;

    public PatchCheckController PatchController { get; } = new();

    public string ConfigServerAddress
    {
        get;
        set => Change(ref field, value);
    } = "";

    public string ProtocolVersion
    {
        get;
        set => Change(ref field, value);
    } = "";

    public string Status
    {
        get;
        set => Change(ref field, value);
    } = "";

    public string Log
    {
        get;
        set => Change(ref field, value);
    } = "";

    public string Solution
    {
        get;
        set => Change(ref field, value);
    } = "";

    public static bool HasBundles => Directory.Exists(AssetBundleManager.GetStreamingAssetsPath());

    public static void CleanUp()
    {
        if (HasBundles)
        {
            Directory.Delete(AssetBundleManager.GetStreamingAssetsPath(), recursive: true);
        }
    }

    public void Init()
    {
        PatchController.Init();
        (ConfigServerAddress, ProtocolVersion) = (PatchController.BaseFileServerAddress, PatchController.ProtocolVersion);
        Status = Log = Solution = "Empty";
    }

    public void Update()
    {
        (Status, Log, Solution) = (PatchController.VersionInfoStr, PatchController.logStr, PatchController.ErrorSolutionStr);
        PatchController.Update();
    }

    public IEnumerator Run() => PatchController.RunAll();

    public IEnumerator RunExtraAsset() => PatchController.ExtraAssetRunAll();

    public void RefreshServerAddress(string address, string protocolVersion)
    {
        PatchController.BaseFileServerAddress = ConfigServerAddress = address;
        PatchController.ProtocolVersion = protocolVersion;
    }

    public void SaveLog() => PatchController.SaveLogToText();

    public void SaveOpenTag() => PatchController.SaveTagListToText();

    void Change(ref string held, string value, [CallerMemberName] string property = "")
    {
        if (held != value)
        {
            held = value;
            PropertyChanged?.Invoke(this, new(property));
        }
    }
}
