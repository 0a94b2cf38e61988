/*
 * Lists the kinds of skill that a table row can name.
 */
namespace Veltrane.Model;

public enum ZVM_SKILL_TYPE : short
{
    /// <summary>
    /// Has the value 0, so it is the default; LoadIdentity refuses it.
    /// </summary>
    NST_INVALID,
    NST_PASSIVE,
    NST_ATTACK,
    NST_SKILL,
    NST_HYPER,
    NST_SHIP_ACTIVE,
    NST_LEADER,
}
