namespace Veltrane.Client;

public sealed partial class ZVCUIWarfareResult
{
    /// <param name="cZVMRewardDataArtifact">For the artifacts that are traded in.</param>
    /// <param name="cZVMRewardDataStrom">Of a dive in a storm.</param>
    /// <param name="lstArtifact">Held at the end.</param>
    public void OpenForDive(
        bool bClear,
        ZVMRewardData? cZVMRewardData,
        ZVMRewardData? cZVMRewardDataArtifact,
        ZVMRewardData? cZVMRewardDataStrom,
        IEnumerable<int>? lstArtifact,
        ZVMDeckIndex currentDeck,
        CallBackWhenClosed callBackWhenClosed
    ) =>
        Open(
            new DiveRunResult(bClear, cZVMRewardData, cZVMRewardDataArtifact, cZVMRewardDataStrom, [.. lstArtifact ?? []], currentDeck),
            callBackWhenClosed
        );
}
