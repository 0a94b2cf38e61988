namespace Veltrane.Model;

/// <summary>What a recruitment draws first: a grade, and whether the unit is to be one of its featured ones.</summary>
public enum ZVM_UNIT_PICK_GRADE
{
    NUPG_N,
    NUPG_N_PICK,
    NUPG_R,
    NUPG_R_PICK,
    NUPG_SR,
    NUPG_SR_PICK,
    NUPG_SSR,
    NUPG_SSR_PICK,
}
