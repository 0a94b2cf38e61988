/*
 * Gives the full-screen world map its layout and its translated menu name, and opens it through
 * the UIOpened of its base class.
 */
namespace Veltrane.Client;

/// <summary>The branch cities, and what happens there.</summary>
[ScreenLayout("ab_ui_zvm_ui_world_map_renewal", "ZVM_UI_WORLD_MAP_RENEWAL_FRONT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIWorldMap : SingleScreen<ZVCUIWorldMap>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_WORLDMAP");

    public void Open() => UIOpened();
}
