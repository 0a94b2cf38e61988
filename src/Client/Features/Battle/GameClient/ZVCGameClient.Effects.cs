using System.Numerics;
using static Veltrane.Model.ZVM_EFFECT_PARENT_TYPE;

namespace Veltrane.Client;

// Effects that belong to the battle as a whole: banners, cut-ins, and hits, of which only so many may be elaborate at once.
public sealed partial class ZVCGameClient
{
    const string BaseAnimation = "BASE";
    const string CutInCaption = "AB_FX_SKILL_CUTIN_COMMON_DESC";
    const string SimpleHitEffect = "AB_FX_HIT_SIMPLE";
    const float NoTimedEnd = -1;
    const int MostFullHitEffects = 2;

    /// <summary>Seconds between the effects on the victims of one blow.</summary>
    const float HitEffectGap = 0.05f;

    /// <summary>By id, since the pool hands a finished effect to the next one who asks.</summary>
    readonly List<int> m_linklistHitEffect = [];
    readonly ZVMMinMaxVec3 m_TempMinMaxVec3 = new();

    /// <summary>The last skill of the left and of the right side that began while an operator cut in.</summary>
    readonly Action?[] waitingCutIns = new Action?[2];

    bool m_bSimpleHitEffectFrame;
    int? m_OperatorCutInUID;
    ZVCSkillCutInSide? m_ZVCSkillCutInSideLeft;
    ZVCSkillCutInSide? m_ZVCSkillCutInSideRight;
    ZVCSkillCutInSide? m_ZVCSkillCutInSideRedLeft;
    ZVCSkillCutInSide? m_ZVCSkillCutInSideRedRight;

    /// <summary>The effects that this battle shows no more: see <see cref="ZVMEventEffect.m_bOncePerBattle"/>.</summary>
    public HashSet<string> ShownOnce { get; } = [];

    static bool ShowsCutIns => Options is not { ViewSkillCutIn: false };

    public void PlaySkillCutIn(ZVMUnit caller, bool bHyper, bool bRight, Sprite? faceSprite, string unitName, string skillName)
    {
        if (!ShowsCutIns)
        {
            return;
        }

        var (skill, hyper) = bRight
            ? (m_ZVCSkillCutInSideRight, m_ZVCSkillCutInSideRedRight)
            : (m_ZVCSkillCutInSideLeft, m_ZVCSkillCutInSideRedLeft);
        waitingCutIns[bRight ? 1 : 0] = () =>
        {
            (bHyper ? skill : hyper)?.Stop();
            (bHyper ? hyper : skill)?.Play(m_ZVCEffectManager, faceSprite, unitName, skillName);
        };
        PlayWaitingCutIns();
    }

    /// <summary>They would cover an ultimate's name.</summary>
    public void StopSideCutIns()
    {
        m_ZVCSkillCutInSideLeft?.Stop();
        m_ZVCSkillCutInSideRight?.Stop();
        m_ZVCSkillCutInSideRedLeft?.Stop();
        m_ZVCSkillCutInSideRedRight?.Stop();
    }

    /// <summary>Each ends the cut-in before it. One that begins in the combo's own frame would end the operator's before anybody has seen it.</summary>
    void PlayWaitingCutIns()
    {
        for (var side = 0; side < waitingCutIns.Length; side++)
        {
            if (waitingCutIns[side] is { } play && !(m_OperatorCutInUID is { } shown && m_ZVCEffectManager.IsLiveEffect(shown)))
            {
                waitingCutIns[side] = null;
                play();
            }
        }
    }

    public void PlayOperatorSkillCutinEffect(
        bool bRight,
        float fDurationTime,
        string operatorName,
        string skillName,
        string cutinBG_EffectName,
        string cutinEffectName,
        string cutInEffectAnimName
    )
    {
        if (!ShowsCutIns)
        {
            return;
        }

        m_ZVCEffectManager.StopCutInEffect();
        var background = Play(cutinBG_EffectName, NEPT_NUM_GAME_BATTLE_EFFECT, BaseAnimation, fDurationTime);
        background?.m_EffectInstant?.GetComponentBelow<Animator>()?.SetInteger("ColorIndex", 1);
        m_OperatorCutInUID = Play(cutinEffectName, NEPT_NUF_BEFORE_HUD_CONTROL_EFFECT, cutInEffectAnimName, NoTimedEnd)?.m_EffectUID;
        if (Play(CutInCaption, NEPT_NUF_BEFORE_HUD_CONTROL_EFFECT, BaseAnimation, fDurationTime) is { } caption)
        {
            caption.Init_AB_FX_SKILL_CUTIN_COMMON_DESC();
            Write(caption.m_AB_FX_SKILL_CUTIN_COMMON_DESC_UNIT_NAME, operatorName);
            Write(caption.m_AB_FX_SKILL_CUTIN_COMMON_DESC_SKILL_NAME, skillName);
        }

        ZVCASEffect? Play(string name, ZVM_EFFECT_PARENT_TYPE layer, string animation, float seconds) =>
            m_ZVCEffectManager.UseEffect(
                0,
                name,
                name,
                layer,
                0,
                0,
                0,
                bRight,
                animName: animation,
                fAnimSpeed: BattleStage.EffectPace(m_ZVMGameRuntimeData.m_ZVM_GAME_SPEED_TYPE),
                bCutIn: true,
                reserveDieTime: seconds
            );

        // A mirrored caption's labels are turned once more, to be readable.
        void Write(Label? label, string text)
        {
            label?.Text = text;
            label?.Object.LocalAngles = new Vector3(0, bRight ? 0 : 180, 0);
        }
    }

