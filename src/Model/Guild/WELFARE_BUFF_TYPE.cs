/*
 * Separates buffs for one member from those for the whole guild, which
 * GuildWelfareTemplet.Validate ties to one price item.
 */
namespace Veltrane.Model;

public enum WELFARE_BUFF_TYPE
{
    PERSONAL,
    GUILD,
}
