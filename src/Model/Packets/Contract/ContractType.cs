/*
 * Separates single (0) from multiple (1) contract tries.
 */
namespace ClientPacket.Contract;

public enum ContractType
{
    SingleTry,
    MultiTry,
}
