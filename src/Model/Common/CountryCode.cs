namespace Veltrane.Model;

public enum CountryCode
{
    KOR = 0,
    TWN = 1,
    CHINA = 2,
    JAPAN = 3,
}
