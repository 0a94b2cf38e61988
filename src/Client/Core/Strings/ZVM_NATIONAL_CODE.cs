namespace Veltrane.Client;

/// <summary>The language of the game. The patcher's strings have a column for each name.</summary>
public enum ZVM_NATIONAL_CODE : short
{
    NNC_KOREA,
    NNC_ENG,
    NNC_JAPAN,
    NNC_CENSORED_CHINESE,
    NNC_SIMPLIFIED_CHINESE,
    NNC_TRADITIONAL_CHINESE,
    NNC_THAILAND,
    NNC_VIETNAM,
    NNC_VIETNAM2,
    NNC_SIMPLIFIED_CHINESE2,
    NNC_DEUTSCH,
    NNC_FRENCH,
    NNC_END,
}
