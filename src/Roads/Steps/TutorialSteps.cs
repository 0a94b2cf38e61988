using System.Numerics;
using static Veltrane.Client.ZVCUIOverlayTutorialGuide;

namespace Veltrane.Roads;

public static class TutorialSteps
{
    const float LongestWait = 120;
    const int MostSteps = 60;

    [Step("does what the tutorial asks, and only that, until it says these words; with the pointer, as a player would")]
    public static void FollowUntil(this Road road, string words)
    {
        for (var step = 0; step < MostSteps; step++)
        {
            road.WaitGuide();
            if (Words().Any(text => text.Contains(words, StringComparison.Ordinal)))
            {
                return;
            }

            road.Follow();
        }

        throw new RoadFailure($"the tutorial has not said \"{words}\"");
    }

    [Step("does the one thing that the tutorial asks next")]
    public static void Follow(this Road road)
    {
        road.WaitGuide();
        var (step, guide) = (ZVCGameEventManager.GetCurrentEventTemplet(), ZVCUIOverlayTutorialGuide.OpenedInstance);
        switch (guide?.GuideType)
        {
            case ClickGuideType.DeckDrag:
                road.Drag(guide.Target!.Name, "38%,62%");
                break;
            case ClickGuideType.ShipSkill:
                road.Drag(guide.Target!.Name, "55%,62%");
                break;
            case ClickGuideType.Touch:
                road.ClickAt(ZVCCamera.GetSubUICamera()!.WorldToScreen(guide.m_rtTouch.Position).AsVector2());
                break;
            default:
                road.ClickAt(Screen.Size / 2);
                break;
        }

        road.Until(() => !ReferenceEquals(step, ZVCGameEventManager.GetCurrentEventTemplet()), $"the end of {step}");
    }

    static IEnumerable<string> Words() =>
        new[] { ZVCUIOverlayTutorialGuide.OpenedInstance?.m_lbMessage, ZVCUIOverlayCharMessage.OpenedInstance?.m_lbMessage }
            .OfType<Label>()
            .Select(static label => label.Text);

    static void WaitGuide(this Road road)
    {
        var patience = road.Patience;
        road.Patience = LongestWait;
        road.Until(static () => Words().Any(static text => text.Length > 0), "the tutorial to say something");
        road.Patience = patience;
        road.Frames(0.6f);
    }
}
