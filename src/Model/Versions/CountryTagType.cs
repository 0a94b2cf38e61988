namespace Veltrane.Model;

/// <summary>Service regions; the contents tag of each is its name.</summary>
public enum CountryTagType
{
    KOR = 0,
    CHN = 1,
    TWN = 2,
    SEA = 3,
    JPN = 4,
    NAEU = 5,
    GLOBAL = 6,
}
