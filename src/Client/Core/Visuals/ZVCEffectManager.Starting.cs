namespace Veltrane.Client;

// How effects begin.
public sealed partial class ZVCEffectManager
{
    const float None = -1;

    /// <summary>Null where there is none to be had: the caller goes on without it.</summary>
    /// <param name="posX">-1 in all three leaves the effect where it is.</param>
    /// <param name="m_bUseZtoY">The depth offset raises the picture as well.</param>
    /// <param name="bAutoDie">It goes back to the pool when it is over; otherwise its owner deletes it.</param>
    /// <param name="bNotStart">It is placed, but stays hidden.</param>
    /// <param name="reserveTime">Seconds until it starts.</param>
    /// <param name="reserveDieTime">Seconds until it stops; -1: never.</param>
    /// <param name="bDEEffect">It is the look of a damage effect.</param>
    public ZVCASEffect? UseEffect(
        short masterUnitGameUID,
        string bundleName,
        string name,
        ZVM_EFFECT_PARENT_TYPE eZVM_EFFECT_PARENT_TYPE,
        float posX,
        float posY,
        float posZ,
        bool bRight = true,
        float fScaleFactor = 1,
        float offsetX = 0,
        float offsetY = 0,
        float offsetZ = 0,
        bool m_bUseZtoY = false,
        float fAddRotate = 0,
        bool bUseZScale = false,
        string boneName = "",
        bool bUseBoneRotate = false,
        bool bAutoDie = true,
        string animName = "",
        float fAnimSpeed = 1,
        bool bNotStart = false,
        bool bCutIn = false,
        float reserveTime = 0,
        float reserveDieTime = None,
        bool bDEEffect = false
    )
    {
        if ((BattleStage.IsPowerSaving && !bDEEffect) || OpenEffect(bundleName, name) is not { } effect)
        {
            return null;
        }

        (effect.m_EffectUID, effect.m_ZVM_EFFECT_PARENT_TYPE) = (GetEffectUID(), eZVM_EFFECT_PARENT_TYPE);
        (effect.m_MasterUnitGameUID, effect.m_bDEEffect, effect.m_bCutIn) = (masterUnitGameUID, bDEEffect, bCutIn);
        (effect.m_OffsetX, effect.m_OffsetY, effect.m_OffsetZ) = (offsetX, m_bUseZtoY ? offsetY + offsetZ : offsetY, offsetZ);
        (effect.m_bRight, effect.m_fAddRotate, effect.m_bUseZScale) = (bRight, fAddRotate, bUseZScale);
        (effect.m_BoneName, effect.m_bUseBoneRotate) = (boneName, bUseBoneRotate);
        (effect.m_AnimName, effect.m_fAnimSpeed) = (animName, fAnimSpeed);
        (effect.m_bAutoDie, effect.m_fReserveDieTime) = (bAutoDie, reserveDieTime);
        effect.SetScaleFactor(fScaleFactor, fScaleFactor, fScaleFactor);
        if (reserveTime <= 0 || Pool?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCEffectReserveData) is not ZVCEffectReserveData reserve)
        {
            return EffectStart(effect, posX, posY, posZ, bNotStart);
        }

        effect.m_EffectInstant?.Hide();
        (reserve.m_PosX, reserve.m_PosY, reserve.m_PosZ) = (posX, posY, posZ);
        (reserve.m_ZVCASEffect, reserve.m_bNotStart, reserve.m_fReserveTime) = (effect, bNotStart, reserveTime);
        m_linklistEffectReserveData.Add(reserve);
        return effect;
    }

    public ZVCASEffect EffectStart(ZVCASEffect cZVCASEffect, float posX, float posY, float posZ, bool bNotStart = false)
    {
        var effect = cZVCASEffect;
        effect.SetRight(effect.m_bRight);
        effect.ObjectParentRestore();
        Place(effect, posX, posY, posZ);

        // Shown only now: particles and trails would begin where its last use ended.
        effect.m_EffectInstant?.SetActive(!bNotStart);
        effect.m_bPlayed |= !bNotStart;
        if (!bNotStart && effect.HasAnimName)
        {
            effect.PlayAnim(effect.m_AnimName, bLoop: false, effect.m_fAnimSpeed);
        }

        effect.m_EffectInstant?.MakeLast();
        return m_dicEffect[effect.m_EffectUID] = effect;
    }

    static ZVCASEffect? OpenEffect(string bundleName, string name)
    {
        // An idle effect loses its object when the screen that it lay under is unloaded.
        while (Pool?.OpenObj(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASEffect, bundleName, name) is ZVCASEffect effect)
        {
            if (effect is { m_bIsLoaded: true, m_EffectInstant: not null })
            {
                return effect;
            }

            effect.Unload();
        }

        return null;
    }

    static void Place(ZVCASEffect effect, float x, float y, float z)
    {
        if (effect.m_bCutIn)
        {
            effect.m_bUseZScale = false;
        }
        else
        {
            if (x != None || y != None || z != None)
            {
                effect.SetPos(x, y, z);
            }

            if (effect.m_fAddRotate != None)
            {
                effect.SetRotate(effect.m_fAddRotate);
            }
        }

        effect.ApplyScale();
    }

    void StartWhatIsDue(float seconds)
    {
        for (var i = 0; i < m_linklistEffectReserveData.Count; i++)
        {
            var reserve = m_linklistEffectReserveData[i];
            reserve.m_fReserveTime -= seconds;
            if (reserve is { m_fReserveTime: <= 0, m_ZVCASEffect: { } effect })
            {
                m_linklistEffectReserveData.RemoveAt(i--);
                EffectStart(effect, reserve.m_PosX, reserve.m_PosY, reserve.m_PosZ, reserve.m_bNotStart);
                Pool?.CloseObj(reserve);
            }
        }
    }
}
