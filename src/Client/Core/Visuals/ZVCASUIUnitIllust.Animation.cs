namespace Veltrane.Client;

public abstract partial class ZVCASUIUnitIllust
{
    /// <summary>The movements that code asks for. Different kinds of figures have the same names for some of them.</summary>
    public enum eAnimation
    {
        NONE = -1,
        UNIT_ENUM_START = 0,
        UNIT_TOUCH,
        UNIT_IDLE,
        UNIT_LAUGH,
        UNIT_HATE,
        UNIT_SERIOUS,
        UNIT_SERIOUS2,
        UNIT_SURPRISE,
        UNIT_PRIDE,
        UNIT_DESPAIR,
        UNIT_CONFUSION,
        UNIT_CONFUSION2,
        UNIT_CONFUSION3,
        UNIT_HURT,
        UNIT_TIRED,
        UNIT_SKILL,
        UNIT_ENUM_END,
        SD_ENUM_START = 1000,
        SD_IDLE,
        SD_ATTACK,
        SD_WORKING,
        SD_MINING,
        SD_WALK,
        SD_RUN,
        SD_TOUCH,
        SD_DRAG,
        SD_WIN,
        SD_START,
        SD_DOWN,
        SD_ENUM_END,
        SHIP_ENUM_START = 2000,
        SHIP_IDLE,
        SHIP_ENUM_END,
        BASE_STONE,
        BASE_STONE_END,
        BASE_STONE_FAIL,
        BASE_HURDLE,
        BASE_HURDLE_END,
        BASE_HURDLE_FAIL,
        BASE_VH,
        BASE_VH_END,
        BASE_VH_FAIL,
        BASE_TROPHY,
        BASE_TROPHY_END,
        BASE_GOAL,
        SKILL1,
        DAMAGE_DOWN,
        INVALID,
    }

    /// <summary>Empty where nothing moves.</summary>
    public static string GetAnimationName(eAnimation eAnim) =>
        eAnim switch
        {
            eAnimation.SD_IDLE or eAnimation.SHIP_IDLE => "ASTAND",
            > eAnimation.UNIT_ENUM_START and < eAnimation.UNIT_ENUM_END => eAnim.ToString()["UNIT_".Length..],
            > eAnimation.SD_ENUM_START and < eAnimation.SD_ENUM_END => eAnim.ToString()["SD_".Length..],
            > eAnimation.SHIP_ENUM_END and < eAnimation.INVALID => eAnim.ToString(),
            _ => "",
        };

    /// <summary>Moods, which a character can be left in.</summary>
    public static bool IsEmotionAnimation(eAnimation eAnim) => eAnim is >= eAnimation.UNIT_IDLE and <= eAnimation.UNIT_TIRED;

    public abstract bool HasAnimation(eAnimation eAnim);

    /// <summary>Seconds; 0 for one that the figure lacks.</summary>
    public abstract float GetAnimationTime(eAnimation eAnim);

    public virtual bool HasAnimation(string name) => false;

    public virtual float GetAnimationTime(string animName) => 0;

    public abstract eAnimation GetCurrentAnimation(int trackIndex = 0);

    public virtual string GetCurrentAnimationName(int trackIndex = 0) => "";

    /// <summary>Seconds into the movement.</summary>
    public abstract float GetCurrentAnimationTime(int trackIndex = 0);

    /// <summary>Moves the playing animation to that second and shows it at once.</summary>
    public abstract void SetAnimationTrackTime(float fTrackTime);

    public abstract void SetAnimation(
        eAnimation eAnim,
        bool loop,
        int trackIndex = 0,
        bool bForceRestart = true,
        float fStartTime = 0,
        bool bReturnDefault = true
    );

    public virtual void SetAnimation(
        string AnimationName,
        bool loop,
        int trackIndex = 0,
        bool bForceRestart = true,
        float fStartTime = 0,
        bool bReturnDefault = true
    ) { }

    /// <summary>Loops from somewhere within the movement, so that people who appear together do not move in step.</summary>
    public void LoopFromAnywhere(string animation) =>
        SetAnimation(animation, loop: true, fStartTime: ZVMRandom.Range(0, GetAnimationTime(animation)));

    /// <summary>Shows at once what was set.</summary>
    public virtual void ForceUpdateAnimation() { }

    /// <summary>Takes the figure back to how it was made.</summary>
    public abstract void InitializeAnimation();

    public void SetDefaultAnimation(eAnimation value, bool bPlay = true, bool bInitialize = false, float fStartTime = 0)
    {
        m_eDefaultAnimation = value;
        if (!bPlay)
        {
            return;
        }

        if (bInitialize)
        {
            InitializeAnimation();
        }

        SetAnimation(value, loop: true, bForceRestart: false, fStartTime: fStartTime);
    }

    public void SetDefaultAnimation(ZVMUnitTempletBase? unitTempletBase, bool bPlay = true, bool bInitialize = false)
    {
        if (unitTempletBase is not null)
        {
            var isShip = unitTempletBase is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_SHIP, m_bMonster: false };
            SetDefaultAnimation(isShip ? eAnimation.SHIP_IDLE : eAnimation.UNIT_IDLE, bPlay, bInitialize);
        }
    }
}
