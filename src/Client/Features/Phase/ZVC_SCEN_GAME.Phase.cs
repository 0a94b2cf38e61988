/*
 * Leads from a finished battle to the preparation screen for the run's next dungeon.
 */
namespace Veltrane.Client;

public sealed partial class ZVC_SCEN_GAME
{
    static void GoOnWithPhase(int stageID, int dungeonID)
    {
        ScenManager.Get_SCEN_DUNGEON_ATK_READY()?.SetDungeonInfo(ZVCPhaseManager.GetStageTemplet()!, DeckContents.PHASE);
        // AfterClosingCutscene returns an action, which the last parentheses run at once.
        AfterClosingCutscene(stageID, dungeonID, static () => GoTo(ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY))();
    }
}
