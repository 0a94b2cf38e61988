using static Veltrane.Model.ZVMDeckCondition;
using static Veltrane.Model.ZVMDungeonEventDeckTemplet;

namespace Veltrane.Client;

/// <summary>What the player has put into a stage's event deck so far, and the rules for putting more.</summary>
public sealed partial class EventDeckDraft(ZVMDungeonEventDeckTemplet layout, ZVMUserData user)
{
    /// <summary>By slot. A guest has no entry.</summary>
    public Dictionary<int, long> Units { get; } = [];

    public long ShipUid { get; set; }

    public long OperatorUid { get; set; }

    /// <summary>An empty slot can lead, a closed one cannot.</summary>
    public int LeaderIndex { get; private set; } = Slots.FirstOrDefault(i => layout.GetUnitSlot(i).m_eType != SLOT_TYPE.ST_CLOSED, -1);

    public ZVMDungeonEventDeckTemplet Layout => layout;

    /// <summary>Units, ships and operators that are kept for something else: the player may choose them, the automatic preparation does not.</summary>
    public Func<long, bool> IsKept { get; init; } = static _ => false;

    static IEnumerable<int> Slots => Enumerable.Range(0, MaxUnitSlots);

    ZVMArmyData Army => user.m_ArmyData;

    public ZVMEventDeckData ToData() => new(new(Units), ShipUid, OperatorUid, LeaderIndex);

    public ZVMUnitData? UnitAt(int slot) => Army.GetUnitFromUID(Units.GetValueOrDefault(slot));

    /// <summary>0 empties the slot. A unit that stands in another slot moves over.</summary>
    public void Place(int index, long uid)
    {
        var slot = layout.GetUnitSlot(index);
        if (uid == 0)
        {
            Units.Remove(index);
        }
        else if (IsUnitFitInSlot(slot, Army.GetUnitFromUID(uid)))
        {
            Units.Remove(Slots.FirstOrDefault(other => Units.GetValueOrDefault(other) == uid, -1));
            Units[index] = uid;
        }
    }

    public bool SetAsLeader(int index)
    {
        var canLead = index >= 0 && layout.GetUnitSlot(index).m_eType != SLOT_TYPE.ST_CLOSED;
        LeaderIndex = canLead ? index : LeaderIndex;
        return canLead;
    }

    /// <summary>Only if each of the two may stand in the other's slot. The lead goes with its unit.</summary>
    public void SwapSlot(int a, int b)
    {
        var (uidA, uidB) = (Units.GetValueOrDefault(a), Units.GetValueOrDefault(b));
        if (a == b || !MayStand(uidA, b) || !MayStand(uidB, a))
        {
            return;
        }

        Units.Remove(a);
        Units.Remove(b);
        Place(a, uidB);
        Place(b, uidA);
        LeaderIndex =
            LeaderIndex == a ? b
            : LeaderIndex == b ? a
            : LeaderIndex;
    }

    public void ClearAll()
    {
        Units.Clear();
        (ShipUid, OperatorUid) = (0, 0);
    }

    /// <summary>What the deck adds up to for a condition on all of it. A guest counts, whoever has taken the place.</summary>
    public int SumOf(SingleCondition condition) =>
        Slots.Sum(index =>
            layout.GetUnitSlot(index) is { IsLent: true } slot ? condition.GetAllDeckConditionValue(ZVMUnitTempletBase.Find(slot.m_ID))
            : UnitAt(index) is { } unit ? condition.GetAllDeckConditionValue(unit)
            : 0
        );

    bool MayStand(long uid, int index) =>
        uid == 0
        || (
            layout.GetUnitSlot(index) is { IsChoosable: true } slot
            && ZVMDungeonManager.CheckEventSlot(Army, layout, slot, uid, ZVM_UNIT_TYPE.NUT_NORMAL) == ZVM_ERROR_CODE.NEC_OK
        );
}
