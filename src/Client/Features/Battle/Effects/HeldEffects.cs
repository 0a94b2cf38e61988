using System.Runtime.InteropServices;

namespace Veltrane.Client;

/// <summary>The effects that a unit or a damage effect carries along.</summary>
sealed class HeldEffects
{
    readonly List<EffectHandle> effects = [];

    public void Add(ZVCASEffect? effect)
    {
        if (effect is not null)
        {
            effects.Add(new EffectHandle(effect));
        }
    }

    /// <summary>Takes the effect if its event wants it held, or ended with the state.</summary>
    public void Keep(ZVCASEffect effect, ZVMEventEffect shown)
    {
        if (shown.m_bHold || shown.m_bStateEndStop)
        {
            (effect.m_bStateEndStop, effect.m_bStateEndStopForce) = (shown.m_bStateEndStop, shown.m_bStateEndStopForce);
            Add(effect);
        }
    }

    /// <summary>Forgets those that are over, and returns the others.</summary>
    public ReadOnlySpan<EffectHandle> Prune()
    {
        effects.RemoveAll(static held => held.Effect is null);
        return CollectionsMarshal.AsSpan(effects);
    }

    public void StopAtStateEnd()
    {
        foreach (var held in effects)
        {
            if (held.Effect is { m_bStateEndStop: true } effect)
            {
                effect.Stop(effect.m_bStateEndStopForce);
            }
        }
    }

    /// <summary>Lets go of the effects, which play out where they are.</summary>
    public void Release(ZVCEffectManager manager)
    {
        foreach (var held in effects)
        {
            manager.Release(held, isForced: false);
        }

        effects.Clear();
    }
}
