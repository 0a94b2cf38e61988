/*
 * Numbers the publishers in one byte, with NPT_DEV as the default 0.
 */
namespace Veltrane.Model;

public enum ZVM_PUBLISHER_TYPE : byte
{
    NPT_DEV,
    NPT_MORLEN_KOREA = 10,
    NPT_PIRREK_CHINA = 20,
    NPT_STUDIO_TESSAL = 30,
    NPT_STEAM = 40,
}
