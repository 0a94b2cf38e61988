/*
 * Tells four grades of skin apart; the default value is SG_VARIATION.
 */
namespace Veltrane.Model;

public enum SKIN_GRADE
{
    SG_VARIATION,
    SG_NORMAL,
    SG_RARE,
    SG_PREMIUM,
}
