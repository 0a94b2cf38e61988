/*
 * Writes dungeon and warfare results into the clear records, keyed by id. One method replaces a
 * record, while the two OnlyTrue methods merge into it with a logical or. Null and ids of 0 or
 * less are ignored throughout.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    /// <summary>
    /// Replaces the whole record, so flags achieved earlier can be lost, and raises no unlock
    /// callback.
    /// </summary>
    public void SetDungeonClearData(ZVMDungeonClearData? cZVMDungeonClearData)
    {
        if (cZVMDungeonClearData is { dungeonId: > 0 })
        {
            m_dicZVMDungeonClearData[cZVMDungeonClearData.dungeonId] = cZVMDungeonClearData;
        }
    }

    /// <summary>Adds what was achieved this time; nothing once achieved is lost.</summary>
    public void SetDungeonClearDataOnlyTrue(ZVMDungeonClearData? cZVMDungeonClearData)
    {
        if (cZVMDungeonClearData is not { dungeonId: > 0 } clear)
        {
            return;
        }

        // True only on the first clear, so the callback is not repeated for later ones. The given
        // object itself is stored and later merges change it.
        if (m_dicZVMDungeonClearData.TryAdd(clear.dungeonId, clear))
        {
            ModelCallbacks.ContentsMayUnlock?.Invoke(STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_DUNGEON, clear.dungeonId);
            return;
        }

        var held = m_dicZVMDungeonClearData[clear.dungeonId];
        held.missionResult1 |= clear.missionResult1;
        held.missionResult2 |= clear.missionResult2;
        AddTrue(clear.onetimeRewardResults, held.onetimeRewardResults);
    }

    /// <inheritdoc cref="SetDungeonClearDataOnlyTrue"/>
    public void SetWarfareClearDataOnlyTrue(ZVMWarfareClearData? cZVMWarfareClearData)
    {
        // A successful TryAdd has stored the whole record, which leaves nothing to merge.
        if (cZVMWarfareClearData is not { m_WarfareID: > 0 } clear || m_dicZVMWarfareClearData.TryAdd(clear.m_WarfareID, clear))
        {
            return;
        }

        var held = m_dicZVMWarfareClearData[clear.m_WarfareID];
        held.m_mission_result_1 |= clear.m_mission_result_1;
        held.m_mission_result_2 |= clear.m_mission_result_2;
        AddTrue(clear.m_OnetimeRewardResults, held.m_OnetimeRewardResults);
    }

    /// <summary>
    /// Merges only the length both lists share and never grows the target: [true, false] with
    /// [false, true, true] added becomes [true, true].
    /// </summary>
    static void AddTrue(List<bool> source, List<bool> target)
    {
        for (var index = 0; index < Math.Min(source.Count, target.Count); index++)
        {
            target[index] |= source[index];
        }
    }
}
