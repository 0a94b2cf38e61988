/*
 * Lists grades in rising order, so NUG_COUNT equals their number, 4.
 */
namespace Veltrane.Model;

public enum ZVM_UNIT_GRADE : short
{
    NUG_N,
    NUG_R,
    NUG_SR,
    NUG_SSR,
    NUG_COUNT,
}
