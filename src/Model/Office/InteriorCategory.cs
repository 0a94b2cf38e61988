/*
 * Separates DECO, which SetDecoration accepts, from FURNITURE, which it refuses.
 */
namespace Veltrane.Model;

public enum InteriorCategory
{
    DECO,
    FURNITURE,
}
