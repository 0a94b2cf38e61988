/*
 * Opens the deck viewer on the first daily squad when the scene starts, turns the camera every
 * frame, and closes the viewer when the scene ends. The viewer does the arranging; this class only
 * sets its mode, its back button and its background.
 */
namespace Veltrane.Client;

/// <summary>Arranging squads with no battle in view.</summary>
public sealed class ZVC_SCEN_TEAM() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_TEAM)
{
    readonly WanderingCamera camera = new();

    protected override ZVCUIBase?[] FirstScreens => [ZVCUIDeckViewer.Instance];

    public override void ScenStart()
    {
        base.ScenStart();
        // Without a viewer instance the tutorial check and the camera still start.
        ZVCUIDeckViewer.Instance?.Open(
            new()
            {
                MenuName = ZVCStringTable.GetString("SI_DP_ORGANIZATION"),
                eDeckviewerMode = ZVCUIDeckViewer.DeckViewerMode.DeckSetupOnly,
                DeckIndex = new(ZVM_DECK_TYPE.NDT_DAILY, 0),
                dOnBackButton = ZVCSystemEvent.UI_BACK_TO_SCEN_HOME,
                bEnableDefaultBackground = true,
                bShowNormalDailyToggle = true,
            }
        );
        ZVCTutorialManager.TutorialRequired(TutorialPoint.Team);
        WanderingCamera.Start();
    }

    public override void ScenUpdate() => camera.Update();

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCUIDeckViewer.CheckInstanceAndClose();
    }
}
