using ClientPacket.Game;

namespace Veltrane.Client;

// How far the unit's skills have cooled down, and the ultimate that the player fires by hand.
public sealed partial class ZVCUnitClient
{
    const float ManualSkillHoldSeconds = 3;

    /// <summary>Seconds for which the button stays away after the host has agreed: the skill's state takes a record to arrive.</summary>
    float m_fManualSkillUseAck;
    bool m_bManualSkillUseStart;
    byte m_bManualSkillUseStateID;

    public void UseManualSkill() => m_ZVCGameClient.Send_Packet_GAME_USE_UNIT_SKILL_REQ(GameUnitUID);

    public void OnRecv(ZVMPacket_GAME_USE_UNIT_SKILL_ACK cPacket)
    {
        if (cPacket.errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            (m_bManualSkillUseStart, m_fManualSkillUseAck) = (false, ManualSkillHoldSeconds);
            m_bManualSkillUseStateID = (byte)cPacket.skillStateID;
        }
    }

    /// <summary>1 just after its use, 0 when it is ready or the unit has none.</summary>
    public float GetSkillCoolRate() => CoolRateOf(GetFastestCoolTimeSkillData());

    /// <inheritdoc cref="GetSkillCoolRate"/>
    public float GetHyperSkillCoolRate() => CoolRateOf(GetFastestCoolTimeHyperSkillData());

    public ZVMAttackStateData? GetFastestCoolTimeSkillData() => GetFastestCoolTimeSkillData(Templet.m_listSkillStateData);

    public ZVMAttackStateData? GetFastestCoolTimeHyperSkillData() => GetFastestCoolTimeSkillData(Templet.m_listHyperSkillStateData);

    /// <summary>The unlocked one that is ready soonest; the first where none is unlocked.</summary>
    public ZVMAttackStateData? GetFastestCoolTimeSkillData(List<ZVMAttackStateData> skills)
    {
        if (skills.Count <= 1)
        {
            return skills.Count == 0 ? null : skills[0];
        }

        var (fastest, least) = (skills[0], float.MaxValue);
        foreach (var skill in skills)
        {
            if (IsStateUnlocked(skill) && GetStateCoolTime(skill.m_StateName) is var left && left < least)
            {
                (fastest, least) = (skill, left);
            }
        }

        return fastest;
    }

    float CoolRateOf(ZVMAttackStateData? skill) =>
        skill is not null && GetStateMaxCoolTime(skill.m_StateName) is > 0 and var full ? GetStateCoolTime(skill.m_StateName) / full : 0;

    void ShowManualSkillButton()
    {
        var isOffered = OffersManualSkill();
        m_UNIT_GAGE.m_UNIT_SKILL.SetActive(isOffered);

        // With a card picked, a click is for the place where the unit stands.
        isOffered = isOffered && !m_ZVCGameClient.IsCardSelected;
        if (isOffered && !m_ZVCUnitTouchObject.IsActiveObject())
        {
            // Only areas that show are kept in order, the nearest unit's on top.
            m_ZVCGameClient.SetSortUnitZDirty(true);
        }

        m_ZVCUnitTouchObject.ActiveObject(isOffered);
        if (isOffered)
        {
            var feet = m_ZVCASUnitSpineSprite is { m_Bone_Move: not null } sprite ? sprite.m_Bone_MovePos : root.Position;
            m_ZVCUnitTouchObject.MoveTo(ZVCCamera.GetWorldPosToScreenPos(feet.X, feet.Y, feet.Z));
        }
    }

    bool OffersManualSkill() =>
        m_fManualSkillUseAck <= 0
        && IsPlaying
        && !IsBoss()
        && IsMyTeam()
        && m_ZVMGame.GetGameRuntimeData().GetMyRuntimeTeamData(m_ZVCGameClient.m_MyTeam)?.m_ZVM_GAME_AUTO_SKILL_TYPE
            == ZVM_GAME_AUTO_SKILL_TYPE.NGST_OFF_HYPER
        && CanUseManualSkill(bUse: false, out _, out _);

    void CountManualSkillHoldDown(ZVMUnitState state)
    {
        var isOver = m_bManualSkillUseStart && state.m_ZVM_SKILL_TYPE < ZVM_SKILL_TYPE.NST_HYPER;
        m_fManualSkillUseAck = isOver ? 0 : Math.Max(0, m_fManualSkillUseAck - m_DeltaTime);
    }
}
