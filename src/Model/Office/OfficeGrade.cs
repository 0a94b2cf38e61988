/*
 * Ranks ascend from GradeF to GradeS, so numeric comparison orders them.
 */
namespace Veltrane.Model;

public enum OfficeGrade
{
    GradeF,
    GradeD,
    GradeC,
    GradeB,
    GradeA,
    GradeS,
}
