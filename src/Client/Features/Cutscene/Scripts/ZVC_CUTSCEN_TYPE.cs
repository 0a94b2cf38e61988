/*
 * Sorts cutscene scripts, so that listings can leave whole kinds out.
 */
namespace Veltrane.Client;

public enum ZVC_CUTSCEN_TYPE
{
    /// <summary>
    /// Also the fallback for a listed file without a type.
    /// </summary>
    NCT_ETC,
    NCT_MAIN,
    NCT_SIDE,
    NCT_VELTRANE_CASE,
    NCT_END_TIME_CONTRACT,
    NCT_FREE_CONTRACT,
    NCT_FIRST_COME,
    NCT_EVENT,
}
