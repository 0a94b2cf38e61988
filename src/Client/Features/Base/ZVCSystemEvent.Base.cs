namespace Veltrane.Client;

public static partial class ZVCSystemEvent
{
    public static void UI_UNIT_INFO_CLOSE() => ZVCUIUnitInfo.CheckInstanceAndClose();

    public static void UI_BASE_HANGER_CLOSE() => UI_UNIT_INFO_CLOSE();

    public static void UI_BASE_FORGE_OPEN() => ZVCScenManager.GetScenManager()?.Get_SCEN_BASE()?.OpenFactory();

    public static void UI_TEAM_SHIP_CLICK() => ZVCUIDeckViewer.OpenedInstance?.DeckViewShipClick();
}
