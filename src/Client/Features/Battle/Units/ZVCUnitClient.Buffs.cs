/*
 * Starts, moves and ends the effects that show a unit's buffs. ShowBuff enters them by buff ID in
 * two dictionaries, one for the body and one for the auras, and an ID that is already there is not
 * started again. PlaceBuffLooks moves them to their present points and ends those whose buff has
 * left m_UnitFrameData. EndBuffLook takes an ID out of both dictionaries, so a buff's two effects
 * end together.
 */
using System.Numerics;

namespace Veltrane.Client;

// What a buff looks like: an effect on the body, and around the one who cast it an aura as wide as its reach.
public sealed partial class ZVCUnitClient
{
    readonly Dictionary<short, EffectHandle> m_dicBuffEffect = [];
    readonly Dictionary<short, EffectHandle> m_dicBuffEffectRange = [];

    /// <summary>The effect on the body; null for a buff without one.</summary>
    public ZVCASEffect? GetBuffEffect(short buffID) => m_dicBuffEffect.GetValueOrDefault(buffID).Effect;

    public override short AddBuffByID(
        short buffID,
        byte buffLevel,
        byte buffTimeLevel,
        short masterGameUnitUID,
        bool bUseMasterStat,
        bool bRangeSon,
        bool bStateEndRemove,
        byte overlapCount
    )
    {
        // The base comes first because its result is the ID by which the buff is then looked up; 0
        // means that there is nothing to show.
        var added = base.AddBuffByID(
            buffID,
            buffLevel,
            buffTimeLevel,
            masterGameUnitUID,
            bUseMasterStat,
            bRangeSon,
            bStateEndRemove,
            overlapCount
        );
        if (added != 0 && IsShown && GetBuff(added) is { } buff)
        {
            ShowBuff(buff);
        }

        // Stands apart from the block above because it does not ask for IsShown: the league check
        // also runs for a unit that is not shown.
        if (added != 0 && m_ZVMGame.GetGameData()?.IsPVPLeague == true && GetBuff(added) is { } given)
        {
            ZVCLeaguePVPMgr.CheckLeagueModeBuff(given, this);
        }

        return added;
    }

    public override bool DeleteBuff(short buffID)
    {
        // The effects end whatever the base then returns.
        EndBuffLook(buffID);
        return base.DeleteBuff(buffID);
    }

    protected override void ProcessBuff()
    {
        base.ProcessBuff();
        ShowBuffLevel();
        ShowBuffIcons();
    }

    bool IsOwn(ZVMBuffData buff) => buff.m_BuffSyncData.m_MasterGameUnitUID == GameUnitUID;

    void ShowBuffs()
    {
        foreach (var buff in m_UnitFrameData.m_dicBuffData.Values)
        {
            ShowBuff(buff);
        }
    }

    /// <summary>A buff that is only renewed keeps the effects that it has.</summary>
    void ShowBuff(ZVMBuffData buff)
    {
        if (buff.m_ZVMBuffTemplet is not { } templet)
        {
            return;
        }

        var (id, isRight) = (buff.m_BuffSyncData.m_BuffID, m_UnitSyncData.m_bRight);
        var name = IsOwn(buff) ? templet.m_MasterEffectName : templet.m_SlaveEffectName;
        // Missing options count as switched on. The option governs the body effect alone; the aura
        // below does not ask for it.
        if (name.Length > 1 && Options?.UseBuffEffect != false && !m_dicBuffEffect.ContainsKey(id))
        {
            var scale = templet.m_bIgnoreUnitScaleFactor ? 1 : Templet.m_fBuffEffectScaleFactor;
            m_dicBuffEffect.Add(
                id,
                new EffectHandle(StartEffect(name, BuffPoint(buff), scale: scale, isRight: isRight, endsByItself: false))
            );
        }

        // Only the caster carries the aura, so others who hold the buff don't draw it again.
        if (IsOwn(buff) && templet is { m_Range: > 0, m_RangeEffectName.Length: > 1 } && !m_dicBuffEffectRange.ContainsKey(id))
        {
            var aura = StartEffect(templet.m_RangeEffectName, AuraPoint(buff), isRight: isRight, endsByItself: false);
            aura?.m_bUseZScale = false;
            // The reach itself is the scale factor: a range of 300 scales the aura by 300 on each
            // axis.
            aura?.SetScaleFactor(templet.m_Range, templet.m_Range, templet.m_Range);
            aura?.ApplyScale();
            m_dicBuffEffectRange.Add(id, new EffectHandle(aura));
        }
    }

    /// <summary>
    /// Such a buff stays at its own m_fBuffPosX while the unit walks on; one with m_bRangeSon set
    /// goes along with its holder.
    /// </summary>
    static bool StaysInPlace(ZVMBuffData buff) => buff.m_ZVMBuffTemplet?.IsFixedPosBuff() == true && !buff.m_BuffSyncData.m_bRangeSon;

    Vector3 AuraPoint(ZVMBuffData buff) => new(StaysInPlace(buff) ? buff.m_fBuffPosX : GaugePoint.X, ShownZ, ShownZ);

    /// <summary>A little nearer than the figure, so that it lies on top.</summary>
    Vector3 BuffPoint(ZVMBuffData buff)
    {
        var bone = (IsOwn(buff) ? buff.m_ZVMBuffTemplet?.m_MasterEffectBoneName : buff.m_ZVMBuffTemplet?.m_SlaveEffectBoneName) ?? "";
        // Without a usable bone, or for a buff that stays in place, the point is made from the
        // aura's X and the body's Y.
        return !StaysInPlace(buff) && bone.Length > 1 && m_ZVCASUnitSpineSprite?.GetBoneWorldPos(bone, out var point) == true
            ? point - Vector3.UnitZ
            : new Vector3(AuraPoint(buff).X, BodyPoint.Y, ShownZ - 0.01f);
    }

    void PlaceBuffLooks()
    {
        // FindOrEnd may remove entries during this loop. Dictionary allows Remove while it is
        // enumerated, but an Add here would make the next step throw.
        foreach (var (id, look) in m_dicBuffEffect)
        {
            if (FindOrEnd(id) is { } buff)
            {
                look.Effect?.SetPos(BuffPoint(buff));
            }
        }

        // Also finds the buffs that have an aura but no body effect, which the first loop can't
        // reach.
        foreach (var (id, aura) in m_dicBuffEffectRange)
        {
            if (FindOrEnd(id) is { } buff)
            {
                aura.Effect?.SetPos(AuraPoint(buff));
            }
        }

        ZVMBuffData? FindOrEnd(short id)
        {
            if (!m_UnitFrameData.m_dicBuffData.TryGetValue(id, out var buff))
            {
                EndBuffLook(id);
            }

            return buff;
        }
    }

    void EndBuffLook(short id)
    {
        if (m_dicBuffEffect.Remove(id, out var look))
        {
            // Forced only if the effect still exists and its m_bEndAnim is false; the aura below
            // is forced in either case.
            Effects.Release(look, isForced: look.Effect is { m_bEndAnim: false });
        }

        if (m_dicBuffEffectRange.Remove(id, out var aura))
        {
            Effects.Release(aura, isForced: true);
        }
    }

    void EndBuffLooks()
    {
        foreach (var id in m_dicBuffEffect.Keys)
        {
            EndBuffLook(id);
        }

        // What is left here are auras without a body effect, as the first loop has ended the
        // pairs.
        foreach (var id in m_dicBuffEffectRange.Keys)
        {
            EndBuffLook(id);
        }
    }
}
