namespace Veltrane.Client;

/// <summary>One raid. Whoever opens the scene names the raid first.</summary>
public sealed class ZVC_SCEN_RAID() : ScreenScene<ZVCUIRaid>(ZVM_SCEN_ID.NSI_RAID)
{
    public long m_RaidUID { get; set; }

    static ZVCScenManager Manager => ZVCScenManager.GetScenManager()!;

    public void SetRaidUID(long raidUID) => m_RaidUID = raidUID;

    public override void ScenStart()
    {
        base.ScenStart();
        ZVCCamera.EnableBloom(false);
        // Others may have hit the boss since, also in the last hours of one that has left.
        ZVCPacketSender.Send_ZVMPacket_RAID_DETAIL_INFO_REQ(m_RaidUID);
    }

    public void OnRecv(ZVMPacket_RAID_DETAIL_INFO_ACK sPacket)
    {
        m_RaidUID = sPacket.raidDetailData.raidUID;
        ZVCUIRaid.Instance?.Open(m_RaidUID);
    }

    /// <summary>A raid that is not there any more, or whose details were lost with the connection, would leave an empty room.</summary>
    public override void ScenUpdate()
    {
        base.ScenUpdate();
        if (!ZVCUIRaid.IsInstanceOpen && !ZVMPopUpBox.IsOpenedWaitBox() && Manager.PeekNextScenChangeOrder() is null)
        {
            Manager.ScenChangeFade(ZVM_SCEN_ID.NSI_WORLDMAP);
        }
    }

    public static void ResetUI() => ZVCUIRaid.OpenedInstance?.SetUI();
}
