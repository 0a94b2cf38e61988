/*
 * Tracks the hit points, supply and life of one squad during a dive. Death is a stored state and
 * not derived from the hit points, so ChangeHp and Kill set it themselves, and no method here but
 * DeepCopyFromSource can bring Alive back.
 */
namespace Veltrane.Model;

public sealed partial class ZVMDiveSquad : ISerializable
{
    /// <summary>
    /// Both the supply at the start and the ceiling that ChangeSupply keeps.
    /// </summary>
    public const int DEFAULT_SQUAD_SUPPLY = 2;

    ZVMDiveSquadState state;
    int deckIndex;
    float curHp;
    float maxHp;
    int supply;

    public ZVMDiveSquad() { }

    public ZVMDiveSquad(int deckIndex, float hp)
    {
        this.deckIndex = deckIndex;
        curHp = maxHp = hp;
        supply = DEFAULT_SQUAD_SUPPLY;
    }

    public ZVMDiveSquadState State
    {
        get => state;
        set => state = value;
    }

    /// <summary>The number of its normal deck.</summary>
    public int DeckIndex
    {
        get => deckIndex;
        set => deckIndex = value;
    }

    public float CurHp
    {
        get => curHp;
        set => curHp = value;
    }

    public float MaxHp
    {
        get => maxHp;
        set => maxHp = value;
    }

    public int Supply
    {
        get => supply;
        set => supply = value;
    }

    public void DeepCopyFromSource(ZVMDiveSquad source)
    {
        state = source.state;
        deckIndex = source.deckIndex;
        curHp = source.curHp;
        maxHp = source.maxHp;
        supply = source.supply;
    }

    public bool isDead() => state == ZVMDiveSquadState.Dead;

    public void ChangeHp(float change, float minHp)
    {
        // The ceiling is applied last, so maxHp wins over a higher minHp. With 30 of 100, a change
        // of -50 and a floor of 0 gives 0 and death; a change of +90 gives 100.
        curHp = Math.Min(Math.Max(curHp + change, minHp), maxHp);
        if (curHp <= 0)
        {
            state = ZVMDiveSquadState.Dead;
        }
    }

    /// <summary>Per cent of what it has now. Nobody dies of this.</summary>
    public void ChangeHpByPercentage(float percentage) => ChangeHp(percentage / 100 * curHp, maxHp * 0.01f);

    public void ChangeSupply(int change) => supply = Math.Clamp(supply + change, 0, DEFAULT_SQUAD_SUPPLY);

    public void Kill() => (state, curHp) = (ZVMDiveSquadState.Dead, 0);
}
