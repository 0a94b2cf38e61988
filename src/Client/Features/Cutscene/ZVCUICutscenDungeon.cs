namespace Veltrane.Client;

/// <summary>Shows nothing: it lies under the cutscene player in the scene that has only cutscenes.</summary>
[ScreenLayout("ab_ui_zvm_ui_cutscen", "ZVM_CUTSCEN_DUNGEON_Panel", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUICutscenDungeon : SingleScreen<ZVCUICutscenDungeon>
{
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "컷신 던전";

    public void Open()
    {
        UIOpened();
        Object.Hide();
    }

    public override void OnBackButton() => ZVCUICutScenPlayer.OpenedInstance?.StopWithCallBack();
}
