namespace Veltrane.Client;

/// <summary>One raid boss and who fights it.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_RAID", "ZVM_UI_WORLD_MAP_RAID", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIRaid : SingleScreen<ZVCUIRaid>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_RAID");

    public void Open() => UIOpened();
}
