/*
 * Creates, steps and retires the damage effects of one battle. UseDamageEffect takes an effect
 * from the pool, sets it up under a fresh id, starts its first state and either registers it at
 * once or leaves it waiting. Update steps the registered effects, closes those that have ended,
 * and only then removes their ids and registers the waiting ones, because a dictionary must not
 * grow while it is being walked. Init must come first, since the pool is reached through the game
 * it stores.
 */
namespace Veltrane.Model;

/// <summary>The live damage effects of a battle. They belong to its pool of objects and are lent out from there.</summary>
public class ZVMDamageEffectManager
{
    protected ZVMGame m_ZVMGame = null!;

    readonly Dictionary<short, ZVMDamageEffect> m_dicZVMDamageEffect = [];

    /// <summary>Made during a pass; they join at its end.</summary>
    readonly List<ZVMDamageEffect> m_listZVMDamageEffectNextFrame = [];

    readonly List<short> m_listDEUIDDelete = [];
    /// <summary>
    /// Wraps instead of throwing: after 32767 comes -32768, so negative ids are ordinary ones. Init
    /// starts it at 1 again.
    /// </summary>
    protected short m_DEUIDIndex = 1;
    protected float m_fDeltaTime;

    /// <summary>
    /// A view of the dictionary and not a copy: starting an effect without bNextFrame while walking
    /// it breaks the enumeration. Effects that still wait for the end of a pass are not in it.
    /// </summary>
    public IEnumerable<ZVMDamageEffect> LiveEffects => m_dicZVMDamageEffect.Values;

    public void Init(ZVMGame cZVMGame)
    {
        m_ZVMGame = cZVMGame;
        m_fDeltaTime = 0;
        m_DEUIDIndex = 1;
        // Effects left from before go back to the pool first; clearing the collections alone would
        // only drop the references to them.
        foreach (var effect in m_dicZVMDamageEffect.Values)
        {
            CloseDamageEffect(effect);
        }

        foreach (var effect in m_listZVMDamageEffectNextFrame)
        {
            CloseDamageEffect(effect);
        }

        m_dicZVMDamageEffect.Clear();
        m_listZVMDamageEffectNextFrame.Clear();
        m_listDEUIDDelete.Clear();
    }

    /// <summary>Null when no effect came to be. Effects start others with bNextFrame, for they run inside the pass.</summary>
    public ZVMDamageEffect? UseDamageEffect(
        string templetID,
        short masterGameUID,
        short targetGameUID,
        ZVMUnitSkillTemplet? cUnitSkillTemplet,
        int masterUnitPhase,
        float posX,
        float posY,
        float posZ,
        bool bRight = true,
        float offsetX = 0,
        float offsetY = 0,
        float offsetZ = 0,
        float fAddRotate = 0,
        bool bUseZScale = true,
        float fSpeedFactorX = 0,
        float fSpeedFactorY = 0,
        float reserveTime = 0,
        bool bNextFrame = false
    )
    {
        if (CreateDamageEffect() is not { } effect)
        {
            return null;
        }

        // GetDEUID runs while the arguments are evaluated, so a setup that fails has used up an id
        // as well. The effect is then closed here, as no collection holds it yet.
        if (
            !effect.SetDamageEffect(
                m_ZVMGame,
                this,
                cUnitSkillTemplet,
                masterUnitPhase,
                GetDEUID(),
                templetID,
                masterGameUID,
                targetGameUID,
                posX,
                posY,
                posZ,
                bRight,
                offsetX,
                offsetY,
                offsetZ,
                fAddRotate,
                bUseZScale,
                fSpeedFactorX,
                fSpeedFactorY
            )
        )
        {
            CloseDamageEffect(effect);
            return null;
        }

        // Runs before registration, so GetDamageEffect does not find the effect during this call.
        // With bNextFrame that stays so until the end of Update, though the caller already holds
        // the effect.
        effect.DoStateEndStart();
        if (bNextFrame)
        {
            m_listZVMDamageEffectNextFrame.Add(effect);
        }
        else if (!TryRegister(effect, "UseDamageEffect Duplicate DEUID: "))
        {
            return null;
        }

        return effect;
    }

