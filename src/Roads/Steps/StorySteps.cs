/*
 * Plays, reads and skips cutscenes, and opens the list of a unit's voice lines. A flag on the road
 * decides whether cutscenes play; steps that deal with one first wait until its player is open.
 * ReadUntil then advances line by line, while PassOverCutscenes gets rid of what is open and of
 * the greetings still due.
 */
namespace Veltrane.Roads;

public static class StorySteps
{
    /// <summary>
    /// Counts rounds of ReadUntil. Each lets half a second of frames pass, so 300 rounds come to
    /// about 150 seconds.
    /// </summary>
    const float LongestCutscene = 300;
    const float SecondsToType = 3;

    [Step("from here on cutscenes play; without this step each is skipped as it begins")]
    public static void WatchCutscenes(this Road road) => road.WatchesCutscenes = true;

    [Step("plays a cutscene over the scene that is open: CUTSCENE_PROLOGUE_1")]
    public static void PlayCutscene(this Road road, string name)
    {
        // Must come before the cutscene starts, or it would be skipped as it begins.
        road.WatchCutscenes();
        road.Settle();
        ZVCUICutScenPlayer.Instance?.LoadAndPlay(name, 0);
        road.WaitCutscene();
    }

    [Step("waits for a cutscene and skips it")]
    public static void SkipCutscene(this Road road)
    {
        road.WaitCutscene();
        ZVCUICutScenPlayer.OpenedInstance?.Skip();
        road.Frame();
    }

    [Step("clicks through the cutscene until a line or an option with these words stands there in full")]
    public static void ReadUntil(this Road road, string words)
    {
        road.WaitCutscene();
        // Ends without a match when the rounds are used up or the cutscene has closed; either way
        // the step fails below.
        for (var second = 0; second < LongestCutscene && ZVCUICutScenPlayer.OpenedInstance is { } player; second++)
        {
            road.Frames(0.5f);
            if (player.Object.GetComponentsBelow<Label>().Exists(label => StoryLines.Says(label.Text, words)))
            {
                // The words may be found while the line is still being typed, so it is given time
                // to finish before the next step looks at it.
                road.Frames(SecondsToType);
                return;
            }

            // A line is only known when it has been typed to its end.
            if (!player.Object.GetComponentsBelow<ZVCUICutScenTalkBoxMgr>().Exists(static box => !box.IsFinished))
            {
                player.m_ZVM_UI_CUTSCEN_PLAYER.PointerClick.Invoke();
            }
        }

        throw new RoadFailure($"nobody has said \"{words}\"");
    }

    [Step("opens the list of a unit's voice lines: ZVM_UNIT_MAREN")]
    public static void OpenVoices(this Road road, string unit) =>
        ZVCUIPopupVoice.Instance?.Open(ZVMUnitManager.GetUnitTempletBase(unit), bLifetime: true);

    /// <summary>
    /// Skips an open cutscene and marks each unfinished login greeting as complete in the user's
    /// record, so that it does not start later. Before the sign-in there is no record, and only the
    /// skipping is done.
    /// </summary>
    internal static void PassOverCutscenes()
    {
        ZVCUICutScenPlayer.OpenedInstance?.Skip();
        if (ZVCScenManager.CurrentUserData() is { } user)
        {
            foreach (var greeting in ZVCLoginCutSceneManager.Templets.Where(row => !ZVCLoginCutSceneManager.IsComplete(user, row.Key)))
            {
                ZVCLoginCutSceneManager.SetComplete(user, greeting.Key);
            }
        }
    }

    static void WaitCutscene(this Road road) => road.Until(static () => ZVCUICutScenPlayer.IsInstanceOpen, "a cutscene");
}
