namespace Veltrane.Client;

// Entering the field, the states, and leaving it. The figure never loops by itself: it starts over when the simulation's clock does.
public sealed partial class ZVCUnitClient
{
    const float KeepChannel = -1;
    const float ShadowAlpha = 0.9f;
    const float ShadowFadeInSeconds = 2;
    const float ShadowFadeOutSeconds = 3;

    /// <summary>It stays hidden until a record says that it lives.</summary>
    public override void RespawnUnit(
        float fPosX,
        float fPosZ,
        float fJumpYPos,
        bool bUseRight,
        bool bRight,
        float fInitHP,
        bool bInitHPRate
    )
    {
        base.RespawnUnit(fPosX, fPosZ, fJumpYPos, bUseRight, bRight, fInitHP, bInitHPRate);
        if (stand is not null)
        {
            JoinFormation(stand);
        }

        m_ObjPosX.SetNowValue(PlaceX);
        m_ObjPosZ.SetNowValue(PlaceZ);
        m_DissolveFactor.Reset(m_ZVCASUnitSpineSprite);
        m_ZVCASUnitSpineSprite?.SetColor(1, 1, 1, 1, bForce: true);
        m_ZVCASUnitSpineSprite?.SetOverrideMaterial();
        ActiveObject(false);
        HideViewer();
        GageInit();
        FadeShadow(0, 0);
        FadeShadow(ShadowAlpha, ShadowFadeInSeconds);
        (m_bManualSkillUseStart, m_bManualSkillUseStateID, m_fManualSkillUseAck) = (false, 0, 0);
        SetShowUI();
    }

    /// <summary>Shows or hides all that the unit has in the scene.</summary>
    public void ActiveObject(bool bActive)
    {
        if (bActive && IsShown)
        {
            return;
        }

        root.SetActive(bActive);
        m_ZVCASUnitShadow?.m_ShadowSpriteInstant?.SetActive(bActive);
        m_ZVCASUnitMiniMapFace?.m_RectTransform?.SetActive(bActive);
        if (bActive)
        {
            m_ZVCASUnitSpineSprite?.m_SPINE_SkeletonAnimation?.Show();
            ShowBuffs();
            return;
        }

        m_ZVCMotionAfterImage.StopMotionImage();
        EndMarks();
    }

    public override void StateStart()
    {
        StateEvents.StopSounds(m_listSoundUID);
        base.StateStart();
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        EaseGaugeOffset(state);
        if (IsShown)
        {
            m_ZVCAnimSpine.SetPlaySpeed(m_UnitFrameData.m_fAnimSpeed);
            if (state.m_AnimName.Length > 1)
            {
                m_ZVCAnimSpine.Play(state.m_AnimName, bLoop: false, state.m_fAnimStartTime);
            }
        }

        SetShowUI();
        if (state.m_ZVM_UNIT_STATE_TYPE == ZVM_UNIT_STATE_TYPE.NUST_DIE && !m_ZVMGame.IsBoss(GameUnitUID))
        {
            FadeShadow(0, ShadowFadeOutSeconds);
        }

        PlaySideCutIns(state);
        StartDangerCharge(state.m_DangerCharge);
        m_bManualSkillUseStart |= state.m_StateID == m_bManualSkillUseStateID;
    }

    public override void StateUpdate()
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        base.StateUpdate();
        if (IsShown && !BattleStage.IsPowerSaving)
        {
            if (PoseAtEnd(state) is { } pose)
            {
                if (m_ZVCAnimSpine.GetAnimName() != pose)
                {
                    m_ZVCAnimSpine.Play(pose, bLoop: true);
                }
            }
            else if (m_UnitFrameData.m_bAnimPlayCountAddThisFrame)
            {
                m_ZVCAnimSpine.Play(m_ZVCAnimSpine.GetAnimName(), bLoop: false);
            }

            m_ZVCAnimSpine.Update(m_DeltaTime);
            m_ZVCMotionAfterImage.Update(m_DeltaTime);
            SetDataObject(m_DeltaTime);
            PlaceFollowers();
        }

        ShowTint();
        CountManualSkillHoldDown(state);
        if (!IsEnv)
        {
            ProcessStatusEffect(state);
        }
    }

    public override void ChangeAnimSpeed(float fAnimSpeed)
    {
        base.ChangeAnimSpeed(fAnimSpeed);
        if (IsShown)
        {
            m_ZVCAnimSpine.SetPlaySpeed(m_UnitFrameData.m_fAnimSpeed);
        }
    }

    public override void SetDying(bool bForce, bool bUnitChange = false)
    {
        base.SetDying(bForce, bUnitChange);
        SetShowUI();
    }

    public override bool SetDie(bool bCheckAllDie = true)
    {
        var hasDied = base.SetDie(bCheckAllDie);
        if (m_ZVMGame.GetGameData()?.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_DEV || Templet.m_bDieDeActive)
        {
            ActiveObject(false);
        }
        else
        {
            EndMarks();
        }

        // A dead unit is not stepped any more, so its last state never ends by itself.
        m_llEffect.Release(Effects);
        StateEvents.StopSounds(m_listSoundUID);
        return hasDied;
    }

    /// <summary>Removes all that marks a fighting unit: touch area, charge gauge, buffs and statuses.</summary>
    void EndMarks()
    {
        m_ZVCUnitTouchObject.ActiveObject(false);
        m_ZVCASDangerChargeUI?.CloseDangerCharge();
        EndBuffLooks();
        EndBuffTexts();
        EndStatusMarks(isForced: false);
    }

    /// <summary>Who has nothing left to do after a battle rejoices or despairs.</summary>
    string? PoseAtEnd(ZVMUnitState state)
    {
        var battle = m_ZVMGame.GetGameRuntimeData();
        return battle is not { m_ZVM_GAME_STATE: ZVM_GAME_STATE.NGS_FINISH, m_WinTeam: not ZVM_TEAM_TYPE.NTT_DRAW }
            || state.m_ZVM_UNIT_STATE_TYPE != ZVM_UNIT_STATE_TYPE.NUST_ASTAND
            || IsBoss()
                ? null
            : m_ZVMGame.IsEnemy(GetTeam(), battle.m_WinTeam) ? "LOSE"
            : "WIN";
    }

    void FadeShadow(float alpha, float seconds) =>
        m_ZVCASUnitShadow?.m_ZVCComGroupColor?.SetColor(KeepChannel, KeepChannel, KeepChannel, alpha, seconds);

    void StartDangerCharge(ZVMDangerCharge charge)
    {
        if (m_UnitFrameData.m_fDangerChargeTime is > 0 and var seconds)
        {
            m_ZVCASDangerChargeUI?.OpenDangerCharge(seconds, GetMaxHP(charge.m_fCancelDamageRate), charge.m_CancelHitCount);
        }
        else
        {
            m_ZVCASDangerChargeUI?.CloseDangerCharge();
        }
    }
}
