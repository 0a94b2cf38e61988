using System.Numerics;

namespace Veltrane.Client;

// What announces a skill: the banner at the side of the screen, and the ultimate's picture across it.
public sealed partial class ZVCUnitClient
{
    const ZVM_EFFECT_PARENT_TYPE CutInLayer = ZVM_EFFECT_PARENT_TYPE.NEPT_NUF_BEFORE_HUD_CONTROL_EFFECT;

    string UnitName => Templet.m_UnitTempletBase?.GetUnitName() ?? "";

    /// <summary>Foes and ships have no skills to train: the state itself names what they do.</summary>
    string SkillName =>
        GetSkillTempletNowState()?.GetSkillName()
        ?? (m_UnitStateNow is { m_SkillCutInName: { Length: > 1 } name } ? ZVCStringTable.GetString(name) : "");

    protected override void ProcessEventHyperSkillCutIn()
    {
        if (m_UnitStateNow is not { m_listZVMEventHyperSkillCutIn.Count: > 0 } state || !m_bHyperCutinLoaded || !ShowsCutIns)
        {
            return;
        }

        foreach (var cutIn in state.m_listZVMEventHyperSkillCutIn)
        {
            if (FiresAt(cutIn.m_Condition, cutIn.m_bAnimTime, cutIn.m_fEventTime))
            {
                PlayHyperCutIn(cutIn);
            }
        }
    }

    void PlayHyperCutIn(ZVMEventHyperSkillCutIn cutIn)
    {
        Effects.StopCutInEffect();
        m_ZVCGameClient.StopSideCutIns();
        StartCutIn(cutIn.m_BGEffectName, ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT, "BASE", cutIn.m_fDurationTime);
        StartCutIn(ZVMSkinManager.GetSkillCutin(m_UnitData, cutIn.m_CutInEffectName), CutInLayer, cutIn.m_CutInEffectAnimName, -1);
        if (StartCutIn(UnitResources.CutInNames, CutInLayer, "BASE", cutIn.m_fDurationTime) is { } names)
        {
            names.Init_AB_FX_SKILL_CUTIN_COMMON_DESC();
            Write(names.m_AB_FX_SKILL_CUTIN_COMMON_DESC_UNIT_NAME, UnitName);
            Write(names.m_AB_FX_SKILL_CUTIN_COMMON_DESC_SKILL_NAME, SkillName);
        }

        // In a mirrored effect the labels are turned back.
        void Write(Label? label, string text)
        {
            label?.Text = text;
            label?.Object.LocalAngles = label.Object.LocalAngles with { Y = m_UnitSyncData.m_bRight ? 0 : 180 };
        }
    }

    ZVCASEffect? StartCutIn(string name, ZVM_EFFECT_PARENT_TYPE layer, string animName, float seconds) =>
        name.Length < 2
            ? null
            : Effects.UseEffect(
                GameUnitUID,
                name,
                name,
                layer,
                0,
                0,
                0,
                m_UnitSyncData.m_bRight,
                animName: animName,
                fAnimSpeed: BattleStage.EffectPace(m_ZVMGame.GetGameRuntimeData().m_ZVM_GAME_SPEED_TYPE),
                bCutIn: true,
                reserveDieTime: seconds
            );

    void PlaySideCutIns(ZVMUnitState state)
    {
        if (
            state is { m_bSkillCutIn: false, m_bHyperSkillCutIn: false }
            || !ShowsCutIns
            || ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, m_UnitData) is not { } face
        )
        {
            return;
        }

        if (state.m_bSkillCutIn)
        {
            m_ZVCGameClient.PlaySkillCutIn(this, false, !IsTheirs, face, UnitName, SkillName);
        }

        if (state.m_bHyperSkillCutIn)
        {
            m_ZVCGameClient.PlaySkillCutIn(this, true, !IsTheirs, face, UnitName, SkillName);
        }
    }
}
