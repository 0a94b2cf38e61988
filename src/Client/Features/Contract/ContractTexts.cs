/*
 * Looks up a contract's name and description in the string table by the contract's own ids.
 */
namespace Veltrane.Client;

public static class ContractTexts
{
    extension(ContractTempletBase contract)
    {
        public string GetContractName() => ZVCStringTable.GetString(contract.ContractNameId);

        public string GetContractDesc() => ZVCStringTable.GetString(contract.ContractDescId);
    }
}
