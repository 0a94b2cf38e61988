/*
 * Distinguishes horizontal, vertical and free scrolling, with HORIZONTAL as the zero value.
 */
namespace Veltrane.Model;

public enum EPISODE_SCROLL_TYPE
{
    HORIZONTAL,
    VERTICAL,
    FREE,
}
