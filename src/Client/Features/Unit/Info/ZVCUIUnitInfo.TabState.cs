/*
 * Orders the tabs so that UpdateStateUI can walk from BASE to SKILL_TRAIN.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUIUnitInfo
{
    public enum UNIT_INFO_TAB_STATE
    {
        NONE,
        BASE,
        NEGOTIATION,
        LIMIT_BREAK,
        SKILL_TRAIN,
    }
}
