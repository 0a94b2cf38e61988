using static Veltrane.Client.GameEventType;

namespace Veltrane.Client;

// The steps that point at something on one screen. Where that screen is not open they are passed over.
public static partial class ZVCGameEventManager
{
    static ZVCScenManager? Scenes => ZVCScenManager.GetScenManager();

    /// <summary>Null for a step of another kind.</summary>
    static bool? PlayScreenStep(ZVCGameEventTemplet step) =>
        step.EventType switch
        {
            TUTORIAL_TOUCH_BACK_BUTTON => SetButtonClickSteal(ZVCUIManager.ZVCUIUpsideMenu?.btnBackButton.Object, step),
            LOBBY_MENU_TAB => IsIn(ZVM_SCEN_ID.NSI_HOME)
                && WithName<ZVCUILobbyMenu.MenuTab>(step, static tab => Scenes?.Get_SCEN_HOME()?.SetLobbyMenuTab(tab)),
            BASE_MENU_TYPE => IsIn(ZVM_SCEN_ID.NSI_BASE)
                && WithName<ZVCUIBaseSceneMenu.BaseSceneMenuType>(step, static menu => Scenes?.Get_SCEN_BASE()?.SetBaseMenuType(menu)),
            _ => null,
        };
}
