/*
 * Names the three slots for cutscene characters; COUNT equals their number.
 */
namespace Veltrane.Client;

public enum CutUnitPosType
{
    NONE = -1,
    LEFT,
    RIGHT,
    CENTER,
    COUNT,
}
