/*
 * Shows one damage effect of the battle: a main effect that moves with its data, a shadow if the
 * templet asks for one, and whatever its states start. SetDamageEffect runs the base set-up,
 * starts the main effect, chooses the shadow, tells the effect's IFxProperty components about
 * master and target, and places everything through UpdateEffect. StateUpdate repeats the placing
 * and tells the components again when the target changes. Close gives the effects back but only
 * hides the shadow, so that the object can be used again; Unload lets go of the shadow and stops
 * the sounds.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A shot, a field or a falling strike as the player sees it: one effect that goes with it, and a shadow.</summary>
public sealed partial class ZVCDamageEffect : ZVMDamageEffect
{
    /// <summary>
    /// One working list for all instances. SetSpecialProperty clears and refills it, so its content
    /// holds only during that call, and two such calls must not overlap.
    /// </summary>
    static readonly List<IFxProperty> Listeners = [];

    /// <summary>Few have one, so it is made when the first asks for it, and then kept.</summary>
    ZVCASUnitShadow? m_ZVCASUnitShadow;
    /// <summary>
    /// The target the components were last told about; StateUpdate compares it with the data to
    /// notice a change.
    /// </summary>
    short m_TargetHandedOver;
    /// <summary>
    /// X at the set-up, from which Shift measures how much of the way is done.
    /// </summary>
    float startX;
    EffectHandle m_ZVCASEffect;

    public ZVCDamageEffect()
    {
        m_ZVM_DAMAGE_EFFECT_CLASS_TYPE = ZVM_DAMAGE_EFFECT_CLASS_TYPE.NDECT_ZVC;
        m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCDamageEffect;
    }

    ZVCGameClient m_ZVCGameClient => (ZVCGameClient)m_ZVMGame;

    ZVCEffectManager Effects => m_ZVCGameClient.GetZVCEffectManager();

    /// <summary>
    /// Height on the screen is depth plus jump height: depth 40 and jump 60 give Y 100 and Z 40,
    /// before Shift is added.
    /// </summary>
    Vector3 Point => new Vector3(m_DEData.m_PosX, m_DEData.m_PosZ + m_DEData.m_JumpYPos, m_DEData.m_PosZ) + Shift;

    /// <summary>Units are drawn beside their places, so it flies from where the one is seen to where the other is. What lies still lies true.</summary>
    Vector3 Shift
    {
        get
        {
            if (m_DETemplet is { m_bNoMove: true })
            {
                return Vector3.Zero;
            }

            var from = (GetMasterUnit() as ZVCUnitClient)?.Shift ?? Vector3.Zero;
            // The share of the way covered blends the two shifts: started at 100, target last at
            // 500, now at 300 gives 0.5, half of each. The clamp holds the target's shift after an
            // overshoot, and a way of 0 is kept out of the division by using the master's shift
            // alone.
            var way = m_DEData.m_fLastTargetPosX - startX;
            return GetTargetUnit() is ZVCUnitClient target && way != 0
                ? Vector3.Lerp(from, target.Shift, Math.Clamp((m_DEData.m_PosX - startX) / way, 0, 1))
                : from;
        }
    }

    public override void Open() => m_DissolveFactor.Reset(null);

    public override void Close()
    {
        base.Close();
        // The shadow is hidden, not unloaded, because SetShadow takes it up again on the next use.
        m_ZVCASUnitShadow?.m_ShadowSpriteInstant?.Hide();
        // Effects is reached through m_ZVMGame, so without a game there is no manager to give
        // anything back to.
        if (m_ZVMGame is not null)
        {
            Effects.DeleteEffect(m_ZVCASEffect.Effect);
            m_listEffect.Release(Effects);
        }

        // Emptied so that no later call reaches, through the handle, an effect that has been given
        // back.
        m_ZVCASEffect = default;
    }

    public override void Unload()
    {
        StateEvents.StopSounds(m_listSoundUID);
        m_ZVCASUnitShadow?.Unload();
        m_ZVCASUnitShadow = null;
    }

    public override bool SetDamageEffect(
        ZVMGame cZVMGame,
        ZVMDamageEffectManager cDEManager,
        ZVMUnitSkillTemplet? cSkillTemplet,
        int masterUnitPhase,
        short deUID,
        string deTempletID,
        short masterGameUnitUID,
        short targetGameUnitUID,
        float fX,
        float fY,
        float fZ,
        bool bRight = true,
        float offsetX = 0,
        float offsetY = 0,
        float offsetZ = 0,
        float fAddRotate = 0,
        bool bUseZScale = true,
        float fSpeedFactorX = 0,
        float fSpeedFactorY = 0
    )
    {
        var isSet = base.SetDamageEffect(
            cZVMGame,
            cDEManager,
            cSkillTemplet,
            masterUnitPhase,
            deUID,
            deTempletID,
            masterGameUnitUID,
            targetGameUnitUID,
            fX,
            fY,
            fZ,
            bRight,
            offsetX,
            offsetY,
            offsetZ,
            fAddRotate,
            bUseZScale,
            fSpeedFactorX,
            fSpeedFactorY
        );
        if (isSet && m_DETemplet is { } templet)
        {
            // The calls below read Point, and through it Shift, so startX has to be set before
            // them.
            startX = m_DEData.m_PosX;
            // The main effect has to exist before SetSpecialProperty searches it for components
            // and UpdateEffect places it.
            StartMainEffect(templet);
            SetShadow(templet);
            SetSpecialProperty();
            UpdateEffect();
        }

        return isSet;
    }

    protected override void StateStart()
    {
        if (m_EffectStateNow is not { } state)
        {
            return;
        }

        // The old sounds end before the base starts the new state, so that sounds of the new state
        // are not cut off with them.
        StateEvents.StopSounds(m_listSoundUID);
        base.StateStart();
        // A name of one character or none means no animation of its own: the one that is playing
        // goes on.
        if (state.m_AnimName.Length > 1)
        {
            m_ZVCASEffect.Effect?.PlayAnim(state.m_AnimName, state.m_bAnimLoop, state.m_fAnimSpeed);
        }
    }

    protected override void StateUpdate()
    {
        base.StateUpdate();
        // A component may hold on to the unit it was given, as ZVC_FX_UNIT_FOLLOWER does, so a
        // change of target has to be passed on.
        if (m_TargetHandedOver != m_DEData.m_TargetGameUnitUID)
        {
            SetSpecialProperty();
        }

        UpdateEffect();
    }

    void StartMainEffect(ZVMDamageEffectTemplet templet)
    {
        var (name, at) = (templet.GetMainEffectName(m_DEData.GetMasterSkinID()), Point);
        // With bAutoDie off, it is Close that ends this effect, by handing it to DeleteEffect.
        var effect = Effects.UseEffect(
            m_DEData.m_MasterGameUnitUID,
            name,
            name,
            ZVM_EFFECT_PARENT_TYPE.NEPT_NUM_GAME_BATTLE_EFFECT,
            at.X,
            at.Y,
            at.Z,
            m_DEData.m_bRight,
            templet.m_fScaleFactor,
            fAddRotate: m_DEData.m_fAddRotate,
            bUseZScale: m_DEData.m_bUseZScale,
            bAutoDie: false,
            bDEEffect: true
        );
        m_ZVCASEffect = new EffectHandle(Adopt(effect));
    }

    /// <summary>Whatever a damage effect starts keeps time as it does itself.</summary>
    ZVCASEffect? Adopt(ZVCASEffect? effect)
    {
        effect?.SetCanIgnoreStopTime(m_DETemplet is { m_CanIgnoreStopTime: true });
        effect?.SetUseMasterAnimSpeed(m_DETemplet is { m_UseMasterAnimSpeed: true });
        return effect;
    }

    void SetShadow(ZVMDamageEffectTemplet templet)
    {
        // A shadow left from an earlier use stays hidden here, as Close left it.
        if (templet.m_ZVC_TEAM_COLOR_TYPE == ZVC_TEAM_COLOR_TYPE.NTCT_NO)
        {
            return;
        }

        var master = GetMasterUnit();
        // Without a master the shadow counts as ours.
        var isOurs = master is null || !m_ZVMGame.IsEnemy(m_ZVCGameClient.m_MyTeam, master.m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG);
        m_ZVCASUnitShadow ??= ZVCASUnitShadow.OpenHidden();
        m_ZVCASUnitShadow?.SetShadowType(
            templet.m_ZVC_TEAM_COLOR_TYPE,
            isOurs,
            master?.m_UnitTemplet?.m_UnitTempletBase is { IsRearmUnit: true }
        );
        m_ZVCASUnitShadow?.m_ShadowSpriteInstant?.Show();
    }

    void SetSpecialProperty()
    {
        m_TargetHandedOver = m_DEData.m_TargetGameUnitUID;
        Listeners.Clear();
        // Inactive parts are told as well, so that one switched on later already knows its units.
        m_ZVCASEffect.Effect?.m_EffectInstant?.CollectComponents(Listeners, withInactive: true);
        foreach (var listener in Listeners)
        {
            // Either unit can be null, when it is missing or is no ZVCUnitClient, and a listener
            // has to cope with that.
            listener.SetFxProperty(GetMasterUnit() as ZVCUnitClient, GetTargetUnit() as ZVCUnitClient, m_DEData);
        }
    }

    void UpdateEffect()
    {
        if (m_DETemplet is not { } templet)
        {
            return;
        }

        if (m_ZVCASEffect.Effect is { } effect)
        {
            effect.SetPos(Point);
            // An effect either turns to the angle of its flight or merely faces left or right.
            if (templet.m_bLookDir)
            {
                effect.SetLookDir(GetLookDir());
            }
            else
            {
                effect.SetRight(m_DEData.m_bRight);
            }
        }

        // The shadow stays on the ground: putting Point.Z in place of Y removes the jump height,
        // which is passed on its own as the last argument.
        m_ZVCASUnitShadow?.Place(
            Point with
            {
                Y = Point.Z,
            },
            new Vector3(templet.m_fShadowRotateX, m_DEData.m_bRight ? 180 : 0, templet.m_fShadowRotateZ),
            new Vector2(templet.m_fShadowScaleX, templet.m_fShadowScaleY),
            m_DEData.m_JumpYPos
        );
        PlaceHeldEffects();
    }

    /// <summary>Degrees on the screen, where height and depth both lead upwards: the larger of them counts.</summary>
    float GetLookDir()
    {
        var way = m_DEData.m_DirVector;
        // The sign of the chosen part is kept, and depth wins a tie. A direction of x 3, y 1, z -3
        // takes z and gives -45 degrees.
        return float.RadiansToDegrees(MathF.Atan2(Math.Abs(way.y) <= Math.Abs(way.z) ? way.z : way.y, way.x));
    }
}
