using static Veltrane.Client.ZVCUIOverlayTutorialGuide;

namespace Veltrane.Roads;

// Chance alone never gets through the opening: each lesson waits for one thing.
public sealed partial class Monkey
{
    static bool IsInOpening => !ZVCTutorialManager.TutorialCompleted(TutorialStep.Achieventment);

    /// <summary>What a lesson wants, or the job to which it has led; null while nothing is asked.</summary>
    static string? AskedFor()
    {
        var (guide, talker) = (ZVCUIOverlayTutorialGuide.OpenedInstance, ZVCUIOverlayCharMessage.OpenedInstance);
        var step =
            guide?.Target is { } target && Places.IsOnScreen(target) ? Obey(guide.GuideType, target)
            : guide?.m_objGoOn.IsActive == true || talker?.m_objGoOn.IsActive == true ? "click 50%,50%"
            : ZVCGameEventManager.IsEventPlaying() ? "wait 1"
            : null;
        return step is not null ? $"{step} # lesson"
            : IsInOpening ? Click("ZVM_UI_POPUP_DUNGEON > Go") ?? Click("StartButton")
            : null;
    }

    static string Obey(ClickGuideType kind, SceneObject target) =>
        kind switch
        {
            ClickGuideType.DeckDrag => $"drag {Place(Places.Of(target).Center)} 38%,62%",
            ClickGuideType.ShipSkill => $"drag {Place(Places.Of(target).Center)} 55%,62%",
            _ => $"click {Place(Places.Reach(target) ?? Places.Of(target).Center)}",
        };
}
