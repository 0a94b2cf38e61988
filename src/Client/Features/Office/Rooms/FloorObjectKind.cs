/*
 * Tells which measurements FloorObject.Measure took: for Other, the position alone.
 */
namespace Veltrane.Client;

enum FloorObjectKind
{
    Other,
    Furniture,
    Character,
}
