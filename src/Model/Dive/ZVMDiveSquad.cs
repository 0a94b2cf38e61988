namespace Veltrane.Model;

public sealed partial class ZVMDiveSquad : ISerializable
{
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
}
