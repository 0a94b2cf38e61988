using static Veltrane.Model.ZVMUnitStatusTemplet;

namespace Veltrane.Client;

// The marks of statuses: stars around a stunned head, ice around a frozen body.
public sealed partial class ZVCUnitClient
{
    const float MarkAboveGauge = 80;

    /// <summary>Also holds the statuses that have no mark, so that they are looked up once.</summary>
    readonly Dictionary<ZVM_UNIT_STATUS_EFFECT, EffectHandle> m_dicStatusEffect = [];

    void ProcessStatusEffect(ZVMUnitState state)
    {
        if (IsDyingOrDie() || !IsShown)
        {
            EndStatusMarks(isForced: true);
            return;
        }

        AddStatusMarks(state);
        foreach (var (status, mark) in m_dicStatusEffect)
        {
            if (!HasStatus(status))
            {
                Effects.Release(mark, isForced: true);
                m_dicStatusEffect.Remove(status);
            }
        }
    }

    void AddStatusMarks(ZVMUnitState state)
    {
        foreach (var status in state.m_listFixedStatusEffect)
        {
            AddStatusEffect(status, bFixedStatus: false);
        }

        foreach (var status in Templet.m_listFixedStatusEffect)
        {
            if (!IsBarred(status))
            {
                AddStatusEffect(status, bFixedStatus: true);
            }
        }

        foreach (var status in m_UnitFrameData.m_hsStatus)
        {
            if (
                !IsBarred(status)
                && !Templet.m_listFixedStatusEffect.Contains(status)
                && !m_UnitFrameData.m_hsImmuneStatus.Contains(status)
            )
            {
                AddStatusEffect(status, bFixedStatus: false);
            }
        }

        bool IsBarred(ZVM_UNIT_STATUS_EFFECT status) =>
            state.m_listFixedStatusImmune.Contains(status) || Templet.m_listFixedStatusImmune.Contains(status);
    }

    /// <param name="bFixedStatus">The unit always has it; few of those are marked.</param>
    void AddStatusEffect(ZVM_UNIT_STATUS_EFFECT status, bool bFixedStatus)
    {
        if (m_dicStatusEffect.ContainsKey(status) || Find(status) is not { } templet || (bFixedStatus && !templet.m_bShowFixedStatus))
        {
            return;
        }

        var mark = templet.m_StatusEffectName.Length == 0 ? null : StartStatusMark(templet);
        m_dicStatusEffect.Add(status, new EffectHandle(mark));
        if (mark is not null)
        {
            mark.SetGuageRoot(templet.m_StatusEffectPosition == EffectPosition.OverGuageMark);
            m_llEffect.Add(mark);
            Follow(mark);
        }
    }

    ZVCASEffect? StartStatusMark(ZVMUnitStatusTemplet templet)
    {
        var name = ZVMAssetName.ParseBundleName(templet.m_StatusEffectName, templet.m_StatusEffectName);
        var bone = templet.m_StatusEffectPosition switch
        {
            EffectPosition.Head => "BIP01_HEAD",
            EffectPosition.BodyCenter => m_ZVCASUnitSpineSprite?.GetBone("BIP01_PELVIS") is null ? ChestBone : "BIP01_PELVIS",
            _ => "",
        };
        var body = BodyPoint;
        return Effects.UseEffect(
            GameUnitUID,
            name.m_BundleName,
            name.m_AssetName,
            ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT,
            body.X,
            body.Y,
            body.Z,
            fScaleFactor: bone.Length == 0 ? 1 : Templet.m_fBuffEffectScaleFactor,
            offsetY: bone.Length == 0 ? MarkAboveGauge : 0,
            offsetZ: -1,
            bUseZScale: true,
            boneName: bone,
            bAutoDie: false,
            animName: "BASE"
        );
    }

    void EndStatusMarks(bool isForced)
    {
        foreach (var mark in m_dicStatusEffect.Values)
        {
            Effects.Release(mark, isForced || mark.Effect is { m_bEndAnim: false });
        }

        m_dicStatusEffect.Clear();
    }
}
