/*
 * Names the groups under which the operator filter popup lays out its options.
 */
namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    public enum eFilterCategory
    {
        Rarity,
        Level,
        Decked,
        Locked,
        Have,
        Collected,
        PassiveSkill,
    }
}
