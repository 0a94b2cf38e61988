/*
 * Separates normal company buffs from guild ones; a templet row must name its category to load.
 */
namespace Veltrane.Model;

public enum ZVMCompanyBuffCategory
{
    NORMAL,
    GUILD,
}
