/*
 * Turns the events of a damage effect's current state, and those of its end, into effects, sounds,
 * camera shakes and dissolves. The state handlers for these walk a list of m_EffectStateNow, do
 * nothing without a state and ask Fires whether an event is due; the die handlers read lists of
 * the templet instead. Effects that a state starts are kept in m_listEffect, and PlaceHeldEffects
 * moves them with the damage effect or one of its bones. Sounds leave their ids in m_listSoundUID,
 * so that they can be stopped later.
 */
using System.Numerics;

namespace Veltrane.Client;

// What its states and its end show and play.
public sealed partial class ZVCDamageEffect
{
    readonly HeldEffects m_listEffect = new();

    /// <summary>Sounds that end when the next state starts.</summary>
    readonly List<int> m_listSoundUID = [];
    readonly DissolveTrack m_DissolveFactor = new();

    int SkinID => m_DEData.GetMasterSkinID();

    /// <summary>Only the authority gives buffs and statuses.</summary>
    protected override void ProcessEventBuff(bool bStateEnd = false) { }

    protected override void ProcessEventStatus(bool bStateEnd = false) { }

    /// <summary>
    /// The hit effect starts at the damage effect's own point and is not put into m_listEffect, so
    /// PlaceHeldEffects does not move it afterwards.
    /// </summary>
    protected override void ProcessAttackHitEffect(ZVMEventAttack cZVMEventAttack)
    {
        var (name, at) = (cZVMEventAttack.m_EffectName, Point);
        const ZVM_EFFECT_PARENT_TYPE Layer = ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT;
        Adopt(
            Effects.UseEffect(
                m_DEData.m_MasterGameUnitUID,
                name,
                name,
                Layer,
                at.X,
                at.Y,
                at.Z,
                m_DEData.m_bRight,
                bUseZScale: true,
                bDEEffect: true
            )
        );
    }

    protected override void ProcessEventEffect(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state)
        {
            return;
        }

        if (bStateEnd)
        {
            // Comes before the loop, so that an effect started below by the state's end is not
            // stopped along with the older ones.
            m_listEffect.StopAtStateEnd();
        }

        foreach (var shown in state.m_listZVMEventEffect)
        {
            // The order counts: Show starts an effect, so it may run only after skin and timing
            // have agreed. With m_bFixedPos it gets a null point in place of one worked out from
            // the bone or the damage effect.
            if (
                shown.IsRightSkin(SkinID)
                && Fires(shown, bStateEnd)
                && Show(shown, shown.m_bFixedPos ? null : PointFor(shown), shown.m_bForceRight || m_DEData.m_bRight) is { } effect
            )
            {
                m_listEffect.Keep(effect, shown);
                effect.SetApplyStopTime(shown.m_ApplyStopTime);
            }
        }
    }

    protected override void ProcessDieEventEffect()
    {
        // Without a templet the list is empty. What is shown here is not kept, so it stays out of
        // PlaceHeldEffects.
        foreach (var shown in m_DETemplet?.m_listZVMDieEventEffect ?? [])
        {
            Show(shown, PointFor(shown), m_DEData.m_bRight);
        }
    }

    protected override void ProcessEventSound(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state)
        {
            return;
        }

        foreach (var sound in state.m_listZVMEventSound)
        {
            if (sound.IsRightSkin(SkinID) && Fires(sound, bStateEnd, state.m_bAnimLoop))
            {
                StateEvents.Play(sound, SkinID, m_DEData.m_PosX, voiceOf: null, m_listSoundUID);
            }
        }
    }

    protected override void ProcessDieEventSound()
    {
        foreach (var sound in m_DETemplet?.m_listZVMDieEventSound ?? [])
        {
            // The end is no moment within a state, so the condition is asked directly and Fires,
            // with its timing, is left out.
            if (sound.IsRightSkin(SkinID) && CheckEventCondition(sound.m_Condition))
            {
                StateEvents.Play(sound, SkinID, m_DEData.m_PosX, sound.m_bVoice ? 0 : null, m_listSoundUID);
            }
        }
    }

    protected override void ProcessEventCameraCrash(bool bStateEnd = false)
    {
        if (m_EffectStateNow is not { } state)
        {
            return;
        }

        foreach (var crash in state.m_listZVMEventCameraCrash)
        {
            if (Fires(crash, bStateEnd))
            {
                StateEvents.Shake(crash, m_DEData.m_PosX);
            }
        }
    }

    protected override void ProcessEventDissolve(bool bStateEnd = false)
    {
        // Dissolving needs a Spine effect. Without one, or without a state, a dissolve that is
        // already running does not advance either.
        if (m_EffectStateNow is not { } state || m_ZVCASEffect.Effect is not { m_bSpine: true } effect)
        {
            return;
        }

        // Step comes before Start, so a dissolve that begins in this update is not advanced by the
        // same update's time.
        m_DissolveFactor.Step(effect, m_fDeltaTime);
        foreach (var dissolve in state.m_listZVMEventDissolve)
        {
            if (Fires(dissolve, bStateEnd))
            {
                m_DissolveFactor.Start(effect, dissolve);
            }
        }
    }

    ZVCASEffect? Show(ZVMEventEffect shown, Vector3? point, bool isRight) =>
        Adopt(StateEvents.Show(Effects, shown, m_DEData.m_MasterGameUnitUID, SkinID, point, isRight, isOfDamageEffect: true));

    /// <summary>
    /// A bone that is found wins. Otherwise m_bLandConnect takes the height out: Point.Y is depth
    /// plus jump height, so at depth 30 and height 50, without a shift, Y goes from 80 down to 30.
    /// </summary>
    Vector3 PointFor(ZVMEventEffect shown) =>
        FindBone(shown.m_BoneName)?.Position ?? (shown.m_bLandConnect ? Point with { Y = Point.Z } : Point);

    /// <summary>The bones of a damage effect are the parts of its main effect.</summary>
    SceneObject? FindBone(string name) => name.Length > 1 ? m_ZVCASEffect.Effect?.GetTransform(name) : null;

    void PlaceHeldEffects()
    {
        foreach (var held in m_listEffect.Prune())
        {
            var effect = held.Effect!;
            // The bone is looked up anew each time by the effect's own bone name. A name of one
            // character or none counts as no bone, and the effect then takes the place and facing
            // of the damage effect.
            if (FindBone(effect.m_BoneName) is not { } bone)
            {
                effect.SetRight(m_DEData.m_bRight);
                effect.SetPos(Point);
                continue;
            }

            effect.SetPos(bone.Position);
            if (effect.m_bUseBoneRotate)
            {
                // M11 and M12 are the X and Y of the bone's own X axis in the world, so this is
                // its turn in the screen plane: (1, 0) gives 0 degrees, (0, 1) gives 90.
                effect.SetLookDir(float.RadiansToDegrees(MathF.Atan2(bone.WorldMatrix.M12, bone.WorldMatrix.M11)));
            }
        }
    }
}
