namespace Veltrane.Client;

/// <summary>Lies over the screen from the end of one dungeon to the beginning of the next.</summary>
public sealed class ZVCUILoadingPhaseTransition : Component
{
    const string INTRO_ANIM_NAME = "INTRO";
    const string IDLE_ANIM_NAME = "IDLE";
    const string OUTRO_ANIM_NAME = "OUTRO";

    /// <summary>Enough to show the first frame of a state at once.</summary>
    const float Moment = 0.001f;

    public Animator? m_Animator;
    public SceneObject? m_objProgress;
    public Label? m_lbProgress;
    public Label? m_lbProgressCount;
    public Image? m_imgProgress;

    /// <summary>The next dungeon comes into sight.</summary>
    public void PlayIntro() => PlayAlone(INTRO_ANIM_NAME);

    /// <summary>Plays until the next dungeon is loaded.</summary>
    public void PlayIdle() => PlayAnimation(IDLE_ANIM_NAME);

    /// <summary>The last dungeon goes out of sight.</summary>
    public void PlayOutro() => PlayAlone(OUTRO_ANIM_NAME);

    public void PlayAnimation(string name)
    {
        m_Animator?.Play(name);
        m_Animator?.Step(Moment);
    }

    /// <summary>A state that loops never ends.</summary>
    public bool IsAnimFinished() =>
        m_Animator is not { IsDestroyed: false } animator || animator.Current is { Loops: false, NormalizedTime: > 1 };

    /// <summary>Only battles show how far they are.</summary>
    public void SetLoadingProgress(float fProgress)
    {
        var isBattle = ZVCScenManager.IsInBattle;
        ZVCUtil.SetGameobjectActive(m_objProgress, isBattle);
        if (isBattle)
        {
            ZVCUtil.SetLabelText(m_lbProgress, ZVCUtilString.GET_STRING_ATTACK_PREPARING);
            ZVCUtil.SetLabelText(m_lbProgressCount, $"{(int)(fProgress * 100)}%");
            m_imgProgress?.FillAmount = fProgress;
        }
    }

    void PlayAlone(string name)
    {
        PlayAnimation(name);
        ZVCUtil.SetGameobjectActive(m_objProgress, false);
    }
}
