using System.Collections;

namespace Veltrane.Client;

/// <summary>What the buttons of the patch-check tool do.</summary>
public static class PatchToolVMExtension
{
    public static bool HasBundles => Directory.Exists(AssetBundleManager.GetStreamingAssetsPath());

    public static void Init(this PatchToolVM vm)
    {
        vm.PatchController.Init();
        (vm.ConfigServerAddress, vm.ProtocolVersion) = (vm.PatchController.BaseFileServerAddress, vm.PatchController.ProtocolVersion);
        vm.Status = vm.Log = vm.Solution = "Empty";
    }

    public static void Update(this PatchToolVM vm)
    {
        var checker = vm.PatchController;
        (vm.Status, vm.Log, vm.Solution) = (checker.VersionInfoStr, checker.logStr, checker.ErrorSolutionStr);
        checker.Update();
    }

    public static IEnumerator Run(this PatchToolVM vm) => vm.PatchController.RunAll();

    public static IEnumerator RunExtraAsset(this PatchToolVM vm) => vm.PatchController.ExtraAssetRunAll();

    public static void RefreshServerAddress(this PatchToolVM vm, string address, string protocolVersion)
    {
        vm.PatchController.BaseFileServerAddress = vm.ConfigServerAddress = address;
        vm.PatchController.ProtocolVersion = protocolVersion;
    }

    public static void CleanUp()
    {
        if (HasBundles)
        {
            Directory.Delete(AssetBundleManager.GetStreamingAssetsPath(), recursive: true);
        }
    }

    public static void SaveLog(this PatchToolVM vm) => vm.PatchController.SaveLogToText();

    public static void SaveOpenTag(this PatchToolVM vm) => vm.PatchController.SaveTagListToText();
}
