namespace Veltrane.Client;

/// <summary>Sends a recall once the unit has taken off all that it wears.</summary>
public static class RecallSequence
{
    /// <summary>The recall that waits, with the number of replies that are still to come.</summary>
    static (long SourceUID, int TargetUnitId, int EquippedCount)? waiting;

    extension(ZVCRecallManager)
    {
        public static bool IsRecallTargetUnit(ZVMUnitData? unit, DateTime utcNow) =>
            ZVCScenManager.CurrentUserData() is { } user && ZVCRecallManager.IsRecallTargetUnit(user, unit, utcNow);

        /// <param name="targetUnitId">0 for a ship.</param>
        public static void UnEquipAndRecall(ZVMUnitData unit, int targetUnitId) =>
            Await(unit.m_UnitUID, targetUnitId, AutoEquip.UnEquipAllItems(unit));

        /// <summary>Called after each piece that has been put on or taken off.</summary>
        public static void OnUnequipComplete()
        {
            if (waiting is var (uid, target, count))
            {
                Await(uid, target, count - 1);
            }
        }
    }

    /// <summary>A recall whose equipment did not come off must not be set off by some later change of equipment.</summary>
    public static void Cancel() => waiting = null;

    static void Await(long uid, int target, int replies)
    {
        waiting = replies > 0 ? (uid, target, replies) : null;
        if (replies <= 0)
        {
            ZVCPacketSender.Send_ZVMPacket_RECALL_UNIT_REQ(uid, target);
        }
    }
}
