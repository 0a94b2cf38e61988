/*
 * Opens the board of a run as a full-screen menu without the upside menu; Open does no more than
 * call UIOpened of the base class.
 */
namespace Veltrane.Client;

/// <summary>The board of the running dive.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "NUM_DIVE_PREFAB", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCDiveGame : SingleScreen<ZVCDiveGame>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => ZVCUtilString.GET_STRING_DIVE;

    public void Open() => UIOpened();
}
