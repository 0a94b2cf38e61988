namespace Veltrane.Model;

/// <summary>The damage effects that a unit or another effect moves with itself, or ends with its state.</summary>
public sealed class HeldDamageEffects
{
    readonly List<Link> links = [];

    public int Count => links.Count;

    /// <summary>Does nothing for an event that neither holds its effect nor ends it with the state.</summary>
    public void Add(ZVMDamageEffect? effect, ZVMEventDamageEffect origin)
    {
        if (effect is null || !(origin.m_bHold || origin.m_bStateEndStop))
        {
            return;
        }

        effect.SetHoldFollowData(origin.m_FollowType, origin.m_FollowTime, origin.m_FollowUpdateTime);
        effect.SetStateEndDie(origin.m_bStateEndStop);
        links.Add(new(effect, effect.GetDEUID()));
    }

    public void Follow(bool right, float x, float jumpY, float z)
    {
        for (var i = 0; i < links.Count; i++)
        {
            if (links[i].Live is { } effect)
            {
                effect.SetRight(right);
                effect.SetFollowPos(x, jumpY, z, bUseOffset: true);
            }
            else
            {
                links.RemoveAt(i--);
            }
        }
    }

    public void ChangeState(string damageEffectID, string stateName, bool stateEnds)
    {
        foreach (var link in links)
        {
            if (
                link.Live is { } effect
                && effect.GetTemplet()?.m_DamageEffectID == damageEffectID
                && !(stateEnds && effect.GetStateEndDie())
            )
            {
                effect.StateChangeByUnitState(stateName);
            }
        }
    }

    /// <summary>Ends the effects that die with the holder's state.</summary>
    public void EndWithState()
    {
        foreach (var link in links)
        {
            if (link.Live is { } effect && effect.GetStateEndDie())
            {
                effect.SetDie();
            }
        }
    }

    /// <summary>Ends all, without what they do at their death.</summary>
    public void End()
    {
        foreach (var link in links)
        {
            link.Live?.SetDie(bForce: false, bDieEvent: false);
        }

        links.Clear();
    }

    /// <summary>The object may have gone back to the pool and out again to somebody else, so its id counts too.</summary>
    readonly record struct Link(ZVMDamageEffect Effect, short UID)
    {
        public ZVMDamageEffect? Live => Effect.GetDEUID() == UID && !Effect.IsIdle ? Effect : null;
    }
}
