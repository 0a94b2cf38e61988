namespace Veltrane.Model;

/// <summary>The first letter is the side; A1 and B1 lead theirs, A2 and B2 are their partners, C fights both.</summary>
public enum ZVM_TEAM_TYPE : byte
{
    NTT_INVALID,
    NTT_A1,
    NTT_A2,
    NTT_B1,
    NTT_B2,
    NTT_C,
    NTT_DRAW,
}
