namespace Veltrane.Client;

/// <summary>The battles of the palace that the player is in.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_SHADOW", "ZVM_UI_SHADOW_READY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIShadowBattle : SingleScreen<ZVCUIShadowBattle>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "그림자 전당";

    public void Open() => UIOpened();
}
