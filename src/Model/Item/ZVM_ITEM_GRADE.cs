/*
 * Item grades stored as a short, numbered 0 to 3 in order of declaration.
 */
namespace Veltrane.Model;

public enum ZVM_ITEM_GRADE : short
{
    NIG_N,
    NIG_R,
    NIG_SR,
    NIG_SSR,
}
