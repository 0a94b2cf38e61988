/*
 * Names the single choices of the operator filter; PassiveSkill alone is not complete, as it also
 * needs a skill ID kept in the sort system.
 */
namespace Veltrane.Client;

public abstract partial class ZVCOperatorSortSystem
{
    public enum eFilterOption
    {
        Nothing,
        Everything,
        Rarily_SSR,
        Rarily_SR,
        Rarily_R,
        Rarily_N,
        Level_1,
        Level_other,
        Level_Max,
        Decked,
        NotDecked,
        Locked,
        Unlocked,
        Have,
        NotHave,
        Collected,
        NotCollected,
        PassiveSkill,
    }
}
