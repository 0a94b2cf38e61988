namespace Veltrane.Client;

/// <summary>The choice of a palace.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_SHADOW", "ZVM_UI_SHADOW", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIShadowPalace : SingleScreen<ZVCUIShadowPalace>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_TITLE");

    public void Open() => UIOpened();
}
