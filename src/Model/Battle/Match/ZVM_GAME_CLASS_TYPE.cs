namespace Veltrane.Model;

/// <summary>The role of a match: only the two servers decide, the others follow.</summary>
public enum ZVM_GAME_CLASS_TYPE
{
    NGCT_INVALID,
    NGCT_GAME,
    NGCT_GAME_CLIENT,
    NGCT_GAME_SERVER,
    NGCT_GAME_SERVER_LOCAL,
}
