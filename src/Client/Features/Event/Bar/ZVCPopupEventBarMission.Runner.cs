/*
 * Runs the figure in the bar's mission popup. OnFrame counts idle time and lets it speak again, a
 * touch plays a recorded voice line, and an errand runs as a routine that claims the mission when
 * the gauge is full. Speech goes through m_script and movements through m_SpineIllust.
 * StopSequences ends everything and releases the small figure.
 */
using System.Collections;
using System.Numerics;
using static Veltrane.Client.ZVCASUIUnitIllust;
using static Veltrane.Client.ZVCUtilString;

namespace Veltrane.Client;

// The errand runner: talks, fidgets, and runs.
public sealed partial class ZVCPopupEventBarMission
{
    const VOICE_BUNDLE OwnVoice = VOICE_BUNDLE.UNIT | VOICE_BUNDLE.COMMON;

    public SceneObject m_objErrandPanel = null!;

    /// <summary>The panel's own movement fills it.</summary>
    public Image m_imgErrandGauge = null!;
    public Animator m_aniGoErrandPopup = null!;
    public ZVCUINPCSpineIllust m_SpineIllust = null!;

    /// <summary>Where the small figure runs.</summary>
    public SceneObject m_SpineSD = null!;
    public int m_unitId;
    public List<eAnimation> m_aniStandBy = [];
    public List<eAnimation> m_aniMissionNotCompleted = [];
    public List<eAnimation> m_aniErrandNotEnabled = [];
    public List<eAnimation> m_aniErrandCompleted = [];

    /// <summary>The same movement may come twice in a row.</summary>
    public bool allowRepeat;
    public SpeechBox m_script = null!;
    public Label m_lbUnitName = null!;

    /// <summary>Seconds without input until the next word.</summary>
    public float m_scriptIdleTimer = 15;

    ZVCASUIUnitIllust? figure;
    /// <summary>
    /// Kept so that StopSequences can end the run midway.
    /// </summary>
    Routine? errand;
    /// <summary>
    /// Shared by all the mood lists, so an index played from one is also avoided in the next.
    /// </summary>
    int m_prevAniIndex;
    float m_fScriptStanbyTimer;

    protected override void OnFrame()
    {
        // Input resets the count. While the figure speaks or moves the count only pauses, so idle
        // time before and after adds up.
        if (Input.IsAnyHeld)
        {
            m_fScriptStanbyTimer = 0;
        }
        else if (!m_script.IsSpeaking && m_SpineIllust.GetCurrentAnimationName() == Illustrations.Idle)
        {
            m_fScriptStanbyTimer += Time.Delta;
        }

        if (m_fScriptStanbyTimer >= m_scriptIdleTimer)
        {
            SayHello();
        }
    }

