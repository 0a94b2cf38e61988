/*
 * Runs the helicopter scene as a small state machine in m_CurStatus. Present picks the best unit
 * and calls Open, which starts the ARRIVAL shot; events on the shots then move the status through
 * SCENE_1 and SCENE_2 to ENABLE, from where the door can be dragged. Once the door has swung open,
 * OnFrame sets NONE and starts End, which waits and leaves through OnBackButton. The callback kept
 * in dClose is run there, after the screen has closed.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>A helicopter brings the recruits, and the player pulls its door open. The light behind it hints at the best of them.</summary>
[ScreenLayout(ZVCUIContractV3.ASSET_BUNDLE_NAME, "ZVM_UI_CONTRACT_V2_SEQUENCE", ZVCUIManager.eUIBaseRect.UIOverlay)]
public sealed partial class ZVCUIContractSequence : SingleScreen<ZVCUIContractSequence>
{
    const string Sounds = "FX_UI_RECRUITMNET_";

    /// <summary>
    /// Ids of the sounds that StopSounds cuts off. Sounds started with Play alone are not listed,
    /// so it leaves them running.
    /// </summary>
    readonly List<int> m_lstCurPlaySoundID = [];
    readonly Silhouette m_Leader = new();
    eSequence m_CurStatus;
    Action? dClose;

    /// <summary>Plays the shots: ARRIVAL, FLIGHT, LANDING and READY follow one another, END is asked for.</summary>
    public Animator m_aniShots = null!;
    public PointerTriggers m_evtScreen = null!;
    public ZVCUIComStateButton m_btnSkip = null!;

    /// <summary>Who waits on the roof, by rank: the better the recruits, the more likely somebody important.</summary>
    public List<SceneObject> m_lstReception = null!;
    public SceneObject m_objDrag_Induce = null!;

    /// <summary>Where the best recruit stands, and those behind who come along.</summary>
    public SceneObject m_rtLeader = null!;
    public SceneObject m_objCompany = null!;

    /// <summary>Seconds from the open door to the end.</summary>
    public float m_fCloseTime = 2;

    /// <summary>
    /// Drags count in ENABLE and DRAG only, and OnFrame moves the door only in the two AUTO states.
    /// NONE stands for a closed screen and also for the ending after the door has opened.
    /// </summary>
    enum eSequence
    {
        NONE,
        START,
        SCENE_1,
        SCENE_2,
        ENABLE,
        DRAG,
        AUTO_CLOSE,
        AUTO_OPEN,
    }

    public override string MenuName => "채용 연출";
    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    bool IsArriving => m_CurStatus is eSequence.START or eSequence.SCENE_1 or eSequence.SCENE_2;

    /// <summary>Plays it for the best of these units, who stands in the door, alone or with company.</summary>
    public static void Present(IEnumerable<int> unitIDs, Action close)
    {
        var units = unitIDs.Select(static id => ZVMUnitManager.GetUnitTempletBase(id)).OfType<ZVMUnitTempletBase>().ToList();
        if (Instance is { } screen)
        {
            // Awakening outweighs grade: an awakened SR is chosen before an SSR that is not. An
            // empty list gives null, and then the scene plays at the default grade and no leader
            // is opened.
            var best = units.MaxBy(static unit => (unit.m_bAwaken, unit.m_ZVM_UNIT_GRADE));
            screen.Open(best?.m_ZVM_UNIT_GRADE ?? default, best?.m_bAwaken ?? false, close);
            screen.m_objCompany.SetActive(units.Count > 1);
            if (best is not null)
            {
                screen.m_Leader.Open(best, 0, screen.m_rtLeader);
            }
        }
        else
        {
            // Without a screen the callback runs at once, or whatever the caller shows next would
            // never come.
            close();
        }
    }

    public void Open(ZVM_UNIT_GRADE targetGrade, bool bAwaken, Action? close)
    {
        (dClose, m_CurStatus) = (close, eSequence.START);
        Object.Show();
        m_aniShots.Play("ARRIVAL");
        m_objDrag_Induce.Hide();
        ResetDoor(bAwaken ? AwakenedLight : Math.Max(0, (int)targetGrade - (int)ZVM_UNIT_GRADE.NUG_R));
        var reception = ChooseReception(bAwaken ? ZVM_UNIT_GRADE.NUG_SSR : targetGrade);
        foreach (var (rank, person) in m_lstReception.Index())
        {
            person.SetActive(rank == reception);
        }

        UIOpened();
    }

    /// <summary>Skips the flight, or the rest of the sequence once that is over.</summary>
    public override void OnBackButton()
    {
        if (IsArriving)
        {
            OnSkip();
            return;
        }

        // CloseInternal clears dClose, so the callback is taken out first and run only after
        // closing.
        var close = dClose;
        Close();
        close?.Invoke();
    }

    public override void CloseInternal()
    {
        StopSounds();
        m_Leader.Close();
        (dClose, m_CurStatus) = (null, eSequence.NONE);
        Object.Hide();
    }

    /// <summary>
    /// Playing READY fires its event at time 0, so OnLanded sets ENABLE just as it does after a
    /// full flight.
    /// </summary>
    public void OnSkip() => m_aniShots.Play("READY");

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnSkip, OnBackButton);
        m_evtScreen.Add(PointerEventKind.InitializePotentialDrag, static drag => drag.UseDragThreshold = false);
        m_evtScreen.Add(PointerEventKind.PointerDown, _ => OnPointerDown());
        m_evtScreen.Add(PointerEventKind.Drag, OnDrag);
        m_evtScreen.Add(PointerEventKind.EndDrag, _ => OnEndDrag());
        m_aniShots.AddEvent("FLIGHT", 0, OnFlight);
        m_aniShots.AddEvent("LANDING", 0, OnLanding);
        m_aniShots.AddEvent("LANDING", 0.6f, () => PlayRecorded("HELICOPTER_LAND"));
        m_aniShots.AddEvent("LANDING", 1.5f, () => PlayRecorded("HELICOPTER_LAND_02"));
        m_aniShots.AddEvent("READY", 0, OnLanded);
    }

    /// <summary>
    /// For an SSR a roll of 1 gives rank 0, 2 to 5 give rank 1, and 6 or more give rank 2. An SR
    /// gets rank 0 below 6 and otherwise 1; NUG_N gets 0 whatever the roll.
    /// </summary>
    static int ChooseReception(ZVM_UNIT_GRADE grade) =>
        (grade, ZVMRandom.Range(1, 100)) switch
        {
            (ZVM_UNIT_GRADE.NUG_N, _) or (ZVM_UNIT_GRADE.NUG_SR, < 6) or (ZVM_UNIT_GRADE.NUG_SSR, 1) => 0,
            (ZVM_UNIT_GRADE.NUG_SSR, >= 6) => 2,
            _ => 1,
        };

    static int Play(string sound, bool loops = false) => ZVCSoundManager.PlaySound(Sounds + sound, 1, 0, 0, loops);

    void PlayRecorded(string sound, bool loops = false) => m_lstCurPlaySoundID.Add(Play(sound, loops));

    void StopSounds()
    {
        m_lstCurPlaySoundID.ForEach(ZVCSoundManager.StopSound);
        m_lstCurPlaySoundID.Clear();
    }

    void OnFlight()
    {
        m_CurStatus = eSequence.SCENE_1;
        PlayRecorded("HELICOPTER_START");
    }

    void OnLanding()
    {
        m_CurStatus = eSequence.SCENE_2;
        PlayRecorded("HELICOPTER_LOOP");
    }

    void OnLanded()
    {
        m_CurStatus = eSequence.ENABLE;
        // The flight sounds end before the loop starts; the other way round, StopSounds would cut
        // the loop off too.
        StopSounds();
        PlayRecorded("HELICOPTER_LOOP_02", loops: true);
        m_objDrag_Induce.Show();
    }

    void OnPointerDown()
    {
        if (m_CurStatus is eSequence.SCENE_1 or eSequence.SCENE_2)
        {
            OnSkip();
        }
    }

    IEnumerator End()
    {
        m_aniShots.Play("END");
        yield return Wait.Seconds(m_fCloseTime);
        OnBackButton();
    }
}
