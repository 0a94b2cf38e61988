namespace Veltrane.Model;

/// <summary>
/// The stats of a unit in layers: what its table says, what it wears, what a battle adds, and the final values that the
/// rules read. A table row is such a record too.
/// </summary>
public sealed partial class ZVMStatData
{
    const int LayerCount = 10;

    readonly float[] layers = new float[LayerCount * StatMap.Count];

    /// <summary>In a table the values at level 1; in a unit's record those of its level.</summary>
    public StatMap m_StatBase => Layer(0);

    public StatMap m_StatPerLevel => Layer(1);

    public StatMap m_StatMaxPerLevel => Layer(2);

    /// <summary>Added by skills, equipment and ship modules: as values, and as shares of the base.</summary>
    public StatMap m_StatBonusBaseValue => Layer(3);

    public StatMap m_StatBonusBaseFactor => Layer(4);

    public StatMap m_StatBuffFinalValue => Layer(5);

    public StatMap m_StatBuffFinalFactor => Layer(6);

    public StatMap m_StatDebuffFinalValue => Layer(7);

    public StatMap m_StatDebuffFinalFactor => Layer(8);

    public StatMap m_StatFinal => Layer(9);

    /// <summary>Stats cannot be raised by feeding other units.</summary>
    public static bool HasEnchantFeedExp => false;

    public static int GetStatEXP(ZVM_STAT_TYPE eZVM_STAT_TYPE) => 0;

    public static int GetStatEnhanceFeedEXP(ZVM_STAT_TYPE eZVM_STAT_TYPE) => 0;

    /// <summary>Empties all layers. Buffs held for each caster stay until the final stats are made anew.</summary>
    public void Init() => Array.Clear(layers);

    /// <summary>Copies all layers, without the buffs held for each caster.</summary>
    public void DeepCopyFromSource(ZVMStatData source) => source.layers.CopyTo(layers, 0);

    StatMap Layer(int index) => new(layers, index * StatMap.Count);
}