    void Greet()
    {
        m_lbUnitName.Text = ZVMUnitTempletBase.Find(m_unitId)?.GetUnitName() ?? "";
        ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_LOBBY_CONNECT, m_unitId);
        SayHello();
    }

    void SayHello()
    {
        m_fScriptStanbyTimer = 0;
        // Words follow the movement: index 0 gets the first greeting; any other, and -1 for an
        // empty list, gets the second.
        m_script.Say(PlayRandomAnimation(m_aniStandBy) == 0 ? GET_STRING_RIRADAZ_VUDE_HELLO_1 : GET_STRING_RIRADAZ_VUDE_HELLO_2);
    }

    /// <returns>Which one it was; -1 without any.</returns>
    int PlayRandomAnimation(List<eAnimation> moods)
    {
        if (moods.Count == 0)
        {
            return -1;
        }

        // With three moods and 1 played last, 0 and 2 remain. A single mood is always allowed, or
        // nothing would be left to draw from.
        var others = Enumerable.Range(0, moods.Count).Where(index => allowRepeat || moods.Count == 1 || index != m_prevAniIndex).ToList();
        m_prevAniIndex = others[ZVMRandom.Range(0, others.Count)];
        m_SpineIllust.SetAnimation(GetAnimationName(moods[m_prevAniIndex]));
        return m_prevAniIndex;
    }

    void OnCharacterTouch()
    {
        // Lines tied to a condition are left out, since nothing here tests whether it is met.
        var lines = ZVCUIVoiceManager
            .GetVoiceTempletByType(VOICE_TYPE.VT_TOUCH)
            .FindAll(static line => line.Condition == VOICE_CONDITION.VC_NONE);
        if (ZVMUnitTempletBase.Find(m_unitId) is not { } unit)
        {
            return;
        }

        // The unit's own voice is tried first, then its base unit's. OfType drops a missing name.
        string?[] speakers = [unit.m_UnitStrID, unit.BaseUnit?.m_UnitStrID];
        foreach (var speaker in speakers.OfType<string>())
        {
            var recorded = lines.FindAll(line => ZVCUIVoiceManager.CheckAsset(speaker, 0, line.FileName, OwnVoice));
            if (recorded.Count > 0)
            {
                var clip = ZVCUIVoiceManager.PlayOnUI(speaker, 0, recorded[ZVMRandom.Range(0, recorded.Count)].FileName, 100, OwnVoice);
                // Without a clip or a caption the speech box stays as it is.
                if (clip is not null && ZVCUtilString.GetVoiceCaption(clip) is { Length: > 0 } words)
                {
                    m_script.Say(words);
                }

                // The first speaker with any recording settles it, even if no clip came back.
                return;
            }
        }
    }

    void OnVudeGoErrand(ZVMMissionTemplet mission)
    {
        // A visible panel means an errand is under way, so further calls are ignored until it is
        // hidden.
        if (!m_objErrandPanel.ActiveSelf)
        {
            errand = StartRoutine(RunErrand(mission));
        }
    }

    void OnVudeCannotGoErrand(bool allCompleted)
    {
        // Silences the running voice, so that it doesn't talk over the new words.
        ZVCUIVoiceManager.StopVoice();
        m_script.Say(allCompleted ? GET_STRING_RIRADAZ_VUDE_COMPLETE_ERRAND : GET_STRING_RIRADAZ_VUDE_IGNORE_ERRAND);
        PlayRandomAnimation(allCompleted ? m_aniErrandCompleted : m_aniErrandNotEnabled);
    }

    IEnumerator RunErrand(ZVMMissionTemplet mission)
    {
        // Must be emptied before the panel shows: a gauge still full from the last errand would
        // end the first wait at once.
        m_imgErrandGauge.FillAmount = 0;
        m_objErrandPanel.Show();
        var stumbles = ZVMRandom.Range(0, 2) == 0;
        // Opened once and reused for later errands. If it can't be opened, the errand still runs,
        // only without the figure.
        figure ??= ZVCResourceUtility.OpenSpineSD(m_unitId, skinID: 0);
        figure?.SetParent(m_SpineSD, worldPositionStays: false);
        figure?.SetAnchoredPosition(Vector2.Zero);
        figure?.SetDefaultAnimation(eAnimation.SD_RUN);
        // In about half of the errands the figure plays SD_DRAG once, with SD_RUN set as its
        // default.
        if (stumbles)
        {
            figure?.SetAnimation(eAnimation.SD_DRAG, loop: false);
        }

        yield return Wait.Until(() => m_imgErrandGauge.FillAmount >= 1);
        // Claimed only when the gauge is full, so an errand stopped before that claims nothing.
        mission.Claim();
        // The claim is already made; this only lets the panel's movement finish before it
        // disappears.
        yield return Wait.Until(() => m_aniGoErrandPopup.Current.HasEnded);
        m_objErrandPanel.Hide();
    }

    void StopSequences()
    {
        // Stopped first, so the routine can't go on to claim or use the figure that is closed
        // below.
        StopRoutine(errand);
        m_objErrandPanel.Hide();
        m_script.Hide();
        ZVCUIVoiceManager.StopVoice();
        ZVCResourceUtility.CloseSpineIllust(figure);
        // Forgotten after closing, so the next errand opens a new figure instead of using the
        // closed one.
        figure = null;
    }
}
