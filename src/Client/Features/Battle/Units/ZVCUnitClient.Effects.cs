using System.Numerics;

namespace Veltrane.Client;

// The effects that the unit starts, and those of them that go where it goes.
public sealed partial class ZVCUnitClient
{
    /// <summary>In degrees. Turned further round, a shot would go through the figure itself.</summary>
    const float FurthestAim = 120;

    /// <summary>What the movements of a figure switch on straight ahead of it.</summary>
    static readonly string[] Shots = ["VFX/MUZZLE", "VFX/THRUST"];

    readonly HeldEffects m_llEffect = new();

    protected override void ProcessAttackHitEffect(ZVMEventAttack cZVMEventAttack) =>
        StartEffect(cZVMEventAttack.m_EffectName, BodyPoint, animName: "", isRight: m_UnitSyncData.m_bRight);

    protected override void ProcessEventEffect(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        if (bStateEnd)
        {
            m_llEffect.StopAtStateEnd();
        }

        foreach (var shown in state.m_listZVMEventEffect)
        {
            if (Fires(shown, bStateEnd) && shown.IsRightSkin(SkinID) && (!shown.m_bCutIn || ShowsCutIns))
            {
                StartEventEffect(shown);
            }
        }
    }

    void StartEventEffect(ZVMEventEffect shown)
    {
        if (shown.m_bOncePerBattle && !m_ZVCGameClient.ShownOnce.Add(shown.m_EffectName))
        {
            return;
        }

        if (shown.m_bCutIn)
        {
            Effects.StopCutInEffect();
        }

        var point =
            shown.m_BoneName.Length > 1 ? PointOf(shown.m_BoneName)
            : shown.m_bLandConnect ? BodyPoint with { Y = ShownZ }
            : BodyPoint;
        var isRight = shown.m_bForceRight || m_UnitSyncData.m_bRight;
        if (
            StateEvents.Show(Effects, shown, GameUnitUID, SkinID, shown.m_bFixedPos ? null : point, isRight, isOfDamageEffect: false) is
            { } effect
        )
        {
            m_llEffect.Keep(effect, shown);
            effect.SetUseMasterAnimSpeed(shown.m_UseMasterAnimSpeed);
            effect.SetApplyStopTime(shown.m_ApplyStopTime);
        }
    }

    /// <summary>An effect of the battle world, sized by its depth. Its bundle has its name.</summary>
    ZVCASEffect? StartEffect(
        string name,
        Vector3 at,
        float delay = 0,
        string animName = "BASE",
        float scale = 1,
        string boneName = "",
        bool isRight = true,
        bool endsByItself = true
    ) =>
        Effects.UseEffect(
            GameUnitUID,
            name,
            name,
            ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT,
            at.X,
            at.Y,
            at.Z,
            isRight,
            scale,
            bUseZScale: true,
            boneName: boneName,
            bAutoDie: endsByItself,
            animName: animName,
            reserveTime: delay
        );

    /// <summary>The feet, where the figure lacks the bone.</summary>
    Vector3 PointOf(string boneName) =>
        m_ZVCASUnitSpineSprite is { } sprite && sprite.GetBoneWorldPos(boneName, out var point) ? point : BodyPoint;

    /// <summary>After the figure has moved: placed before it, they would trail by a frame.</summary>
    void PlaceFollowers()
    {
        foreach (var held in m_llEffect.Prune())
        {
            Follow(held.Effect!);
        }

        AimShots();
        PlaceBuffLooks();
        PlaceBuffTexts();
    }

    /// <summary>Left level, the shots of flyers would go over the heads of those whom they hit.</summary>
    void AimShots()
    {
        if (stand is not { Flies: true } || m_TargetUnit is not ZVCUnitClient target)
        {
            return;
        }

        foreach (var name in Shots)
        {
            if (m_ZVCASUnitSpineSprite?.m_UnitSpineSpriteInstant?.Find(name) is { ActiveSelf: true, Parent: { } figure } shot)
            {
                var angle = Turns.AngleOf(figure.ToLocal(target.PointOf(ChestBone)) - shot.LocalPosition);
                shot.LocalAngles = new Vector3(0, 0, Math.Abs(angle) < FurthestAim ? angle : 0);
            }
        }
    }

    void Follow(ZVCASEffect effect)
    {
        if (effect.m_bUseGuageAsRoot)
        {
            effect.SetPos(GaugePoint);
        }
        else if (effect.m_BoneName.Length > 1)
        {
            effect.SetPos(PointOf(effect.m_BoneName));
            if (effect.m_bUseBoneRotate && m_ZVCASUnitSpineSprite?.GetBone(effect.m_BoneName) is { } bone)
            {
                effect.m_EffectInstant?.LocalAngles = m_SpriteObject.LocalAngles with { Z = bone.WorldAngle };
            }
        }
        else
        {
            effect.SetRight(m_UnitSyncData.m_bRight);
            effect.SetPos(BodyPoint);
        }
    }
}
