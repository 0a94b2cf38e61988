/*
 * Follows the client's tutorials as a player would, and starts made-up lessons to test them.
 * Follow is the core: it waits for text, does the one thing that the guide asks for and waits
 * until the current step is another object. FollowUntil, Teach and TakeLesson repeat it under
 * different end conditions. BeginLesson builds its steps from a string through MakeStep and hands
 * them to the event manager.
 */
using System.Numerics;
using static Veltrane.Client.ZVCUIOverlayTutorialGuide;

namespace Veltrane.Roads;

public static class TutorialSteps
{
    const float LongestWait = 120;
    /// <summary>
    /// Bounds FollowUntil, so that a tutorial which never says the words ends in a failure instead
    /// of a loop.
    /// </summary>
    const int MostSteps = 60;
    const int MadeUpLesson = 1;
    const string Paused = "paused ";

    [Step("does what the tutorial asks, and only that, until it says these words; with the pointer, as a player would")]
    public static void FollowUntil(this Road road, string words)
    {
        for (var step = 0; step < MostSteps; step++)
        {
            road.WaitGuide();
            // Checked before following, so the step that says the words is still open when the
            // road goes on.
            if (Words().Any(text => StoryLines.Says(text, words)))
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
        // The step is kept so that its end can be noticed below. The guide may be null when only
        // the talker speaks.
        var (step, guide) = (ZVCGameEventManager.GetCurrentEventTemplet(), ZVCUIOverlayTutorialGuide.OpenedInstance);
        // A pointer could not reach such a target, so this is reported here rather than as a wait
        // that runs out.
        if (guide?.Target is { } target && !Places.IsOnScreen(target))
        {
            throw new RoadFailure($"{step} points at {target.Name}, which is not on the screen");
        }

        switch (guide?.GuideType)
        {
            case ClickGuideType.DeckDrag:
                road.Drag(guide.Target!.Name, "38%,62%");
                break;
            case ClickGuideType.ShipSkill:
                road.Drag(guide.Target!.Name, "55%,62%");
                break;
            case ClickGuideType.Touch:
                // The touch area lies in the world of the sub-UI camera and has to be turned into
                // a screen position first.
                road.ClickAt(ZVCCamera.GetSubUICamera()!.WorldToScreen(guide.m_rtTouch.Position).AsVector2());
                break;
            // Also taken when there is no guide at all: a click in the middle then moves the talk
            // on.
            default:
                road.ClickAt(Screen.Size / 2);
                break;
        }

        // After the last step there is no current one, which differs from the kept step too and
        // ends the wait.
        road.Until(() => !ReferenceEquals(step, ZVCGameEventManager.GetCurrentEventTemplet()), $"the end of {step}");
    }

    [Step("begins a made-up lesson, its steps parted by |, each a kind, a number and a string: [paused] TEXT 0 | HIGHLIGHT_UI 0 Mail")]
    public static void BeginLesson(this Road road, string steps)
    {
        road.Settle();
        var isPauseEvent = steps.StartsWith(Paused, StringComparison.Ordinal);
        // "paused TEXT 0 | HIGHLIGHT_UI 0 Mail" loses its first 7 characters and becomes two
        // steps, "TEXT 0" and "HIGHLIGHT_UI 0 Mail", with the blanks around the bar trimmed.
        var each = steps[(isPauseEvent ? Paused.Length : 0)..].Split('|', StringSplitOptions.TrimEntries);
        ZVCGameEventManager.Play([.. each.Select(MakeStep)], isPauseEvent, null);
    }

    [Step("a made-up lesson that has to point at something, and is followed to its end")]
    public static void Teach(this Road road, string steps)
    {
        road.BeginLesson(steps);
        // Follows at least once, so a lesson that ends at once without saying anything fails in
        // the wait for its text. TakeLesson asks first and accepts that there is none.
        do
        {
            road.Follow();
        } while (ZVCGameEventManager.IsEventPlaying());
    }

    [Step("a made-up lesson that has to be over at once")]
    public static void PassLesson(this Road road, string steps)
    {
        road.BeginLesson(steps);
        // A step that is still current right after the start is one that waits for the player.
        if (ZVCGameEventManager.GetCurrentEventTemplet() is { } step)
        {
            throw new RoadFailure($"the lesson waits at {step.EventType}");
        }
    }

    [Step("waits until no lesson is being given")]
    public static void WaitLesson(this Road road) => road.Until(static () => !ZVCGameEventManager.IsEventPlaying(), "the lesson's end");

    /// <summary>Follows a lesson that is being given, if there is one.</summary>
    public static void TakeLesson(this Road road)
    {
        road.Settle();
        while (ZVCGameEventManager.IsEventPlaying())
        {
            road.Follow();
        }
    }

    static ZVCGameEventTemplet MakeStep(string step)
    {
        // At most three parts, so the string may contain blanks: "HIGHLIGHT_UI 0 Visit another"
        // keeps "Visit another" whole.
        var words = step.Split(' ', 3);
        // A kind is tried as written and then with TUTORIAL_ before it; if neither exists, Parse
        // throws. A missing number becomes 0 and a missing string an empty one.
        var kind = Enum.TryParse(words[0], out GameEventType plain) ? plain : Enum.Parse<GameEventType>("TUTORIAL_" + words[0]);
        return new(MadeUpLesson, kind, step, int.Parse(words.ElementAtOrDefault(1) ?? "0"), words.ElementAtOrDefault(2) ?? "");
    }

    /// <summary>What guide and talker say, with its tags.</summary>
    public static IEnumerable<string> Words() =>
        new[] { ZVCUIOverlayTutorialGuide.OpenedInstance?.m_lbMessage, ZVCUIOverlayCharMessage.OpenedInstance?.m_lbMessage }
            .OfType<Label>()
            .Select(static label => label.Text);

    static void WaitGuide(this Road road)
    {
        // The road's patience is raised to 120 for this wait only and then put back, as later
        // steps rely on their own.
        var patience = road.Patience;
        road.Patience = LongestWait;
        road.Until(static () => Words().Any(static text => text.Length > 0), "the tutorial to say something");
        road.Patience = patience;
        road.Frames(0.6f);
    }
}
