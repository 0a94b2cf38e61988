/*
 * Adds helpers for the command modules of ships: the state of a module's sockets, the table row
 * behind a module, and the totals over modules. Modules and sockets are counted from 0 here, while
 * the table counts modules from 1.
 */
namespace Veltrane.Model;

public static class CommandModules
{
    extension(ZVMShipCmdModule module)
    {
        /// <summary>A module comes with empty sockets; opening it fills them all.</summary>
        public bool IsOpened => module.slots is { Length: > 0 } && module.slots.All(static socket => socket is not null);

        public bool HasFreeSocket => module.slots.Any(static socket => socket is { isLock: false });
    }

    extension(ZVMShipCommandModuleTemplet row)
    {
        // Socket 0 draws from the first group, any other index from the second.
        public int GroupOf(int socketIndex) => socketIndex == 0 ? row.Slot1Id : row.Slot2Id;
    }

    extension(ZVMShipManager)
    {
        /// <param name="moduleIndex">From 0.</param>
        public static ZVMShipCommandModuleTemplet? GetModuleTemplet(ZVMUnitData ship, int moduleIndex) =>
            ZVMUnitTempletBase.Find(ship.m_UnitID) is { } kind
                ? ZVMShipManager.GetZVMShipCommandModuleTemplet(kind.m_ZVM_UNIT_STYLE_TYPE, kind.m_ZVM_UNIT_GRADE, moduleIndex + 1)
                : null;
    }

    /// <summary>What one socket gives over all modules; options of one stat for the same units are added up.</summary>
    public static List<ZVMShipCmdSlot> SumOfSocket(ZVMUnitData ship, int socketIndex)
    {
        var sums = new List<ZVMShipCmdSlot>();
        foreach (var socket in ship.ShipCommandModule.Select(module => module.slots.ElementAtOrDefault(socketIndex)))
        {
            // Skips modules without this socket, sockets still empty, and those whose stat is
            // NST_RANDOM.
            if (socket is not { statType: not ZVM_STAT_TYPE.NST_RANDOM })
            {
                continue;
            }

            if (sums.Find(other => IsAlike(other, socket)) is { } sum)
            {
                (sum.statValue, sum.statFactor) = (sum.statValue + socket.statValue, sum.statFactor + socket.statFactor);
            }
            else
            {
                // A copy, because later sockets are added into it; otherwise the ship's own socket
                // would change. Two alike sockets with values 5 and 7 give one entry of 12.
                sums.Add(socket.DeepCopy());
            }
        }

        return sums;
    }

    /// <summary>
    /// The sets are compared by content, so the order in which styles or roles were listed does not
    /// matter.
    /// </summary>
    static bool IsAlike(ZVMShipCmdSlot a, ZVMShipCmdSlot b) =>
        a.statType == b.statType && a.targetStyleType.SetEquals(b.targetStyleType) && a.targetRoleType.SetEquals(b.targetRoleType);
}
