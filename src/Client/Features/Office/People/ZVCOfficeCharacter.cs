namespace Veltrane.Client;

/// <summary>
/// Somebody who is in a room of the headquarters: goes about as his habits want it, answers when he is tapped, and can be lifted.
/// </summary>
public partial class ZVCOfficeCharacter : Component, IOfficeCharacter
{
    public Animator? m_animator;

    /// <summary>Holds the small figure. Its size is set here: the figure's own object is mirrored whenever somebody turns round.</summary>
    public SceneObject m_trSDParent = null!;
    public SceneObject? m_objShadow;
    public ZVCUIComOfficeLoyalty? m_comLoyalty;
    public ZVCUIComOfficeFriendInfo? m_comFriendInfo;
    public ZVCUIComCharacterEmotion? m_comEmotion;

    State m_eState = State.NONE;
    bool showsExtraUI = true;

    public enum State
    {
        /// <summary>Made, and not yet sent on his way.</summary>
        NONE,

        /// <summary>It follows its behaviour tree.</summary>
        AI,

        /// <summary>Pressed; it may become a long press.</summary>
        WaitGrab,

        /// <summary>In the player's hand.</summary>
        Grab,
    }

    public ZVCOfficeBuildingBase m_OfficeBuilding { get; private protected set; } = null!;

    public int UnitID { get; private set; }

    public int SkinID { get; private set; }

    /// <summary>The unit's record, if it is one of the player's own.</summary>
    public ZVMUnitData? m_UnitData { get; private protected set; }

    /// <summary>The uid of the player who is here as a guest; 0 for everybody else.</summary>
    public long m_FriendUID { get; private set; }

    public bool IsInStateAI => m_eState == State.AI;

    IOfficeBuilding IOfficeCharacter.m_OfficeBuilding => m_OfficeBuilding;

    public void StartAI() => SetState(State.AI, bForce: true);

    public void SetState(State state, bool bForce)
    {
        if (!bForce && state == m_eState)
        {
            return;
        }

        ClearHolding();
        if (state != State.AI)
        {
            Interrupt();
        }

        var wasHeld = m_eState == State.Grab;
        if (wasHeld)
        {
            Object.SetParent(m_OfficeBuilding.trActorRoot);
            PlayEmotion(ZVCUIComCharacterEmotion.Type.NONE, 1);
        }

        switch (state)
        {
            case State.Grab:
                BeHeld();
                m_eState = state;
                m_OfficeBuilding.OnCharacterBeginDrag(this);
                return;
            case State.WaitGrab:
                PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation.SD_IDLE, loop: true, 1, bDefaultAnim: false);
                break;
            case State.AI:
                BT?.Begin();
                break;
        }

        m_eState = state;
        if (wasHeld)
        {
            m_OfficeBuilding.OnCharacterEndDrag(this);
        }
    }

    public void OnUnitUpdated(ZVMUnitData? unitData)
    {
        m_UnitData = unitData;
        m_comLoyalty?.SetData(showsExtraUI ? unitData : null);
    }

    public void OnUnitTakeHeart(ZVMUnitData unitData)
    {
        OnUnitUpdated(unitData);
        m_comLoyalty?.PlayTakeHeartEffect();
        PlayTakeHeartAnimation();
        SetState(State.AI, bForce: true);
    }

    public void PlayTakeHeartAnimation() => EnqueueSimpleAni(ZVCASUIUnitIllust.eAnimation.SD_WIN, bNow: true);

    /// <summary>Shows or hides hearts and the names of guests.</summary>
    public void SetEnableExtraUI(bool value)
    {
        showsExtraUI = value;
        m_comLoyalty?.SetData(value ? m_UnitData : null);
        m_comFriendInfo?.Object.SetActive(value && m_FriendUID > 0);
    }

    public void SetShadow(bool value) => m_objShadow?.SetActive(value);

    /// <summary>Whoever is pressed, or in somebody's hand, is let go of first.</summary>
    public void Cleanup()
    {
        SetState(State.NONE, bForce: true);
        UnregisterInteraction();
        CleanupAnimInstances();
        CleanupCharacter();
    }

    protected override void OnFrame()
    {
        m_bRectWorldValid = false;
        CoolDown(Time.Delta);
        if (m_eState == State.WaitGrab)
        {
            WaitForGrab();
        }
        else if (m_eState == State.AI)
        {
            StepAnimations(Time.Delta);
            LookForInteraction();
        }
    }

    void Interrupt()
    {
        if (PlayingInteractionAnimation)
        {
            UnregisterInteraction();
        }

        StopAllAnimInstances();
        BT?.Stop();
        m_comEmotion?.Stop();
    }

    void CleanupCharacter()
    {
        ZVCScenManager.GetScenManager()?.GetObjectPool()?.CloseObj(m_SDIllust);
        m_SDIllust = null;
    }
}
