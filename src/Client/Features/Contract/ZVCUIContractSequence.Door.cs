namespace Veltrane.Client;

// The door follows the pointer. Its place is a time of its animation, and each PhaseLength of that is a phase.
public sealed partial class ZVCUIContractSequence
{
    const int SR_TRANSITION_PHASE = 3;
    const int SSR_TRANSITION_PHASE = 5;
    const int HALF_TRANSITION_PHASE = 5;
    const int FORCE_TRANSITION_PHASE = 6;
    const float PhaseLength = 0.8f / FORCE_TRANSITION_PHASE;
    const float OpenPerUnit = 0.003f;
    const float closeOffset = 0.033f;
    const float openOffset = 0.026f;
    const int AwakenedLight = 3;

    /// <summary>0 plain, 1 SR, 2 SSR, 3 awakened: what has come, and what the light admits so far.</summary>
    int m_iTargetGrade;
    int m_iVfxGrade;
    float m_fMoveY;

    /// <summary>The helicopter itself stands still; its only animation is that of the door.</summary>
    public Animator m_ZVM_CONTRACT_HELI_Animator = null!;
    public List<Image> m_lstLight = null!;
    public List<Color> m_lstGradeColor = null!;

    /// <summary>The bursts in which the light turns to SR, SSR and awakened.</summary>
    public List<SceneObject> m_lstEnhance = null!;
    public float m_fAniEndTime = 2;
    public float m_fMoveSpeed = 5;

    int Phase => (int)(m_fMoveY / PhaseLength);

    protected override void OnFrame()
    {
        if (m_CurStatus is eSequence.AUTO_OPEN or eSequence.AUTO_CLOSE)
        {
            MoveDoor(float.Lerp(m_fMoveY, m_CurStatus == eSequence.AUTO_OPEN ? m_fAniEndTime : 0, Math.Min(1, Time.Delta * m_fMoveSpeed)));
        }

        if (m_CurStatus == eSequence.AUTO_OPEN && m_fMoveY >= m_fAniEndTime - openOffset)
        {
            m_CurStatus = eSequence.NONE;
            StartRoutine(End());
        }
        else if (m_CurStatus == eSequence.AUTO_CLOSE && m_fMoveY <= closeOffset)
        {
            m_CurStatus = eSequence.ENABLE;
            MoveDoor(0);
        }
    }

    /// <summary>The light may begin at the true grade or below it, never above.</summary>
    void ResetDoor(int targetGrade)
    {
        (m_iTargetGrade, m_fMoveY) = (targetGrade, 0);
        m_lstEnhance.ForEach(static burst => burst.Hide());
        ShowLight(Math.Min(targetGrade, ZVMRandom.Range(0, AwakenedLight)));
        MoveDoor(0);
    }

    void OnDrag(PointerEventData drag)
    {
        if (m_CurStatus is not (eSequence.ENABLE or eSequence.DRAG))
        {
            return;
        }

        m_CurStatus = eSequence.DRAG;
        MoveDoor(m_fMoveY - (drag.Delta.Y * Object.Size.Y / Screen.Height * OpenPerUnit));
        if (Phase >= FORCE_TRANSITION_PHASE)
        {
            SwingOpen();
        }
    }

    void OnEndDrag()
    {
        if (m_CurStatus == eSequence.DRAG && Phase >= HALF_TRANSITION_PHASE)
        {
            SwingOpen();
        }
        else if (m_CurStatus == eSequence.DRAG)
        {
            m_CurStatus = eSequence.AUTO_CLOSE;
        }
    }

    void SwingOpen()
    {
        m_CurStatus = eSequence.AUTO_OPEN;
        m_objDrag_Induce.Hide();
        Play("GET");
        Reveal(m_iTargetGrade);
    }

    void MoveDoor(float place)
    {
        var wasAjar = Phase >= 1;
        m_fMoveY = Math.Clamp(place, 0, m_fAniEndTime);
        m_ZVM_CONTRACT_HELI_Animator.Play("DOOR", normalizedTime: m_fMoveY / m_fAniEndTime);
        if (wasAjar != Phase >= 1)
        {
            Play(wasAjar ? "HELICOPTER_CLOSE" : "HELICOPTER_OPEN");
        }

        Reveal(
            Math.Min(
                m_iTargetGrade,
                Phase >= SSR_TRANSITION_PHASE ? 2
                    : Phase >= SR_TRANSITION_PHASE ? 1
                    : 0
            )
        );
    }

    void Reveal(int grade)
    {
        if (grade > m_iVfxGrade)
        {
            ShowLight(grade);
            EventEnhanceGrade(grade);
            Play(grade == 1 ? "GET_02" : "GET_03");
        }
    }

    void EventEnhanceGrade(int grade) => m_lstEnhance[grade - 1].Show();

    void ShowLight(int grade)
    {
        m_iVfxGrade = grade;
        m_lstLight.ForEach(light => light.Color = m_lstGradeColor[grade] with { A = light.Color.A });
    }
}
