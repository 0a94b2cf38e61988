/*
 * Offers two shortcuts around squads and buttons: going straight to the preparation screen of a
 * stage, and pressing a button again before a reply can arrive.
 */
namespace Veltrane.Roads;

public static class SquadSteps
{
    [Step("goes to the screen before a stage's battle, without the way to it: 11301")]
    public static void PrepareStage(this Road road, int stage)
    {
        var templet = ZVMStageTemplet.Find(stage) ?? throw new RoadFailure($"there is no stage {stage}");
        // The scene needs to know its stage before the change to it is ordered.
        road.Game.Get_SCEN_DUNGEON_ATK_READY()!.SetDungeonInfo(templet);
        road.Game.ScenChangeFade(ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY);
        // If this scene is already open, waiting for it alone could end before the change has
        // begun.
        road.Until(() => road.Game.PeekNextScenChangeOrder() is null, "the change of scene");
        road.WaitScene(ZVM_SCEN_ID.NSI_DUNGEON_ATK_READY);
    }

    [Step("clicks it twice, faster than a reply comes")]
    public static void DoubleClick(this Road road, string thing)
    {
        // The button is looked up before the click, which may alter the screen. The later presses
        // call its handler directly, without the pointer, one at once and one a frame later.
        var button = road.Find(thing).GetComponentAbove<ZVCUIComStateButton>() ?? throw new RoadFailure($"{thing} is no button");
        road.Click(thing);
        button.PointerClick.Invoke();
        road.Frame();
        button.PointerClick.Invoke();
    }
}
