/*
 * Separates general company buffs from on-time event ones; a templet row must name its source to
 * load.
 */
namespace Veltrane.Model;

public enum ZVMCompanyBuffSource
{
    GENERAL,
    ON_TIME_EVENT,
}
