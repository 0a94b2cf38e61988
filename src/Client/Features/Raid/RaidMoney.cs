namespace Veltrane.Client;

/// <summary>What the top bar shows where a raid is looked at.</summary>
static class RaidMoney
{
    public static List<int> Of(ZVMRaidDetailData raid) =>
        ZVMRaidTemplet.Find(raid.stageID) is { StageReqItemID: not ZVMMain.IMI_CREDIT and > 0 and var entry }
            ? [ZVMMain.IMI_CREDIT, entry, ZVMMain.IMI_QUARTZ]
            : [ZVMMain.IMI_CREDIT, ZVMMain.IMI_QUARTZ];
}
