/*
 * Tells what a reward's id refers to, and so which table ZVMRewardTemplet checks it against.
 */
namespace Veltrane.Model;

public enum ZVM_REWARD_TYPE
{
    RT_NONE,
    RT_UNIT,
    RT_SHIP,
    RT_MISC,
    RT_USER_EXP,
    RT_EQUIP,
    RT_MOLD,
    RT_SKIN,
    RT_BUFF,
    RT_EMOTICON,
    RT_MISSION_POINT,
    RT_BINGO_TILE,
    RT_PASS_EXP,
    RT_OPERATOR,
}
