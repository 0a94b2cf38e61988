namespace Veltrane.Client;

/// <summary>
/// Starts effects, steps them and gives them back to the pool. The scene manager has one for screens; the game client has one that runs
/// by the battle's clock.
/// </summary>
public sealed partial class ZVCEffectManager
{
    readonly Dictionary<string, ZVCEffectTemplet> m_dicEffectTemplet = [];
    readonly Dictionary<int, ZVCASEffect> m_dicEffect = [];
    readonly List<ZVCEffectReserveData> m_linklistEffectReserveData = [];

    /// <summary>The live effects of the walk that is under way: a step may start and delete effects.</summary>
    readonly List<EffectHandle> walk = [];
    int m_EffectUIDIndex = 1;

    public IReadOnlyCollection<ZVCEffectTemplet> Templets => m_dicEffectTemplet.Values;

    public IReadOnlyCollection<ZVCASEffect> LiveEffects => m_dicEffect.Values;

    static ZVMObjectPool? Pool => BattleStage.Pool;

    /// <summary>A missing table is no failure.</summary>
    public bool LoadFromLUA(string fileName)
    {
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath("AB_SCRIPT_EFFECT", fileName, true) || !lua.OpenTable("m_dicEffectTemplet"))
        {
            return true;
        }

        for (var row = 1; lua.OpenTable(row); row++)
        {
            var (name, count) = ("", 0);
            lua.GetData(1, ref name);
            lua.GetData(2, ref count);
            m_dicEffectTemplet.TryAdd(name, new ZVCEffectTemplet(name, count));
            lua.CloseTable();
        }

        return true;
    }

    /// <summary>Ends all effects, those that still wait too.</summary>
    public void Init()
    {
        foreach (var reserve in m_linklistEffectReserveData)
        {
            Pool?.CloseObj(reserve.m_ZVCASEffect);
            Pool?.CloseObj(reserve);
        }

        m_linklistEffectReserveData.Clear();
        DeleteAllEffect();
    }

    public int GetEffectUID() => m_EffectUIDIndex++;

    /// <summary>An effect that waits for its start is not live yet.</summary>
    public bool IsLiveEffect(int effectUID) => m_dicEffect.ContainsKey(effectUID);

    public void DeleteEffect(int effectUID)
    {
        if (m_dicEffect.Remove(effectUID, out var effect))
        {
            Pool?.CloseObj(effect);
        }
    }

    public void DeleteEffect(ZVCASEffect? cZVCASEffect) => DeleteEffect(cZVCASEffect?.m_EffectUID ?? 0);

    /// <summary>Its owner lets go of it: it plays out and then goes back to the pool by itself.</summary>
    /// <param name="isForced">It goes at once.</param>
    public void Release(EffectHandle handle, bool isForced)
    {
        if (handle.Effect is not { } effect)
        {
            return;
        }

        // A hidden effect would never reach its end.
        var isOver = isForced || effect.m_EffectInstant is not { IsActive: true };
        effect.m_bAutoDie = true;
        effect.Stop(isOver);
        if (isOver)
        {
            DeleteEffect(effect);
        }
    }

    public void DeleteAllEffect()
    {
        foreach (var uid in m_dicEffect.Keys)
        {
            DeleteEffect(uid);
        }
    }

    /// <summary>Ends the cut-ins that would end by themselves.</summary>
    public void StopCutInEffect()
    {
        foreach (var (uid, effect) in m_dicEffect)
        {
            if (effect.m_bCutIn && (effect.m_bAutoDie || effect.m_fReserveDieTime != None))
            {
                DeleteEffect(uid);
            }
        }
    }

    public void ObjectParentWait()
    {
        foreach (var effect in m_dicEffect.Values)
        {
            effect.ObjectParentWait();
        }
    }

    public void ObjectParentRestore()
    {
        foreach (var effect in m_dicEffect.Values)
        {
            effect.ObjectParentRestore();
        }
    }

    public void Update(float fDeltaTime)
    {
        StartWhatIsDue(fDeltaTime);
        foreach (var effect in m_dicEffect.Values)
        {
            walk.Add(new EffectHandle(effect));
        }

        var isWorldStopped = BattleStage.Game?.GetWorldStopTime() > 0;
        try
        {
            foreach (var handle in walk)
            {
                Step(handle.Effect, fDeltaTime, isWorldStopped);
            }
        }
        finally
        {
            walk.Clear();
        }
    }

    void Step(ZVCASEffect? effect, float seconds, bool isWorldStopped)
    {
        if (effect is null)
        {
            return;
        }

        if (!isWorldStopped || !FreezesWithWorld(effect))
        {
            effect.Update(seconds);
        }

        if (effect is { m_bAutoDie: true, m_bDie: true })
        {
            DeleteEffect(effect);
        }
    }

    static bool FreezesWithWorld(ZVCASEffect effect)
    {
        var isMasterStopped = effect.GetMasterUnit()?.IsStopTime() ?? false;
        return effect.m_bDEEffect ? !effect.CanIgnoreStopTime() || isMasterStopped : effect.ApplyStopTime() && isMasterStopped;
    }
}
