/*
 * Grades of an emoticon in rising numeric order; NEG_MAX is 4, the count of grades before it.
 */
namespace Veltrane.Model;

public enum ZVM_EMOTICON_GRADE
{
    NEG_N,
    NEG_R,
    NEG_SR,
    NEG_SSR,
    NEG_MAX,
}
