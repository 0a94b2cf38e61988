namespace Veltrane.Client;

/// <summary>One raid boss and who fights it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_RAID", "ZVM_UI_WORLD_MAP_RAID", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIRaid : SingleScreen<ZVCUIRaid>
{
    long m_RaidUID;

    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_RAID");

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeOrHome(ZVM_SCEN_ID.NSI_WORLDMAP);

    public void Open(long raidUID)
    {
        m_RaidUID = raidUID;
        Object.Show();
        if (SetUI())
        {
            UIOpened();
        }
        else
        {
            Log.Error("SetUI Failed!!");
            Object.Hide();
        }
    }

    /// <returns>False when the raid cannot be shown.</returns>
    public bool SetUI() => ZVCScenManager.GetScenManager()?.GetZVCRaidDataMgr().Find(m_RaidUID) is not null;
}
