namespace Veltrane.Client;

// A hit is seen and heard when this copy of the rules resolves it; its number follows with the host's record.
public sealed partial class ZVCUnitClient
{
    const float HitRange = 800;

    /// <summary>Seconds between the sounds of one blow that hits several.</summary>
    const float HitSoundGap = 0.1f;
    const string SmallSpark = "AB_fx_hit_b_blue_small";

    public override void DamageReact(ZVMDamageInst cZVMDamageInst, bool bBuffDamage)
    {
        base.DamageReact(cZVMDamageInst, bBuffDamage);
        if (cZVMDamageInst is not { m_Templet: { } damage, m_ReActResult: not ZVM_REACT_TYPE.NRT_NO } hit || BattleStage.IsPowerSaving)
        {
            return;
        }

        if (IsOverCount(hit))
        {
            Spark(SmallSpark, "BASE", 50, 0, isOnGround: false);
            return;
        }

        if (damage.m_HitSoundName.Length > 1)
        {
            ZVCSoundManager.PlaySound(
                ZVCSoundManager.NextTake(damage.m_HitSoundName),
                damage.m_fLocalVol,
                ShownX,
                HitRange,
                reserveTime: HitSoundGap * hit.m_listHitUnit.Count
            );
        }

        if (StateEvents.IsCameraNear(m_UnitSyncData.m_PosX, HitRange))
        {
            ZVCCamera.UpDownCrashCamera(damage.m_fCameraCrashGap, damage.m_fCameraCrashTime);
        }

        if (IsAirUnit() && damage.m_HitEffectAir.Length > 1)
        {
            Spark(damage.m_HitEffectAir, damage.m_HitEffectAirAnimName, damage.m_fHitEffectAirRange, damage.m_fHitEffectAirOffsetZ, false);
        }
        else if (damage.m_HitEffect.Length > 1)
        {
            Spark(
                damage.m_HitEffect,
                damage.m_HitEffectAnimName,
                damage.m_fHitEffectRange,
                damage.m_fHitEffectOffsetZ,
                damage.m_bHitEffectLand
            );
        }

        void Spark(string name, string animName, float range, float offsetZ, bool isOnGround) =>
            m_ZVCGameClient.HitEffect(this, cZVMDamageInst, name, name, animName, range, offsetZ, isOnGround);
    }

    /// <summary>The attack has hit all whom it hits in full, and only grazes this unit.</summary>
    static bool IsOverCount(ZVMDamageInst hit) =>
        hit.m_ReAttackCount == 0
            ? hit.m_AttackCount >= hit.m_AttackerAddAttackUnitCount + hit.m_EventAttack?.m_AttackUnitCount
            : hit.m_bReAttackCountOver;
}
