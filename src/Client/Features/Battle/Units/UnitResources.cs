/*
 * Walks a unit's template through its states, attacks, damage effects and buffs, and opens the
 * effects and sounds named there, holding what it opened in two dictionaries keyed by name.
 * LoadResInst sets skinID and isAsync before anything else, because the loaders below read them as
 * fields. LoadEvents and LoadDEEffectInst call each other, since a damage effect has events of its
 * own that can start further damage effects. ReleaseEffects gives back the effects alone and
 * leaves the sounds open, while Release gives back both.
 */
namespace Veltrane.Client;

/// <summary>Opens every effect and sound that a unit can use while the battle loads, so that nothing is read from storage in the fight.</summary>
sealed class UnitResources
{
    public const string RecallSound = "FX_UI_DUNGEON_RESPONE";
    public const string CutInNames = "AB_FX_SKILL_CUTIN_COMMON_DESC";

    /// <summary>
    /// A null value means that there was no pool to open the effect from; the key stays, so the
    /// name is not tried again before ReleaseEffects.
    /// </summary>
    readonly Dictionary<string, ZVMObjectPoolData?> m_dicLoadEffectTemp = [];
    readonly Dictionary<string, ZVCAssetResourceData?> m_dicLoadSoundTemp = [];

    /// <summary>Damage effects may start one another in a circle.</summary>
    readonly HashSet<string> damageEffects = [];
    int skinID;
    bool isAsync;

    public void LoadResInst(ZVMUnitTemplet templet, ZVMUnitData unit, bool withCutIns, bool bAsync)
    {
        (skinID, isAsync) = (unit.m_SkinID, bAsync);
        foreach (var state in templet.m_dicZVMUnitState.Values)
        {
            LoadEvents(state.m_listZVMEventSound, state.m_listZVMEventAttack, state.m_listZVMEventEffect, state.m_listZVMEventDamageEffect);
            state.m_listZVMEventBuff.ForEach(LoadBuff);
            // Without cut-ins this runs over an empty list, so neither the cut-in nor its
            // background is opened.
            foreach (var cutIn in withCutIns ? state.m_listZVMEventHyperSkillCutIn : [])
            {
                LoadEffectInst(ZVMSkinManager.GetSkillCutin(unit, cutIn.m_CutInEffectName));
                LoadEffectInst(cutIn.m_BGEffectName);
            }
        }

        LoadSound(RecallSound);
    }

    /// <summary>Gives the effects to the pool, where they wait for the battle.</summary>
    public void ReleaseEffects()
    {
        foreach (var effect in m_dicLoadEffectTemp.Values)
        {
            BattleStage.Pool?.CloseObj(effect);
        }

        m_dicLoadEffectTemp.Clear();
        // A name left in this set would make LoadDEEffectInst return early in a later load, and
        // the effects behind it would stay unopened.
        damageEffects.Clear();
    }

    /// <summary>After the battle: a sound that nobody holds open is dropped.</summary>
    public void Release()
    {
        ReleaseEffects();
        // OfType passes over the null entries, which stand for sounds that have no bundle.
        foreach (var sound in m_dicLoadSoundTemp.Values.OfType<ZVCAssetResourceData>())
        {
            ZVCAssetResourceManager.CloseResource(sound);
        }

        m_dicLoadSoundTemp.Clear();
    }

    void LoadEvents(
        List<ZVMEventSound> sounds,
        List<ZVMEventAttack> attacks,
        List<ZVMEventEffect> effects,
        List<ZVMEventDamageEffect> shots
    )
    {
        foreach (var sound in sounds.Where(sound => sound.IsRightSkin(skinID)))
        {
            sound.GetTargetSoundList(skinID).ForEach(LoadSound);
        }

        attacks.ForEach(LoadAttackResInst);
        foreach (var effect in effects.Where(effect => effect.IsRightSkin(skinID)))
        {
            LoadEffectInst(effect.GetEffectName(skinID));
        }

        foreach (var shot in shots)
        {
            // Both names are followed, whichever kind of battle comes.
            LoadDEEffectInst(shot.m_DEName);
            LoadDEEffectInst(shot.m_DENamePVP);
        }
    }

    void LoadAttackResInst(ZVMEventAttack attack)
    {
        LoadTakes(attack.m_SoundName);
        LoadEffectInst(attack.m_EffectName);
        // An attack without a damage template is passed over, whereas LoadBuff throws for a buff
        // that it can't find.
        if (ZVMDamageManager.GetTempletByStrID(attack.m_DamageTempletName) is { } damage)
        {
            LoadTakes(damage.m_HitSoundName);
            LoadEffectInst(damage.m_HitEffect);
        }
    }

    void LoadDEEffectInst(string name)
    {
        // The name enters the set before its events are walked, and that ends a circle: if A
        // starts B and B starts A, the second visit to A fails at Add and returns.
        if (name.Length < 2 || !damageEffects.Add(name) || ZVMDETempletManager.GetDETemplet(name) is not { } templet)
        {
            return;
        }

        LoadEffectInst(templet.GetMainEffectName(skinID));
        LoadEvents(
            templet.m_listZVMDieEventSound,
            templet.m_listZVMDieEventAttack,
            templet.m_listZVMDieEventEffect,
            templet.m_listZVMDieEventDamageEffect
        );
        foreach (var state in templet.m_dicZVMState.Values)
        {
            LoadEvents(state.m_listZVMEventSound, state.m_listZVMEventAttack, state.m_listZVMEventEffect, state.m_listZVMEventDamageEffect);
            state.m_listZVMEventBuff.ForEach(LoadBuff);
        }
    }

    void LoadBuff(ZVMEventBuff given)
    {
        // A missing buff ends the whole load with an exception, after the name has been logged.
        if (ZVMBuffManager.GetBuffTempletByStrID(given.m_BuffStrID) is not { } buff)
        {
            var fault = $"Bufftemplet {given.m_BuffStrID} does not exist!!";
            Log.Error(fault);
            throw new InvalidDataException(fault);
        }

        LoadEffectInst(buff.m_RangeEffectName);
        LoadEffectInst(buff.m_MasterEffectName);
        LoadEffectInst(buff.m_MasterShadowEffectName);
        LoadEffectInst(buff.m_SlaveEffectName);
        LoadEffectInst(buff.m_SlaveShadowEffectName);
        LoadEffectInst(buff.m_BarrierDamageEffectName);
    }

    void LoadEffectInst(string name)
    {
        // Names of fewer than two characters count as no effect.
        if (name.Length > 1 && !m_dicLoadEffectTemp.ContainsKey(name))
        {
            m_dicLoadEffectTemp.Add(name, BattleStage.Pool?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect, name, name, isAsync));
        }
    }

    void LoadTakes(string name)
    {
        if (name.Length > 1)
        {
            // One name can stand for several takes, and each is opened under its own name.
            foreach (var take in ZVCSoundManager.TakesOf(name))
            {
                LoadSound(take);
            }
        }
    }

    void LoadSound(string name)
    {
        if (name.Length > 1 && !m_dicLoadSoundTemp.ContainsKey(name))
        {
            var bundle = ZVCAssetResourceManager.GetBundleName(name);
            // A sound without a bundle is stored as null, so its bundle is looked up just once
            // until Release.
            m_dicLoadSoundTemp.Add(
                name,
                bundle.Length == 0 ? null : ZVCAssetResourceManager.OpenResource<AudioClip>(bundle, name, isAsync)
            );
        }
    }
}
