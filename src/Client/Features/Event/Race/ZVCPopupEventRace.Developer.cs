/*
 * Plays one race event over and over along the track without asking the server.
 * OnClickAddAnimationEvent resets the popup, fills the second lane's runner with events and sets
 * m_bUpdate, after which OnFrame moves him as in a race. No start packet is stored, so the arrival
 * brings up no result.
 */
namespace Veltrane.Client;

// For whoever draws up the race events: shows one of them along the whole track.
public sealed partial class ZVCPopupEventRace
{
    public SceneObject? m_objTestParent;
    public ZVCUIComStateButton? m_btnTest;
    public InputField? m_Input;
    public ZVCUIComStateButton? m_btnAdd;

    void InitDeveloperPanel()
    {
        Bind(m_btnTest, ResetPosition);
        Bind(m_btnAdd, OnClickAddAnimationEvent);
    }

    void ShowDeveloperPanel() =>
        ZVCUtil.SetGameobjectActive(
            m_objTestParent,
            ZVCDefineManager.DEFINE_USE_CHEAT && ZVCScenManager.CurrentUserData()?.IsSuperUser() == true
        );

    void OnClickAddAnimationEvent()
    {
        if (!Enum.TryParse<RaceEventType>(m_Input?.Text, ignoreCase: true, out var type))
        {
            return;
        }

        ResetPosition();
        var (_, figure) = PlaceRunners(lineOfTeamA: 0);
        (m_My, m_Other) = (
            new(m_AnimationActor2, figure, m_imgStreaks2, isWinner: false),
            new(m_AnimationActor1, null, null, isWinner: true)
        );
        // PlaceRunners has just shown both actors, so hiding comes after it; m_Other must still
        // exist, because OnFrame moves nobody without it.
        m_AnimationActor1.Object.Hide();
        var events = new List<RaceEventType>();
        for (var left = m_lstEventPoint.Count - 1; left > 0; left -= ZVCEventRaceAnimationManager.GetCapacity(events[^1]))
        {
            // An event that no longer fits, or has no capacity, gives way to RUN: with 10 points
            // and a capacity of 4, the 9 parts take 4 and 4, and RUN follows for the last one.
            var fits = ZVCEventRaceAnimationManager.GetCapacity(type) is > 0 and var capacity && capacity <= left;
            events.Add(fits ? type : RaceEventType.RUN);
        }

        Fill(m_My, events);
        m_AnimatorIntro.Play("ZVM_UI_EVENT_RACE_HUD_INTRO_OUTRO");
        PlayMusic("UI_SPORT_RACE");
        m_bUpdate = true;
    }
}
