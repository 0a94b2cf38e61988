namespace Veltrane.Client;

/// <summary>One kind of match: standing, opponents, ranking.</summary>
[ScreenLayout("AB_UI_ZVM_UI_GAUNTLET", "ZVM_UI_GAUNTLET_LOBBY", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGauntletLobby : SingleScreen<ZVCUIGauntletLobby>
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => ZVCUtilString.GET_STRING_GAUNTLET;

    public void Open() => UIOpened();
}
