/*
 * Ends buffs and timed statuses early. The buff methods first gather ids in the shared list
 * m_listBuffToDelete and then hand them to DeleteBuff, so the follow-up of a buff that ran out
 * does not come. DispelStatusTime removes no entry itself but sets the time left to zero.
 */
namespace Veltrane.Model;

// What takes buffs and timed statuses away before their time.
public partial class ZVMUnit
{
    public void DispelBuff(bool bDebuff, bool bDeleteInfinity = false)
    {
        FindDispellable(bDebuff, bDeleteInfinity);
        DeleteFoundBuffs();
    }

    public void DispelRandomBuff(int count, bool bDispelDebuff)
    {
        if (count <= 0)
        {
            return;
        }

        FindDispellable(bDispelDebuff, evenEndless: false);
        for (; count > 0 && m_listBuffToDelete.Count > 0; count--)
        {
            // The upper bound has to be exclusive, as an index equal to Count would fail. Drawn
            // ids leave the list, so none is drawn twice; with 2 found and a count of 5 the loop
            // ends after 2.
            var index = ZVMRandom.Range(0, m_listBuffToDelete.Count);
            DeleteBuff(m_listBuffToDelete[index]);
            m_listBuffToDelete.RemoveAt(index);
        }
    }

    /// <summary>Deletes the buffs that give a status; by force even those that no dispel ends.</summary>
    public void DeleteStatusBuff(ZVM_UNIT_STATUS_EFFECT status, bool bForceRemove, bool bAffectOnly)
    {
        if (status == ZVM_UNIT_STATUS_EFFECT.NUSE_NONE)
        {
            return;
        }

        m_listBuffToDelete.Clear();
        foreach (var (buffID, buff) in m_UnitFrameData.m_dicBuffData)
        {
            if (
                buff.m_ZVMBuffTemplet is { } templet
                && templet.HasStatus(status)
                && (bForceRemove || templet is { m_bInfinity: false, m_bNotDispel: false })
                && (!bAffectOnly || WillAffectedByBuff(buff))
            )
            {
                m_listBuffToDelete.Add(buffID);
            }
        }

        DeleteFoundBuffs();
    }

    /// <summary>How many it ended. They last until the next status step.</summary>
    public int DispelStatusTime(bool bDebuff, int count)
    {
        if (!IsAuthority)
        {
            return 0;
        }

        m_lstTempStatus.Clear();
        foreach (var status in m_UnitFrameData.m_dicStatusTime.Keys)
        {
            // Checked before adding, so a count of 0 ends none.
            if (m_lstTempStatus.Count >= count)
            {
                break;
            }

            if (ZVMUnitStatusTemplet.Find(status) is { m_bDispel: true } templet && templet.m_bDebuff == bDebuff)
            {
                m_lstTempStatus.Add(status);
            }
        }

        foreach (var status in m_lstTempStatus)
        {
            m_UnitFrameData.m_dicStatusTime[status] = 0;
            TellStatusTime(status, 0);
        }

        return m_lstTempStatus.Count;
    }

    void FindDispellable(bool debuffs, bool evenEndless)
    {
        m_listBuffToDelete.Clear();
        foreach (var (buffID, buff) in m_UnitFrameData.m_dicBuffData)
        {
            // IsDebuff judges a copy by m_bDebuffSon and its source by m_bDebuff, so the same
            // dispel may take the one and leave the other.
            if (
                buff.m_ZVMBuffTemplet is { m_bNotDispel: false } templet
                && (evenEndless || !templet.m_bInfinity)
                && IsDebuff(buff) == debuffs
                && WillAffectedByBuff(buff)
            )
            {
                m_listBuffToDelete.Add(buffID);
            }
        }
    }

    void DeleteFoundBuffs()
    {
        // DeleteBuff must not start another dispel on this unit, which would change the list
        // during the walk.
        foreach (var buffID in m_listBuffToDelete)
        {
            DeleteBuff(buffID);
        }

        m_listBuffToDelete.Clear();
    }
}
