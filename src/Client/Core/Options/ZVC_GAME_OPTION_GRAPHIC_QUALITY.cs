/*
 * Presets in rising order, which the comparisons in SetGameOptionDataByGrahpicQuality rely on.
 */
namespace Veltrane.Client;

public enum ZVC_GAME_OPTION_GRAPHIC_QUALITY
{
    VERY_LOW,
    LOW,
    NORMAL,
    HIGH,
    VERY_HIGH,
    MAX,
}