    /// <summary>Starts what an event of a unit or of another effect asks for.</summary>
    /// <param name="scale">Of the offsets, by the depth of whoever starts it.</param>
    public ZVMDamageEffect? UseDamageEffect(
        ZVMEventDamageEffect origin,
        ZVMVector3 place,
        float scale,
        short masterGameUID,
        short targetGameUID,
        ZVMUnitSkillTemplet? cUnitSkillTemplet,
        int masterUnitPhase,
        bool bRight,
        bool bNextFrame
    ) =>
        UseDamageEffect(
            origin.m_DENamePVP.Length > 1 && m_ZVMGame.GetGameData()?.IsPVP() == true ? origin.m_DENamePVP : origin.m_DEName,
            masterGameUID,
            origin.m_bIgnoreTarget ? (short)0 : targetGameUID,
            cUnitSkillTemplet,
            masterUnitPhase,
            place.x,
            place.y,
            place.z,
            bRight,
            origin.m_OffsetX * scale,
            origin.m_OffsetY * scale,
            origin.m_OffsetZ,
            origin.m_fAddRotate,
            origin.m_bUseZScale,
            origin.m_fSpeedFactorX,
            origin.m_fSpeedFactorY,
            origin.m_fReserveTime,
            bNextFrame
        );

    public void Update(float fDeltaTime)
    {
        ZVMProfiler.BeginSample("ZVMDamageEffectManager.Update");
        m_fDeltaTime = fDeltaTime;
        m_listDEUIDDelete.Clear();
        // Asked once, so the whole pass goes by the same answer even if the stop time changes on
        // the way.
        var worldRuns = m_ZVMGame.GetWorldStopTime() <= 0;
        foreach (var (uid, effect) in m_dicZVMDamageEffect)
        {
            // An effect held by the stop is not asked whether it has ended either; it simply stays
            // registered for a later pass.
            if (!worldRuns && !IgnoresStop(effect))
            {
                continue;
            }

            effect.Update(fDeltaTime);
            if (!effect.IsEnd())
            {
                continue;
            }

            m_listDEUIDDelete.Add(uid);
            CloseDamageEffect(effect);
        }

        foreach (var uid in m_listDEUIDDelete)
        {
            m_dicZVMDamageEffect.Remove(uid);
        }

        // Joining after the walk, these get their first step in the next Update. The ids of ended
        // effects have just been removed and are free again by now.
        foreach (var effect in m_listZVMDamageEffectNextFrame)
        {
            TryRegister(effect, "ZVMDamageEffectManager Update Duplicate DEUID: ");
        }

        m_listZVMDamageEffectNextFrame.Clear();
        ZVMProfiler.EndSample();
    }

    public bool IsLiveEffect(short effectUID) => m_dicZVMDamageEffect.ContainsKey(effectUID);

    public ZVMDamageEffect? GetDamageEffect(short DEUID) => m_dicZVMDamageEffect.GetValueOrDefault(DEUID);

    /// <summary>No id comes twice until the counter has run through all of them.</summary>
    public short GetDEUID() => unchecked(m_DEUIDIndex++);

    /// <summary>Removes a damage effect. Must not be called while the effects are being stepped.</summary>
    public void DeleteDE(short DEUID)
    {
        if (!m_dicZVMDamageEffect.TryGetValue(DEUID, out var effect))
        {
            return;
        }

        effect.SetDie();
        CloseDamageEffect(effect);
        m_dicZVMDamageEffect.Remove(DEUID);
    }

    protected virtual ZVMDamageEffect? CreateDamageEffect() =>
        m_ZVMGame.GetObjectPool().OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVMDamageEffect) as ZVMDamageEffect;

    protected virtual void CloseDamageEffect(ZVMDamageEffect cZVMDamageEffect) => m_ZVMGame.GetObjectPool().CloseObj(cZVMDamageEffect);

    /// <summary>
    /// Both must hold: the templet allows it, and there is a master that is not stopped itself.
    /// Without a master the comparison with false fails, so the effect waits like the others.
    /// </summary>
    static bool IgnoresStop(ZVMDamageEffect effect) =>
        effect.GetTemplet() is { m_CanIgnoreStopTime: true } && effect.GetMasterUnit()?.IsStopTime() == false;

    /// <summary>An effect whose id is taken goes back at once: nobody would step it.</summary>
    bool TryRegister(ZVMDamageEffect effect, string problem)
    {
        if (m_dicZVMDamageEffect.TryAdd(effect.GetDEUID(), effect))
        {
            return true;
        }

        Log.Error($"{problem}{effect.GetDEUID()}");
        CloseDamageEffect(effect);
        return false;
    }
}
