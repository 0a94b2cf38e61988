namespace Veltrane.Roads;

/// <summary>Opens the shared widgets that no screen leads to yet.</summary>
public static class WidgetSteps
{
    [Step(
        "presses a place and keeps the tooltip of a thing open there until `release`: item 1018, unit 1001, skill 10014, ship-skill 1, operator-skill 1001"
    )]
    public static void HoldTooltip(this Road road, string place, string kind, int id)
    {
        var point = road.Aim(place);
        road.PressAt(point);
        var tooltip = ZVCUITooltip.Instance!;
        Action open = kind switch
        {
            "item" => () => tooltip.Open(ZVCUISlot.SlotData.MakeMiscItemData(id, 1), point),
            "unit" => () => tooltip.Open(ZVMUnitTempletBase.Find(id), point),
            "skill" => () => tooltip.Open(ZVMUnitSkillManager.GetSkillTemplet(id, 3), point, 6, 0),
            "ship-skill" => () => tooltip.Open(ZVMShipSkillManager.GetShipSkillTempletByID(id), point),
            "operator-skill" => () => tooltip.Open(id, 1, point),
            _ => throw new RoadFailure($"no tooltip explains a {kind}"),
        };
        open();
        road.Frame();
    }

    [Step("lists the chances of a random box")]
    public static void ShowChances(this Road road, int box) => ZVCUISlotListViewer.GetNewInstance()!.OpenItemBoxRatio(box);

    [Step("asks for a text of 13 characters at most, and passes the answer through the ticker")]
    public static void AskForText(this Road road) =>
        ZVCPopupInputText.Instance!.OpenOKCancelBox(
            "Greeting",
            "Say hello.",
            "Your words",
            ZVCUIPopupMessageServer.Announce,
            null,
            false,
            13
        );
}