    public void HitEffect(
        ZVMUnit? cUnit,
        ZVMDamageInst? cZVMDamageInst,
        string hitEffectBundleName,
        string hitEffect,
        string hitEffectAnimName,
        float fHitEffectRange,
        float fHitEffectOffsetZ,
        bool bHitEffectLand
    )
    {
        if (cUnit is null || cZVMDamageInst is null)
        {
            return;
        }

        var (at, range, delay) = (cUnit.m_UnitSyncData, fHitEffectRange, HitEffectGap * cZVMDamageInst.m_listHitUnit.Count);
        var shift = (cUnit as ZVCUnitClient)?.Shift ?? Vector3.Zero;
        var (x, depth) = (at.m_PosX + shift.X, at.m_PosZ + shift.Z + fHitEffectOffsetZ);
        var middle = depth + at.m_JumpYPos + (cUnit.m_UnitTemplet?.m_UnitSizeY ?? 0) / 2;
        m_TempMinMaxVec3.SetMinMax(x - range, x + range, middle - range, middle + range, depth, depth);
        var place = new Vector3(m_TempMinMaxVec3.GetRandomX(), m_TempMinMaxVec3.GetRandomY(), depth);
        if (
            cUnit.m_UnitFrameData.m_BarrierBuffData is
            { m_fBarrierHP: > 0, m_ZVMBuffTemplet: { m_BarrierDamageEffectName.Length: > 1 } barrier }
        )
        {
            Play(barrier.m_BarrierDamageEffectName, barrier.m_BarrierDamageEffectName);
            (cUnit as ZVCUnitClient)?.GetBuffEffect(barrier.m_BuffID)?.PlayAnim("DAMAGED");
            return;
        }

        if (bHitEffectLand)
        {
            place.Y = depth;
        }

        if (NextHitIsSimple())
        {
            Play(SimpleHitEffect, SimpleHitEffect);
        }
        else if (Play(hitEffectBundleName, hitEffect) is { } full)
        {
            m_linklistHitEffect.Add(full.m_EffectUID);
        }

        ZVCASEffect? Play(string bundle, string name) =>
            m_ZVCEffectManager.UseEffect(
                0,
                bundle,
                name,
                NEPT_NUM_GAME_BATTLE_EFFECT,
                place.X,
                place.Y,
                place.Z,
                at.m_bRight,
                bUseZScale: true,
                animName: hitEffectAnimName,
                reserveTime: delay
            );
    }

    /// <summary>In a crowd, every second hit gets the simple effect.</summary>
    bool NextHitIsSimple()
    {
        for (var i = m_linklistHitEffect.Count - 1; i >= 0; i--)
        {
            if (!m_ZVCEffectManager.IsLiveEffect(m_linklistHitEffect[i]))
            {
                m_linklistHitEffect.RemoveAt(i);
            }
        }

        var isCapped = m_bSimpleHitEffectFrame && m_linklistHitEffect.Count > MostFullHitEffects;
        m_bSimpleHitEffectFrame = !isCapped;
        return isCapped || Options is { UseHitEffect: false };
    }

    void ResetCutIns()
    {
        ShownOnce.Clear();
        m_ZVCSkillCutInSideLeft = m_ZVCSkillCutInSideRight = m_ZVCSkillCutInSideRedLeft = m_ZVCSkillCutInSideRedRight = null;
        m_OperatorCutInUID = null;
        Array.Clear(waitingCutIns);
        m_linklistHitEffect.Clear();
    }

    void LoadCutIns()
    {
        m_ZVCSkillCutInSideLeft = Load("AB_FX_SKILL_CUTIN_SIDE_RENDER_BLUE_OTHER", "AB_FX_SKILL_CUTIN_SIDE_BLUE_OTHER");
        m_ZVCSkillCutInSideRight = Load("AB_FX_SKILL_CUTIN_SIDE_RENDER_BLUE", "AB_FX_SKILL_CUTIN_SIDE_BLUE");
        m_ZVCSkillCutInSideRedLeft = Load("AB_FX_SKILL_CUTIN_SIDE_RENDER_RED_OTHER", "AB_FX_SKILL_CUTIN_SIDE_RED_OTHER");
        m_ZVCSkillCutInSideRedRight = Load("AB_FX_SKILL_CUTIN_SIDE_RENDER_RED", "AB_FX_SKILL_CUTIN_SIDE_RED");

        ZVCSkillCutInSide Load(string midEffectName, string frontEffectName)
        {
            var panel = new ZVCSkillCutInSide();
            panel.Load(m_listEffectLoadTemp, midEffectName, frontEffectName);
            return panel;
        }
    }

    ZVCASEffect? PlayBanner(string animation, string name = BannerEffect) =>
        m_ZVCEffectManager.UseEffect(0, name, name, NEPT_NUF_BEFORE_HUD_EFFECT, 0, 0, 0, animName: animation);

    void PlayCommandEffect(ZVMTacticalCommandTemplet command, bool isMine)
    {
        if (!string.IsNullOrWhiteSpace(command.m_TCEffectSound))
        {
            ZVCSoundManager.PlaySound(command.m_TCEffectSound, 1, 0, 0, reserveTime: OperatorCutInTime);
        }

        if (m_ZVMMapTemplet is { } map)
        {
            m_ZVCEffectManager.UseEffect(
                0,
                command.m_TCEffectName,
                command.m_TCEffectName,
                NEPT_NUM_GAME_BATTLE_EFFECT,
                isMine ? map.m_fMinX : map.m_fMaxX,
                CommandEffectY,
                (map.m_fMinZ + map.m_fMaxZ) / 2,
                isMine,
                animName: BaseAnimation,
                reserveTime: OperatorCutInTime
            );
        }
    }
}
