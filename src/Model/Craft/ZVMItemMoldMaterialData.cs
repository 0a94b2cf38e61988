namespace Veltrane.Model;

public readonly record struct ZVMItemMoldMaterialData(ZVM_REWARD_TYPE m_MaterialType, int m_MaterialID, int m_MaterialValue);
