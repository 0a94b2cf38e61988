/*
 * Names how a contract is paid; FreeChance is the default, 0.
 */
namespace ClientPacket.Contract;

public enum ContractCostType
{
    FreeChance,
    Ticket,
    Money,
}
